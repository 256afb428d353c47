import { type IncompleteRecord, row } from '../types';
import type { StartFields } from './StartFields';

/** The first scene was played. */
export const firstScenePlayed = ({ global }: IncompleteRecord): boolean => row(row(global.chapters, 1).levels, 1).progress > 0;

/** Chooses what the game opens with: the valley or the scenes for those who know them, else the very first scene. */
export function chooseStartArea(game: { config: IncompleteRecord } & Pick<StartFields, 'first_hog_completed' | 'assetsPackage'>): void {
  const { global, entered_map_once } = game.config;
  if (firstScenePlayed(game.config)) game.first_hog_completed = true;
  if (global.selected_level !== 0 && global.dog_found && game.first_hog_completed) {
    game.assetsPackage = entered_map_once ? 'map' : 'scene_select';
    return;
  }
  selectFirstScene(game.config);
  game.assetsPackage = 'first_time';
}

export function selectFirstScene({ global }: IncompleteRecord): void {
  global.selected_chapter = 1;
  global.selected_level = 1;
  global.selected_scene_to_play = 'chapter1_level1';
}
