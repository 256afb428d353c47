/*
 * Plays through windows of five adverts on a bare record and a clock passed in as seconds. Asking
 * for the wait also opens the next window, so the order of questions and adverts matters.
 */
import { expect, it } from 'vitest';
import { countAdvert, minutesToAdvert } from './advertWindow';

const start = 1_800_000_000;
const newWindow = () => ({
  watching_ads_limit: 5,
  watching_ads_limit_temp: 5,
  energy_restriction_date: 0,
  restriction_index: 0,
  restriction_reset_date: 0,
});

/** Watches all adverts of a window and tells for how many minutes there is none after. */
function watchAll(global: ReturnType<typeof newWindow>, now: number): number | undefined {
  for (let advert = 0; advert < 5; advert += 1) {
    expect(minutesToAdvert(global, now)).toBeUndefined();
    countAdvert(global, now);
  }
  return minutesToAdvert(global, now);
}

it('gives five adverts at a time, with growing pauses until half a day has passed', () => {
  const global = newWindow();
  let now = start;
  for (const minutes of [10, 20, 40, 40]) {
    expect(watchAll(global, now)).toBe(minutes);
    now += minutes * 60;
    // One second before the end the wait is rounded up to a whole minute, never down to 0.
    expect(minutesToAdvert(global, now - 1)).toBe(1);
  }
  now = start + 43_200;
  expect(watchAll(global, now)).toBe(10);
});

it('a clock that was set back makes nobody wait for longer', () => {
  const global = newWindow();
  watchAll(global, start);
  // The window's start is pulled back to the new time, leaving 600 seconds; otherwise a million
  // more would be added.
  expect(minutesToAdvert(global, start - 1_000_000)).toBe(10);
});

it('makes nobody wait for longer who only asks for adverts', () => {
  const global = newWindow();
  countAdvert(global, start);
  // Only the first question closes a window and lengthens the pause, from 10 to 20 minutes. The
  // others find none begun.
  for (let now = start + 600; now < start + 6000; now += 600) minutesToAdvert(global, now);
  expect(watchAll(global, start + 6000)).toBe(20);
});
