import type { Strip } from '../interface/strips';
import { scene as attic } from './attic';
import { scene as backyard, wind } from './backyard';
import * as chapter3 from './chapter3';
import { scene as closet } from './closet';
import { scene as conferenceRoom } from './conferenceRoom';
import { scene as cubicles, post } from './cubicles';
import { scene as drawer } from './drawer';
import { canary, scene as hallway } from './hallway';
import type { LivingDetail } from './lib/living';
import type { Scene } from './lib/scene';
import { clockwork, scene as livingRoom } from './livingRoom';
import { fishes, scene as office } from './office';
import { needle, scene as officeHallway } from './officeHallway';
import { music, scene as pianoRoom } from './pianoRoom';
import { water, scene as yard } from './yard';

/** The rooms of a chapter and what moves in them, by the number of their scene. A room without a detail is still. */
interface Chapter {
  rooms: Readonly<Record<number, Scene>>;
  details: Readonly<Record<number, LivingDetail>>;
}

const chapter1: Chapter = {
  rooms: { 1: yard, 2: livingRoom, 3: hallway, 4: pianoRoom, 5: attic, 6: backyard },
  details: { 1: water, 2: clockwork, 3: canary, 4: music, 6: wind },
};

const chapter2: Chapter = {
  rooms: { 1: officeHallway, 2: conferenceRoom, 3: office, 4: closet, 5: cubicles, 6: drawer },
  details: { 1: needle, 3: fishes, 5: post },
};

/** All that are painted; from the third on, each has a folder of its own. */
const chapters: Readonly<Record<string, Chapter>> = { chapter1, chapter2, chapter3 };

/** Where nothing but dust moves; the game loads a detail with every scene, so there is an empty one. */
const stillness: Strip = { width: 1, height: 1, frames: 1, loop: true, draw: () => '' };

const painted = Object.entries(chapters).flatMap(([chapter, { rooms, details }]) =>
  Object.entries(rooms).map(([number, scene]) => ({
    key: `${chapter}_level${number}`,
    scene,
    detail: details[Number(number)] ?? stillness,
  })),
);

/** The hidden-object scenes by the key under which the game plays them. */
export const scenes: Readonly<Record<string, Scene>> = Object.fromEntries(painted.map(({ key, scene }) => [key, scene]));

/** What moves in the scenes, by the key under which the game shows it over the painting. */
export const livingDetails: Readonly<Record<string, Strip | LivingDetail>> = Object.fromEntries(
  painted.map(({ key, detail }) => [`animation_${key}`, detail]),
);
