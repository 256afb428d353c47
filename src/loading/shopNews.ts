/*
 * Answers whether a shop holds something unseen that the player's stars already reach. A price
 * equal to her stars counts: with 5 stars, an unseen item that needs 5 is news.
 */
import { type GlobalRecord, rows } from '../record';

/** Whether something became affordable by stars that the player has not seen yet. */
const hasNews = (stars: number, items: readonly { stars_needed: number; seen?: boolean }[]) =>
  items.some(({ stars_needed, seen }) => stars_needed <= stars && !seen);

export function hasNewBuildings(
  stars: number,
  { map_shop, map_shop_group2, map_shop_group3, owned_premium_buildings }: GlobalRecord,
): boolean {
  const forSale = [...map_shop.slice(1), ...rows(map_shop_group2), ...rows(map_shop_group3)];
  // Premium buildings count as news whatever the stars are; a record without that list has none.
  return hasNews(stars, forSale) || (owned_premium_buildings ?? []).some(({ seen }) => !seen);
}

export const hasNewDogThings = (stars: number, { pet_upgrade_group1, pet_upgrade_group2, pet_upgrade_group3 }: GlobalRecord): boolean =>
  hasNews(stars, [...rows(pet_upgrade_group1), ...rows(pet_upgrade_group2), ...rows(pet_upgrade_group3)]);
