import { pictures, strips } from './interface/pictures';
import { stepsOf } from './interface/strips';
import type { Picture } from './kit/svg';
import { cast } from './people/cast';
import { visitors } from './people/cast/visitors';
import { dogFrames, poseFrames, still, wagLoop } from './people/frames';
import { horses } from './people/horse';
import { horseMoves } from './people/horseMoves';
import { livingDetails } from './scenes';
import { actors, standing, valleyLife } from './valley/life';
import { buildingStrips, buildings, bushland, pathTiles, tileSelected } from './valley/pictures';
import { ranchYard } from './valley/pictures/ranchYard';
import { thumbnails } from './valley/thumbnails';

/** What is drawn under one key. */
export interface Artwork {
  /** One picture, or those of an animation. */
  pictures: readonly Picture[];
  /** The steps of an animation by their pictures; a picture may be shown more than once. */
  order?: readonly number[];
  /** Drawn so many times larger and then shrunk, which keeps wavering edges smooth. */
  oversampling?: number;
  /** Pixels of an animation for each unit of the screen: more for what is looked at closely, fewer for light and smoke. */
  density?: number;
  /** Adds pictures in which the first one takes a breath: what lies above the chest rises by so much. */
  breath?: { chest: number; heights: readonly number[] };
}

type Artworks = Record<string, () => Artwork>;

const mapped = <Source>(sources: Record<string, Source>, artwork: (source: Source) => Artwork): Artworks =>
  Object.fromEntries(Object.entries(sources).map(([key, source]) => [key, () => artwork(source)]));

const people: Artworks = Object.fromEntries(
  cast.flatMap((character) =>
    Object.keys(character.poses).map((pose) => [`character${character.number}_${pose}`, () => poseFrames(character, Number(pose))]),
  ),
);

const movingHorses: Artworks = Object.fromEntries(
  Object.entries(horses).flatMap(([breed, horse]) =>
    horseMoves.map(({ key, frames }) => [key(breed), () => ({ ...frames(horse), density: 1.5 })]),
  ),
);

/** Everything that is drawn, by the key under which the game loads it; scenes and the valley's ground are painted elsewhere. */
export const artworks: Artworks = {
  ...mapped(pictures, (draw) => ({ pictures: [draw()] })),
  ...mapped({ ...strips, ...livingDetails }, (strip) => ({ ...stepsOf(strip), density: strip.density })),
  ...mapped({ ...buildingStrips, ...valleyLife }, (strip) => ({ ...stepsOf(strip), oversampling: 1.5 })),
  ...mapped(actors, (perform) => ({ ...perform(), oversampling: 1.5 })),
  ...mapped({ ...buildings, ...bushland, ...pathTiles, tile_selected: tileSelected, ...standing }, (picture) => ({
    pictures: [picture],
    oversampling: picture.width < 200 ? 2 : 1.5, // small ones have finer lines, such as the faces of statues
  })),
  ...mapped(thumbnails, (draw) => ({ pictures: [draw()], oversampling: 1.5 })),
  ranch_map: () => ({ pictures: [ranchYard()], oversampling: 1.5 }),
  ...people,
  ...movingHorses,
  ...mapped(visitors, ({ person, pose }) => ({ pictures: [still(person, pose)] })),
  character10_0: () => ({ pictures: dogFrames(), order: wagLoop, density: 1.5 }),
};
