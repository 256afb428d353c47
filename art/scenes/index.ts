import type { Strip } from '../interface/strips';
import { scene as attic } from './attic';
import { scene as backyard, wind } from './backyard';
import { scene as closet } from './closet';
import { scene as conferenceRoom } from './conferenceRoom';
import { scene as cubicles, post } from './cubicles';
import { scene as drawer } from './drawer';
import { canary, scene as hallway } from './hallway';
import { clockwork, scene as livingRoom } from './livingRoom';
import { fishes, scene as office } from './office';
import { needle, scene as officeHallway } from './officeHallway';
import { music, scene as pianoRoom } from './pianoRoom';
import { water, scene as yard } from './yard';

/** The hidden-object scenes by the key under which the game plays them. */
export const scenes = {
  chapter1_level1: yard,
  chapter1_level2: livingRoom,
  chapter1_level3: hallway,
  chapter1_level4: pianoRoom,
  chapter1_level5: attic,
  chapter1_level6: backyard,
  chapter2_level1: officeHallway,
  chapter2_level2: conferenceRoom,
  chapter2_level3: office,
  chapter2_level4: closet,
  chapter2_level5: cubicles,
  chapter2_level6: drawer,
};

/** Where nothing but dust moves; the game loads a detail with every scene, so there is an empty one. */
const stillness: Strip = { width: 1, height: 1, frames: 1, loop: true, draw: () => '' };

/** What moves in the scenes, by the key under which the game shows it over the painting. */
export const livingDetails: Record<string, Strip> = {
  animation_chapter1_level1: water,
  animation_chapter1_level2: clockwork,
  animation_chapter1_level3: canary,
  animation_chapter1_level4: music,
  animation_chapter1_level5: stillness,
  animation_chapter1_level6: wind,
  animation_chapter2_level1: needle,
  animation_chapter2_level2: stillness,
  animation_chapter2_level3: fishes,
  animation_chapter2_level4: stillness,
  animation_chapter2_level5: post,
  animation_chapter2_level6: stillness,
};
