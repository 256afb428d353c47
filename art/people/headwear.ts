import { clipped } from '../kit/svg';
import { darker } from './colour';
import { cloth, type Fabric } from './fabric';
import { at, blob, curve, type Point, points } from './geometry';
import { line, solid } from './paint';

/** All headwear is drawn in head coordinates: the eyes lie at y 8, the brows at y -20. */
export interface HatCut {
  brim: readonly Point[];
  /** from the far side over the top to the near side */
  crown: readonly Point[];
  /** dents and folds of the crown */
  folds?: readonly (readonly Point[])[];
}

/** Where the crown of every hat meets its brim, from the near to the far side of the head. */
const [near, low, far]: readonly [Point, Point, Point] = [
  [-58, -44],
  [2, -28],
  [62, -46],
];

export const hats = {
  straw: {
    brim: points('-104 -34, -70 -58, 0 -68, 70 -60, 106 -38, 78 -24, 6 -20, -72 -20'),
    crown: points('60 -74, 48 -102, 4 -112, -42 -102, -56 -74'),
  },
  rancher: {
    brim: points('-112 -62, -92 -66, -56 -56, 0 -66, 60 -58, 96 -68, 116 -64, 88 -34, 10 -22, -82 -32'),
    crown: points('62 -84, 52 -110, 28 -118, 4 -108, -20 -118, -46 -108, -56 -84'),
    folds: [points('4 -108, 0 -92, 2 -78')],
  },
  fedora: {
    brim: points('-86 -46, -56 -58, 0 -66, 62 -58, 92 -48, 74 -28, 8 -22, -66 -30'),
    crown: points('60 -78, 54 -104, 30 -112, 8 -102, -22 -110, -50 -100, -58 -76'),
    folds: [points('8 -102, 24 -94, 40 -78'), points('4 -102, -16 -92, -22 -78')],
  },
  top: {
    brim: points('-90 -52, -56 -58, 0 -64, 62 -58, 94 -56, 72 -32, 8 -24, -66 -32'),
    crown: points('63 -88, 69 -132, 63 -138, 4 -144, -57 -138, -63 -132, -59 -88'),
  },
  /** A builder's helmet with its ridge. */
  helmet: {
    brim: points('-78 -42, -58 -56, 0 -62, 62 -56, 96 -36, 72 -20, 8 -14, -60 -26'),
    crown: points('62 -74, 55 -108, 8 -124, -44 -110, -58 -74'),
    folds: [points('-2 -122, 8 -90, 8 -52'), points('24 -122, 36 -90, 36 -52')],
  },
  /** A captain's cap: only a peak above the eyes, and a top wider than the head. */
  peaked: {
    brim: points('-36 -44, 20 -48, 76 -46, 92 -28, 62 -12, 18 -8, -22 -18'),
    crown: points('64 -72, 88 -96, 62 -112, 4 -120, -58 -112, -84 -92, -60 -72'),
    folds: [points('84 -94, 30 -82, -30 -82, -80 -90')],
  },
} satisfies Record<string, HatCut>;

/** A hat with a ribbon. It sits high enough to leave the brows free, because they carry the feeling. */
export function hat({ brim, crown, folds = [] }: HatCut, fabric: Fabric, ribbon: Fabric, brimFabric = fabric): string {
  const top = `M${at(near)}Q${at(low)} ${at(far)}${curve([far, ...crown, near]).replace(/^M[^C]*/, '')}Z`;
  const strip = `M${near[0] - 10} ${near[1]}Q${at(low)} ${far[0] + 10} ${far[1]}V${far[1] - 15}Q${low[0]} ${low[1] - 15} ${near[0] - 10} ${near[1] - 15}Z`;
  return `<g transform="translate(0 -11)">${solid('medium', cloth(blob(brim), brimFabric))}
    ${solid('medium', cloth(top, fabric) + folds.map((fold) => line(curve(fold), darker(fabric.colour, 0.45), 3, 0.45)).join(''))}
    ${clipped(top, solid('small', cloth(strip, ribbon)))}</g>`;
}

/** A cap that lies close to the head, from the brows to the nape. */
const closeCap = blob(points('-62 -30, -30 -48, 10 -50, 46 -50, 64 -34, 70 -66, 56 -100, 6 -116, -48 -104, -70 -62'));

/** A pilot's leather cap: flaps over the ears, goggles pushed up. */
export function flyingCap(leather: Fabric): string {
  const flap = blob(points('-74 -58, -48 -54, -44 -14, -46 30, -56 46, -68 28, -76 -12'));
  const lens = (x: number, width: number) =>
    solid('small', `<ellipse cx="${x}" cy="-70" rx="${width}" ry="17" fill="#9fd3d6" stroke="#c98f3d" stroke-width="5"/>`) +
    line(`M${x - width * 0.5} -68L${x - width * 0.1} -79`, '#fff', 3.4, 0.8);
  return (
    solid('medium', cloth(closeCap, leather)) +
    line('M-8 -114Q10 -90 8 -52', darker(leather.colour, 0.45), 2.4, 0.6) +
    solid('medium', cloth(flap, leather)) +
    solid('small', line('M-70 -66Q-20 -78 70 -74', '#4d2f24', 9)) +
    lens(-10, 22) +
    lens(42, 18)
  );
}

/** Glasses with a small glint; they must never hide the eyes. */
export function glasses(colour: string, roundness = 20): string {
  const lenses = [
    [-14, 9, 46, 42],
    [36, 8, 36, 41],
  ].map(([x, y, width, height]) => ({
    frame: `<rect x="${x! - width! / 2}" y="${y! - height! / 2}" width="${width}" height="${height}" rx="${roundness}" fill="none" stroke="${colour}" stroke-width="3.2"/>`,
    glint: line(`M${x! - width! * 0.32} ${y! - height! * 0.08}L${x! - width! * 0.14} ${y! - height! * 0.34}`, '#fff', 3, 0.6),
  }));
  return (
    lenses.map(({ glint }) => glint).join('') +
    solid('small', lenses.map(({ frame }) => frame).join('') + line('M9 6Q13 2 18 5M-37 5L-58 1', colour, 3))
  );
}
