import { GameState } from '../GameState';
import { assetsOf, hasNewBuildings, hasNewDogThings, screenAfter } from './areas';
import { correctRecord } from './correctRecord';
import { LoadingFrame } from './LoadingFrame';

/** Every change of area passes through here: it loads what `assetsPackage` names and starts the screen that goes with it. */
export class AssetsLoadingFull extends GameState {
  private frame!: LoadingFrame;

  override preload(): void {
    const { game } = this;
    game.is_loading_state = true;
    game.leave_game = false;
    this.frame = new LoadingFrame(game, { curtain: game.fromMemoryRoom });
    correctRecord(game);
    game.load.add(assetsOf(game.assetsPackage, game));
  }

  override loadUpdate(): void {
    this.frame.progress(this.game.load.progress);
  }

  override create(): void {
    const { game } = this;
    const { config } = game;
    const { global, stars } = config;
    global.selected_chapter = Math.min(global.selected_chapter, global.chapters.length - 1);
    game.new_building_available = hasNewBuildings(stars, global);
    game.new_pet_item_available = hasNewDogThings(stars, global);
    this.frame.finish(() => game.screens.start(screenAfter(game.assetsPackage, config)));
  }

  override shutdown(): void {
    this.game.is_loading_state = false;
  }
}
