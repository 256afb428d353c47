import type { Room } from '../Room';
import { opensSoon } from '../ui/popUps/opensSoon';
import { Album } from './Album';

export const room: Room = {
  shows: (game) => ({
    album: (onClose) => void new Album(game, onClose),
    photoMode: () => opensSoon(game, 'The camera'),
  }),
};

declare module '../Shows' {
  interface Shows {
    /** Stamps, coins and postcards. */
    album(onClose: () => void): void;
    /** Lets the player take a picture of her valley. */
    photoMode(): void;
  }
}
