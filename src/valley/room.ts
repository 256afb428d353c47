import type { Room } from '../Room';
import { inviteToValley } from '../ui/popUps/inviteToValley';
import { pointAtMail, welcomeBack } from './letters';
import { Valley } from './Valley';
import { ValleyBar } from './ValleyBar';

export const room: Room = {
  screens: {
    map_build: (shared) =>
      new Valley().addComponent('gui_top', new ValleyBar()).addShared(shared, 'settings_panel', 'walkthrough', 'transition'),
  },
  fields(game) {
    game.recordClock.passed.add((seconds) => welcomeBack(game, seconds));
    return { rainIntensity: 0, show_collision_polygons: false, isVisitingNeighbor: false, knowsOfButterflies: false };
  },
  shows: (game) => ({
    thanksInMailbox: () => pointAtMail(game),
    wayToValley: (text, onYes) => inviteToValley(game, text, onYes),
  }),
};

declare module '../Game' {
  interface RoomFields {
    /** How hard it rains on the valley and the ranch, from 0 to 1. So far every day is dry. */
    rainIntensity: number;
    /** Marks the ground that is taken, to check the tables by eye. */
    show_collision_polygons: boolean;
    /** She is in a friend's valley: when she comes back, her balloon lands. */
    isVisitingNeighbor: boolean;
    /** Since this start of the game she has been told once that butterflies wait. */
    knowsOfButterflies: boolean;
  }
}

declare module '../Shows' {
  interface Shows {
    /** Points at the mailbox, where the thanks for signing in wait. */
    thanksInMailbox(): void;
    /** Asks the player over to the valley. */
    wayToValley(text: string, onYes: () => void): void;
  }
}

declare module '../Wishes' {
  interface Wishes {
    /** The nearest bushland that can be cleared. */
    bushland: object;
    surpriseBox: object;
    friends: object;
    /** The building from the shop whose butterflies are the nearest. */
    butterflies: object;
    dogShop: object;
    /** The latest part of the valley. */
    newLand: object;
  }
}
