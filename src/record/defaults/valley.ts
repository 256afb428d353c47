/*
 * Keeps the starting bushland as text and turns it into a grid of cells, where '-' is open ground,
 * '1' and '11' can be reached, and '2' and '12' cannot yet. A new record gets its own copy, along
 * with the map's scale and positions.
 */
import type { BushlandCell, ValleyFields } from '../types';

/**
 * Several spaces count as one gap, so columns may be padded, but a space at either end would add
 * an empty cell. The cast checks nothing.
 */
export const readBushland = (rows: string[]): BushlandCell[][] => rows.map((row) => row.split(/ +/) as BushlandCell[]);

/** The valley's bushland as it grows where nobody has cleared any. */
export const bushland = readBushland([
  '-  -  2  2  -  -  -  -  -  -  -  -  -  -  -  -  -  -  -  -',
  '2  2  2  2  12 2  2  -  -  -  -  -  -  -  -  -  -  -  -  -',
  '2  2  12 2  2  2  2  1  -  -  -  -  -  -  -  -  -  -  -  -',
  '12 2  2  2  2  12 2  1  -  -  -  -  -  -  -  -  -  -  -  -',
  '2  12 2  12 2  2  2  2  1  -  -  -  -  -  -  -  -  -  -  -',
  '2  2  12 2  2  12 2  2  2  1  -  -  -  -  -  -  -  -  11 2',
  '2  12 2  12 2  2  2  2  2  2  2  2  1  1  11 1  1  1  2  2',
  '12 2  2  2  12 2  2  2  12 2  2  2  2  2  2  2  12 2  2  2',
  '2  2  2  12 2  12 2  12 2  2  2  2  12 2  12 2  2  12 2  12',
  '2  2  2  2  2  2  2  2  2  2  2  12 2  2  2  2  2  12 2  -',
]);

/** Two of its cells were different at first; each start brings them in line. */
function firstBushland(): BushlandCell[][] {
  // A deep copy, because clearCell writes into the rows and would otherwise change the shared
  // table.
  const cells = structuredClone(bushland);
  cells[7][8] = '11';
  cells[9][19] = '2';
  return cells;
}

export const valleyDefaults = () =>
  ({
    map_locks: firstBushland(),
    map_scale: 1,
    currentcamerapositionX: 0,
    currentcamerapositionY: 0,
    map_current_x: 0,
    map_current_y: 0,
    time_leaving_map_state: 0,
  }) satisfies Partial<ValleyFields>;
