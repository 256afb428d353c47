/*
 * Ties areas of assets to screens in both directions: which screen opens once an area is loaded,
 * and which area a screen needs first. The two are not exact opposites, as several areas may lead
 * to one screen.
 */
import type { ScreenKey } from '../Game';
import type { PlayerRecord } from '../record';
import type { AssetsPackage } from '../record/tables/StartFields';

export function screenAfter(assets: AssetsPackage, { intro_played }: PlayerRecord): ScreenKey {
  switch (assets) {
    case 'map':
      // Until the intro has been played, the valley's assets lead to the film first.
      return intro_played ? 'map_build' : 'cutscene_intro_video';
    case 'first_time':
      return 'cutscene_intro_video';
    case 'scene':
      return 'chapter1_level1';
    case 'scene_select':
    case 'scene_select_chapter':
      return 'level_select';
    case 'ranch_enter':
      return 'ranch';
    case 'fun_house':
      // Loads the fun house but stays in the valley; `fun_house_enter` goes inside.
      return 'map_build';
    case 'fun_house_enter':
      return 'funhouse';
    default:
      // The areas left over bear the names of their screens.
      return assets;
  }
}

/** What the screens of the areas can't do without. */
export const assetsBefore: { readonly [screen in ScreenKey]?: AssetsPackage } = {
  map_build: 'map',
  chapter1_level1: 'scene',
  level_select: 'scene_select',
  ranch: 'ranch_enter',
  funhouse: 'fun_house_enter',
  memoryRoom: 'memoryRoom',
  movieReel: 'movieReel',
  cutscene_intro_video: 'first_time',
};
