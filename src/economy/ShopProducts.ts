import type { Game } from '../Game';

/** One card of the shop. */
interface ShopProductRecord {
  value: number;
  /** "ad", or how many rubies. Absent where money is paid. */
  price?: string;
  price_type?: 'rubies';
  /** The value is free plays. */
  value_type?: 'energized';
}

/** What the shop sells, in the order of its cards. */
export interface ShopProducts {
  coins_popup: Record<`product${1 | 2 | 3 | 4 | 5}`, ShopProductRecord>;
  diamonds_popup: Record<`product${1 | 2 | 3 | 4 | 5}`, ShopProductRecord>;
  energy_popup: Record<`product${1 | 2 | 3 | 4}`, ShopProductRecord>;
}

export const shopProducts = ({ cache }: Pick<Game, 'cache'>): ShopProducts => cache.table('shop_products');
