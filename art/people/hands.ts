import { darker, lighter } from './colour';
import { blob, type Point, points, tube } from './geometry';
import { line, shape, solid, spot } from './paint';

interface Drawing {
  palm: readonly Point[];
  /** from the root to the tip, in the order they lie on each other */
  fingers: readonly (readonly Point[])[];
  /** finger ends folded into the palm */
  folded?: readonly (readonly Point[])[];
  /** a thumb across the palm */
  thumb?: readonly Point[];
  creases?: string;
}

const foldedThree: Point[][] = [points('28 13, 19 12.5'), points('32 6.5, 20 6'), points('33 -1, 20 -1')];

/** Every hand starts at the wrist (0, 0) and reaches along the x axis; the thumb lies on the upper side. */
const drawings = {
  /** flat and inviting, palm up */
  open: {
    palm: points('-4 -8, 10 -12, 24 -13, 32 -6, 32 5, 24 12, 8 11, -4 8'),
    fingers: [
      points('24 9, 36 14, 46 15'),
      points('28 4, 44 7, 56 6'),
      points('29 -2, 46 -3, 60 -7'),
      points('26 -8, 42 -13, 54 -19'),
      points('6 -6, 14 -19, 25 -27'),
    ],
    creases: 'M8 -8C16 -6 20 2 18 9M14 -9C22 -8 28 -3 31 1',
  },
  /** all fingers wide: cheering, waving, fright */
  spread: {
    palm: points('-4 -8, 8 -14, 24 -15, 32 -8, 32 6, 24 14, 8 12, -4 8'),
    fingers: [
      points('22 10, 32 21, 39 29'),
      points('28 5, 43 12, 55 17'),
      points('30 -2, 46 -2, 60 -1'),
      points('27 -9, 41 -15, 54 -19'),
      points('6 -7, 12 -22, 20 -33'),
    ],
    creases: 'M8 -9C16 -6 20 2 18 10M14 -11C22 -9 28 -4 31 0',
  },
  /** back of the hand, fingers together: on the heart, at the mouth */
  flat: {
    palm: points('-4 -8, 10 -12, 24 -12, 30 -4, 30 7, 22 12, 8 11, -4 8'),
    fingers: [
      points('12 -8, 23 -17, 34 -18'),
      points('22 9, 34 13, 43 14'),
      points('25 4, 41 7, 52 7'),
      points('26 -1, 43 0, 56 -1'),
      points('25 -7, 40 -8, 52 -9'),
    ],
  },
  /** around somebody's arm: the fingers go out of sight behind it */
  grip: {
    palm: points('-4 -9, 8 -13, 22 -14, 30 -8, 31 6, 24 13, 8 11, -4 8'),
    fingers: [
      points('23 10, 32 12, 37 13'),
      points('26 4.5, 36 6, 41 7'),
      points('27 -2, 37 -1.5, 43 -1'),
      points('25 -8.5, 36 -9, 42 -9'),
    ],
    creases: 'M24 -12Q28 -9 27 -5M25 -5Q29 -2 28 1M24 1Q28 4 26 7',
    thumb: points('6 -7, 14 -18, 24 -22'),
  },
  /** the forefinger shows the way */
  point: {
    palm: points('-4 -8, 8 -12, 22 -12, 29 -6, 29 6, 22 13, 8 12, -4 8'),
    fingers: [points('22 -7, 40 -10, 58 -11')],
    folded: foldedThree,
    thumb: points('8 -5, 18 -9, 28 -5'),
  },
  /** closed around something, or in anger */
  fist: {
    palm: points('-4 -8, 8 -13, 22 -13, 29 -6, 29 6, 22 13, 8 12, -4 8'),
    fingers: [],
    folded: [...foldedThree, points('32 -8.5, 20 -8.5')],
    thumb: points('7 -3, 15 -5, 25 2'),
  },
  /** at the chin: a bent forefinger, the rest folded */
  ponder: {
    palm: points('-4 -8, 8 -12, 22 -12, 29 -6, 29 6, 22 13, 8 12, -4 8'),
    fingers: [points('6 -8, 18 -17, 30 -20'), points('22 -7, 38 -11, 47 -17')],
    folded: foldedThree,
  },
  /** hanging, half closed */
  relaxed: {
    palm: points('-4 -8, 10 -11, 23 -11, 30 -4, 29 6, 22 11, 8 10, -4 8'),
    fingers: [
      points('22 8, 33 11, 39 6'),
      points('25 4, 38 7, 46 1'),
      points('26 -1, 41 1, 49 -6'),
      points('25 -6, 39 -7, 47 -13'),
      points('8 -7, 20 -15, 31 -16'),
    ],
  },
} satisfies Record<string, Drawing>;

export type HandShape = keyof typeof drawings;
export const handNames = Object.keys(drawings) as HandShape[];

/** A bare hand; strong hands have thicker fingers. */
export function hand(name: HandShape, skin: string, strength = 0): string {
  const { palm, fingers, folded = [], thumb, creases = '' }: Drawing = drawings[name];
  const thick = 4.5 + strength * 1.2;
  const finger = (bones: readonly Point[]) => {
    const slimmer = bones.map((_, i) => thick - i * 0.5);
    return shape(tube(bones, slimmer), skin, 1);
  };
  // The thumb grows out of the palm, so its root has no edge.
  const across = thumb ? `${finger(thumb)}<circle cx="${thumb[0]![0]}" cy="${thumb[0]![1]}" r="${thick + 0.8}" fill="${skin}"/>` : '';
  return solid(
    'small',
    `${shape(blob(palm), skin, 1)}${fingers.map(finger).join('')}
    <path d="${blob(palm)}" fill="${skin}"/>${spot(12, -2, 34, 22, lighter(skin, 0.5), 0.5)}
    ${line(creases, darker(skin, 0.3), 1, 0.5)}${folded.map(finger).join('')}${across}`,
  );
}
