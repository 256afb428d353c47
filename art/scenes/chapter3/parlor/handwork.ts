/*
 * Draws small pictures of things made or worn in winter, each as a string of SVG about 128 units
 * square. Most start from a shaded outline and add pattern, stitching and metal on top, so the
 * order of joining decides what covers what. The bellows and the clothespin are drawn around (0,
 * 0) and then moved to the middle of the box by placed; the others use the box's coordinates
 * directly. Materials and the painted flower are shared with the kitchen.
 */
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { shaded } from '../shaded';
import { beech, blue, flower, steel } from './kitchen';

/** What is made and worn in a long winter, each thing in a box of 128 by 128. */

/** Half a sock, and the needles that are to become the other half. */
export const knitting = (colour = '#b9574a') =>
  shaded('M38 30H86L88 72C92 84 116 88 116 104C116 118 100 120 84 118C60 114 40 104 38 84Z', colour) +
  line(
    times(6, (row) => times(5, (stitch) => pen`M${43 + stitch * 9} ${40 + row * 11}l4 5l4 -5`)),
    lighter(colour, 0.5),
    1.8,
    0.8,
  ) +
  fill('M38 44H87V52H38ZM38 62H88V70H38Z', palette.cream, 0.85) +
  line('M12 38L112 22M20 14L104 42', darker(steel, 0.35), 5) +
  line('M12 37L112 21M20 13L104 41', '#ffffff', 1.6, 0.8) +
  fill(oval(12, 38, 9) + oval(20, 14, 9), palette.gold) +
  line('M86 36C112 44 120 60 108 70', colour, 2.6);

/**
 * The threads run in a plain square grid and need the clip to keep them within the round cloth.
 * The hoop is drawn last: its dark stroke covers radii from 49.5 to 58.5, so the edge of the cloth
 * at 52 and the cut threads disappear under it.
 */
export const embroideryHoop = () =>
  shaded('M56 2H72V16H56Z', palette.goldLight) +
  fill(oval(64, 68, 104), '#fffaf0') +
  clipped(
    oval(64, 68, 104),
    line(
      times(9, (index) => pen`M${24 + index * 10} 20V116M16 ${28 + index * 10}H112`),
      '#e3d3ba',
      0.8,
    ),
  ) +
  line('M64 102Q60 78 64 60M62 90Q44 86 42 70M64 84Q82 80 86 66', palette.leafDark, 3) +
  flower(64, 50, 22, palette.ruby) +
  flower(40, 64, 14, blue) +
  flower(88, 60, 14, palette.gold) +
  fill(dab(50, 96, 18, 0.4, 0.36) + dab(78, 96, 18, -0.4, 0.36), palette.leaf) +
  line(oval(64, 68, 108), darker(beech, 0.3), 9) +
  line(oval(63.5, 67.5, 108), beech, 6);

/**
 * Thirty dimples fall into six rows of five, with odd rows moved 3 to the right so that they sit
 * between their neighbours: row 0 begins at 48 and row 1 at 51. The gold band covers the lower
 * edge of the steel.
 */
export const thimble = () =>
  shaded('M34 104L44 30Q46 14 64 14Q82 14 84 30L94 104Z', steel, 0.45) +
  fill(
    times(30, (index) => oval(50 + (index % 5) * 7 + (Math.floor(index / 5) % 2) * 3 - 2, 26 + Math.floor(index / 5) * 9, 4)),
    darker(steel, 0.45),
    0.75,
  ) +
  shaded('M28 100H100V114Q64 122 28 114Z', palette.gold, 0.4) +
  fill(
    times(5, (index) => dab(40 + index * 12, 108, 9, 0.8, 0.4) + dab(40 + index * 12, 108, 9, -0.8, 0.4)),
    palette.rubyDark,
  );

/**
 * Upright around its own centre, which keeps both halves symmetrical, and set in place as a whole
 * at the end. The twelve studs step by 0.524, a twelfth of a turn, around a centre at (0, 12).
 */
export const bellows = () =>
  placed(
    shaded('M-6 -70H6L10 -36H-10Z', palette.goldDark, 0.4) +
      shaded('M-10 -38H10C16 -26 40 -8 40 18C40 42 16 48 0 48C-16 48 -40 42 -40 18C-40 -8 -16 -26 -10 -38Z', '#8a4a34') +
      line('M-36 6C-44 20 -40 34 -28 42M36 6C44 20 40 34 28 42', '#d9a566', 5) +
      shaded('M-7 44H7V66Q0 72 -7 66Z', '#8a4a34') +
      flower(0, 14, 24, palette.goldLight) +
      fill(
        times(12, (index) => oval(Math.cos(index * 0.524) * 31, 12 + Math.sin(index * 0.524) * 30, 4)),
        palette.gold,
      ),
    64,
    66,
    32,
  );

/**
 * The dark opening and the sole derive from the colour passed in, so a clog of another colour
 * stays in keeping.
 */
export const clog = (colour = '#e0b060') =>
  shaded('M4 66C14 56 34 60 50 58C74 52 92 34 112 40C128 46 126 82 120 100H30C14 98 2 84 4 66Z', colour, 0.34) +
  fill('M48 62C70 56 96 48 112 54C116 62 104 74 84 74C66 76 52 72 48 62Z', darker(colour, 0.62)) +
  shaded('M28 98H120V110H96L92 102H46L42 110H26Z', darker(colour, 0.2)) +
  flower(28, 78, 13, palette.ruby) +
  fill(dab(46, 84, 16, 0.3, 0.34) + dab(14, 74, 10, 1, 0.4), palette.leafDark);

/**
 * The halves mirror each other about x = 0 and leave a slit 4 wide at the top; the right one is a
 * little darker to tell them apart. The spring comes last because it wraps around both.
 */
export const clothespin = () =>
  placed(
    shaded('M-11 -52Q-4 -56 -2 -50L-3 54Q-8 58 -12 52Z', beech) +
      shaded('M11 -52Q4 -56 2 -50L3 54Q8 58 12 52Z', darker(beech, 0.12)) +
      line('M-14 -8C-18 -18 18 -18 14 -8M-13 -4H13', darker(steel, 0.4), 4),
    64,
    64,
    14,
  );

/**
 * The sole begins at 108, above the felt's lower edge at 112, so no gap opens. Five petals stand 8
 * from (62, 54), and the gold middle is painted over their inner ends.
 */
export const feltBoot = () =>
  shaded('M38 6H82L84 72C92 80 122 80 122 102V112H36C30 80 36 40 38 6Z', '#8d8a96', 0.3) +
  shaded('M34 108H124V120H36Z', '#5a4a54') +
  shaded('M36 4H84V24H36Z', palette.ruby) +
  line('M38 14L44 9L50 14L56 9L62 14L68 9L74 14L80 9', palette.cream, 2.4) +
  fill(
    [0, 1.26, 2.51, 3.77, 5.03].map((angle) => dab(62 + Math.cos(angle) * 8, 54 + Math.sin(angle) * 8, 13, angle, 0.5)).join(''),
    palette.ruby,
  ) +
  fill(dab(46, 76, 20, 0.9, 0.34) + dab(76, 78, 20, 2.2, 0.34), '#5f9a6a') +
  fill(oval(62, 54, 7), palette.goldLight);

export function snowshoe(): string {
  // One outline serves as the clip for the netting and as both strokes of the frame, so a change
  // of shape keeps them together.
  const frame = 'M64 6C98 6 104 40 96 66C90 86 74 96 70 124H58C54 96 38 86 32 66C24 40 30 6 64 6Z';
  // The slanting cords overshoot the frame and are cut by the clip. The frame is stroked twice, 9
  // wide in dark and 6 in light, which leaves a dark edge of 1.5 on either side and hides the cut
  // ends.
  return (
    clipped(
      frame,
      line(
        times(12, (index) => pen`M${index * 15 - 60} 0l110 120M${index * 15 + 8} 0l-110 120`),
        '#f0dcb0',
        2.4,
      ),
    ) +
    line('M32 40H96M36 76H92', darker(beech, 0.2), 7) +
    shaded('M46 46H82V70H46Z', '#8a4a34') +
    fill(oval(56, 58, 6) + oval(72, 58, 6), palette.goldLight) +
    line(frame, darker(beech, 0.5), 9) +
    line(frame, beech, 6)
  );
}
