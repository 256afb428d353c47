import { atTheWheel } from './atTheWheel';
import { dreadfulNight } from './dreadfulNight';
import { greeting } from './greeting';
import { homecoming } from './homecoming';
import { introduction } from './introduction';
import type { Film } from './lib/film';
import { rideHome } from './rideHome';

/** The films of the story by the key under which the game loads them. Each is in a module of its own name. */
export const films: Record<string, (() => Film) | undefined> = {
  intro_1: greeting,
  intro_2: introduction,
  intro_3: dreadfulNight,
  intro_4: rideHome,
  intro_5: atTheWheel,
  intro_6: homecoming,
};
