import { assetSets } from '../loading/sets';
import { waitForAssets } from '../loading/waitForAssets';
import type { Room } from '../Room';
import type { ShopMemory } from '../ui/shop/ShopPanel';
import { openDogShop } from './dog/openDogShop';
import { Herd } from './Herd';
import { Ranch } from './Ranch';
import { ranchBar } from './ranchBar';

export const room: Room = {
  screens: {
    ranch: (shared) => new Ranch().addComponent('gui_top', ranchBar()).addShared(shared, 'settings_panel', 'walkthrough', 'transition'),
  },
  fields: (game) => ({ herd: new Herd(game), dogShopMemory: { tab: 0, cards: [] } }),
  shows: (game) => ({
    dogShop: (onClose) =>
      waitForAssets(
        game,
        assetSets.dogShop,
        () => openDogShop(game, onClose),
        () => onClose?.(false),
      ),
  }),
};

declare module '../Game' {
  interface RoomFields {
    /** The player's horses. */
    herd: Herd;
    /** For as long as the app runs. */
    dogShopMemory: ShopMemory;
  }
}

declare module '../Wishes' {
  interface Wishes {
    /** The horse of this type, to be cared for in one way: 1 food, 2 brush, 3 medicine, 4 hand. */
    care: { horse: number; need: number };
    /** The horse in this place. */
    horse: { slot: number };
    horseShop: object;
  }
}

declare module '../Shows' {
  interface Shows {
    /** What the dog eats, wears and plays with. `onClose` hears whether anything was bought. */
    dogShop(onClose?: (hasBought: boolean) => void): void;
  }
}
