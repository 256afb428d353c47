/*
 * Clears two cells of a three-by-three bushland and compares the whole grid after each, so a
 * change to a diagonal or distant cell fails too.
 */
import { expect, it } from 'vitest';
import { clearCell } from './clearCell';
import { readBushland } from './defaults/valley';

it('opens the cells beside the cleared one, with what they hide, and no others', () => {
  const cells = readBushland(['11 12 2', '2 - 1', '2 2 12']);
  clearCell(cells, 0, 0);
  expect(cells).toEqual(readBushland(['- 11 2', '1 - 1', '2 2 12']));
  clearCell(cells, 1, 2);
  expect(cells).toEqual(readBushland(['- 11 1', '1 - -', '2 2 11']));
});
