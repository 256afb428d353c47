import { describe, expect, it } from 'vitest';
import { defaultRecord, type LevelRecord, row } from '../../record';
import { drawPlay } from './drawPlay';

const { chapters } = defaultRecord().global;
const level = (values: Partial<LevelRecord> = {}): LevelRecord => ({ ...row(row(chapters, 1).levels, 2), ...values });
const clues = (...found: boolean[]) => level().clues.map((clue, at) => ({ ...clue, found: found[at]! }));
const story = { clues: clues(true, true) };
const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, n) => from + n);

describe('what a play asks for', () => {
  it('begins with the first clue and the first objects', () => {
    const { list, clue, band } = drawPlay(level({ progress: 0, number_of_playing: 0 }), Math.random);
    expect({ list, band }).toEqual({ list: [0, 1, 2, 3, 4, 5], band: 0 });
    expect(clue).toBe(level().clues[0]);
  });

  it.each([
    [0, [6, 7, 8, 8, 8, 8], [6, 9, 11, 11, 12]],
    [0.2, [10, 10, 10, 10, 10, 10, 10, 10], [16, 19, 20, 20, 21, 21, 21]],
    [0.4, [12, 12, 12, 12, 12, 12, 12, 12, 12], [26, 30, 32, 32, 32, 34, 35, 35]],
    [0.6, [12, 12, 12, 12, 12, 12, 12], [38, 40, 40, 42, 42, 42]],
    [0.8, [12, 12, 12, 12, 12], [45, 47, 48, 48]],
  ])('from a progress of %f on brings in new objects play by play', (progress, lengths, known) => {
    const order = numbers(1, 49).filter((item) => item !== 14);
    for (const [number_of_playing, length] of lengths.entries()) {
      const { list } = drawPlay(level({ progress, number_of_playing, ...story }), Math.random);
      expect(list).toHaveLength(length);
      expect(list).toEqual([...new Set(list)].sort((a, b) => a - b));
      const before = number_of_playing ? known[number_of_playing - 1]! : (bandBefore[progress] ?? 0);
      const now = known[number_of_playing] ?? known.at(-1)!;
      expect(order.slice(0, now)).toEqual(expect.arrayContaining(list));
      expect(list.slice(length - Math.max(0, now - before))).toEqual(order.slice(before, Math.max(before, now)));
    }
  });

  it('keeps a clue for later until the scene has come so far', () => {
    const last = { clues: clues(true, false) };
    const from = last.clues[1]!.appears_in;
    expect(drawPlay(level({ progress: (from - 2) / 5, ...last }), Math.random).clue).toBeUndefined();
    const { list, clue } = drawPlay(level({ progress: (from - 1) / 5, ...last }), Math.random);
    expect(clue).toBe(last.clues[1]);
    expect(list).toHaveLength(12);
    expect(list[0]).toBe(14);
  });
});

it('leaves found clues out of the picture, and shows what the next plays will ask for', () => {
  expect(drawPlay(level({ progress: 0 }), Math.random).pictures).toEqual(numbers(0, 13));
  expect(drawPlay(level({ progress: 0.2, clues: clues(true, false) }), Math.random).pictures).toEqual(numbers(1, 22));
  expect(drawPlay(level({ progress: 1, ...story }), Math.random).pictures).toEqual(numbers(1, 49).filter((item) => item !== 14));
});

/** How many objects the bands below have introduced. */
const bandBefore: Record<number, number> = { 0.2: 12, 0.4: 21, 0.6: 35, 0.8: 42 };
