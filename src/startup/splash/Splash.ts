import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { succeeds } from '../../engine/succeeds';
import type { Game } from '../../Game';
import { GameState } from '../../GameState';
import { assetsOf } from '../../loading/areaAssets';
import { addIdentity, addSplashPictures } from '../../loading/LoadingFrame';
import { assetSets } from '../../loading/sets';
import { trialStart } from '../../record';
import { bootTablesOf } from '../../record/reconcile/bootTablesOf';
import { inventName, isNameAllowed } from '../../social/profile/playerName';
import { playForever } from '../../ui/playForever';
import { askToLeave } from '../askToLeave';
import { demandUpdate } from '../demandUpdate';
import { watchOtherPlaces } from '../PlayedElsewhere';
import { saveBeforeClose } from '../saveBeforeClose';
import { tellOfOtherSave } from '../tellOfOtherSave';
import { watchPicture } from '../watchPicture';
import { askForTracking } from './askForTracking';
import { checkSave } from './checkSave';
import { enterGame } from './enterGame';
import { findPlayer } from './findPlayer';
import { recognisePlayer } from './recognisePlayer';
import { tellOfDamage } from './tellOfDamage';

/** The third screen: it finds the player's save and opens the game with it. */
export class Splash extends GameState {
  private spinner!: Group;

  override preload(): void {
    const { game } = this;
    const { app, game_width, game_height, hud } = game;
    app.renderer.background.color = 0x000000;
    addSplashPictures(game, hud);
    // The page has shown them until now.
    document.getElementById('splash')?.remove();
    const parent = new Group({ x: game_width / 2, y: game_height, alpha: 0, parent: hud });
    this.spinner = parent;
    playForever('loader_animation', 23, { y: -80, anchor: 0.5, parent });
    new Label('Connecting To Server', { y: -20, size: 20, fill: '#feeee1', anchor: 0.5, wrap: game_width, parent });
    // Mostly the server is faster.
    game.clock.tween(parent, { alpha: 1 }, 200, { delay: 300 });
    checkSave(game, trialStart(bootTablesOf(game.cache)));
    void game.notificationManager.requestNotificationPermission();
    if (isFirstVisit(game)) game.load.follow([assetSets.introTitle(), ...assetSets.introClips()]);
    else game.load.add(assetSets.bootAgain);
  }

  override create(): void {
    const { game } = this;
    game.shell.app.backPressed.add(() => askToLeave(game));
    saveBeforeClose(game);
    watchPicture(game);
    this.start().catch((error) => {
      game.screens.failed.dispatch('splash');
      throw error;
    });
  }

  private async start(): Promise<void> {
    const { game } = this;
    await recognisePlayer(game);
    addIdentity(game, game.hud);
    const { salt_id } = game.config;
    const onQuestion = () => {
      this.spinner.visible = false;
      // While the player reads, the first area can already come.
      const { now, later } = assetsOf(game.assetsPackage, game);
      game.load.follow([now, ...later]);
    };
    await findPlayer(game, onQuestion);
    await tellOfDamage(game, onQuestion);
    await tellOfOtherSave(game, onQuestion);
    this.spinner.visible = true;
    // A save from before there were such ids has none.
    game.config.salt_id ||= salt_id;
    // Whatever the server has sent, others will read it.
    if (!isNameAllowed(game.config.global.your_name)) game.config.global.your_name = inventName();
    await askForTracking(game.shell);
    if (await isOutdated(game)) {
      this.spinner.destroy();
      demandUpdate(game);
    } else {
      enterGame(game);
      watchOtherPlaces(game);
    }
  }
}

/** Nothing here or elsewhere can be known of such a player: she is asked nothing, and goes on to the intro whatever the server says. */
const isFirstVisit = ({ game_storage, saveGameManager, shell }: Game) =>
  shell.device.kind === 'desktop' && !shell.social && !game_storage.isDamaged && !saveGameManager.hasPreviousSaves();

/** Reads the server's notices; a phone must not be older than the app in its store. */
async function isOutdated({ config, serverNotificationManager, shell }: Game): Promise<boolean> {
  // A server that has given no token is silent, and asking it again would only cost time.
  const isRead = config.token !== '' && (await succeeds(serverNotificationManager.getDatabaseNotifications()));
  return isRead && shell.device.kind !== 'desktop' && serverNotificationManager.isStoreVersionHigher();
}
