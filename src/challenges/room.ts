import type { Room } from '../Room';
import { ChallengeBoard } from './ChallengeBoard';
import { ChallengeManager } from './ChallengeManager';

export const room: Room = {
  fields(game) {
    const challengeManager = new ChallengeManager(game);
    game.recordClock.passed.add(challengeManager.passTime, challengeManager);
    return { challengeManager };
  },
  shows: (game) => ({
    challengeRewards: (onEnd) => game.challengeManager.showWins(onEnd),
    challenges: () => void new ChallengeBoard(game),
  }),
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
    /** The board with the tasks of the day. */
    challenges(): void;
  }
}
