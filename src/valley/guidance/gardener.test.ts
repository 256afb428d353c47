/*
 * Checks when the gardener is due and what she brings, with fixed numbers in place of chance. All
 * tests change one shared record, so what an earlier one sets still holds in the later ones.
 */
import { expect, it } from 'vitest';
import { defaultRecord } from '../../record';
import { startGame } from '../../record/samples/startGame';
import { gardenerIsDue, gardenersGift, noteVisit } from './gardener';

const { config } = startGame(defaultRecord());

it('the gardener comes with the first butterflies, and again after some stars', () => {
  Object.assign(config, { stars: 10 });
  expect(gardenerIsDue(config)).toBe(false);
  config.global.first_butterflies = true;
  expect([gardenerIsDue(config), gardenersGift(config, () => 0)]).toEqual([true, { butterflies: 30 }]);
  // The next visit falls at 10 + 2 + floor(4 * 0.99) = 15 stars, so 14 are still too few.
  noteVisit(config, () => 0.99);
  const isDueWith = (stars: number) => gardenerIsDue(Object.assign(config, { stars }));
  expect([10, 14, 15].map(isDueWith)).toEqual([false, false, true]);
});

// Stocks sit at the edges of a quarter and a half of enough: 15 of 30 butterflies still gives 9,
// 16 gives 4. When both run short, floor(0.5 * 2) = 1 picks the second gift, energy.
it.each([
  [{ butterflies: 7, energy: 300 }, { butterflies: 12 }],
  [{ butterflies: 15, energy: 300 }, { butterflies: 9 }],
  [{ butterflies: 16, energy: 300 }, { butterflies: 4 }],
  [{ butterflies: 30, energy: 18 }, { energy: 35 }],
  [{ butterflies: 30, energy: 38 }, { energy: 12 }],
  [{ butterflies: 7, energy: 18 }, { energy: 35 }],
  [{ butterflies: 30, energy: 75, maps: 2 }, { maps: 1 }],
  [{ butterflies: 30, energy: 75, maps: 3 }, { butterflies: 2 }],
])('with %o she gives %o', (stock, gift) => {
  config.global.firstGardenerPopUp = true;
  expect(gardenersGift(Object.assign(config, stock), () => 0.5)).toEqual(gift);
});

it('she brings no energy while plays take none', () => {
  config.global.freePlays = { buyed: true, counter: 3, rewarded: false };
  expect(gardenersGift(Object.assign(config, { butterflies: 30, energy: 18, maps: 3 }), () => 0.5)).toEqual({ butterflies: 2 });
});
