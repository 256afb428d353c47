/*
 * Draws toys and festive ornaments as fragments of SVG, with neither a group nor a place of their
 * own, so that whoever uses them can set and scale them. Rounded parts go through `shaded`, flat
 * marks through `fill` and `line`, and the strings are joined from back to front. Feathers and
 * straws are fanned out by small local helpers that divide a range of angles. Nothing is left to
 * chance: the same colours give the same picture.
 */
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { shaded } from '../shaded';
import { beech, blue, flower } from './kitchen';

/** What fairs and feasts have brought into the house, each thing in a box of 128 by 128. */

export function nutcracker(): string {
  // Later parts hide the joins of earlier ones: the beard lies on the coat, the hands on the ends
  // of the sleeves, and the boots start at 114 while the legs run on to 120, so no gap shows
  // between them.
  return (
    shaded('M40 2H88V26H40Z', '#2c2a48') +
    fill('M38 22H90V29H38ZM58 6H70V16H58Z', palette.gold) +
    shaded('M44 28H84V62H44Z', '#f2c9a4', 0.16) +
    fill(oval(54, 40, 6) + oval(74, 40, 6), palette.ink) +
    fill(oval(48, 50, 8) + oval(80, 50, 8), '#e88a80', 0.7) +
    fill('M46 48Q64 42 82 48L78 52Q64 48 50 52Z', '#fffaf0') +
    fill('M54 53H74V62H54Z', '#fffaf0') +
    line('M54 57.500H74M59 53V62M64 53V62M69 53V62', '#8a4a3a', 1.2) +
    fill('M50 62H78L64 76Z', '#fffaf0') +
    shaded('M40 62H88L92 96H36Z', palette.ruby) +
    fill('M50 62H78L64 78Z', '#fffaf0') +
    line('M46 74H56M72 74H82M46 84H82', palette.gold, 3) +
    shaded('M26 64H38V96H26ZM90 64H102V96H90Z', palette.ruby) +
    fill(oval(32, 100, 12) + oval(96, 100, 12), '#f2c9a4') +
    shaded('M42 96H62V120H42ZM66 96H86V120H66Z', '#fffaf0', 0.16) +
    shaded('M38 114H62V126H34ZM66 114H90L94 126H66Z', '#2c2a48')
  );
}

/** A string puppet: the jester that every child of the town knows. */
export function marionette(): string {
  // Cloth is shaded at 0.2 instead of the usual 0.28, which keeps it flatter than the wood.
  const cloth = (path: string, colour: string) => shaded(path, colour, 0.2);
  // The strings come first, so that their lower ends vanish behind head, hands and legs. The tunic
  // is painted red as a whole and its right half gold over that; sleeves and legs take the
  // opposite colour of the half they belong to.
  return (
    line('M64 6V32M30 10L22 66M98 10L106 62M44 8L48 96M84 8L82 96', '#8a6a50', 1) +
    placed(shaded('M-44 -3H44V3H-44Z', beech), 64, 8, -4) +
    placed(shaded('M-3 -8H3V12H-3Z', beech), 64, 6) +
    cloth('M46 40L30 30L40 20L64 30L88 20L98 30L82 40Z', palette.ruby) +
    fill(oval(29, 32, 8) + oval(99, 32, 8), palette.goldLight) +
    shaded(oval(64, 44, 27), '#f2c9a4', 0.16) +
    fill(oval(58, 42, 3.6) + oval(71, 42, 3.6), palette.ink) +
    line('M57 50Q64 56 71 50', palette.ruby, 2) +
    fill(oval(64, 46, 6), '#e88a70') +
    cloth('M48 58H80L86 90H42Z', palette.ruby) +
    cloth('M64 58H80L86 90H64Z', palette.gold) +
    fill('M46 56L54 68L64 58L74 68L82 56L76 54H52Z', '#fffaf0') +
    cloth('M48 60L24 72L20 64L44 54Z', palette.gold) +
    cloth('M80 60L104 70L108 62L84 54Z', palette.ruby) +
    fill(oval(20, 69, 10) + oval(108, 67, 10), '#f2c9a4') +
    cloth('M44 88H62L56 116H42Z', palette.gold) +
    cloth('M66 88H84L90 112H76Z', palette.ruby) +
    cloth('M30 114Q46 106 58 116V122H32Z', '#3f7a5a') +
    cloth('M74 110Q92 104 102 112V119H76Z', '#3f7a5a')
  );
}

/** An egg painted for Easter, with wax and a pin. */
export function paintedEgg(): string {
  // One outline serves both as the shell and as the clip for its pattern, so the two cannot drift
  // apart.
  const egg = 'M64 6C92 6 110 52 110 78C110 106 90 122 64 122C38 122 18 106 18 78C18 52 36 6 64 6Z';
  // Bands and dabs run past the shell on purpose: the last dabs of the rows start from x = 124,
  // while the egg ends at 110. The clip cuts them off. The gloss comes last, over the paint.
  return (
    shaded(egg, palette.ruby, 0.34) +
    clipped(
      egg,
      line('M0 44H128M0 88H128', palette.cream, 3) +
        fill(
          times(12, (index) => dab(14 + index * 10, 52, 12, 0.8, 0.34) + dab(14 + index * 10, 80, 12, -0.8, 0.34)),
          palette.goldLight,
        ) +
        flower(64, 66, 20, '#fffaf0') +
        flower(34, 66, 14, '#fffaf0') +
        flower(94, 66, 14, '#fffaf0') +
        fill(
          times(9, (index) => dab(64, 22, 34, (index / 9) * 6.28, 0.1) + dab(24 + index * 10, 104, 12, 1.2, 0.3)),
          palette.cream,
        ),
    ) +
    fill(dab(42, 38, 26, -1.1, 0.24), '#ffffff', 0.6)
  );
}

/**
 * Legs and tail are drawn before the body, which covers their roots. Darker parts are derived from
 * the colour given, so a pig of another colour keeps its shading. The flower's petals stand 1.26
 * radians apart, about a fifth of a circle.
 */
export const piggyBank = (colour = '#f0b0a4') =>
  shaded('M30 92H46V118H32ZM80 92H96V118H82Z', darker(colour, 0.16)) +
  line('M112 66C126 62 122 50 114 54', colour, 5) +
  shaded(oval(66, 72, 100, 72), colour, 0.3) +
  shaded('M30 44L28 22L52 36Z', darker(colour, 0.1)) +
  shaded(oval(18, 74, 24, 30), darker(colour, 0.08)) +
  fill(oval(14, 72, 4, 7) + oval(22, 72, 4, 7) + oval(36, 60, 6), '#5a2c38') +
  fill('M54 37H86V42H54Z', '#5a2c38') +
  fill([0, 1.26, 2.51, 3.77, 5.03].map((angle) => dab(74 + Math.cos(angle) * 9, 76 + Math.sin(angle) * 9, 15, angle, 0.5)).join(''), blue) +
  fill(oval(74, 76, 7), palette.goldLight) +
  fill(dab(54, 88, 16, 0.5, 0.36) + dab(96, 86, 16, -0.5, 0.36), '#5f9a6a');

/** A bird cut from one piece of wood, its tail a fan of shavings. */
export function woodenDove(): string {
  // Spreads feathers from the root (x, y) between two angles in radians; y grows downwards, so
  // negative angles point up. It needs a count of at least 2, since one feather would divide zero
  // by zero.
  const fan = (x: number, y: number, from: number, to: number, length: number, count: number) =>
    times(count, (index) => {
      // Both ends are included. For the tail, from -0.7 to 0.75 with 9 feathers, the step is 0.18
      // and index 4 points at 0.025, almost level.
      const angle = from + ((to - from) * index) / (count - 1);
      // The dab is centred half a length out, so that it reaches from the root to the tip.
      return (
        fill(
          dab(x + (Math.cos(angle) * length) / 2, y + (Math.sin(angle) * length) / 2, length, angle, 0.13),
          index % 2 ? '#f2d6a0' : '#e2bc7e',
        ) + line(pen`M${x} ${y}L${x + Math.cos(angle) * length} ${y + Math.sin(angle) * length}`, '#a87840', 0.8, 0.7)
      );
    });
  // The first two fans go under the body, which hides their roots; the last goes over it as the
  // near wing.
  return (
    line('M62 -2V46', '#8a6a50', 1.6) +
    fan(78, 66, -0.7, 0.75, 50, 9) +
    fan(58, 58, -2.5, -0.7, 46, 9) +
    shaded('M10 70C16 58 30 54 44 56C64 58 78 60 86 66C78 80 56 84 40 80C26 78 22 72 10 70Z', '#ecc88c') +
    fill(oval(27, 64, 5), '#4a2c28') +
    line('M48 76Q62 80 76 70', '#a87840', 1.6, 0.7) +
    fan(56, 70, 0.9, 2.3, 34, 7)
  );
}

export function strawStar(straw = '#f0d080'): string {
  // Eight rays, each of one long straw and two shorter ones 0.14 radians to either side.
  const rays = times(8, (index) => {
    const angle = (index / 8) * Math.PI * 2;
    // Points are counted from the middle at (64, 64). For index 0 the long straw ends at (122,
    // 64), still inside the box.
    const tip = (turn: number, reach: number) => pen`${64 + Math.cos(angle + turn) * reach} ${64 + Math.sin(angle + turn) * reach}`;
    return `M64 64L${tip(0, 58)}M64 64L${tip(0.14, 50)}M64 64L${tip(-0.14, 50)}`;
  });
  // The same rays are stroked twice, 6.4 wide in the dark tone and 4 in the light, which leaves an
  // edge of 1.2 on both sides.
  return (
    line(rays, darker(straw, 0.45), 6.4) +
    line(rays, straw, 4) +
    line(oval(64, 64, 40), palette.ruby, 3) +
    fill(oval(64, 64, 13), palette.ruby)
  );
}

/** A glass ball from last winter, forgotten when the tree was carried away. */
export const bauble = (colour: string = palette.ruby) =>
  line('M64 14C58 -2 74 -4 72 6', palette.gold, 3) +
  shaded(oval(64, 72, 96), colour, 0.42) +
  clipped(
    oval(64, 72, 96),
    line('M0 62Q64 82 128 62M0 82Q64 102 128 82', palette.goldLight, 3.4) +
      fill(
        times(9, (index) => dab(20 + index * 11, 82 + Math.sin(index * 0.39) * 9, 9, 0.8, 0.4)),
        '#ffffff',
        0.9,
      ),
  ) +
  fill(dab(42, 46, 30, -0.9, 0.26), '#ffffff', 0.8) +
  shaded('M52 14H76V28H52Z', palette.gold, 0.4);

/** A doll bound of the last sheaf, with a red sash. */
export function strawDoll(straw = '#ecc878'): string {
  // Gives bare path data and not a finished drawing, so that one sheaf can be stroked several
  // times. The count must be at least 2 here too.
  const sheaf = (x: number, y: number, from: number, to: number, length: number, count: number) =>
    times(count, (index) => {
      const angle = from + ((to - from) * index) / (count - 1);
      return pen`M${x} ${y}L${x + Math.cos(angle) * length} ${y + Math.sin(angle) * length}`;
    });
  // The skirt fans round 1.57, straight down, and the arms round 3.14 and 0, left and right. The
  // longest straw ends near 58 + 68 = 126.
  const straws = sheaf(64, 58, 1.05, 2.1, 68, 15) + sheaf(60, 46, 2.9, 3.25, 46, 5) + sheaf(68, 46, -0.12, 0.24, 46, 5);
  // All straws share one dark stroke below and one light stroke above, so no outline cuts across a
  // neighbour. Head and sash then cover the places where the sheaves meet.
  return (
    line(straws, darker(straw, 0.45), 7) +
    line(straws, straw, 4.4) +
    line(sheaf(64, 58, 1.1, 2.05, 66, 8), lighter(straw, 0.5), 1.6, 0.8) +
    shaded(oval(64, 24, 36), straw) +
    line('M50 20q14 -10 28 0M52 12q12 -7 24 0', darker(straw, 0.3), 1.8) +
    fill(oval(58, 25, 4) + oval(70, 25, 4), palette.ink) +
    line('M58 32q6 4 12 0M48 40H80', palette.ruby, 3) +
    shaded('M46 54H82V66H46Z', palette.ruby) +
    line('M74 64L86 92M70 64L74 94', palette.ruby, 5)
  );
}
