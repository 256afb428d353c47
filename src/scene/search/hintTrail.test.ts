/*
 * Checks the trail's three steps: the curve, the part of it that glows at a given time, and the
 * outline drawn around that part.
 */
import { expect, it } from 'vitest';
import { glowingPart, ribbon, trailArrives, trailCurve, trailEnds } from './hintTrail';

const dog = { x: 512, y: 598 };
const frames = (count: number) => (count * 1000) / 60;

it.each([100, 900])('leads to its target at %i in a double bend', (x) => {
  const curve = trailCurve(dog, { x, y: 598 }, 512);
  expect(curve).toHaveLength(60);
  expect(curve.at(-1)).toEqual({ x, y: 598 });
  expect(curve[15].y).toBeGreaterThan(598);
  expect(curve[45].y).toBeLessThan(598);
});

it('runs in, arrives before it has faded, and is gone when it ends', () => {
  const curve = trailCurve(dog, { x: 100, y: 100 }, 512);
  // The extra 0.01 ms keeps rounding from flooring to one sample less. At frame 20 the head is 40
  // and the tail 10, so 30 glow.
  const lengths = [0, 5, 20, 30].map((frame) => glowingPart(curve, frames(frame) + 0.01).length);
  expect(lengths).toEqual([0, 10, 30, 30]);
  expect(glowingPart(curve, trailArrives + 0.01)).toEqual(curve.slice(-16));
  expect(glowingPart(curve, trailEnds + 0.01)).toEqual([]);
});

it('is drawn as a band that is thin at both ends', () => {
  const points = [0, 10, 20, 30, 40].map((x) => ({ x, y: 0 }));
  const outline = ribbon(points, 8);
  // Widest at the middle point: 8 * 2 / 4 = 4 to each side.
  expect(outline.map(({ y }) => Math.abs(y))).toEqual([0, 2, 4, 2, 0, 0, 2, 4, 2, 0]);
});
