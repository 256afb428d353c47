import type { Room } from '../Room';
import { PopupGoToValley } from '../ui/popUps/PopupGoToValley';
import { Valley } from './Valley';
import { ValleyBar } from './ValleyBar';

export const room: Room = {
  screens: {
    map_build: (shared) =>
      new Valley().addComponent('gui_top', new ValleyBar()).addShared(shared, 'settings_panel', 'walkthrough', 'transition'),
  },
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
