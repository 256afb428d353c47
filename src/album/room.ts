import type { Room } from '../Room';
import { opensSoon } from '../ui/popUps/opensSoon';

export const room: Room = {
  shows: (game) => ({
    album: () => opensSoon(game, 'The album'),
    photoMode: () => opensSoon(game, 'The camera'),
  }),
};

declare module '../Shows' {
  interface Shows {
    /** Stamps, coins and postcards. */
    album(): void;
    /** Lets the player take a picture of her valley. */
    photoMode(): void;
  }
}
