/*
 * Checks rounding and edges: a diagonal of 1.41 becomes 1, while the circle compares unrounded, so
 * 50.6 lies outside a radius of 50.
 */
import { expect, it } from 'vitest';
import { circularOverlap, rectangularOverlap, returnDistance } from './distanceHelpers';

it('measures in whole pixels and counts the edge as inside', () => {
  expect([returnDistance(0, 0, 3, 4), returnDistance(0, 0, 1, 1)]).toEqual([5, 1]);
  expect([circularOverlap(0, 0, 30, 40, 50), circularOverlap(0, 0, 31, 40, 50)]).toEqual([true, false]);
  expect([rectangularOverlap(10, 10, 110, -20, 100, 30), rectangularOverlap(10, 10, 111, 10, 100, 30)]).toEqual([true, false]);
});
