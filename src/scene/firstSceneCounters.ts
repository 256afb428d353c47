import type { FirstSceneCounters } from '../record';

interface Counted {
  first_hog_completed: boolean;
  config: { global: { ch1_lvl1_data?: FirstSceneCounters } };
}

/** Tells how new players fare; nothing is counted once the first scene was completed. */
export const firstSceneCounters = ({ first_hog_completed, config }: Counted): FirstSceneCounters | undefined =>
  first_hog_completed ? undefined : config.global.ch1_lvl1_data;
