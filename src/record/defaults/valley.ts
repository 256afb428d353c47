import type { BushlandCell, ValleyFields } from '../types';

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
  const cells = structuredClone(bushland);
  cells[7][8] = '11';
  cells[9][19] = '2';
  return cells;
}

export function valleyDefaults(): ValleyFields {
  return {
    map_locks: firstBushland(),
    map_locks_square: 200,
    map_locks_cost: 2,
    map_locks_gift: 10,
    map_locks_text: 'Unlock this area for ',
    map_locks_question: 'Are you sure you want to unlock this area for ',
    map_locks_cant_unlock: 'Not enough coins to unlock this area.',
    map_width: 4000,
    map_height: 2000,
    map_zoom_coef: 1.5,
    map_scale: 1,
    currentcamerapositionX: 0,
    currentcamerapositionY: 0,
    map_current_x: 0,
    map_current_y: 0,
    time_leaving_map_state: 0,
  };
}
