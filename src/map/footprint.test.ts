/*
 * Tests the geometry of footprints: which edges count as inside, when two grounds overlap, and how
 * a footprint is moved.
 */
import { expect, it, test } from 'vitest';
import { contains, type Footprint, moved, overlap } from './footprint';

/**
 * Corners run from the upper left by way of the upper right, as x, y pairs.
 */
const box = (left: number, top: number, right: number, bottom: number): Footprint => [left, top, right, top, right, bottom, left, bottom];
const square = box(0, 0, 200, 200);

test('left and upper edges belong to the ground, right and lower ones do not', () => {
  const points = [
    [0, 0],
    [199, 199],
    [200, 0],
    [0, 200],
    [200, 200],
    [250, 100],
  ];
  expect(points.map(([x, y]) => contains(square, { x, y }))).toEqual([true, true, false, false, false, false]);
});

// Each pair is asked in both orders, since the answer must not depend on which ground comes first.
// Squares side by side overlap because the corner 200, 0 of one lies on the left edge of the
// other; a tip at 200, 100 only touches a right edge, which is outside.
it.each([
  ['squares side by side', square, box(200, 0, 400, 200), true],
  ['squares one above the other', square, box(0, 200, 200, 400), true],
  ['a tip at the right edge', square, [200, 100, 300, 50, 300, 150], false],
  ['a tip at the left edge', square, [0, 100, -100, 50, -100, 150], true],
  ['two strips laid across', box(0, 90, 1000, 110), box(490, 0, 510, 200), false],
  ['nothing', [], square, false],
])('%s', (_, one, other, expected) => {
  expect([overlap({ footprint: one }, { footprint: other }), overlap({ footprint: other }, { footprint: one })]).toEqual([
    expected,
    expected,
  ]);
});

test('buildings that stand on each other are told by their centres', () => {
  const centre = { x: 500, y: 100 };
  // The crossed strips from above, now with a centre that lies on both.
  const [one, other] = [box(0, 90, 1000, 110), box(490, 0, 510, 200)].map((footprint) => ({ footprint, centre }));
  expect(overlap(one, other)).toBe(true);
  expect(moved([1, 2, 3, 4], { x: 10, y: 100 })).toEqual([11, 102, 13, 104]);
});
