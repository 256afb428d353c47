import { type PlayerRecord, selectFirstScene } from '../../record';
import type { AssetsPackage } from '../../record/tables/StartFields';

/**
 * Where the game opens: the intro and the first scene for those who don't know it yet, else the valley or the scenes.
 * `chooseStartArea` only guesses it as soon as there is a save, so that files can come while the player still reads.
 */
export function chooseFirstArea(config: PlayerRecord, firstScenePlayed: boolean): AssetsPackage {
  const { selected_level, dog_found } = config.global;
  if (selected_level === 0 || !(dog_found || firstScenePlayed)) {
    selectFirstScene(config);
    return 'first_time';
  }
  return config.entered_map_once ? 'map' : 'scene_select';
}
