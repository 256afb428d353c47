import type { AssetEntry } from '../engine/AssetEntry';
import { type Surroundings, scenesOf } from './areaAssets';
import { assetSets } from './sets';

/** The picture with which a chapter promises the next one. */
export const teaserOf = (game: Surroundings, chapter: number): AssetEntry[] =>
  assetSets.nextChapterPicture(scenesOf(game, chapter), chapter);

/** The painting of one scene. */
export const paintingOf = (game: Surroundings, chapter: number, level: number): AssetEntry[] =>
  assetSets.sceneBackground(scenesOf(game, chapter), chapter, level).slice(0, 1);
