/*
 * Copies the shipped tables, lets the checkers lay the saved values over them, and writes the
 * results back into the same global. The checkers run as arguments, before Object.assign writes
 * anything, so they still read the saved values; only extra_buildings is merged by then.
 */
import { setSpecialBuildingDone } from '../specialBuildings';
import type { GlobalRecord, IncompleteRecord } from '../types';
import type { BootTables } from './BootTables';
import { checkBuildings } from './buildings';
import { checkExtraBuildings } from './extraBuildings';
import { checkFunHouseGames } from './funHouseGames';
import { checkHorses } from './horses';
import { checkLetters } from './letters';
import { checkPetShop } from './petShop';
import { checkSpecialBuildings } from './specialBuildings';

/** Puts the tables of this version under the player's progress. The record shares nothing with the tables afterwards. */
export function reconcileBootTables({ global, stars }: IncompleteRecord, tables: BootTables): void {
  // A checker may hand back a table's row as it is, so without this copy later play would change
  // the shipped tables.
  const { buildings, petShop, extraBuildings, specialBuildings, upgrades, messages, horses } = structuredClone(tables);
  global.owned_premium_buildings ??= [];
  global.constructed_premium_buildings ??= [];
  global.extra_buildings = checkExtraBuildings(global.extra_buildings, extraBuildings);
  Object.assign(
    global,
    checkBuildings(global, buildings, stars),
    checkPetShop(global, petShop, stars),
    checkSpecialBuildings(global, specialBuildings),
    checkLetters(global.activeMessages, messages),
    checkHorses(global, horses),
    { special_buildings_upgrades: upgrades, fun_house_games: checkFunHouseGames(global.fun_house_games) },
  );
  // Comes last, since the upgrade steps have just been replaced by the table's, with nothing kept
  // of the saved ones.
  setSpecialBuildingDone(global as GlobalRecord);
}
