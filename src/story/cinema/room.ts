import type { Room } from '../../Room';
import { MemoryRoom } from './MemoryRoom';
import { MovieReel } from './MovieReel';

export const room: Room = {
  screens: {
    memoryRoom: (shared) => new MemoryRoom().addShared(shared, 'transition'),
    movieReel: (shared) => new MovieReel().addShared(shared, 'transition'),
  },
  fields: () => ({ cinema: { chapter: 1, isLit: false }, fromMemoryRoom: false }),
};

declare module '../../Game' {
  interface RoomFields {
    cinema: {
      /** The chapter whose film is shown. */
      chapter: number;
      /** The projector is on since the player came in. */
      isLit: boolean;
    };
    /** The player comes from there or goes there: the curtain is the cinema's. */
    fromMemoryRoom: boolean;
  }
}
