/*
 * Describes what this part adds to the game: screens, fields and the show `failingSaves`, all
 * handed over as one `Room`. The screens are functions, so nothing is built until one is called.
 * `fields` does more than return values, as `reportErrors` also starts listening for errors on the
 * window. The declarations at the end give the added fields and the show their types.
 */
import type { Room } from '../Room';
import { SaveGameManager } from '../record';
import { gameFields } from '../record/tables/gameFields';
import { tell } from '../ui/popUps/tell';
import { Boot } from './Boot';
import { Loading } from './Loading';
import { PlayedElsewhere } from './PlayedElsewhere';
import { type ReportFields, reportErrors } from './reportErrors';
import { type RunTimeFields, runTimeFields } from './runTimeFields';
import { Splash } from './splash/Splash';

const failingSaves =
  "Oh dear, this device can't save your game! Its storage may be full, or this is a private window. You can play on, but your progress may get lost.";

export const room: Room = {
  screens: {
    boot: () => new Boot(),
    loading: () => new Loading(),
    splash: () => new Splash(),
    playedElsewhere: () => new PlayedElsewhere(),
  },
  // With equal keys the later entry wins, so the order of the spreads matters.
  fields: (game) => ({
    ...gameFields(game.config.device),
    ...runTimeFields(),
    ...reportErrors(game),
    saveGameManager: new SaveGameManager(game, { page: pageStorage(), host: window.location.host }),
  }),
  shows(game) {
    // Lives as long as the object returned here, not in the record.
    let isTold = false;
    return {
      failingSaves(onEnd) {
        // Callers wait for `onEnd`, so it has to run even when there is nothing to tell.
        if (!game.saveGameManager.isFailing || isTold) {
          onEnd();
          return;
        }
        isTold = true;
        tell(game, failingSaves, onEnd);
      },
    };
  },
};

/** Some browsers forbid it in private windows; the game then runs without saves. */
function pageStorage(): Storage | undefined {
  // The getter itself may throw, not only later calls on the storage.
  try {
    return window.localStorage;
  } catch {
    return undefined;
  }
}

declare module '../Game' {
  interface RoomFields extends RunTimeFields, ReportFields {
    saveGameManager: SaveGameManager;
  }
}

declare module '../Shows' {
  interface Shows {
    /** Before the player goes on from a play: that the device doesn't keep it. She hears it once. */
    failingSaves(onEnd: () => void): void;
  }
}
