/*
 * Runs `checkSave` on whole, damaged and useless saves in a storage held in memory. `check` stores
 * a save, lets `checkSave` judge it, and returns the storage together with whether the original
 * text was kept and an error logged. A whole save has to pass through untouched, a damaged one is
 * mended in place, and one without `global` leaves nothing to play from.
 */
import { expect, it, vi } from 'vitest';
import { defaultRecord, type PlayerRecord, row } from '../../record';
import { Storage } from '../../record/Storage';
import { lateRecord } from '../../record/samples/lateRecord';
import { MemoryPage } from '../../record/samples/MemoryPage';
import { olderRecord } from '../../record/samples/olderRecord';
import { shippedTables } from '../../record/samples/startGame';
import { trialStart } from '../../record/trialStart';
import { checkSave } from './checkSave';

/**
 * The keys are the names under which the boot tables are asked for; the fake cache in `check`
 * looks them up here.
 */
const files = {
  ...{ buildings_config: shippedTables.buildings, pet_shop_config: shippedTables.petShop, horses_config: shippedTables.horses },
  ...{ extra_buildings_config: shippedTables.extraBuildings, special_buildings_config: shippedTables.specialBuildings },
  ...{ special_buildings_upgrades: shippedTables.upgrades, messages_config: shippedTables.messages },
};

/**
 * The same kind of trial as the splash screen passes in, built once from the shipped tables and
 * shared by all cases.
 */
const opens = trialStart(shippedTables);

/**
 * The stored text is read before `checkSave` runs, so `isKept` is true only if the copy put aside
 * equals it to the letter. The fake game has just the four fields that `checkSave` takes, hence
 * the cast.
 */
function check(save: unknown) {
  const page = new MemoryPage();
  const game_storage = new Storage({ page, host: 'localhost' }, 'game', false);
  game_storage.set('game_config', save);
  const text = page.getItem(game_storage.STORAGE_NAME);
  const cache = { table: (key: keyof typeof files) => files[key] };
  const logError = vi.fn();
  const shell = { device: { kind: 'android', id: 'phone' } };
  checkSave({ cache, game_storage, logError, shell } as unknown as Parameters<typeof checkSave>[0], opens);
  return { game_storage, isKept: page.getItem(game_storage.damagedName) === text, isReported: logError.mock.calls.length > 0 };
}

it.each([
  ['a new player', defaultRecord()],
  ['a player of an older version', olderRecord()],
  ['a player near the end', lateRecord(6)],
])('leaves the save of %s as it is', (_, save) => {
  // Compared with a copy made beforehand, so that a change to the save object itself would show up
  // too.
  const before = structuredClone(save);
  const { game_storage, isReported } = check(save);
  expect(game_storage.get('game_config')).toEqual(before);
  expect([game_storage.isDamaged, isReported]).toEqual([false, false]);
});

/**
 * Shared by the cases below as the source of both saves and expected values, so each case damages
 * a clone.
 */
const late = lateRecord(3);

// Each row gives the damage, the part to look at afterwards and what it must hold. In the first, a
// null pushed in at index 1 has to vanish, leaving the buildings as they were in `late`.
it.each<[string, (record: PlayerRecord) => void, (record: PlayerRecord) => unknown, unknown]>([
  [
    'a hole among the buildings',
    ({ global }) => global.buildings.splice(1, 0, null as never),
    ({ global }) => global.buildings,
    late.global.buildings,
  ],
  ['no ground in the valley', ({ global }) => Object.assign(global, { map_locks: 7 }), ({ global }) => global.map_locks.length, 10],
  ['coins that are a text', (record) => Object.assign(record, { coins: 'many' }), ({ coins }) => coins, 3420],
  [
    'a lost scene',
    ({ global }) => void (row(global.chapters, 2).levels[3] = null as never),
    ({ global }) => row(row(global.chapters, 2).levels, 3).progress,
    0,
  ],
  ['a horse that is a number', ({ global }) => void (global.horses[2] = 5 as never), ({ global }) => row(global.horses, 2).horse_type, ''],
  ['no story', ({ global }) => Object.assign(global, { chapters: 5 }), ({ global }) => global.chapters.length, 3],
])('mends a save with %s, keeps the rest and reports it', (_, damage, part, expected) => {
  const save = structuredClone(late);
  damage(save);
  const { game_storage, isKept, isReported } = check(save);
  const mended = game_storage.get<PlayerRecord>('game_config')!;
  expect(part(mended)).toEqual(expected);
  // These fields were not damaged, so mending another part must not set them back to a new
  // player's.
  expect(mended).toMatchObject({
    stars: late.stars,
    diamonds: late.diamonds,
    global: { tiles: late.global.tiles, stamp_group: late.global.stamp_group },
  });
  expect([game_storage.isDamaged, isKept, isReported]).toEqual([true, true, true]);
});

// Neither save has a `global`, so `checkSave` stops once it has put the save aside and logged it.
// Nothing is written back, which is why `game_config` then reads as null.
it.each([
  ['is no record', 'text'],
  ['is empty', {}],
])('puts a save aside that %s, and reports it', (_, save) => {
  const { game_storage, isKept, isReported } = check(save);
  expect([game_storage.get('game_config'), game_storage.isDamaged, isKept, isReported]).toEqual([null, true, true, true]);
});
