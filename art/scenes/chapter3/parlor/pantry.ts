/*
 * Each export builds one still life as a string of vector markup by joining filled, shaded and
 * stroked paths with plus signs. Whatever is joined later is painted over what came earlier, so
 * the order of the terms is the stacking order and can't be shuffled freely. Colours and the
 * flower motif shared with the kitchen come in from there, while repeated parts such as strands,
 * seams and dial marks are computed from an index. Nothing is kept between calls, so an item can
 * be drawn as often as needed.
 */
import { palette } from '../../../kit/palette';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { shaded } from '../shaded';
import { beech, blue, flower, steel } from './kitchen';

/** What else a household keeps for its guests, each thing in a box of 128 by 128. */

export const beerStein = () =>
  line('M94 48C122 44 122 96 94 96', darker(steel, 0.2), 10) +
  line('M94 48C122 44 122 96 94 96', lighter(steel, 0.4), 3) +
  shaded('M26 38H96L100 116H22Z', '#dcd2c2', 0.3) +
  fill('M25 52H97V58H25ZM23 102H99V108H23Z', blue) +
  flower(62, 80, 20, blue) +
  fill(dab(38, 80, 20, 0.8, 0.34) + dab(86, 80, 20, -0.8, 0.34), blue) +
  shaded('M22 38Q24 24 60 20Q98 24 100 38Z', steel, 0.4) +
  shaded('M56 10H66L68 22H54Z', steel) +
  shaded('M94 28L110 20L114 28L98 40Z', steel);

/** A carved pipe with a porcelain bowl. */
export const tobaccoPipe = () =>
  line('M46 96C70 112 84 74 92 40C96 24 106 18 120 16', darker('#7a4428', 0.3), 9) +
  line('M46 96C70 112 84 74 92 40C96 24 106 18 120 16', '#8a5030', 6) +
  line('M108 17L122 14', '#2c2230', 7) +
  shaded('M14 36H54C56 64 58 104 40 108C20 108 14 64 14 36Z', '#f6f0ea', 0.3) +
  flower(34, 66, 14, blue) +
  shaded('M12 24H56V38H12Z', steel, 0.4) +
  fill(oval(34, 25, 40, 10), '#4a3c3a') +
  line('M42 100L56 96', palette.gold, 5);

/**
 * The tongs are drawn upright round the origin, with y from about -56 to 68, and fit their box
 * only once placed has moved them to (64, 60) and turned them by 52. The same outline is stroked
 * twice, 8 wide in dark and 5 wide in light, which leaves a dark rim of 1.5 on either side.
 */
export const sugarTongs = () =>
  placed(
    line('M-14 58C-22 10 -20 -46 0 -54C20 -46 22 10 14 58', darker(steel, 0.45), 8) +
      line('M-14 58C-22 10 -20 -46 0 -54C20 -46 22 10 14 58', lighter(steel, 0.3), 5) +
      shaded('M-22 50L-8 50L-9 68L-14 62L-19 68ZM22 50L8 50L9 68L14 62L19 68Z', steel, 0.4) +
      fill(oval(0, -50, 12), palette.gold),
    64,
    60,
    52,
  );

/** Raspberry syrup under a porcelain stopper. */
export const syrupBottle = () =>
  shaded('M50 34H78V46C80 56 98 62 98 80V114Q98 122 90 122H38Q30 122 30 114V80C30 62 48 56 50 46Z', '#b8284a', 0.36) +
  fill(dab(40, 92, 46, 1.57, 0.1) + dab(56, 44, 14, 1.57, 0.2), '#ffd0d8', 0.8) +
  fill('M42 80H86V108H42Z', palette.cream) +
  fill([0, 1, 2, 3, 4, 5].map((index) => oval(58 + (index % 3) * 6, 92 + Math.floor(index / 3) * 6, 7)).join(''), palette.ruby) +
  fill(dab(64, 86, 16, 0.3, 0.4), palette.leafDark) +
  line('M46 36C40 20 50 10 64 10C78 10 88 20 82 36L74 42', darker(steel, 0.35), 3.4) +
  shaded('M52 16H76L78 34H50Z', '#fffaf4', 0.24) +
  fill('M50 32H78V37H50Z', '#e0604c');

export function braidedBread(): string {
  const crust = '#d98a3a';
  // One lens of dough; side 1 sets it low and -1 sets it high. With x at 16 its left tip lies at
  // (0, 82) for side 1 and at (0, 58) for side -1.
  const strand = (x: number, side: 1 | -1) =>
    shaded(
      pen`M${x - 16} ${70 + side * 12}C${x - 10} ${50 + side * 4} ${x + 12} ${52 + side * 4} ${x + 18} ${72 + side * 10}C${x + 12} ${90 + side * 8} ${x - 8} ${88 + side * 10} ${x - 16} ${70 + side * 12}Z`,
      crust,
      0.36,
    );
  // The two rows step by 16 and by 15, so they start 6 apart, at 16 and 22, and both end at 112.
  // Every pair covers part of the one before, which gives the plait. For the seeds, index * 13
  // modulo 26 is either 0 or 13, so they alternate between heights 62 and 75.
  return (
    fill(oval(64, 82, 124, 44), darker(crust, 0.4)) +
    times(7, (index) => strand(16 + index * 16, 1) + strand(22 + index * 15, -1)) +
    fill(
      times(20, (index) => dab(12 + index * 5.4, 62 + ((index * 13) % 26), 6, 0.5 + index, 0.4)),
      '#fff0cc',
    ) +
    fill(
      times(6, (index) => dab(20 + index * 17, 58 + (index % 2) * 18, 15, 0.3, 0.16)),
      '#ffe2a8',
      0.8,
    )
  );
}

/**
 * Lumps and handles come before the bowl so that its body hides their lower and inner ends: the
 * lump at y 38 reaches down to 49 before it is turned, while the bowl's rim begins at 46.
 */
export const sugarBowl = () =>
  [
    [44, 34, -12],
    [66, 28, 8],
    [84, 38, 22],
  ]
    .map(([x, y, turn]) =>
      placed(fill('M-11 -9H9V11H-11Z', '#ffffff') + fill('M9 -9L14 -13V7L9 11ZM-11 -9L-6 -13H14L9 -9Z', '#dcd6e4'), x!, y!, turn!),
    )
    .join('') +
  line('M20 62C0 58 4 86 26 86M108 62C128 58 124 86 102 86', '#f0f0f8', 5) +
  shaded('M14 46H114C114 84 96 102 84 106H44C32 102 14 84 14 46Z', '#fbfbff', 0.2) +
  fill(dab(48, 76, 20, 0.8, 0.36) + dab(80, 76, 20, -0.8, 0.36) + oval(64, 66, 13) + dab(64, 88, 18, 1.57, 0.3), blue) +
  line('M15 50H113M42 103H86', blue, 2.6) +
  shaded('M42 105H86V114H42Z', '#f2f2fa', 0.2);

export const barometer = () =>
  shaded('M52 2H76L82 30H46Z', '#7a4428') +
  shaded('M56 112H72L66 128H62Z', '#7a4428') +
  shaded(oval(64, 70, 96), '#8a5030', 0.36) +
  shaded(oval(64, 70, 76), palette.gold, 0.4) +
  fill(oval(64, 70, 64), '#fffaec') +
  line(
    times(13, (index) => {
      // Thirteen marks run clockwise from 2.4 radians at the lower left, over the top, to 6.84 at
      // the lower right, and leave the bottom of the dial open.
      const angle = 2.4 + index * 0.37;
      // Marks reach from radius 24 to 29, inside the pale face, whose radius is 32. The first one
      // starts near (46.3, 86.2).
      return pen`M${64 + Math.cos(angle) * 24} ${70 + Math.sin(angle) * 24}L${64 + Math.cos(angle) * 29} ${70 + Math.sin(angle) * 29}`;
    }),
    palette.ink,
    2.4,
  ) +
  line('M70 82L46 50', palette.ink, 3.4) +
  line('M58 78L84 58', palette.goldDark, 2.4) +
  fill(oval(64, 70, 7), palette.goldDark) +
  fill(dab(48, 56, 22, -0.8, 0.2), '#ffffff', 0.9);

export function butterChurn(): string {
  // The seams fan out with the tub: they stand 10 apart at the top and 12 apart at the bottom, so
  // the first leans from 40 to 34 and the last from 90 to 94. The hoops are painted afterwards and
  // cross over them.
  const staves = times(6, (index) => pen`M${40 + index * 10} 44L${34 + index * 12} 120`);
  return (
    shaded('M60 0H68V46H60Z', beech) +
    shaded('M52 2H76V9H52Z', beech) +
    shaded('M36 42H92L102 122H26Z', '#c08a55', 0.34) +
    line(staves, darker('#c08a55', 0.4), 1.8, 0.8) +
    shaded('M34 56H94L95 64H33ZM29 98H99L100 106H28Z', steel, 0.4) +
    shaded('M32 36H96V46H32Z', darker(beech, 0.1)) +
    fill(oval(64, 38, 20, 6), '#fff6dc')
  );
}
