import type { PointData } from 'pixi.js';
import type { EnergyBar } from '../../economy/EnergyBar';
import type { Game, ScreenKey } from '../../Game';
import { queueDownloads } from '../../loading/downloads/downloadQueue';
import { startDownloads } from '../../loading/downloads/startDownloads';
import { row } from '../../record';
import { chapterArchive } from '../../record/archives';
import { canPlay } from '../../record/canPlay';
import { scenesPerChapter } from '../../record/scenesOf';
import { settings } from '../../settings';
import { payPlay, sellEnergy } from '../../ui/payPlay';
import type { PlayResult } from './finishPlay';
import { logPlay } from './logPlay';
import type { UnlockedItem } from './unlockShopItems';

/** The curtain closes when the price of the next play has been seen. */
const replayDelay = 2800;

/** Leads the player out of a finished scene: on to the valley or the choice of scenes, or into the scene once more. */
export class SceneExit {
  /** The shop's news, told before the player goes. */
  private readonly news: UnlockedItem[];
  /** The score manager forgets them before the player goes. */
  private readonly hints: number;

  constructor(
    private readonly game: Game,
    private readonly play: PlayResult,
    private readonly energyBar: EnergyBar,
  ) {
    this.hints = game.scoreManager.hint_used;
    this.news = game.config.entered_map_once ? [...play.unlockedItems] : [];
    if (play.nextChapter) queueDownloads(game, [chapterArchive(settings.update_url, play.nextChapter, 'full')]);
  }

  toValley(): void {
    logPlay(this.game, this.play.progress, this.hints);
    this.tellNews(() => {
      this.endVisit();
      this.leave('map_build');
    });
  }

  /** On to the choice of scenes when this one is complete, else another play. */
  onContinue(button: PointData): void {
    const { game, play } = this;
    logPlay(game, play.progress, this.hints);
    const isComplete = play.progress === 1;
    if (!canPlay(game.config)) {
      if (isComplete) this.leave('level_select');
      else sellEnergy(game);
      return;
    }
    this.tellNews(() => {
      this.endVisit();
      if (isComplete || play.nextChapter) this.leave('level_select');
      else this.replay(button);
    });
  }

  /** The player has chosen to go on with the chapter after this one. */
  toNextChapter(): void {
    const { game, play } = this;
    game.config.global.selected_level = 1;
    game.beforeDownload = 'chapterUnlocked';
    if (play.nextChapter) startDownloads(this.game);
    else this.open('level_select');
  }

  private tellNews(onEnd: () => void): void {
    const item = this.news.shift();
    if (item) this.game.show.unlockedItem(item, () => this.tellNews(onEnd));
    else onEnd();
  }

  /** Notes what the next screens want to know of this visit. */
  private endVisit(): void {
    const { cache, config, scoreManager } = this.game;
    const { global } = config;
    if (global.selected_level === scenesPerChapter && this.play.progress === 1) {
      global.selected_level = 1;
      scoreManager.incrementChapter();
    }
    if (global.first_building_unlocked === 1 && !row(global.map_shop_group2, 1).locked) global.first_building_unlocked = 2;
    const hasFirstStamp = row(global.stamp_group, 1).copies > 0 && !global.walkthrough_collection_icon.pass;
    if (global.first_collection_item === 1 && hasFirstStamp) global.first_collection_item = 2;
    if (!cache.has('map')) config.first_time_hog = true;
  }

  /** A new chapter is fetched on the way. */
  private leave(screen: ScreenKey): void {
    if (!this.play.nextChapter) {
      this.open(screen);
      return;
    }
    this.game.beforeDownload = 'chapterCompleted';
    startDownloads(this.game);
  }

  private open(screen: ScreenKey): void {
    this.game.screen?.getComponent('transition')?.fadeIn(screen);
  }

  private replay(button: PointData): void {
    const { game, energyBar } = this;
    payPlay(game, energyBar, button);
    game.clock.after(replayDelay, () => this.open('chapter1_level1'));
  }
}
