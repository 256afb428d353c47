import type { Filler, IncompleteRecord } from '../types';
import { fillMissing } from './fillMissing';
import { writeFixedValues } from './fixedValues';
import { globalDefaults, recordDefaults } from './laterDefaults';
import type { RecordHolder } from './RecordHolder';
import type { StartFields } from './StartFields';
import { chooseStartArea } from './startArea';

/** The game, as the tables find it at the start. */
export type StartingGame = RecordHolder & StartFields;

export interface Surroundings {
  /** The running app's version; unknown until the device has told it. */
  versionCode?: number;
  /** From 0 to below 1. */
  random(): number;
}

/** Brings a record that was taken up for play, and the game around it, to what this version expects. */
export function configParameters(game: StartingGame, { versionCode, random }: Surroundings): void {
  const { config } = game;
  // Before the defaults: a save that doesn't know whether the valley was entered starts outside it.
  chooseStartArea(game);
  fillMissing(config, recordDefaults(config.daily_challenges != null));
  fillMissing(config.global, globalDefaults(versionCode, random));
  writeFixedValues(config);
  giveButterflies(config);
  const { global, stars } = config;
  markSeenRows([global.map_shop, global.map_shop_group2, global.map_shop_group3], stars);
  markSeenRows([global.pet_upgrade_group1, global.pet_upgrade_group2, global.pet_upgrade_group3], stars);
}

/** A welcome gift, once in the life of a record. */
function giveButterflies(config: IncompleteRecord): void {
  if (config.bonus_butterflies) return;
  config.bonus_butterflies = true;
  config.butterflies += 45;
}

interface ShopRow {
  stars_needed: number;
  seen?: boolean;
}

/** What a player could already buy when a shop began to count its news is no news. */
function markSeenRows(groups: (ShopRow | Filler)[][], stars: number): void {
  const firstRow = groups[0]?.[1] as ShopRow | undefined;
  if (!firstRow || firstRow.seen != null) return;
  for (const group of groups) {
    group[0] = {};
    for (const row of group) if ('stars_needed' in row) row.seen = stars >= row.stars_needed;
  }
}
