import { openedUp } from '../bushland';
import { bushland, readBushland } from '../defaults/valley';
import type { BushlandCell } from '../types';

/** The valley's widened part, east of the first. */
const expansion = readBushland([
  '-  -  -  -  -  -  -  1  2',
  '-  -  -  -  -  -  1  2  12',
  '-  -  -  -  1  1  2  2  2',
  '-  -  1  1  2  12 2  12 2',
  '2  12 2  12 2  2  2  2  2',
  '2  2  12 2  2  12 2  2  2',
  '2  12 2  12 2  2  2  2  2',
  '12 2  2  2  12 2  2  2  12',
  '2  2  2  12 2  12 2  -  -',
  '2  2  2  2  2  2  2  -  -',
]);

/** Puts every cell that is not cleared yet in line with the valley's own growth, in place and row by row. */
export function correctBushland(cells: BushlandCell[][]): void {
  const isOpen = (row: number, column: number) => cells[row]?.[column] === '-';
  bushland.forEach((row, r) => {
    row.forEach((cell, c) => {
      if (isOpen(r, c)) return;
      const bordersOpenGround = isOpen(r, c + 1) || isOpen(r, c - 1) || isOpen(r - 1, c) || isOpen(r + 1, c);
      cells[r][c] = bordersOpenGround ? openedUp(cell) : cell;
    });
  });
}

export const isExpanded = ([row]: BushlandCell[][]): boolean => row.length > bushland[0].length;

/** Adds the valley's widened part to the right of every row. */
export function expandBushland(cells: BushlandCell[][]): void {
  expansion.forEach(([first, ...others], r) => {
    const row = cells[r];
    row.push(row.at(-1) === '-' ? openedUp(first) : first, ...others);
  });
}
