/*
 * Draws toys and keepsakes as strings of SVG markup in which later pieces cover earlier ones. The
 * wheeled toys share one helper for their wheels, and the paired or turning ones draw a part
 * around its own origin and then put it in place at an angle. Patterns that would run over an
 * edge, such as the mesh of the net and the stripes of the balloon, are clipped to the same path
 * that also gives the outline. Nothing is random, so the same arguments give the same picture.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { box, dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, shaped } from '../../lib/shading';

/** What children and grown-ups have played with in the yard, each in a box of 128 by 128. */
const steel = '#aab4c2';

/**
 * The size is the diameter: spokes reach half of it, one for each equal share of a turn, and the
 * hub comes last to cover the point where they meet. The added constants keep small wheels from
 * getting too thin: the tyre is 8.72 thick at a size of 96, and still 3.96 at 28.
 */
const spokedWheel = (x: number, y: number, size: number, spokes = 10) =>
  line(
    times(
      spokes,
      (spoke) =>
        pen`M${x} ${y}L${x + (Math.cos((spoke / spokes) * 6.283) * size) / 2} ${y + (Math.sin((spoke / spokes) * 6.283) * size) / 2}`,
    ),
    steel,
    1.6,
  ) +
  line(oval(x, y, size), '#3a3548', size * 0.07 + 2) +
  line(oval(x, y, size * 0.9), steel, 1.6) +
  fill(oval(x, y, size * 0.13 + 3), '#3a3548');

/** High over the cobbles, and hard to climb. */
export const pennyFarthing = () =>
  spokedWheel(50, 72, 96, 18) +
  spokedWheel(112, 106, 28, 8) +
  line('M50 72L56 20M54 24Q96 22 112 106', '#2f6f68', 5.4) +
  line('M55 25Q94 24 110 100', '#8fd0c0', 1.4, 0.8) +
  line('M36 22Q48 10 58 18M36 22L28 26', '#3a3548', 4.4) +
  shaped('M60 14Q76 8 90 18Q84 26 62 22Z', '#8a4a2c') +
  line('M50 72L58 86M52 88H66', '#3a3548', 4);

/**
 * Both wheels stand on the same ground at about 122: the big one ends at 94 + 25 plus half its
 * tyre of 5.5, the small one at 104 + 16 plus half of 4.24. A wheel of another size therefore
 * needs another y. The light stroke on each tube is thinner and slightly shifted, which makes it
 * look round.
 */
export const tricycle = (colour = '#d0443f') =>
  spokedWheel(96, 94, 50) +
  spokedWheel(26, 104, 32, 8) +
  line('M26 104L44 66L82 60', darker(colour, 0.2), 8) +
  line('M26 103L44 65L82 59', lighter(colour, 0.2), 4) +
  line('M96 94L80 34', darker(colour, 0.2), 8) +
  line('M95 92L80 36', lighter(colour, 0.3), 3) +
  line('M62 30Q78 22 98 34', steel, 5) +
  line('M60 30L52 33M98 34L106 39', palette.woodDark, 8) +
  shaped('M28 52Q44 44 62 54Q58 64 30 60Z', palette.woodDark) +
  line('M96 94L106 108M100 110H114', '#3a3548', 5) +
  fill('M58 33l-9 12M57 33l-4 14M102 37l4 14', '#ffd0d4') +
  line('M54 34L46 48M54 34L52 50M54 34L59 49', '#f4a0b0', 2.4) +
  shaped(oval(78, 27, 11), palette.gold);

/**
 * Each pole is drawn around 0, 0 and then set at 46 or 82 with an angle of -9 or 9, so the two
 * lean opposite ways. They are turned but not mirrored, which is why both footrests stick out on
 * the same side of their pole.
 */
export const stilts = () =>
  [-1, 1]
    .map((side) =>
      placed(
        shaped('M-5 -64H5V66H-5Z', side < 0 ? palette.woodLight : mix(palette.woodLight, palette.goldDark, 0.3)) +
          shaped('M-5 20H22L16 30L-5 34Z', '#d0443f') +
          fill('M-5 -46H5V-38H-5ZM-5 -32H5V-28H-5Z', '#3f7aa8'),
        64 + side * 18,
        64,
        side * 9,
      ),
    )
    .join('');

/** It turns in every breath of wind. */
export const pinwheel = () =>
  shaped('M61 60H67L69 126H59Z', palette.woodLight) +
  [0, 90, 180, 270]
    .map((turn, index) =>
      placed(
        shaped('M0 0L0 -46Q34 -46 40 -18Z', ['#b58ad0', '#f48aa0', '#8a6ac0', '#ffc46a'][index]!, 0.2) +
          fill('M0 0L40 -18L26 4Z', darker('#b58ad0', 0.25), 0.6),
        64,
        54,
        turn,
      ),
    )
    .join('') +
  shaped(oval(64, 54, 14), palette.gold, 0.4);

/**
 * The hoop is painted last: 62 wide around 46, it spans 15 to 77 and so covers the open top of the
 * bag from 16 to 76.
 */
export const butterflyNet = () => {
  // This path is filled, clips the mesh and is then stroked. The mesh needs the clipping, since
  // its crossing threads start as far out as -30 and run from 20 to 120.
  const bag = 'M16 34Q14 96 52 114Q78 100 76 34Z';
  return (
    line('M76 48L124 122', darker(palette.wood, 0.2), 7) +
    line('M76 47L123 121', lighter(palette.wood, 0.2), 3) +
    fill(bag, '#e8f0f0', 0.6) +
    clipped(
      bag,
      line(
        times(14, (index) => pen`M${index * 10 - 30} 20L${index * 10 + 30} 120M${index * 10 + 30} 20L${index * 10 - 30} 120`),
        '#ffffff',
        1.6,
        0.95,
      ),
    ) +
    line(bag, '#b8c8cc', 2) +
    line(oval(46, 34, 62, 24), darker(palette.goldDark, 0.2), 6) +
    line(oval(46, 33, 62, 24), palette.gold, 3)
  );
};

/** A balloon with a basket that has lost its way among the lanterns. */
export function hotAirBalloon(): string {
  // The stripes all meet at 64, -8, above the top of this outline, and end at 100, below it, so
  // the clipping gives them their rounded ends.
  const shape = 'M64 2C104 2 116 34 106 56Q96 78 78 90H50Q32 78 22 56C12 34 24 2 64 2Z';
  // Neighbouring stripes share an edge: the right side of the first bends at 8 and ends at 53.4,
  // just where the left side of the second does. The steps of 38 and 7.4 centre five stripes, so
  // another number of colours needs other steps.
  const stripes = ['#f0644a', '#ffe08a', '#7fc4b0', '#ffe08a', '#f0644a'];
  return (
    line('M50 90L54 106M78 90L74 106M64 90V106', palette.woodDark, 2) +
    clipped(
      shape,
      stripes
        .map((colour, index) =>
          fill(pen`M64 -8Q${-30 + index * 38} 44 ${46 + index * 7.4} 100H${53.4 + index * 7.4}Q${8 + index * 38} 44 64 -8Z`, colour),
        )
        .join('') +
        fill(oval(44, 30, 34, 46), '#ffffff', 0.25) +
        fill('M20 62Q64 82 108 62V70Q64 90 20 70Z', '#fff6e3', 0.9),
    ) +
    line(shape, darker('#f0644a', 0.4), 1.6, 0.7) +
    shaped('M50 104H78L75 124H53Z', palette.woodLight) +
    line('M51 110H77M52 117H76', darker(palette.woodLight, 0.4), 2)
  );
}

/** A heart that two people have locked to the rail; the key lies in the river. */
export const loveLock = () =>
  line('M44 50V34Q44 12 64 12T84 34V50', darker(steel, 0.35), 12) +
  line('M44 50V34Q44 12 64 12T84 34V50', lighter(steel, 0.3), 6) +
  shaped('M64 122C26 98 10 80 14 62C18 44 48 40 64 58C80 40 110 44 114 62C118 80 102 98 64 122Z', '#d8324c') +
  fill(`${oval(64, 78, 13)}M60 80H68L71 98H57Z`, darker('#d8324c', 0.7)) +
  line('M24 64Q28 54 42 54', '#ffd0d4', 4, 0.8);

/** Paper with holes, out of which the organ reads its tunes. */
export function musicRoll(): string {
  // The column of the hole in each row, from 0 to 9, which keeps the holes between 35 and 92.6 on
  // the paper. Rows are only 2.9 apart while holes are at least 4.4 high, so a column repeated in
  // the next row would run together; the list avoids that. The first hole, in column 3, lies at
  // 53, 52 and is 9 high, as is every third one after it.
  const chance = [3, 7, 2, 9, 5, 1, 8, 4, 6, 0, 7, 3, 9, 2, 5, 8, 1, 6, 4, 0, 3, 8];
  return (
    shaped('M30 40H98V118Q64 126 30 118Z', '#f8e8c4', 0.1) +
    fill(
      chance.map((place, index) => box({ x: 35 + place * 6, y: 52 + index * 2.9, width: 3.6, height: index % 3 ? 4.4 : 9 })).join(''),
      '#6a4a3c',
    ) +
    shaped('M26 16H102V44H26Z', '#f4dcae', 0.34) +
    line('M30 22H98M30 38H98', darker('#f4dcae', 0.3), 1.4, 0.6) +
    shaped('M12 22H26V38H12ZM102 22H116V38H102Z', palette.woodDark) +
    shaped('M22 12H30V48H22ZM98 12H106V48H98Z', '#d0443f')
  );
}

/** Sugar that cracks, and an apple under it. */
export const candyApple = () =>
  shaped('M60 2H68L67 40H61Z', palette.woodLight) +
  shaped('M64 34C92 18 120 38 116 72C112 104 86 120 64 114C42 120 16 104 12 72C8 38 36 18 64 34Z', '#d8283c') +
  fill(dab(36, 56, 34, -0.9, 0.3), '#ffffff', 0.8) +
  fill(oval(92, 92, 12, 8), '#ff9aa0', 0.7) +
  blend('M30 106Q64 126 98 106Q104 122 90 122H38Q24 122 30 106Z', '#f08a5c', '#b8323c');
