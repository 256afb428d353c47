/*
 * Checks what a player is offered after a play, an energy gift or a word about the fun house. Each
 * test starts from a fresh config and then changes it step by step, so every expectation builds on
 * the lines above it.
 */
import { beforeEach, expect, it } from 'vitest';
import { defaultRecord, type PlayerRecord } from '../../record';
import { startGame } from '../../record/samples/startGame';
import { nextEnergyGift, remindsOfFunHouse } from './offers';

let config: PlayerRecord;
beforeEach(() => {
  ({ config } = startGame(defaultRecord()));
});

it('gives a player without energy a full bar, a later time free plays, then nothing', () => {
  expect(nextEnergyGift(config)).toBeUndefined();
  config.energy = 29;
  expect(nextEnergyGift(config)).toBe('energy');
  config.free_energy_refill = true;
  expect(nextEnergyGift(config)).toBe('free plays');
  config.free_energized_bar = true;
  expect(nextEnergyGift(config)).toBeUndefined();
});

it('reminds of the fun house after certain first clues, and once when the stars suffice', () => {
  const { global } = config;
  Object.assign(global, { some_clue_found: true, temp_clue_index_in_array: 0, selected_scene_to_play: 'chapter1_level3' });
  expect(remindsOfFunHouse(config)).toBe(true);
  // A found clue at index 1 is not the first one, so the scene no longer counts.
  global.temp_clue_index_in_array = 1;
  expect(remindsOfFunHouse(config)).toBe(false);
  // From 40 stars on, the clue and the scene no longer matter; only the flag for the reminder
  // already shown does.
  config.stars = 40;
  expect(remindsOfFunHouse(config)).toBe(true);
  config.funHouseReminderDoneShown = true;
  expect(remindsOfFunHouse(config)).toBe(false);
});
