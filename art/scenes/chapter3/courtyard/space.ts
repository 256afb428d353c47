import { type Point, pen } from '../../lib/brush';

/**
 * The yard as it is seen from the gallery on the second floor. Everything in it is placed in metres:
 * across (0 is straight ahead), up from the cobbles, and far from the viewer.
 */
const eye = { x: 540, horizon: 80, height: 6, focus: 560 } as const;

/** The far wall of the yard, and the walls to the left and to the right. */
export const back = 16.4;
export const sides = { left: -7.2, right: 6.4 } as const;

/** Pixels for a metre at that distance. */
export const scaleAt = (far: number) => eye.focus / far;

export const spot = (across: number, up: number, far: number): Point => [
  eye.x + across * scaleAt(far),
  eye.horizon + (eye.height - up) * scaleAt(far),
];

/** The path through points given in metres. */
export const shape = (...corners: readonly (readonly [across: number, up: number, far: number])[]) =>
  `M${corners
    .map((corner) => {
      const [x, y] = spot(...corner);
      return pen`${x} ${y}`;
    })
    .join('L')}Z`;

/** How round things lie: the height of a level circle, as a share of its width. */
export const flatness = (far: number, up = 0) => (eye.height - up) / far;
