import type { Room } from '../Room';
import { PopupGoToValley } from '../ui/popUps/PopupGoToValley';
import { ClosedValley } from './ClosedValley';

export const room: Room = {
  screens: { map_build: () => new ClosedValley() },
  shows: (game) => ({
    wayToValley(text, onYes) {
      const popUp = new PopupGoToValley();
      popUp.answerYes.addOnce(onYes);
      popUp.show(text, game);
    },
  }),
};

declare module '../Shows' {
  interface Shows {
    /** Asks the player over to the valley. */
    wayToValley(text: string, onYes: () => void): void;
  }
}

declare module '../loading/go' {
  interface Wishes {
    /** The nearest bushland that can be cleared. */
    bushland: object;
    surpriseBox: object;
    friends: object;
    dogShop: object;
  }
}
