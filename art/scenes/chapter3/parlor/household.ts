/*
 * Draws household things as strings of SVG, each by a function of its own that needs no other one.
 * Parts are joined in painting order, so whatever comes later covers what came before, and many
 * joints are hidden that way. Most solid parts go through shaded, which turns one colour into a
 * blend from light to dark. Things that lean are drawn round the origin and then moved and turned
 * by placed.
 */
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend } from '../../lib/shading';

/** More of what an old household keeps, each thing in a box of 128 by 128. */

const shaded = (path: string, colour: string, depth = 0.28) => blend(path, lighter(colour, depth), darker(colour, depth), 'right');
const [beech, steel, blue, straw] = ['#d9a566', '#c9c3c6', '#33589a', '#f0d080'] as const;

/**
 * Drawn upright round 0, 0 and then set in the middle of the box with a turn of 14. The spring
 * comes last, as it grips both legs from outside.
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
 * The sole and the cuff are painted over the felt, so its outline may run on beneath them. The
 * flower takes five angles about a fifth of a circle apart, in radians; each petal sits 8 from the
 * centre and is turned by the same angle, so it points outwards.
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

/**
 * Legs and tail come before the body, which covers the places where they join it. Shades of the
 * legs, ear and snout are worked out from the colour given, while the slot, the eye and the
 * painted flower keep their own.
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

/**
 * The same bent line is drawn twice, 8 wide in dark and 5 wide in light, which leaves a dark rim
 * of 1.5 on both sides. The claws and the gold knob then hide its ends and its bend.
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

/** A bird cut from one piece of wood, its tail a fan of shavings. */
export function woodenDove(): string {
  // Shavings spread evenly from one angle to the other, both included, so the count has to be 2 or
  // more: with 1 the division is 0 by 0. Angles are in radians, and negative ones point up.
  const fan = (x: number, y: number, from: number, to: number, length: number, count: number) =>
    times(count, (index) => {
      // Nine shavings from -0.7 to 0.75 stand about 0.18 apart. A shaving is centred half its
      // length out, so that its root lies at the given point.
      const angle = from + ((to - from) * index) / (count - 1);
      return (
        fill(
          dab(x + (Math.cos(angle) * length) / 2, y + (Math.sin(angle) * length) / 2, length, angle, 0.13),
          index % 2 ? '#f2d6a0' : '#e2bc7e',
        ) + line(pen`M${x} ${y}L${x + Math.cos(angle) * length} ${y + Math.sin(angle) * length}`, '#a87840', 0.8, 0.7)
      );
    });
  // Two fans go under the body, which hides their roots: one spreads behind the bird, the other
  // upwards. The last fan goes down and lies over the body.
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

export function snowshoe(): string {
  const frame = 'M64 6C98 6 104 40 96 66C90 86 74 96 70 124H58C54 96 38 86 32 66C24 40 30 6 64 6Z';
  // The webbing is two sets of slanting lines that run well past the outline and are cut by it.
  // The frame is drawn over the cut ends, first 9 wide in dark and then 6 wide in beech.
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

export function strawStar(): string {
  // Eight rays an eighth of a turn apart, each of three straws: one of 58 and two of 50 set 0.14
  // radians to either side. At index 2 the angle is a quarter turn, so the long straw ends at 64,
  // 122.
  const rays = times(8, (index) => {
    const angle = (index / 8) * Math.PI * 2;
    const tip = (turn: number, reach: number) => pen`${64 + Math.cos(angle + turn) * reach} ${64 + Math.sin(angle + turn) * reach}`;
    return `M64 64L${tip(0, 58)}M64 64L${tip(0.14, 50)}M64 64L${tip(-0.14, 50)}`;
  });
  // Drawing the whole star in dark first gives the straws an outline where they cross. The red
  // middle hides the point where they all start.
  return (
    line(rays, darker(straw, 0.45), 6.4) +
    line(rays, straw, 4) +
    line(oval(64, 64, 40), palette.ruby, 3) +
    fill(oval(64, 64, 13), palette.ruby)
  );
}

export function braidedBread(): string {
  const crust = '#d98a3a';
  const strand = (x: number, side: 1 | -1) =>
    shaded(
      pen`M${x - 16} ${70 + side * 12}C${x - 10} ${50 + side * 4} ${x + 12} ${52 + side * 4} ${x + 18} ${72 + side * 10}C${x + 12} ${90 + side * 8} ${x - 8} ${88 + side * 10} ${x - 16} ${70 + side * 12}Z`,
      crust,
      0.36,
    );
  // The two rows of strands are painted in turns, so each strand lies over the one before it, as
  // in a plait. They start at 16 and 22 with steps of 16 and 15, and both finish at 112.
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

/**
 * The lumps are painted first, and the front of the bowl, from 46 down, covers their lower parts.
 * Each row holds x, y and a turn, and needs all three, because the exclamation marks switch off
 * the check for a missing value.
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
      // Thirteen marks from 2.4 to 6.84 radians, which is from the lower left over the top to the
      // lower right, with a gap at the foot. They lie between 24 and 29 from the centre, inside a
      // dial with a radius of 32.
      const angle = 2.4 + index * 0.37;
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
  // The seams start 10 apart at the top and end 12 apart at the foot, so they spread with the tub.
  // The hoops are painted after them and cross over them.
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
