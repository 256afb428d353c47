import type { BootTables } from './BootTables';

/** The tables that ship with the game, as the start has loaded them. */
export const bootTablesOf = (cache: { table<Table>(key: string): Table }): BootTables => ({
  buildings: cache.table('buildings_config'),
  petShop: cache.table('pet_shop_config'),
  extraBuildings: cache.table('extra_buildings_config'),
  specialBuildings: cache.table('special_buildings_config'),
  upgrades: cache.table('special_buildings_upgrades'),
  messages: cache.table('messages_config'),
  horses: cache.table('horses_config'),
});
