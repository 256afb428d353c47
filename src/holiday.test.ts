/*
 * Checks the holiday suffix just outside and inside its week, and a year later.
 */
import { expect, it } from 'vitest';
import { checkForHolidaySufix } from './holiday';

it('keeps Halloween in the last week of October 2024 only', () => {
  // `Date` counts months from 0, so 9 is October.
  const days = [new Date(2024, 9, 24), new Date(2024, 9, 25), new Date(2024, 9, 31, 23), new Date(2024, 10, 1), new Date(2025, 9, 28)];
  expect(days.map((day) => checkForHolidaySufix(day))).toEqual([undefined, '_halloween', '_halloween', undefined, undefined]);
});
