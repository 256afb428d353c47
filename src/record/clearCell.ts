import type { BushlandCell } from './types';

/** A closed cell beside open ground can be cleared. */
export function openedUp(cell: BushlandCell): BushlandCell {
  if (cell === '2') return '1';
  return cell === '12' ? '11' : cell;
}

/** Clears one cell, so that those beside it can be reached; gives the places of these. */
export function clearCell(cells: BushlandCell[][], row: number, column: number): { row: number; column: number }[] {
  cells[row][column] = '-';
  const beside = [
    { row: row + 1, column },
    { row: row - 1, column },
    { row, column: column + 1 },
    { row, column: column - 1 },
  ].filter(({ row, column }) => cells[row]?.[column]);
  for (const { row, column } of beside) cells[row][column] = openedUp(cells[row][column]);
  return beside;
}

export const canBeReached = (cell: BushlandCell): boolean => cell === '1' || cell === '11';
export const hidesBox = (cell: BushlandCell): boolean => cell.length === 2;
