/*
 * Checks how energy and its countdown move with the seconds that pass, and how long a bar needs to
 * fill. Each test gets a fresh record.
 */
import { beforeEach, expect, it } from 'vitest';
import { defaultRecord, type PlayerRecord } from '../record';
import { startGame } from '../record/samples/startGame';
import { regainEnergy, secondsToFull } from './energy';

const hour = 3600;

let record: PlayerRecord;
beforeEach(() => {
  record = startGame(defaultRecord()).config;
});

// The pairs are energy and countdown, before and after. Ninety seconds on a countdown of 20 leave
// -70, which is 1 + floor(70 / 60) = 2 points and a new countdown of -70 + 120 = 50.
it.each([
  ['a second', 1, [100, 30], [100, 29]],
  ['less than a minute', 45, [100, 50], [100, 5]],
  ['the rest of a minute', 30, [100, 30], [101, 60]],
  ['ninety seconds', 90, [100, 20], [102, 50]],
  ['ten minutes', 600, [100, 30], [110, 30]],
  ['a night', 9 * hour, [100, 30], [300, 60]],
  ['two hours with more than a full bar', 2 * hour, [350, 12], [350, 60]],
  ['a second after a countdown that a wrong clock has made longer', 1, [100, 9 * hour], [100, 59]],
])('energy after %s', (_, seconds, [energy, countdown], after) => {
  Object.assign(record, { energy });
  Object.assign(record.global, { energy_global_time: countdown });
  regainEnergy(record, seconds);
  expect([record.energy, record.global.energy_global_time]).toEqual(after);
});

it('knows when the bar will be full', () => {
  const fullAfter = (energy: number, countdown: number) => {
    record.energy = energy;
    record.global.energy_global_time = countdown;
    return secondsToFull(record);
  };
  // From 298 with 20 seconds to go: 20 for the first point and 60 for the second make 80. Above a
  // full bar the sum is negative and is held at 0.
  expect([fullAfter(298, 20), fullAfter(300, 60), fullAfter(450, 60)]).toEqual([80, 0, 0]);
});
