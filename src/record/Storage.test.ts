/*
 * Checks how the document in memory and its text on the page relate through creation, writes,
 * refusals, damage and clearing. Opening a second storage on the same page reads the text afresh,
 * so it tells what the page holds, while the first one tells what is in memory. The two differ
 * after a change in place or a refused write, until the next write that succeeds puts out the
 * whole document.
 */
import { describe, expect, test } from 'vitest';
import { Storage } from './Storage';
import { MemoryPage } from './samples/MemoryPage';

const host = 'localhost:5173';
const base64 = /^[A-Za-z0-9+/]+=*$/;

const open = (page: MemoryPage, shouldEncode = false, suffix = 'orvia-s-keepsake') => new Storage({ page, host }, suffix, shouldEncode);

describe('Storage', () => {
  test('names its entry after the game and the host, and creates it encoded and empty', () => {
    const page = new MemoryPage();
    const storage = open(page);
    // The first `{}` is encoded even when `shouldEncode` is false, since the constructor writes it
    // directly and not through `_saveData`.
    expect([...page.entries]).toEqual([[btoa(encodeURIComponent(`orviaorvia-s-keepsake${host}`)), btoa('{}')]]);
    expect(storage.get('game_config')).toBeNull();
    expect(storage.check('game_config')).toBe(false);
  });

  test('reads an entry with every sign escaped', () => {
    const page = new MemoryPage();
    const { STORAGE_NAME } = open(page);
    page.setItem(STORAGE_NAME, btoa(encodeURIComponent('{"a":"50 % 🔎"}')));
    expect(open(page).get('a')).toBe('50 % 🔎');
  });

  test.each([
    ['phones keep plain JSON', false, /^\{.*\}$/],
    ['desktop keeps Base64', true, base64],
  ])('%s, and either form reads back', (_, shouldEncode, form) => {
    const page = new MemoryPage();
    // The percent sign has to become %25, or `decodeURIComponent` would throw on reading. The
    // magnifying glass is two code units, which must be escaped together, since
    // `encodeURIComponent` throws on half a pair.
    const value = { text: '🔎 Orvia’s Keepsake 100 %', deep: [1, null, { x: 0.5 }] };
    const storage = open(page, shouldEncode);
    expect(storage.set('a', value)).toBe(true);
    expect(page.getItem(storage.STORAGE_NAME)).toMatch(form);
    // Reading ignores the setting: `atob` throws on a brace, and the text then passes as plain
    // JSON.
    expect(open(page, !shouldEncode).get('a')).toEqual(value);
  });

  test('adds only what is missing, and replaces only what is there', () => {
    const storage = open(new MemoryPage());
    expect(storage.update('a', 1)).toBe(false);
    expect(storage.check('a')).toBe(false);
    expect(storage.set('a', null)).toBe(true);
    expect(storage.set('a', 2)).toBe(false);
    // A stored null and a missing key look the same to `get`; `check` tells them apart.
    expect([storage.check('a'), storage.get('a')]).toEqual([true, null]);
    expect(storage.update('a', 3)).toBe(true);
    expect(storage.get('a')).toBe(3);
    expect([storage.delete('a'), storage.delete('a'), storage.get('a')]).toEqual([true, false, null]);
    // Plain objects inherit `constructor`, so a lookup without `Object.hasOwn` would find a key
    // that was never set.
    expect(storage.get('constructor')).toBeNull();
  });

  test('hands out the value itself: what is changed in place goes along with the next write', () => {
    const page = new MemoryPage();
    const storage = open(page);
    storage.set('record', { coins: 1 });
    const record = storage.get<{ coins: number }>('record')!;
    record.coins = 2;
    expect(storage.get('record')).toBe(record);
    expect(open(page).get('record')).toEqual({ coins: 1 });
    storage.set('other', true);
    expect(open(page).get('record')).toEqual({ coins: 2 });
  });

  test('a refused write is told, keeps the text before, and is made good by the next', () => {
    const page = new MemoryPage();
    const storage = open(page, true);
    storage.set('coins', 1);
    page.refuses = true;
    expect(storage.update('coins', 2)).toBe(false);
    expect(storage.get('coins')).toBe(2);
    expect(open(page).get('coins')).toBe(1);
    page.refuses = false;
    storage.set('stars', 5);
    expect(open(page).get('coins')).toBe(2);
  });

  test('works in memory on a page that has no storage, or takes nothing from the start', () => {
    const page = new MemoryPage();
    page.refuses = true;
    for (const storage of [new Storage({ host }, '', true), open(page)]) {
      // False here means that no page took the text; the value is in memory all the same.
      expect(storage.set('coins', 1)).toBe(false);
      expect(storage.get('coins')).toBe(1);
      storage.dispose();
      expect(storage.check('coins')).toBe(false);
    }
  });

  // `null` happens to be valid Base64 and decodes to rubbish; `[]` and the text in quotes are
  // valid JSON but no document of keys; the broken escape makes `decodeURIComponent` throw.
  test.each(['', '{"game_config":{"coins":34', 'null', '[]', 'µµµ', btoa('%E0%A4%A'), btoa('"text"')])(
    'a damaged entry (%j) counts as empty and its text is put aside',
    (text) => {
      const page = new MemoryPage();
      page.setItem(open(new MemoryPage()).STORAGE_NAME, text);
      const storage = open(page);
      expect(storage.set('game_config', { coins: 0 })).toBe(true);
      // `putAside` copies the old text first, and writes an empty document over the entry only if
      // the page took that copy.
      expect([storage.isDamaged, page.getItem(storage.damagedName)]).toEqual([true, text]);
      expect(open(page).get('game_config')).toEqual({ coins: 0 });
    },
  );

  test('clearing takes only its own entry from the page, and the next change writes the whole document again', () => {
    const page = new MemoryPage();
    page.setItem('another application', 'stays');
    const characters = open(page, false, 'characters');
    characters.set('a', 1);
    const storage = open(page);
    storage.set('a', 1);
    storage.set('b', 1);
    storage.clearStorage();
    expect([...page.entries.keys()]).toEqual(['another application', characters.STORAGE_NAME]);
    storage.update('a', 2);
    expect(open(page).get('b')).toBe(1);
  });
});
