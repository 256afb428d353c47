/*
 * Draws the balloon in each of its colourings, and its shadow apart, as SVG pictures built once
 * when the module loads. One table of half-widths gives the hull its shape: seams, cushions, belt
 * and clip edge are all read from it through `meridian`, so they still meet when the table
 * changes. `balloon` stacks the parts from back to front, since later SVG paints over earlier, and
 * adds the hull last. The emblems are fixed paths in picture coordinates and do not follow the
 * table.
 */
import { mix } from '../../kit/colour';
import { area, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped, noto, type Picture } from '../../kit/svg';
import { type Block, solid } from '../lib/building';
import { colours, shaded, sunlit } from '../lib/colour';
import { painted } from '../lib/picture';
import { flat, planks } from '../lib/surfaces';

const size = { width: 170, height: 225 };
const middle = 85;

/** How far the hull reaches from its middle line, from its crown to its mouth. */
const profile = [0, 26, 41, 52, 59.5, 64, 66, 66, 64, 60, 54, 46.5, 38, 29, 21, 15];
const [crown, mouth] = [7, 143];
/**
 * The power above 1 packs the rows closer at the crown, where the width grows fastest: row 1 lies
 * near 12.6 instead of 16.1. Row 0 lands on the crown and the last row on the mouth.
 */
const high = (at: number) => crown + (at / (profile.length - 1)) ** 1.18 * (mouth - crown);

/** One line of the hull from the crown to the mouth; -1 is the left edge, 1 the right one. */
const meridian = (turn: number) =>
  profile.map((reach, at) => {
    // Full at the front and gone at both edges, so rows hang in a curve. At the widest row, with
    // reach 66, the front seam hangs 6.6 below the edges.
    const sag = Math.cos((turn * Math.PI) / 2) * reach * 0.1;
    // The sine makes the cushions narrower towards the edges: turns 0 to 0.2 take about 31% of the
    // half-width, 0.8 to 1 only about 5%.
    return [middle + Math.sin((turn * Math.PI) / 2) * reach, high(at) + sag] as const;
  });
const way = (points: readonly (readonly [number, number])[]) => points.map(([x, y]) => `${x.toFixed(1)},${y.toFixed(1)}`).join('L');

/** A cushion of cloth between two seams, lit where it faces the sun. */
function gore(from: number, to: number, colour: string): string {
  // Down one seam and up the other; without the reversal the two sides would cross.
  const outline = `M${way(meridian(from))}L${way(meridian(to).toReversed())}Z`;
  // Light comes from the left and turns to shade at turn -0.3. The leftmost cushion, centred on
  // -0.9, gets 0.6; the rightmost, on 0.9, gets -1.2.
  const light = -((from + to) / 2 + 0.3);
  return area(outline, light > 0 ? sunlit(colour, light * 0.32) : shaded(colour, -light * 0.34)) + line(outline, shaded(colour, 0.35), 0.9);
}

interface Cloth {
  /** Of the cushions, in turns. */
  stripes: readonly [string, string];
  belt?: string;
  /** Sewn onto the front. */
  emblem?: string;
}

/**
 * The outer edge of the whole hull, which clips the light and shade in `hull`; `gore` has a local
 * path of the same name.
 */
const outline = `M${way(meridian(-1))}L${way(meridian(1).toReversed())}Z`;

/** A cloth belt with scallops around the widest part. */
function beltOf(colour: string): string {
  const level = (at: number, turn: number) => {
    const [x, y] = meridian(turn)[at]!;
    return [x, y] as const;
  };
  // Steps of 1/12 from -1 to 1 with both ends included, so the band reaches the edges of the hull.
  const turns = Array.from({ length: 25 }, (_, i) => -1 + i / 12);
  const band = `M${way(turns.map((turn) => level(8, turn)))}L${way(turns.toReversed().map((turn) => level(10, turn)))}Z`;
  const scallops = Array.from({ length: 12 }, (_, i) => {
    // The belt counts in rows of `profile`: 8 and 10 bound the band, 11 sets the depth of a
    // scallop. A different number of rows there moves the belt.
    const [from, to, deep] = [level(10, -1 + i / 6), level(10, -1 + (i + 1) / 6), level(11, -1 + (i + 0.5) / 6)];
    return `M${way([from])}Q${deep[0]},${deep[1] + 4} ${way([to])}Z`;
  }).join('');
  const seam = shaded(colour, 0.3);
  return area(band + scallops, colour) + line(band, seam, 1) + line(scallops, seam, 0.9);
}

function hull({ stripes, belt = palette.gold, emblem = '' }: Cloth): string {
  // Ten cushions of 0.2 turn each; the even ones take the first stripe colour.
  const gores = Array.from({ length: 10 }, (_, i) => gore(-1 + i / 5, -1 + (i + 1) / 5, stripes[i % 2]!));
  return (
    gores.join('') +
    beltOf(belt) +
    emblem +
    clipped(
      outline,
      `<g transform="translate(54 44) scale(1 1.25)">${area('M-42,0a42,42 0 1 0 84,0a42,42 0 1 0 -84,0z', fading('#fff6da', 0, 0.6))}</g>` +
        `<g transform="translate(138 112) scale(1 1.3)">${area('M-58,0a58,58 0 1 0 116,0a58,58 0 1 0 -116,0z', fading(palette.night, 0.1, 0.4))}</g>`,
    )
  );
}

/** The balloon that waits beside the stream, its basket on the grass and full of presents. */
function balloon(cloth: Cloth): Picture {
  const basket: Block = { a: 0, b: 0, w: 22, d: 22, h: 21 };
  const [x, y] = [middle, 178];
  const wicker = planks(mix(palette.woodLight, palette.wood, 0.2), false, 4);
  const rim = (corners: string) => line(corners, shaded(palette.ruby, 0.3), 4.4) + line(corners, palette.ruby, 3);
  // Ropes start 2 above the mouth, so that the hull, drawn later, hides their upper ends.
  const rope = (fromX: number, toX: number, toY: number) => `M${middle + fromX},${mouth - 2}L${x + toX},${y + toY}`;
  const sack = (dx: number, dy: number) =>
    `<path d="M${x + dx} ${y + dy}c-4 3 -5 11 0 12c5 -1 4 -9 0 -12z" fill="${mix(palette.paperEdge, palette.wood, 0.25)}" stroke="${palette.wood}" stroke-width="0.8"/>`;
  // The rear ropes and the rear half of the rim come before the presents, the front half and front
  // ropes after them, so the presents sit inside. Rim and rope ends are written out by hand and
  // must be changed along with `basket`.
  const body =
    line(rope(-3, 0, -21) + rope(-13, -22, -8), palette.woodDark, 1.2) +
    `<g transform="translate(${x} ${y})">${solid(basket, wicker, flat(shaded(palette.wood, 0.4)), 3)}${rim('M-22,-7.7L0,-21L22,-7.7')}${noto('wrapped-gift', { x: -6, y: -15, size: 21, rotation: -8 })}${noto('love-letter', { x: 9, y: -13, size: 16, rotation: 14 })}${rim('M-22,-7.7L0,5.6L22,-7.7')}</g>` +
    sack(-15, 3) +
    sack(15, 3) +
    line(rope(13, 22, -8) + rope(3, 0, 5), palette.woodDark, 1.3) +
    area(`M${middle - 15},${mouth - 2}a15,5 0 0 0 30,0a15,5 0 0 0 -30,0z`, shaded(cloth.stripes[0], 0.55)) +
    hull(cloth);
  return { ...size, body: painted(body, size) };
}

const ruby = mix(palette.ruby, palette.rubyDark, 0.12);
const pumpkin = mix(palette.gold, palette.ruby, 0.35);
const black = mix(palette.night, palette.stoneDark, 0.3);
const rose = mix(palette.ruby, palette.cream, 0.5);

const heart = 'M85,112C63,96 52,80 57,67C61,56 77,56 85,69C93,56 109,56 113,67C118,80 107,96 85,112Z';

const pumpkinFace = 'M62,66L78,66L70,50ZM92,66L108,66L100,50ZM80,78L90,78L85,69ZM52,82Q85,96 118,82Q108,112 85,112Q62,112 52,82Z';
/**
 * Laid over the mouth in the colour of the cloth, so the teeth look like gaps in it.
 */
const teeth = 'M72,89L80,90L80,97L72,96ZM92,108L100,106L100,99L92,100Z';

/**
 * Bones first, then the skull over their crossing, then the holes. The eyes end 0.1 beside their
 * start because SVG drops an arc whose two ends coincide.
 */
const skull =
  line('M56,104L114,72M56,72L114,104', colours.white, 8) +
  area('M85,46C105,46 112,60 109,74C107,82 101,84 100,88V98H70V88C69,84 63,82 61,74C58,60 65,46 85,46Z', colours.white) +
  area('M75,64a6,7 0 1 0 0.1,0zM95,64a6,7 0 1 0 0.1,0zM85,80l-4,6h8zM77,91h2v7h-2zM84,91h2v7h-2zM91,91h2v7h-2z', palette.night);

export const landedBalloon = balloon({ stripes: [ruby, colours.white] });

/** Those that the balloon can be changed for. */
export const otherBalloons: Record<string, Picture> = {
  balloon_body_blue: balloon({ stripes: [mix(palette.water, palette.night, 0.18), colours.white] }),
  balloon_body_black: balloon({ stripes: [black, palette.stone] }),
  balloon_body_white: balloon({ stripes: [colours.white, mix(palette.cream, palette.paperEdge, 0.7)], belt: palette.teal }),
  balloon_body_orange: balloon({ stripes: [pumpkin, colours.white], belt: palette.teal }),
  balloon_body_halloween: balloon({
    stripes: [pumpkin, mix(pumpkin, palette.rubyDark, 0.16)],
    belt: mix(pumpkin, palette.rubyDark, 0.3),
    emblem: area(pumpkinFace, palette.night) + area(teeth, pumpkin),
  }),
  balloon_body_valentine: balloon({
    stripes: [rose, colours.white],
    belt: palette.ruby,
    emblem: area(heart, palette.ruby) + line(heart, palette.rubyDark, 1.6),
  }),
  balloon_body_pirate: balloon({ stripes: [black, mix(black, palette.rubyDark, 0.55)], belt: palette.ruby, emblem: skull }),
};

/**
 * A circle of radius 62 flattened to 0.4 is 124 by 49.6, which just fits this size.
 */
export const balloonShadow: Picture = {
  width: 125,
  height: 50,
  body: `<g transform="translate(62.5 25) scale(1 0.4)">${area('M-62,0a62,62 0 1 0 124,0a62,62 0 1 0 -124,0z', fading(palette.night, 0.35, 0.5))}</g>`,
};
