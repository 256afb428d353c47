import { beforeEach, describe, expect, it } from 'vitest';
import { defaultRecord, type PlayerRecord, row } from '../record';
import { startGame } from '../record/samples/startGame';
import { changeEnergy, passSecond, secondsToFull } from './energy';
import { creditTimeAway } from './timeAway';

const left = 1_800_000_000;
const hour = 3600;

let record: PlayerRecord;
beforeEach(() => {
  record = startGame(defaultRecord()).config;
  Object.assign(record.global, { time_leaving_game: left, energy_while_inactive: 999 });
});

const set = (energy: number, countdown: number) => {
  record.energy = energy;
  record.global.energy_global_time = countdown;
};
const state = () => [record.energy, record.global.energy_global_time];
const wait = (seconds: number) => {
  for (let second = 0; second < seconds; second += 1) passSecond(record);
};

describe('energy', () => {
  it('grows by a point a minute until the bar is full', () => {
    set(298, 5);
    wait(5);
    expect([...state(), secondsToFull(record)]).toEqual([299, 60, 60]);
    wait(60);
    expect([...state(), secondsToFull(record)]).toEqual([300, 60, 0]);
    wait(600);
    expect(state()).toEqual([300, 60]);
  });

  it('may be more than the bar holds, but never less than nothing', () => {
    set(290, 12);
    changeEnergy(record, 'increase', 150);
    wait(100);
    expect(state()).toEqual([440, 60]);
    changeEnergy(record, 'decrease', 30);
    changeEnergy(record, 'decrease', 400);
    expect(state()).toEqual([10, 60]);
    changeEnergy(record, 'decrease', 30);
    expect(state()).toEqual([0, 60]);
  });
});

describe('after an absence', () => {
  it.each([
    ['of ten minutes', 600, [100, 30], [110, 30]],
    ['of less than a minute', 45, [100, 50], [100, 5]],
    ['of a night', 9 * hour, [100, 30], [300, 60]],
    ['with more than a full bar', 2 * hour, [350, 60], [350, 60]],
    ['on a clock that was set back by an hour', -hour, [100, 30], [100, 30 + hour]],
    ['on a clock that had run a year ahead', -365 * 24 * hour, [100, 30], [100, 30 + 5 * hour]],
  ])('%s', (_, seconds, [energy, countdown], after) => {
    set(energy, countdown);
    creditTimeAway(record, left + seconds, false);
    expect(state()).toEqual(after);
  });

  it('the seconds that did not fill a minute count as well', () => {
    set(100, 20);
    creditTimeAway(record, left + 90, false);
    expect(record.energy).toBe(101);
    wait(1);
    expect(state()).toEqual([102, 60]);
  });

  it('a player whose leaving was never noted starts with a full bar', () => {
    record.global.time_leaving_game = 0;
    creditTimeAway(record, left, false);
    expect(record.energy).toBe(300);
  });

  it('energy stays as it was while the time is not to be counted', () => {
    set(100, 30);
    record.global.energy_while_inactive = 0;
    creditTimeAway(record, left + hour, false);
    expect(state()).toEqual([100, 30]);
  });

  it('the ranch is further built, and the gifts of the valley have grown for who stands in it', () => {
    const { global } = record;
    Object.assign(global, { stable_in_construction: 1 });
    Object.assign(global.stable, { level: 1, timeLeft: [0, 5000, 9000] });
    const ranch = row(global.special_building_more_levels, 1);
    const gifts = () => [global.home_building.gift_value, ranch.gift_value];
    const before = gifts();
    creditTimeAway(record, left + hour, false);
    expect([global.stable.timeLeft, gifts()]).toEqual([[0, 1400, 9000], before]);
    creditTimeAway(record, left + hour, true);
    expect(gifts()).toEqual(before.map((gift) => gift + 6));
    creditTimeAway(record, left - hour, true);
    expect(gifts()).toEqual(before.map((gift) => gift + 6));
  });
});
