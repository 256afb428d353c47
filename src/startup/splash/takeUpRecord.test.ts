/*
 * Checks how takeUpRecord brings in a record that was last saved 1000 seconds ago. comeBack builds
 * a bare game around an older record, with a real RecordClock and real building works but a
 * counted save, and hands it to takeUpRecord. The tests then read the buildings' remaining times
 * and the coins that the latest save caught.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Works } from '../../buildings/Works';
import { buildingWorks } from '../../buildings/workOf';
import type { Game } from '../../Game';
import { completeRecord, defaultRecord, now } from '../../record';
import { RecordClock } from '../../record/RecordClock';
import { olderRecord } from '../../record/samples/olderRecord';
import { shippedTables, startGame } from '../../record/samples/startGame';
import { takeUpRecord } from './takeUpRecord';

// Vitest's fake timers hold the date still as well, so the absence stays at exactly 1000 seconds
// and the one-second interval of takeUpRecord runs when a test advances the time.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** The player of an older version comes back after 1000 seconds; coins gather for her as well. */
function comeBack() {
  const { buildings, petShop, extraBuildings, specialBuildings, upgrades, messages, horses } = shippedTables;
  const tables = {
    ...{ buildings_config: buildings, pet_shop_config: petShop, extra_buildings_config: extraBuildings, horses_config: horses },
    ...{ special_buildings_config: specialBuildings, special_buildings_upgrades: upgrades, messages_config: messages },
  };
  const config = Object.assign(olderRecord(), { save_time: now() - 1000 });
  completeRecord({ ...startGame(defaultRecord()), config }, shippedTables, { random: Math.random });
  const saved = { coins: 0 };
  const recordClock = new RecordClock();
  // Stamps the record with the moment the clock has reached and copies the coins, so `saved` tells
  // what the latest save contained, not what the record holds afterwards.
  const saveGame = () => {
    Object.assign(config, { save_time: recordClock.moment });
    saved.coins = config.coins;
  };
  const game = {
    ...{ config, game_width: 1138, game_height: 640, app_paused: false, recordClock },
    ...{ cache: { table: (key: keyof typeof tables) => tables[key] }, saveGameManager: { saveGame }, shell: {} },
  } as unknown as Game;
  new Works(game).addSite(buildingWorks);
  config.coins = 0;
  // One coin for a second: an absence that is counted in full gives 1000.
  recordClock.passed.add((seconds) => void (config.coins += seconds));
  takeUpRecord(game);
  return { config, saved };
}

it('an absence counts also for what an older version has kept elsewhere', () => {
  const { config } = comeBack();
  const standing = [...config.global.constructed_premium_buildings, ...config.global.buildings];
  expect(standing.map(({ status, buildingTime }) => [status, buildingTime])).toEqual([
    ['built', 0],
    ['built', 0],
    ['in_construction', 2600],
  ]);
  // Five ticks of the interval take 2600 down to 2595.
  vi.advanceTimersByTime(5000);
  expect(standing.at(-1)).toMatchObject({ buildingTime: 2595 });
});

it('what a finished building saves of an absence is followed by all the rest of it', () => {
  const { saved } = comeBack();
  expect(saved.coins).toBe(1000);
});
