/*
 * Builds the SVG markup of one head from a lasting look and a passing expression. The head's
 * outline is laid down first and also clips the blush, stubble and forehead light; the features
 * follow, later ones covering earlier ones. Eye parts are drawn around the eye's own middle, then
 * moved into place, and they share one set of lid curves so that they move together. Y grows
 * downwards, so lifting something means subtracting.
 */
import { mix } from '../kit/colour';
import { clipped } from '../kit/svg';
import { darker, lighter } from './colour';
import type { Expression, Mouth } from './expression';
import { at, blob, onCubic, type Point, points, tube } from './geometry';
import { line, shape, solid, spot } from './paint';

/** The lasting looks of one face. All faces are drawn turned a little to the right. */
export interface Face {
  skin: string;
  eyes: string;
  brows: string;
  lips: string;
  /** 0 a young woman's narrow chin, 1 a man's broad jaw */
  jaw: number;
  /**
   * Scales each eye about its own middle, 1 leaving it as drawn; the brows do not follow it.
   */
  eyeSize: number;
  browWidth: number;
  lashes: boolean;
  /** 0 smooth, 1 with the lines of a long life */
  age: number;
  nose: number;
  /** shows the near ear, for short hair and hair worn up */
  ear?: boolean;
  /** a shaved chin's shadow */
  stubble?: string;
  freckles?: boolean;
}

/** The outline of the head without hair; the eyes lie at y 8 and the chin at y 75, lower when the mouth is open. */
export function headOutline({ jaw }: Face, open = 0): string {
  // Jaw and open mouth push the chin down together: jaw 1 and open 20 give 7 + 9 = 16, so the
  // lowest point moves from 75 to 91. The corners of the jaw take 0.8 of that, and the skull stays
  // put.
  const drop = jaw * 7 + open * 0.45;
  return blob([
    [2, -82],
    [38, -72],
    [56, -38],
    [55, -4],
    [57, 18],
    [53 + jaw * 2, 39 + jaw * 8],
    [40 + jaw * 6, 59 + drop * 0.8],
    [24 + jaw * 6, 72 + drop],
    [11, 75 + drop],
    [-5 - jaw * 6, 71 + drop],
    [-28 - jaw * 7, 58 + drop * 0.8],
    [-46 - jaw * 3, 36 + jaw * 2],
    [-54, 6],
    [-54, -36],
    [-32, -72],
  ]);
}

/** Where an eye sits, how wide it is, and on which side of it the nose lies (1 right, -1 left). */
interface EyePlace {
  x: number;
  y: number;
  width: number;
  side: 1 | -1;
}
const nearEye: EyePlace = { x: -14, y: 8, width: 36, side: 1 };
const farEye: EyePlace = { x: 35, y: 7, width: 29, side: -1 };

/** The lids run from the outer to the inner corner, each bent by two points. */
interface Lids {
  outer: Point;
  inner: Point;
  upper: readonly [Point, Point];
  lower: readonly [Point, Point];
}

function lidsOf({ width, side }: EyePlace, { open, squint }: Expression): Lids {
  // Squint raises the lower lid, and open carries the upper one from there towards -21: with
  // squint 0, low is 13 and open 0.5 gives 13 - 17 = -4. At open 0 both lids share one curve, so
  // the eye closes without a gap.
  const low = 13 - squint * 18;
  const high = low + (-21 - low) * open;
  // Multiplying by side mirrors the curve, so the outer corner is on the left of the near eye and
  // on the right of the far one.
  const bend = (height: number): [Point, Point] => [
    [-width * 0.3 * side, height * 1.12],
    [width * 0.26 * side, height],
  ];
  return { outer: [(-width / 2) * side, -1], inner: [(width / 2) * side, 4], upper: bend(high), lower: bend(low) };
}

const upperLid = ({ outer, inner, upper }: Lids) => `M${at(outer)}C${at(upper[0])} ${at(upper[1])} ${at(inner)}`;
const lowerLid = ({ outer, inner, lower }: Lids) => `M${at(outer)}C${at(lower[0])} ${at(lower[1])} ${at(inner)}`;

function eyeball({ width }: EyePlace, { eyes }: Face, { gaze }: Expression, lids: Lids, light: 1 | -1): string {
  // The upper lid ends at the inner corner, so the lower lid is followed backwards, its two bends
  // swapped, to close the shape.
  const white = `${upperLid(lids)}C${at(lids.lower[1])} ${at(lids.lower[0])} ${at(lids.outer)}Z`;
  // The iris travels in proportion to the eye's width: a gaze of 1 sideways moves it 6.1 in the
  // near eye and 4.9 in the far one. Down it goes 7, up only 4.5.
  const x = gaze[0] * width * 0.17;
  const y = -2 + gaze[1] * (gaze[1] > 0 ? 7 : 4.5);
  const shadeOfLid = spot(0, lids.upper[0][1], width * 1.5, 18, '#8d6f86', 0.6);
  const iris = `<g transform="translate(${x} ${y}) scale(${width / 36} 1)">
    <circle r="12.5" fill="${darker(eyes, 0.6)}"/><circle r="11" fill="${eyes}"/>
    ${spot(0, 5, 17, 12, lighter(eyes, 0.7), 0.95)}<circle r="5.8" fill="#21101c"/>
    <ellipse cy="-9" rx="12" ry="6" fill="#2a1420" opacity="0.35"/></g>`;
  // Kept out of the iris's group, so the highlights stay round in the narrower far eye. Light
  // swaps their sides, which mirroring the face swaps back.
  const reflections = `<circle cx="${x - 4 * light}" cy="${y - 5}" r="3.4" fill="#fff"/>
    <circle cx="${x + 4.4 * light}" cy="${y + 4.6}" r="1.6" fill="#fff" opacity="0.8"/>`;
  return `<path d="${white}" fill="#fffaf1"/>${clipped(white, shadeOfLid + iris + reflections)}`;
}

/** The dark line of the upper lashes: thin at the nose, thick outside, with a small wing for women. */
function lashLine({ side }: EyePlace, { brows, lashes }: Face, lids: Lids): string {
  const { outer, inner, upper } = lids;
  const thick = lashes ? 3.7 : 2.4;
  const tip: Point = lashes ? [outer[0] - 4.5 * side, outer[1] - 3.5] : [outer[0] - side, outer[1] - 1];
  // A fifth of the way along the lid from the outer corner, the upper edge of the lash line stops
  // following the lid and swings out to the tip.
  const bend = onCubic([outer, ...upper, inner], 0.2);
  const shoulder: Point = [bend[0] - thick * 0.5 * side, bend[1] - thick * 0.8];
  const back = `C${at([upper[1][0], upper[1][1] - thick * 0.5])} ${at([upper[0][0] + 8 * side, upper[0][1] - thick * 0.9])} ${at(shoulder)}`;
  const colour = mix(brows, '#24101a', 0.75);
  return `<path d="${upperLid(lids)}${back}Q${at([outer[0] - side, outer[1] - 5])} ${at(tip)}Z" fill="${colour}" stroke="${colour}" stroke-width="1.2" stroke-linejoin="round"/>`;
}

function crease({ side }: EyePlace, { skin }: Face, { outer, inner, upper }: Lids): string {
  const bends = `${at([upper[0][0], upper[0][1] - 6])} ${at([upper[1][0], upper[1][1] - 5])}`;
  return line(
    `M${at([outer[0] + 2 * side, outer[1] - 6])}C${bends} ${at([inner[0] - 3 * side, inner[1] - 7])}`,
    darker(skin, 0.4),
    1.2,
    0.6,
  );
}

function eye(place: EyePlace, face: Face, expression: Expression, light: 1 | -1): string {
  const lids = lidsOf(place, expression);
  // As the eye closes, the fold goes at 0.3 and the eyeball at 0.15. The lower lid and the lashes
  // are drawn at every opening and alone make a closed eye.
  const seen = expression.open > 0.15 ? eyeball(place, face, expression, lids, light) : '';
  const fold = expression.open > 0.3 ? crease(place, face, lids) : '';
  return `<g transform="translate(${place.x} ${place.y}) scale(${face.eyeSize})">
    ${seen}${line(lowerLid(lids), darker(face.skin, 0.45), 1, 0.7)}${fold}${lashLine(place, face, lids)}</g>`;
}

function brow(place: EyePlace, face: Face, { browInner, browOuter, browDoubt }: Expression): string {
  const { side, width } = place;
  const lift = side === 1 ? browDoubt : 0;
  const inner: Point = [width * 0.4 * side, -26 - browInner - lift];
  const outer: Point = [-width * 0.64 * side, -23 - browOuter - lift];
  // The middle stays 3.5 above the mean of the two ends, so the brow keeps its arch at any slope:
  // ends at -26 and -23 give -28.
  const middle: Point = [-width * 0.16 * side, (inner[1] + outer[1]) / 2 - 3.5];
  const half = face.browWidth / 2;
  return `<path transform="translate(${place.x} ${place.y})" d="${tube([inner, middle, outer], [half * 1.15, half * 1.15, 0.6])}" fill="${face.brows}"/>`;
}

function nose(face: Face): string {
  const shade = darker(face.skin, 0.3);
  return `<g transform="translate(21 20) scale(${face.nose}) translate(-21 -20)">
    ${spot(26, 25, 22, 24, darker(face.skin, 0.22), 0.55)}
    ${line('M27 14C27 21 32 25 30.5 29.5C29.5 32 26 33 23 32.5', shade, 1.5, 0.75)}
    ${line('M14 30.5C15 33 17.5 33.5 19.5 32.5', shade, 1.5, 0.7)}
    ${spot(21, 24, 8, 7, '#fff8e6', 0.6)}</g>`;
}

/** What is seen in an open mouth: the tongue and a row of teeth. */
function insideMouth(hole: string, { width, open, teeth }: Mouth, upper: string, top: number, bottom: number): string {
  const white = '#fff8ec';
  const tongue = spot(0, bottom, width * 0.9, open * 1.1, '#f0808a', 1);
  const upperRow = `<path d="${upper}C${at([width * 0.28, top + 6])} ${at([-width * 0.32, top + 6])} ${at([-width * 0.54, 0])}Z" fill="${white}"/>`;
  const clenched = `<path d="${hole}" fill="${white}"/>${line(`M-20 ${(top + bottom) / 2}H20M-8 -20V30M0 -20V30M8 -20V30`, '#c9a6a0', 1, 0.7)}`;
  const rows = { none: '', upper: upperRow, clenched };
  return `<path d="${hole}" fill="#6d1c2e"/>${clipped(hole, tongue + rows[teeth])}`;
}

function mouth({ lips }: Face, shapeOfMouth: Mouth): string {
  const { width, smile, open, smirk, round } = shapeOfMouth;
  const left: Point = [-width * 0.54, -smile * 0.7];
  const right: Point = [width * 0.46, -smile * 0.7 - smirk];
  // A smile lifts the corners and lowers the bends between them: 10 puts the corners at -7 and the
  // bends at 5.5.
  const rest = smile * 0.55;
  // A plain mouth opens mostly downwards, a round one both ways: with no smile, open 20 puts the
  // bends at -2.4 and 22.6 for round 0, at -12.4 and 14.6 for round 1.
  const top = rest - open * (0.12 + round * 0.5);
  const bottom = rest + open * (1.13 - round * 0.4);
  const bend = (y: number, reach: number) => [at([left[0] * reach, y]), at([right[0] * reach, y])] as const;
  const upper = `M${at(left)}C${bend(top, 0.45 + round * 0.5).join(' ')} ${at(right)}`;
  // The lower edge runs from right to left, but bend gives the left point first. Its pair is
  // readonly and reverse works in place, hence the copy.
  const hole = `${upper}C${[...bend(bottom, 0.75 + round * 0.25)].reverse().join(' ')} ${at(left)}Z`;
  const bow = `M${at(left)}C${bend(top - 5, 0.5)[0]} ${at([-3, top - 6])} ${at([0, top * 0.75 - 3.4])}C${at([3, top - 6])} ${bend(top - 5, 0.5)[1]} ${at(right)}`;
  const fullLips = `${bow}C${[...bend(bottom + 5, 0.75)].reverse().join(' ')} ${at(left)}Z`;
  const edge = darker(lips, 0.4);
  // At open 0, top and bottom are equal, so there is no hole to fill and one thicker line stands
  // for the mouth.
  const middle = open > 0 ? insideMouth(hole, shapeOfMouth, upper, top, bottom) + line(hole, edge, 1.4) : line(upper, edge, 2.4);
  return `<g transform="translate(17 ${53 + open * (0.4 * round - 0.2)}) scale(1.08)"><path d="${fullLips}" fill="${lips}" opacity="0.85"/>${middle}</g>`;
}

/**
 * The drop's point lies 10 above y and its lowest edge 10.5 below.
 */
const tear = (x: number, y: number) =>
  `<path d="M${x} ${y - 10}C${x + 3} ${y - 2} ${x + 5.5} ${y + 2} ${x + 5.5} ${y + 5}A5.5 5.5 0 0 1 ${x - 5.5} ${y + 5}C${x - 5.5} ${y + 2} ${x - 3} ${y - 2} ${x} ${y - 10}Z" fill="#bfe6f7" stroke="#6fb3d3" stroke-width="1"/><circle cx="${x - 1.8}" cy="${y + 4}" r="1.7" fill="#fff"/>`;

function ear({ skin }: Face): string {
  const fold = darker(skin, 0.35);
  return (
    solid('small', shape(blob(points('-50 2, -58 -6, -66 0, -65 14, -58 28, -51 27')), skin)) +
    line('M-53 4C-60 -1 -62 6 -59 12M-60 14C-57 17 -56 20 -56 23', fold, 1.3, 0.7)
  );
}

/** Creases of a long life: beside the eyes, from the nose to the mouth, on the forehead. */
const ageLines = ({ skin, age }: Face) =>
  line(
    'M-37 13L-42 10M-37 17L-42 17M4 34C-1 38 -4 43 -4 47M38 35C41 39 42 43 41 47M-10 -38C4 -41 20 -41 32 -38',
    darker(skin, 0.32),
    1.2,
    age * 0.42,
  );

const freckles = ({ skin }: Face) =>
  points('-32 28, -25 32, -18 27, -12 33, -22 24, 33 29, 39 33, 44 27, 37 24')
    .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="1.3" fill="${darker(skin, 0.4)}" opacity="0.55"/>`)
    .join('');

/** Skin, features and feeling; hair, hats and glasses come on top. The light is -1 in a face that will be mirrored. */
export function drawFace(face: Face, expression: Expression, light: 1 | -1 = 1): string {
  const outline = headOutline(face, expression.mouth.open);
  // Only the far eye winks, on a copy, so the near eye and both brows keep the given expression.
  // Squint 0.75 puts low at 13 - 13.5 = -0.5, so the lids meet higher than the 13 of an eye closed
  // without squinting.
  const far = expression.wink ? { ...expression, open: 0, squint: 0.75 } : expression;
  const warm = mix(face.skin, '#ec5f5a', 0.6);
  return `${solid('medium', shape(outline, face.skin))}${face.ear ? ear(face) : ''}
    ${clipped(
      outline,
      `
      ${spot(-30, 36, 44, 30, warm, 0.6 * expression.blush)}${spot(47, 34, 30, 28, warm, 0.6 * expression.blush)}
      ${face.stubble ? spot(14, 66, 120, 70, face.stubble, 0.55) : ''}
      ${spot(8, -30, 90, 60, '#fff1d0', 0.4)}`,
    )}
    ${face.age ? ageLines(face) : ''}${face.freckles ? freckles(face) : ''}${nose(face)}${mouth(face, expression.mouth)}
    ${eye(nearEye, face, expression, light)}${eye(farEye, face, far, light)}
    ${brow(nearEye, face, expression)}${brow(farEye, face, expression)}${expression.tears ? tear(-20, 30) + tear(43, 27) : ''}`;
}
