import type { Room } from '../Room';
import type { HorseShopRecord, PetItemRecord, ShopItemRecord } from '../record';

export const room: Room = {
  shows: () => ({ unlockedItem: (_row, onClose) => onClose() }),
};

declare module '../Shows' {
  interface Shows {
    /** A row of a shop that can be bought from now on. */
    unlockedItem(row: ShopItemRecord | PetItemRecord | HorseShopRecord, onClose: () => void): void;
  }
}
