import type { GlobalRecord, OwnedPremiumRecord, PlayerRecord, ShopItemRecord } from '../../record';
import { type ShopTab, tableOf } from '../catalogue';

type Seen = { seen?: boolean };

/** The premium buildings that the player may place. A newer version may have given her others, which this shop doesn't know. */
const premium = (global: GlobalRecord): OwnedPremiumRecord[] =>
  global.owned_premium_buildings.filter(({ index }) => tableOf(global, 4)[index]);

/** What a tab has for this player, card by card. */
export function itemsIn({ global }: PlayerRecord, tab: ShopTab): ShopItemRecord[] {
  const table = tableOf(global, tab);
  if (tab === 4) return premium(global).map(({ index }) => table[index]);
  return tab === 1 && global.map_shop_fun_house ? [...table] : table.slice(1);
}

export const isOpen = ({ stars }: PlayerRecord, { stars_needed }: ShopItemRecord): boolean => stars >= stars_needed;

/** What the player could have bought or placed since she last looked into the tab. */
function newsIn(config: PlayerRecord, tab: ShopTab): Seen[] {
  const { global } = config;
  const offered: Seen[] =
    tab === 4
      ? premium(global)
      : tableOf(global, tab)
          .slice(1)
          .filter((item) => isOpen(config, item));
  return offered.filter(({ seen }) => !seen);
}

export const countNews = (config: PlayerRecord, tab: ShopTab): number => newsIn(config, tab).length;

export function markSeen(config: PlayerRecord, tab: ShopTab): void {
  for (const item of newsIn(config, tab)) item.seen = true;
}

/** The card with which a tab opens that has news: the last before the first locked one. */
export function newestCard(config: PlayerRecord, tab: ShopTab): number {
  const items = itemsIn(config, tab);
  const locked = items.findIndex((item) => !isOpen(config, item));
  return Math.max(0, (locked === -1 ? items.length : locked) - 1);
}
