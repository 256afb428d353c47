/*
 * Checks how seconds are written as a clock, and that `GameTimer` reports only full seconds of
 * running time.
 */
import { expect, it } from 'vitest';
import { Signal } from '../../engine/Signal';
import { clockText } from '../../ui/timeTexts';
import { GameTimer } from './GameTimer';

// Hours appear from 3600 seconds on, and may grow to three digits.
it.each([
  [0, '00:00'],
  [61, '01:01'],
  [3599, '59:59'],
  [3600, '01:00:00'],
  [363_599, '100:59:59'],
])('%i seconds read %s', (seconds, text) => {
  expect(clockText(seconds)).toBe(text);
});

it('tells every full second of the search, but not of a pause', () => {
  const game = { config: { global: { level_time: 95 } }, updateTimerDisplay: new Signal<[string]>() };
  const told: string[] = [];
  game.updateTimerDisplay.add((text) => told.push(text));
  const timer = new GameTimer(game);
  timer.start();
  // Nothing is left of the play before, however short this one is.
  expect(game.config.global.level_time).toBe(0);
  timer.update(600);
  timer.pause();
  timer.update(30_000);
  timer.resume();
  // 600 and 399 make 999 milliseconds, as the 30,000 of the pause do not count.
  timer.update(399);
  expect(told).toEqual([]);
  timer.update(1);
  expect([told, timer.getSeconds(), game.config.global.level_time]).toEqual([['00:01'], 1, 1]);
  // At 1001 milliseconds the second one has begun, so `getSeconds` rounds up to 2.
  timer.update(1);
  expect(timer.getSeconds()).toBe(2);
});
