import type { Game } from '../../Game';
import { refundPlay } from '../../loading/refundPlay';
import { followVersion, overlook } from '../../record';
import { ConfigModifications } from '../../record/migrations/ConfigModifications';
import { bootTablesOf } from '../../record/reconcile/bootTablesOf';

/**
 * Makes the record that the game holds the one to play: of whatever age it is, it first gets all that this version counts on.
 * Then it catches up with the time since it was saved, and goes on second by second.
 */
export function takeUpRecord(game: Game): void {
  const { cache, config, recordClock, saveGameManager } = game;
  followVersion(config, bootTablesOf(cache));
  new ConfigModifications(game).changeOnce();
  refundPlay(config);
  // An update of the game may bring her something.
  overlook(config);
  // A building that is finished by an absence saves before the others have had their share of that.
  recordClock.passed.add(() => {
    if (config.save_time === recordClock.moment) saveGameManager.saveGame();
  });
  recordClock.takeUp(config);
  setInterval(() => {
    if (!game.app_paused) recordClock.settle();
  }, 1000);
}
