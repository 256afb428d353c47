import type { Room } from '../Room';
import type { SaveGameManager } from '../record';
import type { LoopSoundManager } from '../ui/LoopSoundManager';
import type { NotificationManager } from '../ui/NotificationManager';
import { tell } from '../ui/popUps/tell';
import { Boot } from './Boot';
import { Loading } from './Loading';
import { PlayedElsewhere } from './PlayedElsewhere';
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
  fields: runTimeFields,
  shows(game) {
    let isTold = false;
    return {
      failingSaves(onEnd) {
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

declare module '../Game' {
  interface RoomFields extends RunTimeFields {
    saveGameManager: SaveGameManager;
    loopSoundManager: LoopSoundManager;
    notificationManager: NotificationManager;
    /** Tells the makers that something went wrong. */
    logError(text: string): void;
  }
}

declare module '../Shows' {
  interface Shows {
    /** Before the player goes on from a play: that the device doesn't keep it. She hears it once. */
    failingSaves(onEnd: () => void): void;
  }
}
