import type { Game } from '../Game';
import { GameState } from '../GameState';
import { addSplashPictures } from '../loading/LoadingFrame';
import { assetSets } from '../loading/sets';
import { restart } from '../platform/restart';
import { now } from '../record';
import { tell } from '../ui/popUps/tell';
import { tellOfOtherSave } from './tellOfOtherSave';

/** Nobody plays on another device within so many seconds. */
const shortAbsence = 60;

/** The player has gone on with her game on another page or device. This one holds an old record and rests until she comes back to it. */
export class PlayedElsewhere extends GameState {
  override preload(): void {
    this.game.load.add(assetSets.bootAgain);
  }

  override create(): void {
    const { game } = this;
    addSplashPictures(game, game.hud);
    const place = game.saveGameManager.isCurrent ? 'on another device' : 'in another window';
    tell(game, `You have gone on with your game ${place}.\nWould you like to go on here?`, async () => {
      await game.syncApiManager.takeLatest();
      restart();
    });
  }
}

/** Looks out for other pages and devices on which the same game is played. */
export function watchOtherPlaces(game: Game): void {
  const { saveGameManager, screens, shell, syncApiManager } = game;
  const rest = () => screens.start('playedElsewhere');
  const look = () => {
    if (!saveGameManager.isCurrent && screens.key !== 'playedElsewhere') rest();
  };
  window.addEventListener('storage', look);
  look();
  syncApiManager.playedElsewhere.add(rest);
  syncApiManager.playedApart.add(() => game.attention.ask(() => void tellOfOtherSave(game)));
  // The start hasn't waited for a slow server, which may keep a save that is further.
  if (!game.config.token) void syncApiManager.compareWithKept();
  let left = now();
  shell.app.paused.add(() => {
    left = now();
  });
  shell.app.resumed.add(() => {
    // While the browser has put a page aside, that hears of no other.
    look();
    if (saveGameManager.isCurrent && now() - left > shortAbsence) void syncApiManager.compareWithKept();
  });
}
