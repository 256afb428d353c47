import { boot, bootAgain, bootOnIos, eventShop, preassets, splash, theme } from './boot';
import { chapterOverview, chapterTables, cutscene, nextChapterPicture, scene, sceneAnimation, sceneBackground } from './chapters';
import { characterPoses, dog } from './characters';
import { common, commonAtFirst, commonLater, commonSoon } from './common';
import { funHouse } from './funHouse';
import { intro, introClips, introTitle } from './intro';
import { map } from './map';
import { memoryRoom } from './memoryRoom';
import { ranch } from './ranch';
import { sceneEnd, sceneInterface, weather } from './sceneInterface';
import { sceneSelect } from './sceneSelect';
import { dogShop, shops } from './shops';
import { sceneTune } from './sounds';

/** All assets of the game, by the occasion on which they are loaded. */
export const assetSets = {
  splash,
  boot,
  bootAgain,
  bootOnIos,
  eventShop,
  theme,
  preassets,
  common,
  commonAtFirst,
  sceneTune,
  commonSoon,
  commonLater,
  intro,
  introTitle,
  introClips,
  dog,
  dogShop: [...dogShop, ...shops],
  characterPoses,
  scene,
  sceneBackground,
  sceneAnimation,
  sceneInterface,
  weather,
  sceneEnd,
  cutscene,
  sceneSelect,
  chapterOverview,
  chapterTables,
  nextChapterPicture,
  map,
  ranch,
  funHouse,
  memoryRoom,
};
