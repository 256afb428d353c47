/*
 * Fills the record's tables in place, then puts the upgrade steps into `global`, marks the
 * finished ones and hands over to `keepScore`; it expects the save to be loaded and the upgrade
 * table to be in the cache.
 */
import type { Game } from '../Game';
import type { UpgradeStepRecord } from '../record';
import { markFinishedUpgrades } from '../record/markFinishedUpgrades';
import { configAnimations } from '../record/tables/animations';
import { configAvatars } from '../record/tables/avatars';
import { configConversations } from '../record/tables/conversations';
import { configParameters } from '../record/tables/parameters';
import { configWalkthrough } from '../record/tables/walkthrough';
import { keepScore } from '../scene/keepScore';

/** Completes the record that was taken up for play. */
export function createConfigs(game: Game): void {
  configAnimations(game);
  configConversations(game);
  configWalkthrough(game);
  configAvatars(game);
  configParameters(game, { versionCode: game.shell.device.appVersion.code, random: Math.random });
  const { global } = game.config;
  // A copy, so that changes to the record don't reach the cached table. It replaces the steps that
  // a save may have brought, hence the marking afterwards.
  global.special_buildings_upgrades = structuredClone(game.cache.table<UpgradeStepRecord[]>('special_buildings_upgrades'));
  markFinishedUpgrades(global);
  keepScore(game);
}
