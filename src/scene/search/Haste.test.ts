/*
 * Feeds rows of tap times to the detector of hasty tapping and compares the times it reports.
 */
import { expect, it } from 'vitest';
import { Haste } from './Haste';

const hastyTaps = (...times: number[]) => {
  // One instance sees the whole row in order, so earlier taps can bear on later ones.
  const haste = new Haste();
  return times.filter((time) => haste.isHasty(time));
};

it.each([
  ['three quick taps at the start', [100, 300, 500], [500]],
  ['a quick burst after a long search, and one right after it', [60_000, 60_200, 60_400, 60_900, 61_100, 61_300], [61_300]],
  ['taps spread over ten seconds', [1000, 5000, 9000, 12_000, 16_000, 20_000], []],
  ['full seconds count, not the time between two taps', [0, 0, 1999, 2100, 2500, 3000], [1999]],
])('%s', (_, times, hasty) => {
  expect(hastyTaps(...times)).toEqual(hasty);
});
