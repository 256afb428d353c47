/*
 * Plays the upgrades of the five special buildings through on real records and checks the plan at
 * each point: which building is ready, what it costs, and what holds it up. Sites are changed
 * through `siteOf` or directly in the record, and a new plan is asked for after each change.
 */
import { describe, expect, it } from 'vitest';
import { defaultRecord } from './defaults/defaultRecord';
import { lateRecord } from './samples/lateRecord';
import { startGame } from './samples/startGame';
import type { UpgradeName } from './types';
import { siteOf } from './UpgradeSite';
import { materialPrice, upgradePlan } from './upgradePlan';

const newPlayer = () => startGame(defaultRecord()).config;
const names: UpgradeName[] = ['home', 'lakeDock', 'stable', 'hippodrome', 'airport'];

describe('the next upgrade of a special building', () => {
  it('is open for one building only, from the first to the last', () => {
    const config = newPlayer();
    const { global } = config;
    const open = () => names.filter((name) => upgradePlan(config, name).state === 'ready');
    const order: string[] = [];
    // Nine steps are the whole order: home three times, stable and hippodrome twice, lakeDock and
    // airport once.
    for (let step = 0; step < 9; step++) {
      const [name, ...others] = open();
      expect(others).toEqual([]);
      order.push(`${name} ${upgradePlan(config, name).level}`);
      siteOf(global, name).finish();
      siteOf(global, name).empty();
    }
    expect(order).toEqual([
      ...['home 2', 'lakeDock 1', 'stable 2', 'hippodrome 2', 'home 3', 'airport 1', 'stable 3', 'hippodrome 3', 'home 4'],
    ]);
    // Running and waiting are looked at before done, so this also proves that no site still runs
    // or holds a gift.
    expect(names.map((name) => upgradePlan(config, name).state)).toEqual(Array(5).fill('done'));
  });

  it('starts with exactly what it needs, and takes no stars', () => {
    const config = Object.assign(newPlayer(), { stars: 5, bricks: 2, wood: 2, tiles: 2, cement: 2 });
    const plan = upgradePlan(config, 'home');
    expect(plan).toMatchObject({ name: 'Home', level: 2, butterflies: 15, seconds: 0, canStart: true });
    expect(materialPrice(plan.needs)).toEqual({ bricks: 2, wood: 2, tiles: 2, cement: 2 });
    // Stars count for `canStart` although `materialPrice` leaves them out: 5 are enough, 4 are
    // not.
    config.stars = 4;
    expect(upgradePlan(config, 'home').canStart).toBe(false);
  });

  it('waits for the one that runs and for the gift of the last one', () => {
    const config = newPlayer();
    config.global.home_building_id_in_construction = 1;
    expect(upgradePlan(config, 'home').state).toBe('running');
    // Running is reported before waiting, so the id must be back at -1 for the gift to show.
    config.global.home_building_id_in_construction = -1;
    config.global.home_building.giftReceive = true;
    expect(upgradePlan(config, 'home').state).toBe('waiting');
  });

  it('has the needs of each level', () => {
    const needs = upgradePlan(lateRecord(), 'airport').needs.map(({ name, need }) => [name, need]);
    expect(needs).toEqual([
      ['bricks', 180],
      ['wood', 165],
      ['tiles', 170],
      ['cement', 200],
      ['stars', 650],
    ]);
  });
});
