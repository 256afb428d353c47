import { expect, it } from 'vitest';
import { defaultRecord, row } from '../record';
import { startGame } from '../record/samples/startGame';
import { gatherCoins } from './gatherCoins';

it('gathers a coin every ten minutes, whether they pass one by one or in one absence', () => {
  const { global } = startGame(defaultRecord()).config;
  const ranch = row(global.special_building_more_levels, 1);
  const before = global.home_building.gift_value;
  gatherCoins(global, 7200 + 599);
  expect([global.home_building.gift_value - before, ranch.gift_value]).toEqual([12, 12]);
  gatherCoins(global, 1);
  expect([global.home_building.gift_value - before, ranch.gift_value]).toEqual([13, 13]);
});
