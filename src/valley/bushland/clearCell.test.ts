/*
 * Checks on three by three cells that clearing one opens its direct neighbours.
 */
import { expect, it } from 'vitest';
import { readBushland } from '../../record/defaults/valley';
import { clearCell } from './clearCell';

it('opens the cells beside the cleared one, with what they hide, and no others', () => {
  const cells = readBushland(['11 12 2', '2 - 1', '2 2 12']);
  clearCell(cells, 0, 0);
  expect(cells).toEqual(readBushland(['- 11 2', '1 - 1', '2 2 12']));
  // The 2 diagonally below on the left stays closed.
  clearCell(cells, 1, 2);
  expect(cells).toEqual(readBushland(['- 11 1', '1 - -', '2 2 11']));
});
