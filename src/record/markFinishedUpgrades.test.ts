/*
 * Marks the upgrade chain of a started game in which home and stable have their first step built.
 */
import { expect, it } from 'vitest';
import { defaultRecord } from './defaults/defaultRecord';
import { markFinishedUpgrades } from './markFinishedUpgrades';
import { startGame } from './samples/startGame';

it('marks each step of the upgrades by its own building', () => {
  const { global } = startGame(defaultRecord()).config;
  global.home_building.built[1] = true;
  global.stable.built[1] = true;
  markFinishedUpgrades(global);
  // Ids are places in the chain: home's first step is 0, the stable's is 2.
  expect(global.special_buildings_upgrades.filter(({ done }) => done).map(({ id }) => id)).toEqual([0, 2]);
});
