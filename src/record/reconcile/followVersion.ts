/*
 * Brings a record up to the shipped tables in place. The checks read the save, merge the player's
 * own marks into new rows and return the fields to replace, which are then written over the record
 * together. The activeMessages must already be a list, since checkLetters maps over it directly.
 */
import { configScores } from '../tables/scores';
import type { GlobalRecord, IncompleteRecord } from '../types';
import { setSpecialBuildingDone } from '../UpgradeSite';
import { checkAlbum } from './album';
import type { BootTables } from './BootTables';
import { checkBuildings } from './buildings';
import { checkChapters } from './chapters';
import { checkExtraBuildings } from './extraBuildings';
import { checkFunHouseGames } from './funHouseGames';
import { checkGuidance, checkTutorial } from './guidance';
import { checkHorses } from './horses';
import { checkLetters } from './letters';
import { checkPetShop } from './petShop';
import { checkSpecialBuildings } from './specialBuildings';

/**
 * Puts the tables, texts and prices of this version under the player's progress: of what a save holds in them, only that is her own.
 * The record shares nothing with the tables afterwards.
 */
export function followVersion(config: IncompleteRecord, tables: BootTables, random = Math.random): void {
  const { global, stars } = config;
  // The checks copy rows only one level deep, so nested lists such as a shop row's selection would
  // otherwise stay shared with the loaded tables.
  const { buildings, petShop, extraBuildings, specialBuildings, upgrades, messages, horses } = structuredClone(tables);
  global.owned_premium_buildings ??= [];
  global.constructed_premium_buildings ??= [];
  global.extra_buildings = checkExtraBuildings(global.extra_buildings, extraBuildings);
  // All checks are evaluated before the first field is written, so none of them reads fields that
  // another returns.
  Object.assign(
    global,
    checkChapters(global),
    checkAlbum(global),
    checkGuidance(global),
    checkTutorial(global),
    checkBuildings(global, buildings, stars),
    checkPetShop(global, petShop, stars),
    checkSpecialBuildings(global, specialBuildings),
    checkLetters(global.activeMessages, messages),
    checkHorses(global, horses, stars, random),
    { special_buildings_upgrades: upgrades, fun_house_games: checkFunHouseGames(global.fun_house_games) },
  );
  configScores(config);
  // The cast relies on the fields assigned above, so this can't move before them.
  setSpecialBuildingDone(global as GlobalRecord);
}
