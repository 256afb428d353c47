/*
 * Corrects and widens bushland grids taken from new default records, then compares cells. Both
 * operations work in place, so the state before is built anew or cloned.
 */
import { expect, it } from 'vitest';
import { defaultRecord } from '../defaults/defaultRecord';
import type { BushlandCell } from '../types';
import { correctBushland, expandBushland } from './bushland';

const firstGrid = () => defaultRecord().global.map_locks;

/** The cells that differ between two grids, as "row,column: before after". */
const changes = (before: BushlandCell[][], after: BushlandCell[][]) =>
  after.flatMap((row, r) => row.flatMap((cell, c) => (before[r][c] === cell ? [] : [`${r},${c}: ${before[r][c]} ${cell}`])));

it('makes closed cells beside open ground reachable, row by row', () => {
  const cells = firstGrid();
  correctBushland(cells);
  expect(changes(firstGrid(), cells)).toEqual([
    ...['0,2: 2 1', '0,3: 2 1', '1,0: 2 1', '1,1: 2 1', '1,4: 12 11', '1,5: 2 1', '1,6: 2 1'],
    ...['5,19: 2 1', '6,10: 2 1', '6,11: 2 1', '7,8: 11 12', '9,19: 2 -'],
  ]);

  // These two come before the cell that was opened last, and see it only now.
  const once = structuredClone(cells);
  correctBushland(cells);
  expect(changes(once, cells)).toEqual(['8,19: 12 11', '9,18: 2 1']);
});

it('never closes what the player has cleared', () => {
  const cells = firstGrid();
  // The cells left, right and above now border open ground and come out as 11, 1 and 11, while the
  // cleared one is skipped.
  cells[5][3] = '-';
  correctBushland(cells);
  expect([cells[5][3], cells[5][2], cells[5][4], cells[4][3]]).toEqual(['-', '11', '1', '11']);
});

it('widens every row, reachable where the old edge is open', () => {
  const cells = firstGrid();
  correctBushland(cells);
  expandBushland(cells);
  expect(cells.every((row) => row.length === 29)).toBe(true);
  // Column 20 is the first added one. Rows 4 and 9 turn from 2 to 1 because their column 19 is
  // open.
  expect(cells.map((row) => row[20])).toEqual(['-', '-', '-', '-', '1', '2', '2', '12', '2', '1']);
  // Only the seam is adjusted: 4,21 stays 12 although 3,21 above it is open.
  expect([cells[4][21], cells[7][27], cells[8][26]]).toEqual(['12', '2', '2']);
});
