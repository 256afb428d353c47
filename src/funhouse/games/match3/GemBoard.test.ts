/*
 * Checks the rules of the gem board without pictures or a clock. Boards are written as rows of
 * digits, one for each gem's kind, and a seeded source of chance makes every run alike. The last
 * test plays a thousand whole games to see that they end within a sensible number of turns.
 */
import { expect, it } from 'vitest';
import { pick, type Random } from '../../../record/random';
import { seeded } from '../../../record/samples/seeded';
import { columns, GemBoard, rows, swipe } from './GemBoard';

const cells = Array.from({ length: columns * rows }, (_, at) => ({ column: at % columns, row: Math.floor(at / columns) }));
const colours = (board: GemBoard) =>
  Array.from({ length: rows }, (_, row) => cells.filter((cell) => cell.row === row)).map((line) =>
    line.map((cell) => board.at(cell)!.kind).join(''),
  );

/** A board with these gems, the upper row first. What falls in later is drawn at random. */
function boardOf(...lines: string[]): GemBoard {
  const board = new GemBoard(seeded());
  // Rows count from the bottom, so the lines are reversed: the last one given becomes row 0.
  for (const cell of cells) board.at(cell)!.kind = Number([...lines].reverse()[cell.row][cell.column]);
  board.mark();
  return board;
}

/**
 * No three alike lie together here, across or up, so only the line put below them can burst.
 */
const calm = ['01230123', '23012301', '01230123', '23012301'];

it('takes a swipe for the way that it mostly went', () => {
  // Exactly 30 is still no swipe. On the screen y grows downwards while rows grow upwards, so a y
  // of 100 gives row -1.
  expect([swipe(30, 0), swipe(31, -20), swipe(-90, 40), swipe(40, 100), swipe(0, -31)]).toEqual([
    undefined,
    { column: 1, row: 0 },
    { column: -1, row: 0 },
    { column: 0, row: -1 },
    { column: 0, row: 1 },
  ]);
});

it('clears a line of four for eight points, and lets the gems above fall', () => {
  const board = boardOf(...calm, '44440123');
  expect(board.isSettled).toBe(false);
  board.clear();
  expect(board.points).toBe(8);
  // Columns 0 to 3 have dropped by one row. The top row is left out, as its gems there are drawn
  // at random.
  expect(colours(board).slice(0, 4)).toEqual(
    ['23010123', '01232301', '23010123', '01232301'].map((line) => expect.stringMatching(`^${line.slice(0, 4)}`)),
  );
});

it('keeps a fresh line until the first swap, wherever its gems are by then', () => {
  const board = boardOf(...calm, '44401230');
  const marked = board.gems.filter(({ isMarked }) => isMarked);
  expect(marked).toHaveLength(3);
  // The bottom row turns from 44401230 into 44041230, which holds no line; the marks stay on the
  // gems themselves.
  board.swap(marked[2], board.at({ column: 3, row: 0 })!);
  board.mark();
  board.clear();
  expect(board.gems.filter((gem) => marked.includes(gem))).toEqual([]);
});

/** Plays like somebody who tries any swap, and deals anew when many in turn have burst nothing. */
function play(board: GemBoard, random: Random): number {
  for (let turns = 0, misses = 0; ; ) {
    const { column, row } = pick(cells, random);
    const [gem, other] = [board.at({ column, row })!, board.at(random() < 0.5 ? { column: column + 1, row } : { column, row: row + 1 })];
    // Beyond the right or upper edge there is no neighbour, and the try counts neither as a turn
    // nor as a miss.
    if (!other) continue;
    board.swap(gem, other);
    if (board.hasRun) {
      // Gems that fall in may form new lines, so one turn can clear several times.
      while (board.mark()) board.clear();
      turns += 1;
    } else {
      board.swap(gem, other);
      if ((misses += 1) % 200 === 0) board.deal();
    }
    if (board.isWon) return turns;
  }
}

it('can always be won', () => {
  const random = seeded();
  const turns = Array.from({ length: 1000 }, () => play(new GemBoard(random), random));
  expect(Math.max(...turns)).toBeLessThan(60);
  expect(Math.min(...turns)).toBeGreaterThan(5);
}, 60_000);
