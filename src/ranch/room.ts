import type { Room } from '../Room';
import { PlainScreen } from '../ui/PlainScreen';
import { openDogShop } from './dog/openDogShop';

export const room: Room = {
  screens: { ranch: () => new PlainScreen('The ranch') },
  shows: (game) => ({ dogShop: (onClose) => openDogShop(game, onClose) }),
};

declare module '../loading/go' {
  interface Wishes {
    /** The horse of this type, to be cared for in one way: 1 food, 2 brush, 3 medicine, 4 hand. */
    care: { horse: number; need: number };
    /** The horse in this place. */
    horse: { slot: number };
  }
}

declare module '../Shows' {
  interface Shows {
    /** What the dog eats, wears and plays with. `onClose` hears whether anything was bought. */
    dogShop(onClose?: (hasBought: boolean) => void): void;
  }
}
