import type { Room } from '../../Room';
import { PlainScreen } from '../../ui/PlainScreen';

export const room: Room = {
  screens: {
    memoryRoom: () => new PlainScreen('The memory room'),
    movieReel: () => new PlainScreen('The cinema'),
  },
};
