import type { Room } from '../Room';
import type { HorseShopRecord, PetItemRecord, ShopGroup, ShopItemRecord } from '../record';

export const room: Room = {
  shows: () => ({ unlockedItem: (_row, onClose) => onClose() }),
};

declare module '../Shows' {
  interface Shows {
    /** A row of a shop that can be bought from now on. */
    unlockedItem(row: ShopItemRecord | PetItemRecord | HorseShopRecord, onClose: () => void): void;
  }
}

declare module '../loading/go' {
  interface Wishes {
    /** The building shop, at one of its groups and there at one of its rows. */
    shop: { group?: ShopGroup; row?: number };
  }
}
