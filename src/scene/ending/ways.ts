import type { Game } from '../../Game';

/** A screen whose assets are there lies behind the curtain; the others are loaded first. */
export type Way = { to: 'map_build' | 'level_select' } | { load: 'map' | 'fun_house' | 'scene_select' };

type Surroundings = Pick<Game, 'config'> & { cache: { has(key: string): boolean } };

export function wayToValley({ config, cache }: Surroundings): Way {
  if (config.first_time_hog) return { load: 'map' };
  if (config.global.funhouse_ready_to_build_flag && !cache.has('funhouse_bg')) return { load: 'fun_house' };
  return { to: 'map_build' };
}

export const wayToScenes = ({ cache }: Surroundings): Way =>
  cache.has('thumb_locked') ? { to: 'level_select' } : { load: 'scene_select' };
