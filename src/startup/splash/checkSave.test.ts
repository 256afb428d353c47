import { expect, it, vi } from 'vitest';
import { defaultRecord, type PlayerRecord } from '../../record';
import { Storage } from '../../record/Storage';
import { lateRecord } from '../../record/samples/lateRecord';
import { MemoryPage } from '../../record/samples/MemoryPage';
import { olderRecord } from '../../record/samples/olderRecord';
import { shippedTables } from '../../record/samples/startGame';
import { checkSave } from './checkSave';

const files = {
  ...{ buildings_config: shippedTables.buildings, pet_shop_config: shippedTables.petShop, horses_config: shippedTables.horses },
  ...{ extra_buildings_config: shippedTables.extraBuildings, special_buildings_config: shippedTables.specialBuildings },
  ...{ special_buildings_upgrades: shippedTables.upgrades, messages_config: shippedTables.messages },
};

function check(save: unknown) {
  const page = new MemoryPage();
  const game_storage = new Storage({ page, host: 'localhost' }, 'game', false);
  game_storage.set('game_config', save);
  const text = page.getItem(game_storage.STORAGE_NAME);
  const cache = { table: (key: keyof typeof files) => files[key] };
  const logError = vi.fn();
  checkSave({ cache, game_storage, logError } as unknown as Parameters<typeof checkSave>[0]);
  return { game_storage, isKept: page.getItem(game_storage.damagedName) === text, isReported: logError.mock.calls.length > 0 };
}

it.each([
  ['a new player', defaultRecord()],
  ['a player of an older version', olderRecord()],
  ['a player near the end', lateRecord(6)],
])('leaves the save of %s as it is', (_, save) => {
  const before = structuredClone(save);
  const { game_storage, isReported } = check(save);
  expect(game_storage.get('game_config')).toEqual(before);
  expect([game_storage.isDamaged, isReported]).toEqual([false, false]);
});

const broken = (change: (record: PlayerRecord) => void): PlayerRecord => {
  const record = lateRecord(3);
  change(record);
  return record;
};

it.each([
  ['is no record', 'text'],
  ['is empty', {}],
  ['has no story', broken(({ global }) => Object.assign(global, { chapters: 5 }))],
  ['lacks a scene', broken(({ global }) => Object.assign(global.chapters[3], { levels: ['', null] }))],
  ['lacks the ground of the valley', broken(({ global }) => Object.assign(global, { map_locks: null }))],
])('puts a save aside that %s, and reports it', (_, save) => {
  const { game_storage, isKept, isReported } = check(save);
  expect([game_storage.get('game_config'), game_storage.isDamaged, isKept, isReported]).toEqual([null, true, true, true]);
});
