/*
 * Pins down the record of a brand-new player: plain data that survives JSON, made afresh at each
 * call, with the expected bushland and story. The expected values are written out by hand, so a
 * change to the default tables has to be made here too.
 */
import { expect, test } from 'vitest';
import { row, rows } from '../types';
import { defaultRecord } from './defaultRecord';

test('a new player has a record of plain data, shared with nobody', () => {
  const record = defaultRecord();
  const untouched = structuredClone(record);
  expect(JSON.parse(JSON.stringify(record))).toEqual(record);

  // Overwrites the values at every depth, so an object or array that two calls share would show up
  // as spoilt in the second record.
  const spoil = (value: object): void => {
    for (const [key, inner] of Object.entries(value)) {
      if (inner && typeof inner === 'object') spoil(inner);
      else Reflect.set(value, key, 'spoilt');
    }
  };
  spoil(record);
  expect(defaultRecord()).toEqual(untouched);
});

test('the bushland has its first shape', () => {
  const cells = defaultRecord().global.map_locks.flat();
  const count = (kind: string) => cells.filter((cell) => cell === kind).length;
  expect(cells).toHaveLength(200);
  // The five counts add up to 200, the number of cells, so no other kind of cell can slip in
  // unnoticed.
  expect(['-', '1', '2', '11', '12'].map(count)).toEqual([74, 9, 92, 3, 22]);
});

test('the story begins in the yard, with every scene, clue and film under its key', () => {
  const { chapters } = defaultRecord().global;
  const levels = rows(chapters).flatMap((chapter) => rows(chapter.levels));
  expect(levels.map(({ linksTo }) => linksTo)).toEqual([1, 2].flatMap((c) => [1, 2, 3, 4, 5, 6].map((l) => `chapter${c}_level${l}`)));
  expect(levels.filter(({ locked }) => !locked).map(({ title }) => title)).toEqual(['Yard']);
  expect(levels.flatMap(({ clues }) => clues.map(({ cutscene }) => cutscene)).filter(Boolean)).toEqual([
    'cutscene_chapter1_level6_clue2',
    'cutscene_chapter2_level3_clue2',
    'cutscene_chapter2_level6_clue2',
  ]);
  expect(row(row(chapters, 2).levels, 4).clues).toEqual([
    { name: 'Number', found: false, appears_in: 2, item_index: 0, conversation: 'conversation_chapter2_level4_clue1', cutscene: '' },
    { name: 'Wallet', found: false, appears_in: 4, item_index: 14, conversation: 'conversation_chapter2_level4_clue2', cutscene: '' },
  ]);
});
