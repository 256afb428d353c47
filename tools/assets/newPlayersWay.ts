import type { AssetEntry } from '../../src/engine/AssetEntry';
import { assetSets } from '../../src/loading/sets';

const firstChapter = { root: 'assets', bundle: 'chapter1_full' };

/** What a new player needs one after the other: the start with the beginning of the intro, the first scene, and what follows on it. */
export const newPlayersWay: readonly (readonly AssetEntry[])[] = [
  [...assetSets.splash, ...assetSets.boot, ...assetSets.introTitle(), ...assetSets.introClip()],
  [
    ...assetSets.intro(),
    ...assetSets.scene(firstChapter, 1, 1),
    ...assetSets.sceneAnimation(firstChapter, 1, 1),
    ...assetSets.commonAtFirst('desktop'),
    ...assetSets.sceneInterface,
    ...assetSets.dog,
  ],
  [...assetSets.commonSoon, ...assetSets.sceneEnd, ...assetSets.theme],
];
