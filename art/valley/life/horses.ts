import { palette } from '../../kit/palette';
import type { Picture } from '../../kit/svg';
import { drawHorse, type Horse, type HorsePose, horses } from '../../people/horse';
import { filters } from '../../people/paint';

/*
 * The horses of the ranch as they stand on their pasture: the drawing from the side, set along the valley's ground lines.
 * A horse that comes towards us looks to the lower left, one that turns away to the upper right.
 */

const size = { width: 130, height: 120 };

interface View {
  /** Where the drawing of the horse is laid: a matrix. */
  laid: string;
  shadow: string;
}

const views = {
  front: { laid: '0.2 -0.055 0 0.2 6 16', shadow: 'translate(74 101) rotate(-14)' },
  back: { laid: '-0.195 0.042 0 0.195 124 -6', shadow: 'translate(58 108) rotate(-12)' },
} satisfies Record<string, View>;

const placed = (horse: Horse, { laid, shadow }: View, pose: HorsePose): Picture => ({
  ...size,
  body: `${filters}<ellipse rx="40" ry="9" transform="${shadow}" fill="${palette.night}" opacity="0.28"/><g transform="matrix(${laid})">${drawHorse(horse, pose)}</g>`,
});

interface Move {
  view: View;
  poses: readonly HorsePose[];
  /** The poses as they follow one another, ten each second. */
  order: readonly number[];
}

const moves: Record<string, Move> = {
  front: {
    view: views.front,
    poses: [{}, { nod: 3, tail: 0.3 }, { nod: 6, tail: 0.7 }, { nod: 8, tail: 0.3, eyes: 'half' }, { nod: 8, tail: -0.4, eyes: 'shut' }],
    order: [0, 0, 0, 0, 0, 0, 1, 2, 3, 3, 4, 4, 4, 3, 3, 3, 2, 2, 1, 0, 0, 0],
  },
  front_leg: {
    view: views.front,
    poses: [{}, { lift: 0.35, nod: 2 }, { lift: 0.7, nod: 4 }, { lift: 1, nod: 6 }],
    order: [0, 1, 2, 3, 3, 2, 1, 0, 1, 2, 3, 2, 1, 0, 0, 1, 2, 3, 2, 1, 0],
  },
  back: {
    view: views.back,
    poses: [{}, { tail: 0.35 }, { tail: 0.75, nod: 2 }, { tail: -0.35 }, { tail: -0.8, nod: 4 }],
    order: [0, 0, 1, 2, 2, 1, 0, 3, 4, 4, 3, 0, 1, 2, 1, 0, 3, 4, 3, 0, 0, 0],
  },
};

/** Every move of every breed, by the key under which the game loads it. */
export const horsesOnPasture = Object.fromEntries(
  Object.entries(horses).flatMap(([breed, horse]) =>
    Object.entries(moves).map(([name, { view, poses, order }]) => [
      `horse_${breed}_${name}`,
      () => ({ pictures: poses.map((pose) => placed(horse, view, pose)), order }),
    ]),
  ),
);
