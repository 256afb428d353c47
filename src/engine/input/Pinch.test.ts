/*
 * Feeds growth and frame times to a fresh pinch and compares the steps that come out.
 */
import { expect, it } from 'vitest';
import { Pinch } from './Pinch';

const frame = 1000 / 60;

it('zooms a step for each frame in which the fingers part or close clearly', () => {
  const pinch = new Pinch();
  pinch.begin();
  const steps = [4, 5, 0, -9].map((growth) => {
    pinch.grow(growth);
    return pinch.step(frame);
  });
  expect(steps).toEqual([0, 1, 0, -1]);
});

it('zooms as fast on a screen with twice as many frames, and leaves a tap a tap until it has zoomed', () => {
  // The first half frame is too short to answer; with the second, 3 + 3 pixels exceed the slack of
  // 4.
  const pinch = new Pinch();
  pinch.begin();
  const steps = [3, 3, 3, 3].map((growth) => {
    pinch.grow(growth);
    return [pinch.step(frame / 2), pinch.hasZoomed];
  });
  expect(steps).toEqual([
    [0, false],
    [1, true],
    [0, true],
    [1, true],
  ]);
});
