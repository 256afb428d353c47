import type { Room } from '../Room';
import type { HorseShopRecord, PetItemRecord, ShopItemRecord, UpgradeName } from '../record';
import { upgradeWorks } from '../record/UpgradeSite';
import { holdUp } from '../ui/popUps/holdUp';
import type { ShopMemory } from '../ui/shop/ShopPanel';
import { gatherCoins } from './gatherCoins';
import { freshShopMemory, type ShopGoal } from './shop/BuildingShop';
import { Works } from './Works';
import { buildingWorks } from './workOf';

export const room: Room = {
  fields(game) {
    const works = new Works(game);
    works.addSite(buildingWorks);
    works.addSite(upgradeWorks);
    game.recordClock.passed.add((seconds) => gatherCoins(game.config, seconds));
    return { works, shopMemory: freshShopMemory() };
  },
  shows: (game) => ({
    unlockedItem(row, onClose) {
      const { name, source } = row;
      const thumbnail = `${source}_thumbnail`;
      const picture = game.cache.has(thumbnail) ? thumbnail : source;
      holdUp(game, 'Item Unlocked', { name: 'pet' in row && row.pet ? `${name} for Reraza` : name, picture }, onClose);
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
    /** A row of a shop that can be bought from now on. */
    unlockedItem(row: ShopItemRecord | PetItemRecord | HorseShopRecord, onClose: () => void): void;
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
