import { GameState } from '../GameState';
import { assetsOf } from './areaAssets';
import { screenAfter } from './areas';
import { correctChapters } from './correctChapters';
import { queueChapterTables, takeUpQueued } from './downloads/downloadedChapters';
import { connectionLost, LoadingFrame, pleaseWait } from './LoadingFrame';
import { portrait } from './portrait';
import { hasNewBuildings, hasNewDogThings } from './shopNews';

/** Every change of area passes through here: it loads what `assetsPackage` names and starts the screen that goes with it. */
export class AssetsLoadingFull extends GameState {
  private frame!: LoadingFrame;

  override preload(): void {
    const { game } = this;
    game.is_loading_state = true;
    game.leave_game = false;
    this.frame = new LoadingFrame(game, { curtain: game.fromMemoryRoom });
    correctChapters(game);
    const { global } = game.config;
    global.selected_chapter = Math.min(global.selected_chapter, global.chapters.length - 1);
    queueChapterTables(game);
    game.load.add([...assetsOf(game.assetsPackage, game).now, ...portrait(game)]);
  }

  override loadUpdate(): void {
    const { load, packages } = this.game;
    this.frame.progress(load.progress);
    this.frame.say(packages?.isCutOff ? connectionLost : pleaseWait);
  }

  override create(): void {
    const { game } = this;
    const { config } = game;
    const { global, stars } = config;
    takeUpQueued(game);
    game.new_building_available = hasNewBuildings(stars, global);
    game.new_pet_item_available = hasNewDogThings(stars, global);
    game.load.follow(assetsOf(game.assetsPackage, game).later);
    // While the bar runs out, a scene's largest picture is unpacked.
    if (game.assetsPackage === 'scene') void game.textures.prepare([`${global.selected_scene_to_play}_bg`]);
    this.frame.run(1, 200, () => game.screens.start(screenAfter(game.assetsPackage, config)));
  }

  override shutdown(): void {
    this.game.is_loading_state = false;
  }
}
