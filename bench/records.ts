/*
 * Players at points of the game to start from. `lateRecord` is one who has seen nearly all of it.
 */
import { defaultRecord, type PlayerRecord } from '../src/record';
import { startGame } from '../src/record/samples/startGame';

export { defaultRecord, type PlayerRecord } from '../src/record';
export { lateRecord } from '../src/record/samples/lateRecord';
export { busyRecord } from './busyRecord';

/** Somebody who comes to the valley, the ranch or the fun house for the first time, with all its lessons before her. */
export function newcomer(room: 'valley' | 'ranch' | 'funhouse' = 'valley'): PlayerRecord {
  const { config } = startGame(defaultRecord());
  const { global } = config;
  Object.assign(config, { device: 'desktop', intro_played: true, stars: 9 });
  Object.assign(global, { dog_found: true, selected_chapter: 1, selected_level: 1 });
  Object.assign((global.chapters[1] as { levels: object[] }).levels[1], { progress: 0.1 });
  if (room !== 'valley') Object.assign(config, { stars: 60, coins: 9000, entered_map_once: true });
  if (room === 'ranch') global.ranch_sketch_found = true;
  if (room === 'funhouse') Object.assign(global, { funhouse_builded: true, map_shop_fun_house: false });
  return config;
}
