import type { Room } from '../Room';
import { PlainScreen } from '../ui/PlainScreen';

export const room: Room = { screens: { ranch: () => new PlainScreen('The ranch') } };

declare module '../Components' {
  interface Components {
    /** The dog's shop. */
    pet_upgrade: { startComponent(fromScene: boolean): void; onCancel(): void };
  }
}
