import type { Room } from '../Room';
import { Album } from './Album';
import { PhotoMode } from './PhotoMode';

export const room: Room = {
  shows: (game) => ({
    album: (onClose) => void new Album(game, onClose),
    photoMode: () => void new PhotoMode(game),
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
