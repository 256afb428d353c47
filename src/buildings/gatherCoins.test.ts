/*
 * Checks that coins gathered depend on the total time passed, with the remainder carried over
 * between calls.
 */
import { expect, it } from 'vitest';
import { defaultRecord, row } from '../record';
import { startGame } from '../record/samples/startGame';
import { gatherCoins } from './gatherCoins';

// The first 6000 seconds come before her first visit and add nothing.
it('gathers a coin every ten minutes, whether they pass one by one or in one absence', () => {
  const { config } = startGame(defaultRecord());
  const { global } = config;
  const ranch = row(global.special_building_more_levels, 1);
  const gathered = () => [global.home_building.gift_value, ranch.gift_value];
  gatherCoins(config, 6000);
  // She finds some in her new Home, and hasn't been there yet.
  expect(gathered()).toEqual([12, 0]);
  config.entered_map_once = true;
  // 7799 seconds make 12 coins and leave 599; one more second completes the next 600.
  gatherCoins(config, 7200 + 599);
  expect(gathered()).toEqual([24, 12]);
  gatherCoins(config, 1);
  expect(gathered()).toEqual([25, 13]);
});
