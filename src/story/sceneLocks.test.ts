/*
 * Checks what keeps a scene locked, which scene opens next and where the last stars are left. The
 * tests start from a default record in which player marks a number of clues as found, counted from
 * the story's beginning, and then adjust locks and progress by hand.
 */
import { expect, test } from 'vitest';
import { defaultRecord, row, rows } from '../record';
import { findLastStars, findUnlocking, getLockType } from './sceneLocks';

/** A player who has found the first clues of the story, in its order, and has so many butterflies. */
function player(clues: number, butterflies: number) {
  const record = defaultRecord();
  const all = [1, 2].flatMap((chapter) =>
    [1, 2, 3, 4, 5, 6].flatMap((level) => row(row(record.global.chapters, chapter).levels, level).clues),
  );
  // Only clues are marked here; locks and progress stay as in the default record, so scenes whose
  // clues are found may still be closed.
  for (const clue of all.slice(0, clues)) clue.found = true;
  return Object.assign(record, { butterflies });
}

// Missing clues come before missing butterflies, so 99 butterflies don't help with one clue. The
// price of 15 is enough when met exactly.
test.each([
  { clues: 0, butterflies: 0, level: 1, lock: 'unlocked' },
  { clues: 1, butterflies: 99, level: 2, lock: 'clues_locked' },
  { clues: 2, butterflies: 14, level: 2, lock: 'butterflies_locked' },
  { clues: 2, butterflies: 15, level: 2, lock: 'start_unlocking' },
  { clues: 4, butterflies: 99, level: 3, lock: 'clues_locked' }, // its neighbour is still closed
])('with $clues clues and $butterflies butterflies scene $level is $lock', ({ clues, butterflies, level, lock }) => {
  expect(getLockType(player(clues, butterflies), 1, level)).toBe(lock);
});

test('the last scene of a chapter opens the next chapter, at its own price', () => {
  const reader = player(12, 19);
  for (const level of rows(row(reader.global.chapters, 1).levels)) level.locked = false;
  // 19 would pay for a scene of chapter 1, but those are open already, and chapter 2 costs 20.
  expect([getLockType(reader, 2, 1), findUnlocking(reader, 2, 2)]).toEqual(['butterflies_locked', undefined]);
  reader.butterflies = 20;
  // Also while she looks at another chapter, but not before its pictures have come.
  for (const shown of [1, 2]) expect(findUnlocking(reader, shown, 2)).toMatchObject({ chapter: 2, level: 1 });
  // With a count of 1, chapter 2 is left out although its price can be paid.
  expect(findUnlocking(reader, 1, 1)).toBeUndefined();
});

test('a scene that was played stays open', () => {
  const reader = player(0, 0);
  // The scene is still marked as locked and the clues before it are missing, yet progress above 0
  // outweighs both.
  row(row(reader.global.chapters, 1).levels, 4).progress = 0.3;
  expect(getLockType(reader, 1, 4)).toBe('unlocked');
});

test('the last stars of the story are found in whichever chapter they are', () => {
  const reader = player(24, 0);
  const { chapters } = reader.global;
  for (const level of rows(chapters).flatMap(({ levels }) => rows(levels))) Object.assign(level, { locked: false, progress: 1 });
  expect(findLastStars(reader, 2)).toBeUndefined();
  row(row(chapters, 1).levels, 5).progress = 0.8;
  // Seen from chapter 2, scene 5 of chapter 1 is the one left. Seen from chapter 1 there is no
  // hint, as the shown chapter is itself unfinished.
  expect([2, 1].map((shown) => findLastStars(reader, shown))).toEqual([expect.objectContaining({ chapter: 1, level: 5 }), undefined]);
  // The story goes before them.
  Object.assign(row(row(chapters, 2).levels, 6), { locked: true, progress: 0 });
  expect(findLastStars(reader, 2)).toBeUndefined();
});
