/*
 * Checks the chain of upgrade steps, the picture names and the price of finishing early, on
 * freshly started records where one is needed.
 */
import { expect, it } from 'vitest';
import { defaultRecord } from './defaults/defaultRecord';
import { startGame } from './samples/startGame';
import { findSpecialBuildingDone, getBuildingSpeedUpCost, getIsoBuildingVersion } from './specialBuildings';
import { setSpecialBuildingDone } from './UpgradeSite';

it('marks each step of the upgrades by its own building, and tells the first that is open', () => {
  const { global } = startGame(defaultRecord()).config;
  // These two flags finish steps 0 and 2. Step 1 stays open between them, so it is the next one,
  // although a later step is done.
  global.home_building.built[1] = true;
  global.stable.built[1] = true;
  setSpecialBuildingDone(global);
  expect(global.special_buildings_upgrades.filter(({ done }) => done).map(({ id }) => id)).toEqual([0, 2]);
  expect(findSpecialBuildingDone(global).text).toBe('Lake Dock');
});

// Home level 2 shows picture 3, stable level 3 also picture 3; landmarks have no number.
it('shows special buildings as they stand', () => {
  const { global } = startGame(defaultRecord()).config;
  Object.assign(global.home_building, { level: 2 });
  global.stable.level = 3;
  const names = ['home', 'stable', 'lakeDock', 'airport'] as const;
  expect(names.map((name) => getIsoBuildingVersion(global, name))).toEqual(['iso_home3', 'iso_stable3', 'iso_lakedock', 'iso_airport']);
});

// 0 is raised to the minimum of 5, 3000 / 500 is 6, and 3250 / 500 = 6.5 rounds up to 7.
it.each([
  [0, 5],
  [3000, 6],
  [3250, 7],
])('finishes a construction of %i seconds for %i rubies', (seconds, rubies) => {
  expect(getBuildingSpeedUpCost(seconds)).toBe(rubies);
});
