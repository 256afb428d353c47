import type { Room } from '../Room';
import { ChallengeManager } from './ChallengeManager';

export const room: Room = {
  fields: () => ({ challengeManager: new ChallengeManager() }),
  shows: (game) => ({ challengeRewards: (onEnd) => game.challengeManager.did({}, onEnd) }),
};

declare module '../Game' {
  interface RoomFields {
    challengeManager: ChallengeManager;
  }
}

declare module '../Shows' {
  interface Shows {
    /** What the challenges of the day give for the play that has just ended. */
    challengeRewards(onEnd: () => void): void;
  }
}
