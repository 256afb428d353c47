/*
 * Lets seconds pass for Home and ranch and compares what both have put aside.
 */
import { expect, it } from 'vitest';
import { row } from '../record';
import { defaultRecord } from '../record/defaults/defaultRecord';
import { startGame } from '../record/samples/startGame';
import { growCoinGifts } from './coinGifts';

it('puts aside a coin every ten minutes, by the second or all at once, at the ranch only while it is open', () => {
  const { config } = startGame(defaultRecord());
  const { global } = config;
  const coins = () => [global.home_building.gift_value, row(global.special_building_more_levels, 1).gift_value];
  global.home_building.gift_value = 0;
  growCoinGifts(config, 6000);
  expect(coins()).toEqual([0, 0]);
  config.entered_map_once = true;
  growCoinGifts(config, 599);
  expect(coins()).toEqual([0, 0]);
  // The 599 seconds were kept, so one more makes 600 and a coin.
  growCoinGifts(config, 1);
  expect(coins()).toEqual([1, 0]);
  global.runch_is_open = true;
  // 28800 seconds are 48 coins: the Home already had one, the ranch starts from nothing.
  growCoinGifts(config, 8 * 3600);
  expect(coins()).toEqual([49, 48]);
});
