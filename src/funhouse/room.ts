import type { Room } from '../Room';
import { PlainScreen } from '../ui/PlainScreen';

export const room: Room = {
  screens: { funhouse: () => new PlainScreen('The fun house') },
  shows: () => ({ funHouseReminder: (onClose) => onClose(false) }),
};

declare module '../Shows' {
  interface Shows {
    /** Tells of the fun house that could be built. The player may want to do so now. */
    funHouseReminder(onClose: (build: boolean) => void): void;
  }
}

declare module '../loading/go' {
  interface Wishes {
    /** One of the fun house's games. */
    game: { id: number };
  }
}
