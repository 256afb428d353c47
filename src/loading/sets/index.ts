import { boot, bootOnIos, preassets, splash, theme } from './boot';
import { chapterOverview, chapterTables, cutscene, nextChapterPicture, scene, sceneAnimation, sceneBackground } from './chapters';
import { characterPoses, dog } from './characters';
import { common, commonAtFirst, commonLater, commonSoon } from './common';
import { funHouse } from './funHouse';
import { intro, introClip, introRest, introTitle, introTune } from './intro';
import { map } from './map';
import { memoryRoom } from './memoryRoom';
import { ranch } from './ranch';
import { sceneEnd, sceneInterface } from './sceneInterface';
import { sceneSelect } from './sceneSelect';
import { socialStore } from './social';

/** All assets of the game, by the occasion on which they are loaded. */
export const assetSets = {
  splash,
  boot,
  bootOnIos,
  theme,
  preassets,
  common,
  commonAtFirst,
  commonSoon,
  commonLater,
  intro,
  introTitle,
  introClip,
  introTune,
  introRest,
  dog,
  characterPoses,
  scene,
  sceneBackground,
  sceneAnimation,
  sceneInterface,
  sceneEnd,
  cutscene,
  sceneSelect,
  chapterOverview,
  chapterTables,
  nextChapterPicture,
  map,
  socialStore,
  ranch,
  funHouse,
  memoryRoom,
};
