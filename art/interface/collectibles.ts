/*
 * Draws three kinds of collectible as icons and lays each kind out as a fanned group of three. The
 * makers take a motif or a view and return an icon, which goes straight into the fan; the fan then
 * waits for a width and height before it draws. The groups are constants built when the module
 * loads, so the makers, the seaside view and the fan must be defined above them.
 */
import { area, down, line, round, slant } from '../kit/paint';
import { palette } from '../kit/palette';
import { clipped } from '../kit/svg';
import type { Area } from '../scenes/lib/brush';
import { butterfly } from './goods';
import { type Icon, icon } from './icon';
import { lifted, solid, type Tone, tones } from './paint';
import { shown } from './paintings/painting';
import { sunnyValley } from './paintings/sunnyValley';
import { valleyAtDusk } from './paintings/valleyAtDusk';
import { object } from './picture';
import { box, circle } from './shapes';

/** What the album collects: stamps, old coins and postcards. */

/** A postage stamp with its toothed edge. */
export const stamp = (motif: Icon, tone: Tone = tones.ruby) =>
  icon(() => {
    // Nine places from 14 to 86, the left and right edges of the paper. The upright sides use them
    // too, though the paper runs from 6 to 94 there, so corner holes at 14, 6 and 14, 14 lie 8
    // apart and do not touch.
    const teeth = Array.from({ length: 9 }, (_, at) => 14 + at * 9);
    const holes = teeth.flatMap((at) => [circle(at + 0, 6, 3), circle(at, 94, 3), circle(14, at, 3), circle(86, at, 3)]).join('');
    // Set in 7 units from the paper's edge on every side; the holes bite 3 deep, so 4 units of
    // white remain.
    const picture = box(21, 13, 58, 74, 2);
    // Paper and holes must share one path, because the even-odd rule leaves empty what lies inside
    // both.
    return (
      `<path d="${box(14, 6, 72, 88)}${holes}" fill="#fffaf0" fill-rule="evenodd"/>` +
      area(picture, slant(tone.light, tone.base, tone.dark)) +
      motif({ x: 50, y: 47, size: 48 }) +
      line(picture, palette.cream, 1.6) +
      line('M28,79H50M62,79H72', palette.cream, 4)
    );
  });

/** A coin from far away or long ago. */
export const oldCoin = (motif: Icon, tone: Tone = tones.gold) =>
  icon(
    () =>
      solid(circle(50, 50, 46), tone, { edge: 3, depth: 6 }) +
      line(circle(50, 50, 38), tone.edge, 1.6, 'stroke-dasharray="0.1 5" opacity="0.8"') +
      area(circle(50, 50, 33), round(tone.light, tone.base, tone.dark)) +
      `<g opacity="0.85">${motif({ x: 50, y: 50, size: 46 })}</g>`,
  );

/** A postcard with its white border. */
export const postcard = (view: (area: Area) => string) =>
  icon(
    () =>
      solid(
        box(2, 18, 96, 66, 3),
        { light: '#ffffff', base: palette.cream, dark: palette.paperEdge, edge: palette.wood },
        { edge: 1.5, depth: 2 },
      ) + view({ x: 8, y: 24, width: 84, height: 54 }),
  );

/**
 * The clip keeps the boat and the palm off the postcard's white border. The sand is laid over the
 * water, its curve peaking near 0.75 of the height.
 */
const seaside = ({ x, y, width, height }: Area) =>
  clipped(
    box(x, y, width, height),
    area(box(x, y, width, height), down(palette.sky, palette.skyWarm)) +
      area(box(x, y + height * 0.5, width, height), down(palette.water, palette.tealLight)) +
      area(
        `M${x},${y + height}V${y + height * 0.8}Q${x + width * 0.5},${y + height * 0.66} ${x + width},${y + height * 0.86}V${y + height}Z`,
        palette.goldLight,
      ) +
      object('sailboat')({ x: x + width * 0.64, y: y + height * 0.45, size: height * 0.5 }) +
      object('palm-tree')({ x: x + width * 0.2, y: y + height * 0.5, size: height * 0.86 }),
  );

/** Three things fanned out like cards in a hand. */
const fan =
  ([left, middle, right]: readonly [Icon, Icon, Icon], size: number, spread: number, turn: number) =>
  (width: number, height: number) =>
    lifted(left({ x: width / 2 - spread, y: height / 2 + 6, size, rotation: -turn })) +
    lifted(right({ x: width / 2 + spread, y: height / 2 + 6, size, rotation: turn })) +
    lifted(middle({ x: width / 2, y: height / 2 - 4, size }));

/**
 * The numbers are size, spread and turn in pixels and degrees; they do not follow the width and
 * height, which only move the centre.
 */
export const stamps = fan(
  [stamp(object('dove'), tones.blue), stamp(butterfly, tones.ruby), stamp(object('horse-face'), tones.leaf)],
  112,
  44,
  16,
);
/**
 * Before turning, the group is 2 x 46 + 82 = 174 wide, and the middle coin, drawn last, overlaps
 * both others.
 */
export const coins = fan([oldCoin(object('ship'), tones.stone), oldCoin(object('crown')), oldCoin(object('lion'), tones.clay)], 82, 46, 10);
export const postcards = fan([postcard(seaside), postcard(sunnyValley), postcard(shown(valleyAtDusk))], 116, 34, 13);
