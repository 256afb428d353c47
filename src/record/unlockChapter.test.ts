/*
 * Opens chapter 2 in a fresh default record and checks that its six levels are unlocked, completed
 * and have their clues found, while no level of chapter 1 is.
 */
import { expect, it } from 'vitest';
import { defaultRecord } from './defaults/defaultRecord';
import { row, rows } from './types';
import { unlockChapter } from './unlockChapter';

it('opens one chapter with all its scenes and clues', () => {
  const record = defaultRecord();
  unlockChapter(record, 2);
  const { chapters } = record.global;
  const isOpen = (chapter: number) =>
    rows(row(chapters, chapter).levels).map(
      ({ locked, progress, clues }) => !locked && progress === 1 && clues.every(({ found }) => found),
    );
  expect(isOpen(2)).toEqual(Array(6).fill(true));
  expect(isOpen(1)).not.toContain(true);
});
