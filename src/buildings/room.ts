import type { Room } from '../Room';
import type { HorseShopRecord, PetItemRecord, ShopItemRecord, UpgradeName } from '../record';
import { holdUp } from '../ui/popUps/holdUp';
import type { ShopMemory } from '../ui/shop/ShopPanel';
import { gatherCoins } from './gatherCoins';
import { freshShopMemory, type ShopGoal } from './shop/BuildingShop';
import { upgradeWorks } from './UpgradeSite';
import { Works } from './Works';
import { buildingWorks } from './workOf';

export const room: Room = {
  fields(game) {
    const works = new Works(game);
    works.addSite(buildingWorks);
    works.addSite(upgradeWorks);
    game.recordClock.passed.add((seconds) => gatherCoins(game.config.global, seconds));
    return { works, shopMemory: freshShopMemory() };
  },
  shows: (game) => ({
    unlockedItems(rows, onClose) {
      const things = rows.map((row) => {
        const { name, source } = row;
        const thumbnail = `${source}_thumbnail`;
        return { name: 'pet' in row && row.pet ? `${name} for Reraza` : name, picture: game.cache.has(thumbnail) ? thumbnail : source };
      });
      holdUp(game, things.length === 1 ? 'Item Unlocked' : 'Items Unlocked', things, onClose);
    },
  }),
};

declare module '../Game' {
  interface RoomFields {
    /** All that is being built, wherever the player is. */
    works: Works;
    /** Of the building shop, for as long as the app runs. */
    shopMemory: ShopMemory;
  }
}

declare module '../Shows' {
  interface Shows {
    /** Rows of the shops that can be bought from now on. */
    unlockedItems(rows: readonly (ShopItemRecord | PetItemRecord | HorseShopRecord)[], onClose: () => void): void;
  }
}

declare module '../Wishes' {
  interface Wishes {
    /** The building shop, at one of its things or where the player left it. */
    shop: { goal?: ShopGoal };
    /** What the next level of a special building needs. */
    upgrade: { building: UpgradeName };
  }
}
