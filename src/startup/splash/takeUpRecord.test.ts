import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Works } from '../../buildings/Works';
import { buildingWorks } from '../../buildings/workOf';
import type { Game } from '../../Game';
import { now } from '../../record';
import { RecordClock } from '../../record/RecordClock';
import { olderRecord } from '../../record/samples/olderRecord';
import { shippedTables } from '../../record/samples/startGame';
import { takeUpRecord } from './takeUpRecord';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('an absence counts also for what an older version has kept elsewhere', () => {
  const { buildings, petShop, extraBuildings, specialBuildings, upgrades, messages, horses } = shippedTables;
  const tables = {
    ...{ buildings_config: buildings, pet_shop_config: petShop, extra_buildings_config: extraBuildings, horses_config: horses },
    ...{ special_buildings_config: specialBuildings, special_buildings_upgrades: upgrades, messages_config: messages },
  };
  const config = Object.assign(olderRecord(), { save_time: now() - 1000 });
  const game = {
    ...{ config, game_width: 1138, game_height: 640, app_paused: false, recordClock: new RecordClock() },
    ...{ cache: { table: (key: keyof typeof tables) => tables[key] }, saveGameManager: { saveGame: () => {} }, shell: {} },
  } as unknown as Game;
  new Works(game).addSite(buildingWorks);

  takeUpRecord(game);
  const standing = [...config.global.constructed_premium_buildings, ...config.global.buildings];
  expect(standing.map(({ status, buildingTime }) => [status, buildingTime])).toEqual([
    ['built', 0],
    ['built', 0],
    ['in_construction', 2600],
  ]);
  vi.advanceTimersByTime(5000);
  expect(standing.at(-1)).toMatchObject({ buildingTime: 2595 });
});
