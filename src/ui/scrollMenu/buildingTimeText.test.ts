/*
 * Checks that times are rounded down: 5400 seconds read as 1 hour.
 */
import { expect, it } from 'vitest';
import { buildingTimeText } from './buildingTimeText';

it('tells whole hours and, below one, whole minutes', () => {
  expect([1800, 3600, 5400, 36000].map(buildingTimeText)).toEqual(['30 minutes', '1 hour', '1 hour', '10 hours']);
});
