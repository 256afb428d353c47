import type { Picture } from '../kit/svg';
import { drawHorse, type Horse, type HorsePose, horseShadow } from './horse';
import { filters } from './paint';

/**
 * How a horse passes its time while it is cared for. All its moves share one frame and one stand, because they replace
 * one another; each begins and ends as the calm one does. They are shown nine times a second.
 */

const frame = { width: 500, height: 520 } as const;

interface Move {
  poses: readonly HorsePose[];
  /** The poses as they follow one another. */
  order: readonly number[];
}

const idle: Record<string, Move> = {
  '': {
    poses: [{}, { eyes: 'half' }, { eyes: 'shut' }, { nod: 0.9 }, { nod: 1.8 }],
    order: [0, 1, 2, 1, 0, 0, 3, 3, 4, 4, 4, 4, 3, 3, 0, 0, 0, 0],
  },
  _head: {
    poses: [{}, { nod: 5 }, { nod: 10, eyes: 'half' }, { nod: 14, eyes: 'shut' }, { nod: -4 }],
    order: [0, 4, 4, 0, 1, 2, 3, 3, 2, 1, 2, 3, 3, 2, 1, 0, 4, 0],
  },
  _tail: {
    poses: [{}, { tail: 0.4 }, { tail: 0.8 }, { tail: -0.45 }, { tail: -0.9, eyes: 'half' }],
    order: [0, 1, 2, 2, 1, 0, 3, 4, 4, 3, 0, 1, 2, 1, 0, 3, 4, 3, 0, 0],
  },
  _leg: {
    poses: [{}, { lift: 0.35 }, { lift: 0.7, nod: 2 }, { lift: 1, nod: 4 }],
    order: [0, 1, 2, 3, 3, 2, 3, 3, 2, 3, 3, 2, 1, 0, 0],
  },
};

/** The jaw is open or shut in most poses: the head then looks alike and is drawn once. */
const chewing = (jaw: number, more: HorsePose = {}): HorsePose => ({ jaw, hay: true, nod: 4 + jaw * 1.5, ...more });

const eating: Record<string, Move> = {
  '': {
    poses: [chewing(0), chewing(0.5), chewing(1), chewing(0, { eyes: 'happy' }), chewing(1, { eyes: 'happy' })],
    order: [0, 1, 2, 1, 0, 1, 2, 1, 3, 4, 3, 4, 3, 4],
  },
  _tail: {
    poses: [chewing(0), chewing(1, { tail: 0.4 }), chewing(0, { tail: 0.8 }), chewing(1, { tail: -0.45 }), chewing(0, { tail: -0.9 })],
    order: [0, 1, 2, 1, 0, 3, 4, 3, 0, 1, 2, 1, 0, 3, 4, 3],
  },
  _leg: {
    poses: [chewing(0), chewing(0.8, { lift: 0.35 }), chewing(0.1, { lift: 0.7 }), chewing(0.9, { lift: 1 })],
    order: [0, 1, 2, 3, 2, 3, 2, 3, 2, 1, 0, 1],
  },
};

const placed = (horse: Horse, pose: HorsePose): Picture => ({
  ...frame,
  body: `${filters}<g transform="translate(-26 16) scale(0.86)">${horseShadow}${drawHorse(horse, pose)}</g>`,
});

const named = (prefix: string, moves: Record<string, Move>) =>
  Object.entries(moves).map(([suffix, { poses, order }]) => ({
    key: (breed: string) => `${prefix}_${breed}${suffix}`,
    frames: (horse: Horse) => ({ pictures: poses.map((pose) => placed(horse, pose)), order }),
  }));

export const horseMoves = [...named('horse_eyes', idle), ...named('horse_eating', eating)];
