import { circlingButterfly } from './effects/popUps';
import type { Pictures } from './picture';
import { account, accountStrips } from './sets/account';
import { album } from './sets/album';
import { announcements } from './sets/announcements';
import { arrivals } from './sets/arrivals';
import { challengeStrips, challenges } from './sets/challenges';
import { chapters } from './sets/chapters';
import { dog, dogStrips } from './sets/dog';
import { endOfScene, endOfSceneStrips } from './sets/endOfScene';
import { friendsValley } from './sets/friendsValley';
import { funHouse, funHouseStrips } from './sets/funHouse';
import { horseCare, horseCareStrips } from './sets/horseCare';
import { horseEvents } from './sets/horseEvents';
import { foods } from './sets/horseFoods';
import { horses } from './sets/horses';
import { mail } from './sets/mail';
import { memories, memoryStrips } from './sets/memories';
import { offers } from './sets/offers';
import { popUpStrips, popUps } from './sets/popUps';
import { ranch } from './sets/ranch';
import { rewardStrips, rewards } from './sets/rewards';
import { scene, sceneStrips } from './sets/scene';
import { selection, selectionStrips } from './sets/selection';
import { settings } from './sets/settings';
import { shop, shopStrips } from './sets/shop';
import { start } from './sets/start';
import { story, storyStrips } from './sets/story';
import { topBarStrips, topBars } from './sets/topBars';
import { valley, valleyStrips } from './sets/valley';
import { weather } from './sets/weather';
import type { Strips } from './strips';

/** Every picture of this set by the name under which the game loads it. */
export const pictures: Pictures = {
  ...popUps,
  ...settings,
  ...start,
  ...shop,
  ...scene,
  ...story,
  ...selection,
  ...endOfScene,
  ...rewards,
  ...dog,
  ...topBars,
  ...chapters,
  ...account,
  ...valley,
  ...horses,
  ...ranch,
  ...horseCare,
  ...horseEvents,
  ...foods,
  ...arrivals,
  ...album,
  ...challenges,
  ...mail,
  ...offers,
  ...memories,
  ...funHouse,
  ...weather,
  ...friendsValley,
  ...announcements,
};

/** The animations, each to be drawn into one sheet with a frame table. */
export const strips: Strips = {
  ...sceneStrips,
  ...endOfSceneStrips,
  ...memoryStrips,
  ...accountStrips,
  ...challengeStrips,
  ...valleyStrips,
  ...shopStrips,
  ...dogStrips,
  ...popUpStrips,
  ...topBarStrips,
  ...storyStrips,
  ...rewardStrips,
  ...horseCareStrips,
  ...selectionStrips,
  ...funHouseStrips,
  loader_animation: { width: 96, height: 96, frames: 24, loop: true, draw: (time) => circlingButterfly(96, time) },
};
