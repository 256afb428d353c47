import type { BushlandCell, ValleyFields } from '../types';

const bushland = [
  '-  -  2  2  -  -  -  -  -  -  -  -  -  -  -  -  -  -  -  -',
  '2  2  2  2  12 2  2  -  -  -  -  -  -  -  -  -  -  -  -  -',
  '2  2  12 2  2  2  2  1  -  -  -  -  -  -  -  -  -  -  -  -',
  '12 2  2  2  2  12 2  1  -  -  -  -  -  -  -  -  -  -  -  -',
  '2  12 2  12 2  2  2  2  1  -  -  -  -  -  -  -  -  -  -  -',
  '2  2  12 2  2  12 2  2  2  1  -  -  -  -  -  -  -  -  11 2',
  '2  12 2  12 2  2  2  2  2  2  2  2  1  1  11 1  1  1  2  2',
  '12 2  2  2  12 2  2  2  11 2  2  2  2  2  2  2  12 2  2  2',
  '2  2  2  12 2  12 2  12 2  2  2  2  12 2  12 2  2  12 2  12',
  '2  2  2  2  2  2  2  2  2  2  2  12 2  2  2  2  2  12 2  2',
];

export function valleyDefaults(): ValleyFields {
  return {
    map_locks: bushland.map((cells) => cells.split(/ +/) as BushlandCell[]),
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
