import type { Game } from '../Game';

/** The energy that an advert brings. */
export function advertEnergy({ cache }: Pick<Game, 'cache'>): number {
  return cache.table<{ energy_popup: { product1: { value: number } } }>('shop_products').energy_popup.product1.value;
}
