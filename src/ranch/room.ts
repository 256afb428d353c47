import type { Room } from '../Room';
import { PlainScreen } from '../ui/PlainScreen';
import { opensSoon } from '../ui/popUps/opensSoon';

export const room: Room = {
  screens: { ranch: () => new PlainScreen('The ranch') },
  shows: (game) => ({ dogShop: () => opensSoon(game, "The dog's shop") }),
};

declare module '../Components' {
  interface Components {
    /** The dog's shop. */
    pet_upgrade: { startComponent(fromScene: boolean): void; onCancel(): void };
  }
}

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
    /** What the dog eats, wears and plays with. */
    dogShop(): void;
  }
}
