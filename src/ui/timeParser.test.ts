/*
 * Checks `timeParser` against one table: each row gives the seconds, then the text expected from
 * each format in the order of the calls.
 */
import { expect, test } from 'vitest';
import { timeParser } from './timeParser';

// 90 061 is 86 400 + 3600 + 60 + 1, one of each unit.
test.each([
  [0, '00:00', '00m 00s', '00m 00s', '00 minute 00 second'],
  ['65', '01:05', '01m 05s', '01m 05s', '01 minute 05 seconds'],
  [3725.9, '01:02:05', '01h 02m', '01h 02m 05s', '01 hour 02 minutes 05 seconds'],
  [90_061, '1d 01h', '1d 01h', '1d 01h 01m 01s', '1 day  01 hour  01 minute'],
])('%s seconds', (seconds, short, letterShort, letterMedium, letterLong) => {
  expect([
    timeParser(seconds),
    timeParser(seconds, 'letter_short'),
    timeParser(seconds, 'letter_medium'),
    timeParser(seconds, 'letter_long'),
  ]).toEqual([short, letterShort, letterMedium, letterLong]);
});
