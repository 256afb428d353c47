import type { AssetEntry } from '../engine/AssetEntry';
import { type Surroundings, sceneSource } from './areaAssets';
import { assetSets } from './sets';

/** The picture with which a chapter promises the next one. */
export const teaserOf = (game: Surroundings, chapter: number): AssetEntry[] =>
  assetSets.nextChapterPicture(sceneSource(game, chapter), chapter);

/** The painting of one scene. */
export const paintingOf = (game: Surroundings, chapter: number, level: number): AssetEntry[] =>
  assetSets.sceneBackground(sceneSource(game, chapter), chapter, level).slice(0, 1);
