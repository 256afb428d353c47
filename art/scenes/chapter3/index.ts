import type { LivingDetail } from '../lib/living';
import type { Scene } from '../lib/scene';
import { scene as attic, kettle } from './attic/scene';
import { scene as courtyard, moonCat } from './courtyard/scene';
import { dance, scene as musicRoom } from './musicRoom/scene';
import { clockwork, scene as parlor } from './parlor/scene';
import { inspection, scene as staircase } from './staircase/scene';
import { guard, scene as wardrobe } from './wardrobe/scene';

/** The rooms of Adele's house, by the number of their scene: the attic is 1, the courtyard 6. */
export const rooms: Readonly<Record<number, Scene>> = {
  1: attic,
  2: staircase,
  3: musicRoom,
  4: wardrobe,
  5: parlor,
  6: courtyard,
};

/** What moves in them; a room without an entry is still. */
export const details: Readonly<Record<number, LivingDetail>> = {
  1: kettle,
  2: inspection,
  3: dance,
  4: guard,
  5: clockwork,
  6: moonCat,
};
