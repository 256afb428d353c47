/*
 * Draws a baker's tools and jars as strings of SVG, one function for each thing. Shapes are
 * stacked from back to front, and shaded or blend gives the larger ones their roundness. flower is
 * shared by the heart and the grinder, and the three colours above it are exported for use
 * elsewhere. Some functions take a colour and work out their lights and darks from it, so one
 * shape can serve in several paints.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend } from '../../lib/shading';
import { shaded } from '../shaded';

/** What somebody needs who bakes, each thing in a box of 128 by 128. */

export const beech = '#d9a566';

export const steel = '#c9c3c6';

export const blue = '#33589a';

/** A small flower of five petals, as everything is painted with here. */
export const flower = (x: number, y: number, size: number, colour: string) =>
  fill(
    [0, 1.26, 2.51, 3.77, 5.03]
      .map((angle) => dab(x + Math.cos(angle) * size * 0.5, y + Math.sin(angle) * size * 0.5, size * 0.8, angle, 0.5))
      .join(''),
    colour,
  ) + fill(oval(x, y, size * 0.44), palette.goldLight);

/**
 * The handles reach a little under the roller, which is painted after them and hides the joint. It
 * is drawn level round 0, 0 and tilted by placed.
 */
export const rollingPin = () =>
  placed(
    shaded('M-62 -5Q-68 0 -62 5H-42V-5ZM62 -5Q68 0 62 5H42V-5Z', palette.ruby) +
      blend('M-44 -14H44Q48 0 44 14H-44Q-48 0 -44 -14Z', lighter(beech, 0.3), darker(beech, 0.26)) +
      line('M-36 -6H24M-20 2H38M-38 8H10', darker(beech, 0.3), 1.2, 0.6) +
      fill(dab(-8, -10, 60, 0, 0.05), '#fff6dc', 0.8),
    64,
    64,
    -32,
  );

export function gingerbreadHeart(): string {
  // The same heart with its points drawn inwards by the inset. The tip moves from 116 to 106.9 at
  // 7 and to 97.8 at 14, and the notch sinks from 36 to 40.9 and 45.8, so the icing keeps clear of
  // the edge all round.
  const heart = (inset: number) =>
    pen`M64 ${116 - inset * 1.3}C${10 + inset} ${74 - inset * 0.2} ${2 + inset} ${44} ${12 + inset} ${28 + inset * 0.6}C${24 + inset * 0.6} ${8 + inset} ${54 - inset * 0.3} ${12 + inset} 64 ${36 + inset * 0.7}C${74 + inset * 0.3} ${12 + inset} ${104 - inset * 0.6} ${8 + inset} ${116 - inset} ${28 + inset * 0.6}C${126 - inset} 44 ${118 - inset} ${74 - inset * 0.2} 64 ${116 - inset * 1.3}Z`;
  // The ribbon goes under the dough. The icing is a dashed stroke, 5 wide, with dashes of 1 and
  // gaps of 7; the round caps lengthen a dash to 6 and leave 2 between, so it reads as a row of
  // dots.
  return (
    line('M52 18Q64 -12 76 18', palette.ruby, 4) +
    shaded(heart(0), '#a85f30') +
    `<path d="${heart(7)}" fill="none" stroke="#fffaf0" stroke-width="5" stroke-dasharray="1 7" stroke-linecap="round"/>` +
    line(heart(14), palette.ruby, 2.4) +
    flower(64, 62, 17, '#fffaf0') +
    fill(dab(42, 58, 18, 0.5, 0.36) + dab(86, 58, 18, -0.5, 0.36) + dab(54, 82, 14, 1.1, 0.36) + dab(74, 82, 14, 2, 0.36), '#8fc46a')
  );
}

/**
 * The crank is painted before the dome, which hides the foot of its rod. The two ledges come after
 * the parts they cover, and the knob goes on top of its drawer.
 */
export const coffeeGrinder = () =>
  line('M64 18V6H104', darker(steel, 0.3), 5) +
  shaded(oval(108, 8, 16), palette.ruby) +
  shaded('M34 48C34 14 94 14 94 48Z', '#d98a4a', 0.4) +
  fill(dab(50, 34, 26, -1, 0.2), '#fff0c8', 0.7) +
  shaded('M24 46H104V54H24Z', darker(beech, 0.2)) +
  shaded('M30 54H98V112H30Z', mix(beech, palette.wood, 0.5)) +
  shaded('M38 78H90V104H38Z', beech) +
  flower(64, 66, 9, palette.cream) +
  shaded(oval(64, 91, 11), palette.goldLight) +
  shaded('M22 110H106V120H22Z', darker(beech, 0.2));

/**
 * The wires are drawn twice, dark and wide below, light and thin above, so that they stay apart
 * where they cross. They all end at 0, 16, and the handle and its collar are painted over that
 * point.
 */
export const whisk = () =>
  placed(
    line('M0 16C-40 -10 -30 -66 0 -66C30 -66 40 -10 0 16M0 16C-20 -14 -16 -62 0 -66C16 -62 20 -14 0 16M0 16V-66', darker(steel, 0.45), 4) +
      line(
        'M0 16C-40 -10 -30 -66 0 -66C30 -66 40 -10 0 16M0 16C-20 -14 -16 -62 0 -66C16 -62 20 -14 0 16M0 16V-66',
        lighter(steel, 0.5),
        1.8,
      ) +
      shaded('M-6 14H6L7 66Q0 72 -7 66Z', palette.woodLight) +
      shaded('M-7 12H7V22H-7Z', steel),
    64,
    66,
    36,
  );

export const cheeseGrater = () =>
  line('M44 16C44 -2 84 -2 84 16', darker(steel, 0.3), 6) +
  shaded('M38 14H90L104 116H24Z', steel, 0.42) +
  line('M44 24H84M28 106H100', darker(steel, 0.35), 2.4) +
  times(30, (index) => {
    // Five holes in each of six rows. The spacing grows by 1.1 a row, because the tin widens
    // downwards: the top row runs from 44 to 84, the last from about 33 to 95.
    const [row, column] = [Math.floor(index / 5), index % 5];
    const [x, y] = [64 + (column - 2) * (10 + row * 1.1), 36 + row * 12];
    return fill(oval(x, y, 6.4, 5), '#4a3c50') + fill(dab(x, y - 2, 7, 0, 0.34), '#ffffff', 0.9);
  });

/**
 * The flutes are pairs of strokes, dark and then light, with the light one 4 to the right at the
 * top and 2 at the foot, which makes a ridge between them. They draw together from 14 apart at the
 * rim to 6.7 below. The chimney comes after the dark hollow, since it rises out of it.
 */
export const bundtTin = (colour = '#c8743c') =>
  shaded('M14 40C14 84 30 108 64 108C98 108 114 84 114 40Z', colour, 0.42) +
  line(
    times(7, (index) => pen`M${22 + index * 14} 46Q${30 + index * 11.4} 84 ${44 + index * 6.7} 105`),
    darker(colour, 0.45),
    3.2,
    0.7,
  ) +
  line(
    times(7, (index) => pen`M${26 + index * 14} 46Q${33 + index * 11.4} 82 ${46 + index * 6.7} 103`),
    lighter(colour, 0.6),
    2,
    0.8,
  ) +
  shaded(oval(64, 40, 108, 32), lighter(colour, 0.2), 0.3) +
  fill(oval(64, 41, 92, 23), darker(colour, 0.55)) +
  shaded('M56 26H72L76 48Q64 54 52 48Z', lighter(colour, 0.15), 0.4) +
  fill(oval(64, 27, 16, 6), darker(colour, 0.6));

/**
 * The pestle is painted first, so the bowl and its dark mouth cover the lower end and it seems to
 * stand inside. The light rim follows the mouth, which would otherwise hide it.
 */
export const mortar = (colour = '#d9a84a') =>
  placed(shaded('M-6 -40Q0 -48 6 -40L8 30H-8Z', colour, 0.4), 82, 40, 28) +
  shaded('M18 50H110C106 78 92 92 84 98H44C36 92 22 78 18 50Z', colour, 0.42) +
  fill(oval(64, 50, 92, 20), darker(colour, 0.6)) +
  line('M18 50Q64 66 110 50', lighter(colour, 0.5), 4) +
  line('M26 68Q64 82 102 68', darker(colour, 0.35), 3, 0.7) +
  shaded('M42 98H86L96 116H32Z', colour, 0.4);

export const pepperMill = (colour = '#9c4a34') =>
  shaded(oval(64, 16, 20), palette.goldLight, 0.4) +
  shaded('M44 46C36 30 50 22 64 22C78 22 92 30 84 46Z', colour, 0.4) +
  shaded('M46 50H82C80 70 74 72 76 84C84 94 92 104 92 118Q64 128 36 118C36 104 44 94 52 84C54 72 48 70 46 50Z', colour, 0.4) +
  line('M45 49H83M54 84H74M38 112Q64 120 90 112', palette.goldLight, 3) +
  fill(dab(54, 62, 18, 1.4, 0.2) + dab(48, 104, 20, 1.9, 0.2), '#ffe0c8', 0.6);

/**
 * The hollow is a smaller and darker oval, 1 up and 1 to the left within the bowl of the spoon, so
 * the wood shows thicker on the lower right.
 */
export const woodenSpoon = () =>
  placed(
    shaded('M-3.500 -14L-4.500 70Q0 74 4.500 70L3.500 -14Z', beech) +
      shaded(oval(0, -38, 38, 54), beech, 0.3) +
      shaded(oval(-1, -39, 27, 41), darker(beech, 0.25), 0.24),
    66,
    58,
    -38,
  );

/** Plum jam under a cap of checked cloth. */
export function jamJar(): string {
  // The outline of the cloth is used twice, as the shape to fill and as the clip for its checks,
  // so the two can't drift apart.
  const cap = 'M22 34Q64 -2 106 34L112 50L98 44L86 54L74 45L62 55L50 45L38 54L28 44L16 50Z';
  return (
    shaded('M26 42H102C108 50 108 58 108 66V108Q108 118 98 118H30Q20 118 20 108V66C20 58 20 50 26 42Z', '#6a2450', 0.3) +
    fill(dab(32, 84, 56, 1.57, 0.1), '#ffd9ec', 0.7) +
    fill('M36 66H92V104H36Z', palette.cream) +
    line('M39 69H89V101H39Z', palette.ruby, 1.6) +
    fill(oval(56, 86, 17, 21) + oval(72, 88, 17, 21), '#5a3a8a') +
    fill(dab(52, 82, 8, 1.2, 0.3) + dab(68, 84, 8, 1.2, 0.3), '#b9a0e0') +
    fill(dab(64, 74, 14, -0.5, 0.4), palette.leaf) +
    shaded(cap, '#fff4ea', 0.14) +
    clipped(
      cap,
      line(
        times(8, (index) => pen`M${16 + index * 14} 0V60M0 ${8 + index * 9}H128`),
        palette.ruby,
        4,
        0.6,
      ),
    ) +
    line('M22 42Q64 54 106 42', palette.ruby, 4)
  );
}

/**
 * Handle and spout go before the body, which covers their roots. The colour changes the copper
 * parts and the lid's rim; the handle and the knob keep their wood tones.
 */
export const copperKettle = (colour = '#d07a44') =>
  line('M34 48C28 2 100 2 94 48', darker('#7a4428', 0.2), 7) +
  shaded('M96 70L122 40L128 48L106 92Z', colour, 0.4) +
  shaded('M16 82C16 52 40 44 64 44C88 44 112 52 112 82C112 106 98 114 64 114C30 114 16 106 16 82Z', colour, 0.42) +
  fill(dab(36, 72, 38, -1, 0.2), '#fff0dc', 0.75) +
  line('M20 94Q64 108 108 94', darker(colour, 0.4), 2.4, 0.7) +
  shaded(oval(64, 47, 50, 13), lighter(colour, 0.1), 0.4) +
  shaded(oval(64, 37, 13), palette.woodDark);

export function ovenMitt(): string {
  const mitt = 'M40 112L36 44C36 4 88 4 90 42V58C96 46 114 44 116 58C116 74 98 84 90 96L88 112Z';
  // The quilting is two sets of slanting lines that start far outside the mitt, so that they reach
  // its corners, and are clipped to it. The cuff covers their lower ends.
  return (
    shaded(mitt, '#3f7a9c') +
    clipped(
      mitt,
      line(
        times(16, (index) => pen`M${index * 14 - 60} 0l110 120M${index * 14 + 10} 0l-110 120`),
        '#dcecf4',
        1.8,
        0.7,
      ),
    ) +
    shaded('M34 104H94V120H34Z', palette.ruby) +
    line('M36 112H92', palette.cream, 2) +
    line('M90 112q14 -4 12 8t-12 0', palette.ruby, 4)
  );
}

/**
 * Seven holes to a row, so 26 of them make three full rows and one of five. The rim and its dark
 * opening come last, over the top edge of the bowl and the end of the handle.
 */
export const teaStrainer = () =>
  shaded('M66 58L122 30L126 38L72 70Z', steel, 0.4) +
  blend('M6 62H78C78 92 62 104 42 104C22 104 6 92 6 62Z', lighter(steel, 0.4), darker(steel, 0.2)) +
  fill(
    times(26, (index) => oval(18 + (index % 7) * 8, 72 + Math.floor(index / 7) * 8, 3)),
    '#5a4c58',
  ) +
  shaded(oval(42, 62, 78, 18), steel, 0.4) +
  fill(oval(42, 63, 66, 11), '#6a4a3a');

/** A tin shape that cuts stars out of dough. */
export const cookieCutter = () => {
  // Ten corners from the top round, the even ones at full reach and the odd ones at half. Heights
  // are pressed to 0.86, as if seen from a little above. With a reach of 54 and y at 72, the first
  // corner is at 64, 25.6 and the second at about 79.9, 53.2.
  const star = (reach: number, y: number) =>
    `M${Array.from({ length: 10 }, (_, index) => {
      const angle = (index / 10) * Math.PI * 2 - Math.PI / 2;
      const out = index % 2 ? reach * 0.5 : reach;
      return pen`${64 + Math.cos(angle) * out} ${y + Math.sin(angle) * out * 0.86}`;
    }).join('L')}Z`;
  // Three equal stars, each 6 higher than the last and lighter, stand for the lower edge, the wall
  // and the upper edge of the tin. The lowest has to come first so that the bright edge stays on
  // top.
  return (
    line(star(54, 72), darker(steel, 0.5), 9) + line(star(54, 66), darker(steel, 0.15), 8) + line(star(54, 60), lighter(steel, 0.5), 4)
  );
};
