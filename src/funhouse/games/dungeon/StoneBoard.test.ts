/*
 * Plays StoneBoard by its steps alone: cells go in through enter, release ends the path, and
 * points and kinds are read back. Boards of a single kind show the rules of the path apart from
 * chance, while seeded ones test the kinds and play whole games to the end.
 */
import { expect, it } from 'vitest';
import { pick, type Random } from '../../../record/random';
import { seeded } from '../../../record/samples/seeded';
import { type Cell, columns, rows, StoneBoard } from './StoneBoard';

const cells = Array.from({ length: columns * rows }, (_, at): Cell => ({ column: at % columns, row: Math.floor(at / columns) }));
/**
 * With a random of 0 every stone is 1 + floor(5 * 0) = 1, the new ones after a release too.
 */
const oneKind = () => new StoneBoard(() => 0);
/** "00 11 21": column and row of each step. */
const draw = (board: StoneBoard, way: string) =>
  way.split(' ').map((step) => board.enter({ column: Number(step[0]), row: Number(step[1]) }));

it.each([
  ['00 10', 0],
  ['00 11 20', 4],
  ['00 01 02 12', 6],
  ['00 10 20 30 40 50 60 70 71 61', 18],
])('gives for the path %s %i points', (way, points) => {
  const board = oneKind();
  draw(board, way);
  // For '00 10' the expression stays 0, as a path that is too short comes back empty.
  expect(board.release()).toHaveLength(points && way.split(' ').length);
  expect(board.points).toBe(points);
});

it('lets the player go back step by step, and nowhere twice', () => {
  const board = oneKind();
  expect(draw(board, '00 00 20 10 20 10 00 00 01 11 10')).toEqual([
    'longer',
    undefined,
    undefined,
    'longer',
    'longer',
    'shorter',
    'shorter',
    undefined,
    'longer',
    'longer',
    'longer',
  ]);
  // The path is now 00 01 11 10. 01 touches 10 but is neither new nor the last step but one, and
  // 99 has no stone.
  expect(draw(board, '01 99')).toEqual([undefined, undefined]);
});

it('links only stones of one kind', () => {
  const random = seeded();
  const board = new StoneBoard(random);
  const [first, other] = [
    cells[0],
    cells.slice(1).find((cell) => cell.column < 2 && cell.row < 2 && board.kindAt(cell) !== board.kindAt(cells[0]))!,
  ];
  board.enter(first);
  expect(board.enter(other)).toBeUndefined();
});

/** Draws on from random stones as far as it goes, and deals anew when too many paths end early. */
function play(board: StoneBoard, random: Random): number {
  for (let paths = 0, misses = 0; ; ) {
    board.enter(pick(cells, random));
    // Cells of the path are skipped, because entering the last but one would shorten it again.
    const isOpen = () => cells.some((cell) => !board.isInPath(cell) && board.enter(cell) === 'longer');
    while (isOpen());
    if (board.release().length > 0) paths += 1;
    else if ((misses += 1) % 100 === 0) board.deal();
    if (board.isWon) return paths;
  }
}

it('can always be won', () => {
  const random = seeded();
  const paths = Array.from({ length: 1000 }, () => play(new StoneBoard(random), random));
  // A path that counts brings at least 2 * (3 - 1) = 4 points, so 75 of them make 300.
  expect(Math.max(...paths)).toBeLessThanOrEqual(75);
}, 60_000);
