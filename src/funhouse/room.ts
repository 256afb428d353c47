import type { Room } from '../Room';
import { PlainScreen } from '../ui/PlainScreen';

export const room: Room = {
  screens: { funhouse: () => new PlainScreen('The fun house') },
  shows: () => ({ funHouseReminder: () => {} }),
};

declare module '../Shows' {
  interface Shows {
    funHouseReminder(onBuild: () => void): void;
  }
}

declare module '../loading/go' {
  interface Wishes {
    /** One of the fun house's games. */
    game: { id: number };
  }
}
