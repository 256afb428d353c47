/*
 * Builds leaves, petals and blossoms as SVG paths and gathers them into a bunch for a panel's
 * corner. One helper turns a distance along a direction and a distance aside into a point, and the
 * leaves and petals take their shape from such points. Petals form rings, rings and a heart form a
 * rose or a daisy, and the corner places these by shares of its size. Angles are worked into the
 * coordinates, so the shading is not turned along with the shape.
 */
import { mix } from '../kit/colour';
import { area, fading, line, round, slant } from '../kit/paint';
import { palette } from '../kit/palette';
import { lifted, type Tone, tones } from './paint';
import { circle } from './shapes';

/** Flowers and leaves for corners and edges. Turn them by their angle, never by a transform: the light must stay at the upper left. */

const along = (x: number, y: number, angle: number, distance: number, aside = 0): [number, number] => [
  x + Math.cos(angle) * distance - Math.sin(angle) * aside,
  y + Math.sin(angle) * distance + Math.cos(angle) * aside,
];

/** A leaf that grows from a point in a direction (radians, 0 to the right, clockwise). */
export function leaf(x: number, y: number, length: number, angle: number, tone: Tone = tones.leaf): string {
  const tip = along(x, y, angle, length);
  // One half of the leaf, closed by a straight line along its middle; side picks the half. At
  // angle 0 and length 100 the curve from 0,0 is pulled by 25,34 and 70,30 to the tip at 100,0.
  // The points are arrays, which a template string writes as x,y.
  const half = (side: number) => {
    const low = along(x, y, angle, length * 0.25, side * length * 0.34);
    const high = along(x, y, angle, length * 0.7, side * length * 0.3);
    return `M${x},${y}C${low} ${high} ${tip}Z`;
  };
  // The half that looks to the upper left is the lit one.
  const lit = Math.cos(angle) - Math.sin(angle) > 0 ? -1 : 1;
  // The outline goes first and the fills cover its inner part, so only the outer rim remains. At
  // angle 0 the lit half is the upper one, at a quarter turn, pointing down, the left one.
  return (
    line(half(1) + half(-1), tone.edge, length * 0.07) +
    area(half(lit), slant(tone.light, mix(tone.light, tone.base, 0.6))) +
    area(half(-lit), slant(tone.base, tone.dark)) +
    line(`M${x},${y}L${along(x, y, angle, length * 0.8)}`, tone.light, length * 0.035, 'opacity="0.8"')
  );
}

function petal(x: number, y: number, angle: number, length: number, width: number): string {
  // The far control points lie beyond the tip, at 1.1 of the length against 0.96, which makes the
  // end broad and blunt. The petal comes out about as broad as width says.
  const [a, b] = [along(x, y, angle, length * 0.35, width * 0.62), along(x, y, angle, length * 1.1, width * 0.75)];
  const [c, d] = [along(x, y, angle, length * 1.1, -width * 0.75), along(x, y, angle, length * 0.35, -width * 0.62)];
  return `M${x},${y}C${a} ${b} ${along(x, y, angle, length * 0.96)}C${c} ${d} ${x},${y}Z`;
}

/**
 * Petals are painted in turn, each over the one before, and the last also lies over the first. The
 * turn in radians lets a rose set its inner ring into the gaps of the outer one.
 */
function ring(x: number, y: number, count: number, length: number, width: number, turn: number, tone: Tone): string {
  return Array.from({ length: count }, (_, at) => {
    const path = petal(x, y, turn + (at / count) * Math.PI * 2, length, width);
    return line(path, tone.edge, length * 0.05, 'opacity="0.7"') + area(path, slant(tone.light, tone.base, mix(tone.base, tone.dark, 0.5)));
  }).join('');
}

const heartOf = (x: number, y: number, radius: number) =>
  area(circle(x, y, radius), round(tones.sun.light, tones.sun.base, tones.gold.dark)) +
  [0.6, 2.2, 4, 5.4]
    .map((angle) => area(circle(...along(x, y, angle, radius * 0.5), radius * 0.16), tones.gold.edge, 'opacity="0.6"'))
    .join('');

/** A full garden rose seen from the front. */
export const rose = (x: number, y: number, radius: number, tone: Tone = tones.rosy): string =>
  ring(x, y, 5, radius, radius * 0.95, -0.4, tone) +
  area(circle(x, y, radius * 0.95), fading(tone.dark, 0.3, 0.75)) +
  ring(x, y, 5, radius * 0.68, radius * 0.66, 0.25, { ...tone, light: mix(tone.light, '#ffffff', 0.3) }) +
  area(circle(x, y, radius * 0.5), fading(tone.dark, 0.3, 0.8)) +
  heartOf(x, y, radius * 0.24);

/** A daisy. */
export const daisy = (x: number, y: number, radius: number): string =>
  ring(x, y, 11, radius, radius * 0.42, 0, { light: '#ffffff', base: palette.cream, dark: palette.paperEdge, edge: palette.woodLight }) +
  heartOf(x, y, radius * 0.32);

/**
 * Both leaves start at the bud's own foot and are painted after it, so that they clasp it.
 */
const bud = (x: number, y: number, length: number, angle: number, tone: Tone = tones.rosy): string => {
  const path = petal(x, y, angle, length, length * 0.5);
  return (
    line(path, tone.edge, length * 0.08) +
    area(path, slant(tone.light, tone.base, tone.dark)) +
    leaf(x, y, length * 0.7, angle - 0.6) +
    leaf(x, y, length * 0.7, angle + 0.6)
  );
};

export interface Corner {
  x: number;
  y: number;
  /**
   * Scale of the whole bunch: places, lengths and radii are shares of it. At 100 the rose has a
   * radius of 24 and sits 16 and 15 inside the corner.
   */
  size: number;
  /** Which way the panel lies: 1 to the right or below, -1 to the left or above. */
  toX: 1 | -1;
  toY: 1 | -1;
}

/** A bunch of flowers on a panel's corner, with twigs along both edges. The point is the panel's corner. */
export function flowerCorner({ x, y, size, toX, toY }: Corner): string {
  const at = (right: number, below: number): [number, number] => [x + toX * right * size, y + toY * below * size];
  // Mirrors a direction given for the upper left corner, as the places are mirrored. With toX -1,
  // an angle of -12 degrees becomes -168: still slightly upwards, but to the left.
  const angle = (degrees: number) => {
    const radians = (degrees * Math.PI) / 180;
    return Math.atan2(Math.sin(radians) * toY, Math.cos(radians) * toX);
  };
  const twig = (...points: [number, number][]) =>
    line(`M${at(...points[0]!)}Q${at(...points[1]!)} ${at(...points[2]!)}`, tones.leaf.dark, size * 0.022);
  const young: Tone = { ...tones.leaf, light: palette.leafLight, base: mix(palette.leafLight, palette.leaf, 0.6) };
  // Painted from back to front, from the twigs to the rose that hides where the stems meet. The
  // leaves at 200 and 262 degrees point out of the panel and overhang its corner by up to about a
  // fifth of the size.
  return lifted(
    twig([0.2, 0.12], [0.6, 0.02], [0.98, 0.1]) +
      twig([0.12, 0.2], [0.02, 0.5], [0.08, 0.74]) +
      leaf(...at(0.72, 0.06), size * 0.24, angle(-12), young) +
      leaf(...at(0.6, 0.06), size * 0.24, angle(38)) +
      leaf(...at(0.06, 0.56), size * 0.22, angle(98), young) +
      leaf(...at(0.06, 0.46), size * 0.22, angle(52)) +
      leaf(...at(0.3, 0.08), size * 0.36, angle(-16)) +
      leaf(...at(0.34, 0.16), size * 0.34, angle(24), young) +
      leaf(...at(0.08, 0.28), size * 0.34, angle(106)) +
      leaf(...at(0.16, 0.3), size * 0.34, angle(64), young) +
      leaf(...at(0.2, 0.2), size * 0.4, angle(45)) +
      leaf(...at(0.08, 0.08), size * 0.26, angle(200)) +
      leaf(...at(0.1, 0.06), size * 0.26, angle(262)) +
      bud(...at(0.94, 0.1), size * 0.12, angle(8)) +
      bud(...at(0.08, 0.74), size * 0.1, angle(84)) +
      daisy(...at(0.45, 0.1), size * 0.13) +
      daisy(...at(0.1, 0.42), size * 0.115) +
      rose(...at(0.16, 0.15), size * 0.24),
    size * 0.04,
  );
}
