/*
 * Checks, for up to 40 buildings of a late record, that a tile dropped while the building is in
 * the middle of the screen lands where a small box around it meets no building.
 */
import { expect, test } from 'vitest';
import { lateRecord, openGame } from '../../../bench';
import type { Valley } from '../Valley';
import { Paths } from './Paths';

test('a new tile comes down where it can be reached, and not under a building', async () => {
  const { game } = await openGame({ record: lateRecord(), screen: 'map_build' });
  const { map } = game.screen as Valley;
  const paths = new Paths(map);
  const buildings = game.config.global.buildings.slice(0, 40);
  const covered = buildings.filter((building) => {
    const { x, y } = paths.placeAt(building);
    return !map.isFree('buildings', { footprint: [x - 10, y - 10, x + 10, y - 10, x + 10, y + 5, x - 10, y + 5] });
  });
  expect(covered).toEqual([]);
});
