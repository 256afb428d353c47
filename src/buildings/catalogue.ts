import { type GlobalRecord, type PlacedBuildingRecord, type PlayerRecord, row, type ShopItemRecord } from '../record';
import type { Goods } from '../record/goods';

/** The tabs of the building shop: large buildings, decorations, path tiles, premium buildings. */
export type ShopTab = 1 | 2 | 3 | 4;

const tables = { 1: 'map_shop', 2: 'map_shop_group2', 3: 'map_shop_group3', 4: 'map_shop_group4' } as const;

/** A tab's rows under their numbers. Only row 0 of the first tab is one: the fun house. */
export const tableOf = (global: GlobalRecord, tab: ShopTab): readonly ShopItemRecord[] => global[tables[tab]] as readonly ShopItemRecord[];

export const isFunHouse = ({ source }: Pick<ShopItemRecord, 'source'>): boolean => source === 'map_build_funhouse';

/** Where a building on the valley was bought. */
export function tabOf({ item }: Pick<PlacedBuildingRecord, 'item'>): ShopTab {
  if (item.startsWith('map_shop_group2')) return 2;
  return item.startsWith('map_shop_group4') ? 4 : 1;
}

/** The row that a building on the valley was bought from; undefined when the shop no longer has it. */
export const rowOf = (global: GlobalRecord, building: PlacedBuildingRecord): ShopItemRecord | undefined =>
  tableOf(global, tabOf(building))[building.id];

/** The first building of every valley is never out of reach, and stands at once. */
export const isFirstFountain = (global: GlobalRecord, { source }: Pick<ShopItemRecord, 'source'>): boolean =>
  !global.first_building_builded && source === row(global.map_shop_group2, 1).source;

/** What this player pays for a row. */
export function priceOf({ global, coins }: PlayerRecord, item: ShopItemRecord): Goods {
  if (item.diamonds) return { diamonds: item.diamonds };
  return { coins: isFirstFountain(global, item) ? Math.min(coins, item.price) : item.price };
}

/** Half the price, rounded up. */
export function salePriceOf({ diamonds, price }: ShopItemRecord): Goods {
  return diamonds ? { diamonds: Math.round(diamonds / 2) } : { coins: Math.round(price / 2) };
}
