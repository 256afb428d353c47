import { acrossTheRiver } from './acrossTheRiver';
import { atTheWheel } from './atTheWheel';
import { darkroom } from './darkroom';
import { dreadfulNight } from './dreadfulNight';
import { greeting } from './greeting';
import { homecoming } from './homecoming';
import { introduction } from './introduction';
import { letterFromFather } from './letterFromFather';
import type { Film } from './lib/film';
import { recording } from './recording';
import { rideHome } from './rideHome';

/** The films of the story by the key under which the game loads them. Each is in a module of its own name. */
export const films: Record<string, (() => Film) | undefined> = {
  intro_1: greeting,
  intro_2: introduction,
  intro_3: dreadfulNight,
  intro_4: rideHome,
  intro_5: atTheWheel,
  intro_6: homecoming,
  cutscene_chapter1_level6_clue2: darkroom,
  cutscene_chapter2_level3_clue2: recording,
  cutscene_chapter2_level6_clue2: letterFromFather,
  cutscene_chapter3_level6_clue2: acrossTheRiver,
};
