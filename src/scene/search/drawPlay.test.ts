/*
 * Checks which items drawPlay lists and paints for a given progress, number of plays and state of
 * the clues. The lists are drawn with real chance, so the tests hold to what is true of any draw:
 * length, order and which items are new.
 */
import { describe, expect, it } from 'vitest';
import { defaultRecord, type LevelRecord, row } from '../../record';
import { drawPlay } from './drawPlay';

const { chapters } = defaultRecord().global;
const level = (values: Partial<LevelRecord> = {}): LevelRecord => ({ ...row(row(chapters, 1).levels, 2), ...values });
/**
 * A clue for which no value is given gets undefined and so counts as not found.
 */
const clues = (...found: boolean[]) => level().clues.map((clue, at) => ({ ...clue, found: found[at] }));
const story = { clues: clues(true, true) };
/**
 * Both ends are included: numbers(0, 13) has 14 entries.
 */
const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, n) => from + n);
/** All but the two clues. */
const objects = numbers(1, 49).filter((item) => item !== 14);

describe('what a play asks for', () => {
  it('begins with the first clue and the first objects', () => {
    const { list, clue, band } = drawPlay(level({ progress: 0, number_of_playing: 0 }), Math.random);
    expect({ list, band }).toEqual({ list: [0, 1, 2, 3, 4, 5], band: 0 });
    expect(clue).toBe(level().clues[0]);
  });

  // The newest is the highest item known before the row begins; lengths and news have one entry
  // for each play. A pair in news is the first and last new item, an empty one means that nothing
  // new comes.
  it.each([
    { progress: 0, newest: 0, lengths: [6, 7, 8, 8, 8, 8], news: [[1, 6], [7, 9], [10, 11], [], [12, 12], []] },
    { progress: 0.2, newest: 12, lengths: Array(8).fill(10), news: [[13, 17], [18, 20], [21, 21], [], [22, 22], [], [], []] },
    { progress: 0.4, newest: 22, lengths: Array(9).fill(12), news: [[23, 27], [28, 31], [32, 33], [], [], [34, 35], [36, 36], [], []] },
    { progress: 0.6, newest: 36, lengths: Array(7).fill(12), news: [[37, 39], [40, 41], [], [42, 43], [], [], []] },
    { progress: 0.8, newest: 43, lengths: Array(5).fill(12), news: [[44, 46], [47, 48], [49, 49], [], []] },
  ])(
    'from a progress of $progress on asks for what is known and brings in the rest play by play',
    ({ progress, newest, lengths, news }) => {
      let known = newest;
      for (const [number_of_playing, [from, to]] of news.entries()) {
        const { list } = drawPlay(level({ progress, number_of_playing, ...story }), Math.random);
        // The range 13 to 17 brings 13, 15, 16 and 17, since 14 belongs to a clue.
        const fresh = from && to ? objects.filter((item) => item >= from && item <= to) : [];
        expect(list).toHaveLength(lengths[number_of_playing]);
        expect(list).toEqual([...new Set(list)].sort((a, b) => a - b));
        expect(list.filter((item) => item > known)).toEqual(fresh);
        // A play without news leaves the mark where it was.
        known = fresh.at(-1) ?? known;
      }
    },
  );

  it('keeps a clue for later until the scene has come so far', () => {
    const last = { clues: clues(true, false) };
    const from = last.clues[1].appears_in;
    // One fifth of progress too early: a clue that appears in 3 is missing at 0.2 and there at
    // 0.4.
    expect(drawPlay(level({ progress: (from - 2) / 5, ...last }), Math.random).clue).toBeUndefined();
    const { list, clue } = drawPlay(level({ progress: (from - 1) / 5, ...last }), Math.random);
    expect(clue).toBe(last.clues[1]);
    expect(list).toHaveLength(12);
    // The clue leads the list in spite of its number, and it is one of the twelve.
    expect(list[0]).toBe(14);
  });
});

it('leaves found clues out of the picture, and shows what the next plays will ask for', () => {
  expect(drawPlay(level({ progress: 0 }), Math.random).pictures).toEqual(numbers(0, 13));
  // Item 14 is among these, because its clue is still to be found, while item 0 is gone.
  expect(drawPlay(level({ progress: 0.2, clues: clues(true, false) }), Math.random).pictures).toEqual(numbers(1, 22));
  expect(drawPlay(level({ progress: 1, ...story }), Math.random).pictures).toEqual(objects);
});
