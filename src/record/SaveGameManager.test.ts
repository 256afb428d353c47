/*
 * Checks what a save leaves on the page and what a later start finds there. Each test begins with
 * a start on an in-memory page, and several then start again on the same page to read the text
 * back. That second start matters: a storage hands out the very object it was given, so only text
 * parsed anew shows what was written. The newest start is the one that may save the record, so the
 * order of the starts counts.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { defaultRecord } from './defaults/defaultRecord';
import { RecordClock } from './RecordClock';
import { SaveGameManager, type SavingFields } from './SaveGameManager';
import { MemoryPage } from './samples/MemoryPage';
import type { DeviceKind, PlayerRecord } from './types';

/** A start of the game on a page that may hold saves. */
function start(page: MemoryPage, device: DeviceKind = 'android') {
  // The cast covers the three storages, which are absent until the constructor of
  // `SaveGameManager` hangs them here.
  const game = {
    config: { ...defaultRecord(), device },
    first_hog_completed: true,
    is_loading_state: false,
    recordClock: new RecordClock(),
    downloadedChapters: [''],
    downloadedCharacters: [],
  } as unknown as SavingFields;
  return { game, saves: new SaveGameManager(game, { page, host: 'localhost' }) };
}

const stored = ({ game_storage }: SavingFields) => game_storage.get<PlayerRecord>('game_config')!;

const full = { z1: true, z2: true, type: '_full' } as const;

describe('SaveGameManager', () => {
  beforeEach(() => {
    // The extra 900 ms prove that seconds are cut, not rounded, or the expected save time would
    // end in 1.
    vi.useFakeTimers({ toFake: ['Date'], now: 1_700_000_000_900 });
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  test('brings the whole record back at the next start', () => {
    const page = new MemoryPage();
    const { game, saves } = start(page);
    expect(saves.hasPreviousSaves()).toBe(false);
    game.config.coins = 7;
    expect(saves.saveGame()).toBe('saved');
    // Comes after the save, so the page keeps 7 while the object in memory goes on to 8.
    game.config.coins = 8;

    const next = start(page);
    expect(next.saves.hasPreviousSaves()).toBe(true);
    expect(stored(next.game)).toEqual({ ...game.config, coins: 7, save_time: 1_700_000_000, token: '' });
  });

  test('what is saved in the background still has the time since the player left to come', () => {
    const { game, saves } = start(new MemoryPage());
    // `saveGame` first notes the present time, then `setGameConfig` puts this moment over it,
    // which leaves 10,000 seconds for the clock to hand out.
    Object.assign(game.recordClock, { moment: 1_699_990_000 });
    saves.saveGame();
    expect(stored(game).save_time).toBe(1_699_990_000);
  });

  test.each([
    ['before the first scene has progress', { first_hog_completed: false }],
    ['while a loading screen runs', { is_loading_state: true }],
  ])('saves nothing %s, unless told to', (_, state) => {
    const { game, saves } = start(new MemoryPage());
    Object.assign(game, state);
    expect(saves.saveGame()).toBe('skipped');
    // `saveGame` turns back before it touches the record, so not even the time is noted.
    expect(game.config.save_time).toBeUndefined();
    expect(saves.hasPreviousSaves()).toBe(false);
    expect(saves.setGameConfig()).toBe('saved');
    expect(saves.hasPreviousSaves()).toBe(true);
  });

  test('tells of a save that the device refused, and the one before stays whole', () => {
    const page = new MemoryPage();
    const { game, saves } = start(page, 'desktop');
    saves.saveGame();
    page.refuses = true;
    game.config.coins = 0;
    expect([saves.saveGame(), saves.isFailing]).toEqual(['failed', true]);
    // In memory the record already has 0 coins; the text of the first save still has the 3420 it
    // began with.
    const next = start(page, 'desktop');
    expect(stored(next.game).coins).toBe(3420);
  });

  test('a forgotten page leaves the saves of the one that was opened after it alone', () => {
    const page = new MemoryPage();
    const forgotten = start(page);
    const { game, saves } = start(page);
    game.config.coins = 5000;
    saves.saveGame();
    // Were the forgotten start let through, its untouched record would replace the 5000 coins.
    expect([forgotten.saves.saveGame(), forgotten.saves.isCurrent, saves.isCurrent]).toEqual(['skipped', false, true]);
    const next = start(page);
    expect(stored(next.game).coins).toBe(5000);
  });

  test('keeps the token of the server off the device', () => {
    const page = new MemoryPage();
    const { game, saves } = start(page);
    game.config.token = 'Orvia secret';
    saves.saveGame();
    expect(game.config.token).toBe('Orvia secret');
    // Android keeps plain JSON, where the word would show; on desktop Base64 would hide it from
    // this check.
    expect([...page.entries.values()].join()).not.toContain('secret');
  });

  test('phones find their installed chapters and characters again', () => {
    const page = new MemoryPage();
    const { game, saves } = start(page, 'ios');
    expect(saves.checkIfHasPreviousRun()).toBe(false);
    game.downloadedChapters = ['', full, full, { z1: false, z2: true, type: '_z2' }];
    game.downloadedCharacters = [30, 31];
    expect(saves.savePreviousRun()).toBe('saved');

    const next = start(page, 'ios');
    expect(next.saves.checkIfHasPreviousRun()).toBe(true);
    next.saves.loadPreviousRun();
    expect(next.game.downloadedChapters).toEqual(game.downloadedChapters);
    expect(next.game.downloadedCharacters).toEqual([30, 31]);
  });

  test('desktop keeps no chapter list, only the characters', () => {
    const page = new MemoryPage();
    const { game, saves } = start(page, 'desktop');
    game.downloadedCharacters = [30];
    expect(saves.savePreviousRun()).toBe('skipped');
    // On desktop `savePreviousRun` turns back before both lists, so the characters wait for
    // `saveCharacters`, which doesn't ask for the device.
    expect(game.game_downloaded_characters.get('downloaded_characters')).toBeNull();
    saves.saveCharacters();
    const next = start(page, 'desktop');
    expect(next.saves.checkIfHasPreviousRun()).toBe(false);
    expect(next.game.game_downloaded_characters.get('downloaded_characters')).toEqual([30]);
  });
});
