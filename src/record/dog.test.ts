/*
 * Checks both functions around their limits: at 20 and 80 hintTempo has already changed, while
 * moodLevel changes only one point later.
 */
import { expect, it } from 'vitest';
import { hintTempo, moodLevel } from './dog';

it.each([
  [0, 600, 5, 1],
  [19, 600, 5, 1],
  [20, 150, 2, 1],
  [21, 150, 2, 2],
  [79, 150, 2, 2],
  [80, 15, 5, 2],
  [81, 15, 5, 3],
  [100, 15, 5, 3],
])('in a mood of %i he fills up in steps of %i ms, pays %i, and looks like picture %i', (mood, refillStep, cost, level) => {
  expect([hintTempo(mood), moodLevel(mood)]).toEqual([{ refillStep, cost }, level]);
});
