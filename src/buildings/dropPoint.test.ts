/*
 * Checks the search for a free building place and the tests for what covers what. Their offsets
 * are measured from besidePath, and a place that finds nothing better falls back to the starting
 * point.
 */
import { expect, it } from 'vitest';
import { besidePath, freePlace, hides, signHides, signsOverlap } from './dropPoint';

// The free step nearest to the 150 circle lies 160 away. Precision -1 accepts a difference below
// 5, so 160 passes for 156.
it('lets a building come down beside the one that has its place', () => {
  const fountain = (place: { x: number; y: number }) => Math.hypot(place.x - besidePath.x, place.y - besidePath.y) < 150;
  const place = freePlace(besidePath, (spot) => !fountain(spot));
  expect(Math.hypot(place.x - besidePath.x, place.y - besidePath.y)).toBeCloseTo(156, -1);
  expect(freePlace(besidePath, () => true)).toEqual(besidePath);
  expect(freePlace(besidePath, () => false)).toEqual(besidePath);
});

// A step of 240 sideways is the first to reach 210; going back would take 360. When no place is
// clear, the merely free one wins.
it('keeps the signs of two sites apart where there is room', () => {
  const isClear = (spot: { x: number; y: number }) => !signsOverlap(spot, besidePath);
  const place = freePlace(besidePath, () => true, isClear);
  expect(place.y).toBe(besidePath.y);
  expect(Math.abs(place.x - besidePath.x)).toBeGreaterThanOrEqual(210);
  expect(
    freePlace(
      besidePath,
      () => true,
      () => false,
    ),
  ).toEqual(besidePath);
});

// Limits are 180 across and 130 in depth, so 200 fails either way.
it('notices a sign that would hide the building behind its site', () => {
  const fountain = besidePath;
  expect(signHides({ x: fountain.x, y: fountain.y - 40 }, fountain)).toBe(true);
  expect(signHides({ x: fountain.x + 200, y: fountain.y - 40 }, fountain)).toBe(false);
  expect(signHides({ x: fountain.x, y: fountain.y - 200 }, fountain)).toBe(false);
});

// Half the picture counts: 100 across, 120 in depth. The store must also stand lower on the map
// than the place.
it('notices a building that would hide what comes down behind it', () => {
  const store = { ...besidePath, picture: { width: 200, height: 240 } };
  expect(hides(store, { x: store.x - 60, y: store.y - 80 })).toBe(true);
  expect(hides(store, { x: store.x - 60, y: store.y + 80 })).toBe(false);
  expect(hides(store, { x: store.x - 160, y: store.y - 80 })).toBe(false);
});
