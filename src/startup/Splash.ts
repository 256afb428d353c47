/*
 * Prepares the managers in `preload`, then in `create` shows the connecting frame and brings the
 * record into a playable state. The steps in `create` build on each other: a save is loaded first,
 * `createConfigs` completes that record, and the boot tables are reconciled with the result. Only
 * then does the next screen start. The tables are read from the cache, so they have to be loaded
 * before this screen.
 */
import { Picture } from '../engine/Picture';
import { GameState } from '../GameState';
import { LoadingFrame } from '../loading/LoadingFrame';
import { SaveGameManager } from '../record';
import type { BootTables } from '../record/reconcile/BootTables';
import { reconcileBootTables } from '../record/reconcile/reconcileBootTables';
import { createConfigs } from './createConfigs';
import { LoopSoundManager } from './LoopSoundManager';
import { NotificationManager } from './NotificationManager';

/** The third screen: it takes up the player's record and decides where the game goes on. */
export class Splash extends GameState {
  override preload(): void {
    const { game } = this;
    game.saveGameManager = new SaveGameManager(game, { page: pageStorage(), host: window.location.host });
    game.loopSoundManager = new LoopSoundManager(game);
    game.notificationManager = new NotificationManager(game);
    // Not awaited: the start goes on while the question is open.
    void game.notificationManager.requestNotificationPermission();
  }

  override create(): void {
    const { game } = this;
    const { saveGameManager, game_width, game_height } = game;
    const frame = new LoadingFrame(game, { text: 'Connecting To Server' });
    new Picture('loader_animation', { x: game_width / 2, y: game_height - 80, anchor: 0.5, parent: frame }).play('loader_animation', {
      rate: 23,
      loop: true,
    });
    // Without a save, the record already in `game.config` is the one that gets completed.
    if (saveGameManager.hasPreviousSaves()) saveGameManager.loadGame();
    game.loopSoundManager.playLoopMusic('loop_splash');
    // Has to follow the load, or it would complete a record that the save then replaces.
    createConfigs(game);
    reconcileBootTables(game.config, this.bootTables());
    game.screens.start('assetsLoading');
  }

  private bootTables(): BootTables {
    const { cache } = this.game;
    return {
      buildings: cache.table('buildings_config'),
      petShop: cache.table('pet_shop_config'),
      extraBuildings: cache.table('extra_buildings_config'),
      specialBuildings: cache.table('special_buildings_config'),
      messages: cache.table('messages_config'),
      horses: cache.table('horses_config'),
    };
  }
}

/** Some browsers forbid it in private windows; the game then runs without saves. */
function pageStorage(): Storage | undefined {
  // Merely reading `localStorage` can throw, so the read itself stands inside the `try`.
  try {
    return window.localStorage;
  } catch {
    return undefined;
  }
}
