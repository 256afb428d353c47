/*
 * Checks the time texts in two tables, one for the formats of `timeParser` and one for the five
 * functions that take only a time. Both compare whole rows, so the order of the calls must match
 * that of the columns.
 */
import { expect, test } from 'vitest';
import { constructionText, durationText, fullClockText, roundText, shortClockText, timeParser } from './timeTexts';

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

// The last column rounds where the others cut: 5400 s is 1.5 hours and becomes "2 hours", 26 000 s
// is about 7.2 and becomes "7 hours". From a day on, only the duration counts days; the clocks go
// on to 25 and 48 hours.
test.each([
  [0, '00:00:00', '0:00', '0s', '0 seconds', '0 seconds'],
  [59, '00:00:59', '0:59', '59s', '59 seconds', '59 seconds'],
  [90, '00:01:30', '1:30', '1m 30s', '1 minutes', '2 minutes'],
  [5400, '01:30:00', '1:30:00', '1h 30m', '1 h 30 min', '2 hours'],
  [26_000, '07:13:20', '7:13:20', '7h 13m 20s', '7 h 13 min', '7 hours'],
  [90_000, '25:00:00', '25:00:00', '25h', '1 d 1 hour', '25 hours'],
  [172_800, '48:00:00', '48:00:00', '48h', '2 days', '48 hours'],
])('%s seconds on a clock and in words', (seconds, clock, short, construction, duration, round) => {
  const texts = [fullClockText, shortClockText, constructionText, durationText, roundText].map((text) => text(seconds));
  expect(texts).toEqual([clock, short, construction, duration, round]);
});
