/*
 * Checks both loudnesses against worked numbers, on either side of the bend after 301 pixels.
 */
import { expect, it } from 'vitest';
import { waterfallVolume } from './waterfallVolume';

// At 302 pixels the divisor is 302 + 3 * 2 = 308, and 1000 / 308 / 5 / 2.5 gives 0.2597.
it.each([
  [0, 1, 0.4, 0.6667],
  [300, 1, 0.2658, 0.6667],
  [302, 1, 0.2597, 0.6667],
  [1000, 1, 0.0258, 0.129],
  [0, 1.4, 0.56, 0.9333],
])('%d pixels away at scale %d', (distance, scale, close, distant) => {
  const volume = waterfallVolume(distance, scale);
  expect(volume.close).toBeCloseTo(close, 3);
  expect(volume.distant).toBeCloseTo(distant, 3);
});
