/*
 * Checks the numbers behind scrolling: what a `DragGauge` counts when the finger lifts, how far
 * that flings, and how cards shrink away from the middle.
 */
import { describe, expect, it } from 'vitest';
import { DragGauge } from './DragGauge';
import { cardScale, flingDistance } from './scrolling';

describe('a fling', () => {
  /** Moves a finger through [position, time] and lifts it at the last of them. */
  const swipe = (...path: [position: number, time: number][]) => {
    const gauge = new DragGauge();
    const [first, ...others] = path;
    gauge.start(...first);
    for (const point of others) gauge.update(...point);
    return gauge.travelled(...path.at(-1)!);
  };

  it('goes on with the last movement of the finger', () => {
    expect(swipe([0, 0], [50, 50], [100, 100])).toBe(100);
    // The finger turns back at [100, 100], which clears the path, so the count runs from there: 60
    // - 100 = -40.
    expect(swipe([0, 0], [60, 40], [120, 80], [100, 100], [60, 120])).toBe(-40);
    expect(swipe([0, 0], [100, 1000], [150, 1100], [200, 1150])).toBe(100);
    // At 210 the start is older than the 190 ms kept, so 210 - 100 = 110 counts.
    expect(swipe([0, 0], [100, 100], [200, 200], [210, 210])).toBe(110);
  });

  it('does not start after the finger has rested', () => {
    const gauge = new DragGauge();
    gauge.start(0, 0);
    gauge.update(100, 100);
    expect(gauge.travelled(100, 1000)).toBe(0);
  });

  it('is twice as far on a phone as on desktop', () => {
    expect([flingDistance(100, false, 640), flingDistance(100, true, 640)]).toEqual([675, 337.5]);
  });
});

it('draws the card in the middle at full size and none smaller than four fifths', () => {
  // At 250 the cosine is already below zero, so the floor of 0.8 holds.
  expect([0, 100, 250, 569].map((distance) => cardScale(distance, 1138))).toEqual([1, expect.closeTo(0.95, 2), 0.8, 0.8]);
});
