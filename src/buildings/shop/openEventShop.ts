/*
 * Shows the buildings of the cached event table in a scrolling menu and lets the player take one
 * that she can pay for. Each row is first turned into the record that the shop's cards work with.
 * When a card is taken, the purse is only asked, not charged; then the card is centred, its
 * picture handed over, the menu closed, and the caller told which building it was and where its
 * picture was last seen.
 */
import type { Game } from '../../Game';
import type { ShopItemRecord } from '../../record';
import { tell } from '../../ui/popUps/tell';
import { ScrollMenu } from '../../ui/scroll/ScrollMenu';
import { GoodsCard } from '../../ui/shop/GoodsCard';
import { durationText } from '../../ui/timeTexts';
import { priceOf } from '../catalogue';
import { buildingOffer } from './buildingOffer';
import type { Seen } from './flyToMap';
import { handOver } from './handOver';

interface EventBuilding {
  ID: number;
  name: string;
  graphics: string;
  price: number;
  paymentMethod: 'coins' | 'diamond';
  /** Seconds. */
  buildingTime: number;
  butterflies: number;
  animation?: boolean;
}

/**
 * The price is also noted in `diamonds` if it is paid in them, and `take` names the missing
 * currency by that field. With 0 stars needed, no star count locks the building.
 */
const asShopItem = ({ ID: id, graphics: source, paymentMethod, price, ...row }: EventBuilding): ShopItemRecord => ({
  ...row,
  id,
  source,
  price,
  diamonds: paymentMethod === 'diamond' ? price : undefined,
  stars_needed: 0,
  locked: false,
});

/** Offers the buildings of special events. Like all buildings they are paid on the map. */
export function openEventShop(game: Game, onTaken: (building: string, seen: Seen) => void): void {
  const take = (item: ShopItemRecord, card: GoodsCard) => {
    const price = priceOf(game.config, item);
    if (!game.purse.has(price)) {
      tell(game, `You don't have enough ${item.diamonds ? 'diamonds' : 'coins'}.`);
      return;
    }
    // `menu` is declared further down, so it may be read only when a card is taken, not while the
    // cards are made.
    const centre = (onEnd: () => void) => menu.list.centre(item, onEnd);
    handOver(game, card, centre, (seen) => {
      menu.close();
      onTaken(item.source, seen);
    });
  };
  const makeCard = (item: ShopItemRecord) => {
    const line = `Building Time: ${durationText(item.buildingTime)}`;
    // `card` is named only inside the callbacks, because it has no value yet while its own
    // constructor runs.
    const card = new GoodsCard(game, () => ({ ...buildingOffer(game, 2, item, () => take(item, card)), line }));
    card.draw();
    return card;
  };
  const items = game.cache.table<EventBuilding[]>('specialEventsBuildings').map(asShopItem);
  const menu = new ScrollMenu(game, { items, makeCard, cards: 'tall' });
}
