/*
 * Compares the locked rows of the building, dog and horse shops with the player's stars and
 * unlocks those within reach. The rows are changed in place, so a second call with the same stars
 * returns nothing.
 */
import type { Game } from '../../Game';
import type { Filler, HorseShopRecord, PetItemRecord, ShopItemRecord } from '../../record';

export type UnlockedItem = ShopItemRecord | PetItemRecord | HorseShopRecord;

/** Opens every row of the shops that the player's stars have reached. Gives the newly opened ones in the order of the shops. */
export function unlockShopItems(game: Pick<Game, 'config' | 'new_building_available' | 'new_pet_item_available'>): UnlockedItem[] {
  const { global, stars } = game.config;
  const open = <Row extends UnlockedItem>(...groups: (Row | Filler)[][]): Row[] => {
    const isNew = (item: Row) => item.locked && item.stars_needed <= stars;
    // The first entry of each group is a filler, not an item, so it is skipped before any field is
    // read.
    const opened = groups.flatMap((group) => (group.slice(1) as Row[]).filter(isNew));
    for (const item of opened) item.locked = false;
    return opened;
  };
  const buildings = open<ShopItemRecord>(global.map_shop, global.map_shop_group2, global.map_shop_group3);
  const forDog = open<PetItemRecord>(global.pet_upgrade_group1, global.pet_upgrade_group2, global.pet_upgrade_group3);
  // Without the ranch walk the horse rows stay locked, and a later call can still open and report
  // them.
  const horses = global.ranch_walk ? open<HorseShopRecord>(global.horse_shop) : [];
  // The flags are only ever raised here, so a call that opens nothing leaves an earlier notice
  // standing.
  if (buildings.length > 0) game.new_building_available = true;
  if (forDog.length > 0) game.new_pet_item_available = true;
  for (const item of forDog) item.pet = true;
  return [...buildings, ...forDog, ...horses];
}
