/*
 * Checks the arithmetic of the path grid without a map: where a tile drops, that neighbours don't
 * overlap, and how the search for a free cell ends.
 */
import { expect, it } from 'vitest';
import { moved, overlap } from '../../map/footprint';
import { dropPoint, freeCell, neighbours, tileFootprint } from './pathGrid';

it('drops a new tile onto the grid, just beyond the middle of the screen', () => {
  expect(dropPoint({ x: 2500, y: 1250 }, 0.8)).toEqual({ x: 2508, y: 1265 });
  // Only at scale 1 is 80 added to y: floor(1080 / 23 + 1) is 47, and 47 * 23 gives 1081.
  expect(dropPoint({ x: 2000, y: 1000 }, 1)).toEqual({ x: 2014, y: 1081 });
});

it('lets tiles lie edge to edge, but not on each other', () => {
  const tileAt = (place: { x: number; y: number }) => ({ footprint: moved(tileFootprint, place) });
  const place = { x: 380, y: 230 };
  expect(neighbours(place).some((next) => overlap(tileAt(place), tileAt(next)))).toBe(false);
  expect(overlap(tileAt(place), tileAt(place))).toBe(true);
});

it('brings a tile down beside those that lie there already', () => {
  const start = { x: 380, y: 230 };
  const [left, right, ...others] = neighbours(start);
  const taken = [start, left, right];
  // The two upper neighbours are taken, so the lower right one is next in turn.
  expect(freeCell(start, (cell) => !taken.some(({ x, y }) => x === cell.x && y === cell.y))).toEqual(others[0]);
  expect(freeCell(start, () => false)).toEqual(start);
});
