import { at, blob, curve, type Point, points } from './geometry';

/** How wide a body is at four heights, compared with the slim standard body (1). */
export interface Build {
  shoulders: number;
  chest: number;
  waist: number;
  hips: number;
}

export const builds = {
  slim: { shoulders: 1, chest: 1, waist: 1, hips: 1 },
  woman: { shoulders: 1.06, chest: 1.1, waist: 1.22, hips: 1.08 },
  man: { shoulders: 1.24, chest: 1.22, waist: 1.3, hips: 1 },
  stout: { shoulders: 1.26, chest: 1.3, waist: 1.6, hips: 1.15 },
} satisfies Record<string, Build>;

const middle = 200;

/** Points of a pattern, or the text "x y, x y, ...". */
type Way = string | readonly Point[];

/** Sews for one body: everything is drawn on the standard body and let out or taken in here. */
export function tailor(build: Build) {
  const widths: [number, number][] = [
    [236, (1 + build.shoulders) / 2],
    [262, build.shoulders],
    [320, build.chest],
    [400, build.waist],
    [490, build.hips],
  ];
  const widthAt = (y: number) => {
    const next = widths.findIndex(([height]) => height >= y);
    if (next <= 0) return next === 0 ? widths[0]![1] : widths.at(-1)![1];
    const [[y0, w0], [y1, w1]] = [widths[next - 1]!, widths[next]!];
    return w0 + ((w1 - w0) * (y - y0)) / (y1 - y0);
  };
  const fit = ([x, y]: Point): Point => [middle + (x - middle) * widthAt(y), y];
  const fitAll = (way: Way) => (typeof way === 'string' ? points(way) : way).map(fit);
  return {
    fit,
    /** a closed shape with soft corners */
    soft: (outline: Way) => blob(fitAll(outline)),
    /** an open soft line: a seam, a fold */
    seam: (way: Way) => curve(fitAll(way)),
    /** a closed shape with corners: a lapel, a pocket */
    cut: (corners: Way) => `M${fitAll(corners).map(at).join('L')}Z`,
  };
}

export type Tailor = ReturnType<typeof tailor>;

/** The outline of the standard body, from the near side of the neck round to the far side. */
const torso: readonly Point[] = points(
  '182 234, 154 247, 132 259, 125 284, 139 322, 150 400, 131 486, 127 560, 273 560, 269 484, 250 398, 265 318, 272 280, 264 255, 244 243, 218 232',
);

export const necklines = {
  round: points('214 254, 200 264, 187 254'),
  deep: points('220 262, 206 292, 188 264'),
  high: points('206 242, 194 242'),
} satisfies Record<string, readonly Point[]>;

/** A top that covers the body and leaves the neck free. */
export const bodice = (neckline: keyof typeof necklines = 'high'): readonly Point[] => [...torso, ...necklines[neckline]];

export const shoulders = { near: [142, 278], far: [257, 274] } as const;
