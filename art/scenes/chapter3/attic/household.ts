/*
 * Builds kitchen ware, washing things and a few foods as strings of SVG shapes, which scene.ts
 * then gives a place and a size. Terms joined with plus are painted in that order, so a later term
 * covers an earlier one, and many joints here are hidden by such an overlap. Repeated details such
 * as stitches, ripples, petals and crumbs are laid out by arithmetic on their index, without
 * random numbers. Most shapes are written straight into the box; the bed warmer is drawn round the
 * origin and then moved to 64, 80.
 */
import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, shaped } from '../../lib/shading';

/** What a small kitchen and a guest bed need, each in a box of 128 by 128. */
const tin = '#c6ccd6';
/**
 * Shared by the bed warmer and the fish mould, which darken it for their rims, holes and scales. A
 * new tone here changes both, but not the pale gleam on the fish, which has a colour of its own.
 */
const copper = '#c9764a';

/** A rubber bottle in a knitted coat. */
export function hotWaterBottle(colour = '#d98a4a'): string {
  // Serves twice, as the shape that is painted and as the edge that the knitting is clipped to, so
  // stitches and stripes follow any change made to it.
  const coat = 'M34 36Q26 40 26 54V102Q26 120 44 120H84Q102 120 102 102V54Q102 40 94 36Q64 28 34 36Z';
  const knit = times(80, (index) => {
    // Ten stitches to a row and eight rows: index 37 is column 7 of row 3, which gives x 83.2 and
    // y 72.
    const [x, y] = [30 + (index % 10) * 7.6, 42 + Math.floor(index / 10) * 10];
    // One stitch is 6.8 wide, so the last column, starting at 98.4, ends at 105.2. That is past
    // the coat's edge at 102, and the clipping cuts it off.
    return pen`M${x} ${y}l3.400 5l3.400 -5`;
  });
  // Neck and stopper come first because the coat has to overlap the neck: its upper edge reaches y
  // 32 in the middle, while the neck goes down to 36. The cream cord then covers that joint, and
  // the two bobbles lie over the cord.
  return (
    shaped('M50 14H78V36H50Z', '#b8433f') +
    shaped('M54 4H74V16H54Z', '#4a5560') +
    blend(coat, lighter(colour, 0.3), darker(colour, 0.22), 'right') +
    clipped(coat, line(knit, lighter(colour, 0.5), 2, 0.6) + fill('M20 66H108V76H20ZM20 84H108V88H20Z', palette.cream, 0.9)) +
    line('M44 32Q64 42 84 32', palette.cream, 5) +
    fill(oval(48, 44, 12) + oval(80, 44, 12), palette.ruby)
  );
}

/**
 * The colour given changes the body and the seam at y 66; lettering, arch and foot stripe keep
 * their blue. The knob is 10 high round y 60, so it ends at 65, just above the seam.
 */
export const breadBox = (colour = '#efe2c4') =>
  shaped('M10 108V62Q10 28 44 28H84Q118 28 118 62V108Z', colour, 0.2) +
  line('M10 66H118', darker(colour, 0.4), 2.4) +
  line('M14 60Q18 33 46 32H82Q110 33 114 60', '#3a62a8', 2.6) +
  lettering('Bread', { x: 64, y: 86, size: 25, font: 'hand', colour: '#3a62a8' }) +
  shaped(oval(64, 60, 16, 10), palette.woodLight) +
  fill('M10 104H118V110H10Z', '#3a62a8');

/**
 * Each ripple is three arcs of 14.8 and one of 13.6, 58 in all, which takes it from x 35 to 93 and
 * keeps it on the metal between 34 and 94 without clipping. The white set repeats the dark one 2.4
 * lower, as the light on each ridge.
 */
export const washboard = () =>
  shaped('M22 4H34V124H22ZM94 4H106V124H94Z', palette.woodLight) +
  shaped('M30 8H98V34H30Z', palette.woodLight, 0.16) +
  line('M44 20H84', darker(palette.woodLight, 0.4), 3) +
  blend('M34 38H94V104H34Z', lighter(tin, 0.2), darker(tin, 0.2)) +
  line(
    times(9, (row) => pen`M35 ${43 + row * 7}q7.400 5 14.800 0t14.800 0t14.800 0t13.600 0`),
    darker(tin, 0.45),
    2.2,
  ) +
  line(
    times(9, (row) => pen`M35 ${45.4 + row * 7}q7.400 5 14.800 0t14.800 0t14.800 0t13.600 0`),
    '#ffffff',
    1.4,
    0.8,
  ) +
  shaped('M30 104H98V114H30Z', palette.woodLight, 0.16);

/**
 * The spiral is one path drawn twice, 8 wide in dark and then 4 wide in light, which leaves 2 of
 * dark showing on either side. Both copies must stay the same, or the outline slips off the wire.
 */
export const corkscrew = () =>
  shaped('M20 14Q20 6 30 6H98Q108 6 108 14T98 22H30Q20 22 20 14Z', palette.wood) +
  shaped('M59 20H69V46H59Z', tin) +
  line('M64 44Q82 50 64 58Q46 64 64 72Q82 78 64 86Q46 92 64 100Q76 104 66 120', darker(tin, 0.5), 8) +
  line('M64 44Q82 50 64 58Q46 64 64 72Q82 78 64 86Q46 92 64 100Q76 104 66 120', lighter(tin, 0.3), 4);

/** An enamelled jug for the wash stand. */
export const waterJug = (colour = '#f4f2ee') =>
  line('M88 44C122 38 122 92 90 96', '#3a62a8', 8) +
  shaped('M36 22L22 14L24 30Q38 40 36 52C18 66 20 116 42 118H86C108 116 110 66 92 52Q88 36 94 22Q64 32 36 22Z', colour, 0.24) +
  line('M22 15Q40 26 64 26T94 22', '#3a62a8', 4) +
  line('M41 117H87', '#3a62a8', 5) +
  fill(
    times(6, (petal) => dab(64 + Math.cos(petal * 1.047) * 10, 82 + Math.sin(petal * 1.047) * 10, 17, petal * 1.047, 0.5)),
    '#e8707c',
  ) +
  fill(oval(64, 82, 9), palette.gold) +
  fill(dab(42, 92, 18, 0.7, 0.4) + dab(87, 92, 18, 2.4, 0.4), palette.leaf);

/** Yeast dough with plum jam in its middle and crumbs all over. */
export const kolach = () =>
  shaped(oval(64, 66, 118, 104), '#d99a4e') +
  line(oval(64, 64, 96, 82), '#f2c078', 5, 0.7) +
  fill(oval(64, 66, 82, 68), '#fff0cc') +
  shaped(oval(64, 66, 58, 46), '#5a3460') +
  fill(dab(52, 56, 20, -0.5, 0.3), '#b48ac0', 0.8) +
  fill(
    times(26, (index) =>
      oval(64 + Math.cos(index * 2.4) * (30 + (index % 4) * 7), 66 + Math.sin(index * 2.4) * (24 + (index % 4) * 6.4), 7, 6),
    ),
    '#f7dca0',
  );

/**
 * The egg is painted before the cup and reaches down to y 62, so the rim at 58 hides its flat
 * lower end. The two red bands shorten from 62 to 54 to follow the narrowing bowl.
 */
export const eggCup = () =>
  shaped('M40 62C40 30 52 12 64 12C76 12 88 30 88 62Z', '#f2c9a0', 0.2) +
  shaped('M32 58H96Q96 92 72 94L74 106Q92 108 92 118H36Q36 108 54 106L56 94Q32 92 32 58Z', '#ffffff', 0.12) +
  line('M33 68H95M37 80H91', '#d0443f', 5) +
  line('M38 115H90', '#d0443f', 4);

/**
 * The zigzag takes six steps of 12.5 from x 27 and so ends at 102, the right edge of the glass;
 * nothing clips it, so longer steps would stick out. Collar and cap each overlap the part below by
 * 2, which closes the joints.
 */
export const sodaSiphon = (glass = '#5f9fb8') =>
  shaped('M44 38H84Q102 50 102 68V114Q102 122 94 122H34Q26 122 26 114V68Q26 50 44 38Z', glass, 0.3) +
  line(
    times(5, (row) => pen`M27 ${64 + row * 11}l12.500 6l12.500 -6l12.500 6l12.500 -6l12.500 6l12.500 -6`),
    '#e8f6fa',
    1.8,
    0.75,
  ) +
  line('M36 60V112', '#ffffff', 5, 0.7) +
  shaped('M46 20H82V40H46Z', tin, 0.4) +
  shaped('M50 8H74V22H50Z', tin, 0.4) +
  line('M76 14Q98 8 104 22V36', darker(tin, 0.25), 8) +
  line('M50 12L26 20', darker(tin, 0.35), 6);

/** A drop of this, and the old machine runs another year. */
export const oilCan = (colour = '#b8433f') =>
  line('M92 70C124 62 122 110 94 106', darker(colour, 0.25), 6) +
  shaped('M58 62L34 8L39 6L70 60Z', tin, 0.4) +
  shaped('M30 76Q64 46 98 76V114Q98 120 92 120H36Q30 120 30 114Z', colour) +
  line('M31 80H97M31 112H97', darker(colour, 0.4), 2.4) +
  shaped('M52 58H76V68H52Z', palette.gold) +
  lettering('Oil', { x: 64, y: 97, size: 22, colour: palette.cream });

/** Filled with embers, it went between cold sheets before anybody else did. */
export const bedWarmer = () =>
  placed(
    shaped('M-5 -118H5L7 -20H-7Z', palette.wood) +
      fill('M-7 -34H7V-18H-7Z', palette.gold) +
      shaped(oval(0, 14, 68, 68), copper, 0.34) +
      line(oval(0, 14, 52, 52), darker(copper, 0.4), 2.2) +
      fill(
        times(8, (hole) => oval(Math.cos(hole * 0.785) * 17, 14 + Math.sin(hole * 0.785) * 17, 5)) + oval(0, 14, 8),
        darker(copper, 0.7),
      ),
    64,
    80,
  );

/** A copper mould in the shape of a carp, for the Christmas jelly. */
export const fishMould = () =>
  line(oval(16, 60, 11), darker(copper, 0.3), 3.4) +
  shaped('M18 64Q30 34 66 36Q92 38 104 58L124 38Q120 64 124 92L104 72Q92 92 64 92Q30 92 18 64Z', copper, 0.36) +
  line(
    times(12, (scale) => pen`M${52 + (scale % 4) * 12} ${50 + Math.floor(scale / 4) * 12}q8 5 0 11`),
    darker(copper, 0.5),
    2.4,
  ) +
  line('M42 44Q50 64 42 84M108 56L118 50M108 74L118 80M109 65H119', darker(copper, 0.45), 2.4) +
  fill(oval(32, 58, 8), darker(copper, 0.6)) +
  fill(dab(66, 43, 42, 0.05, 0.08), '#ffe6cc', 0.8);

/** It waits under every bed of this house. */
export const chamberPot = (colour = '#f6f1e8') =>
  line('M104 62C130 58 126 96 100 94', '#3a62a8', 8) +
  shaped('M16 48H112Q114 96 92 112H36Q14 96 16 48Z', colour, 0.2) +
  shaped(oval(64, 48, 104, 24), lighter(colour, 0.4), 0.1) +
  fill(oval(64, 50, 84, 15), darker(colour, 0.35)) +
  line(oval(64, 48, 103, 23), '#3a62a8', 3) +
  fill(
    times(3, (bloom) =>
      times(5, (petal) => dab(38 + bloom * 26 + Math.cos(petal * 1.257) * 5, 84 + Math.sin(petal * 1.257) * 5, 9, petal * 1.257, 0.5)),
    ),
    '#5f82c0',
  );

/**
 * The root lies over the lower ends of the leaves. Its white tip repeats the last two curves of
 * the red outline, from 78 94 by 66 124 to 50 94, so both paths have to be changed together or red
 * shows round the tip.
 */
export const radish = () =>
  shaped(
    'M60 46C50 26 34 22 22 30C34 30 44 38 54 50ZM66 44C66 22 78 8 98 10C86 20 80 32 74 48ZM62 44C56 24 58 10 62 2C70 14 72 30 68 46Z',
    palette.leaf,
  ) +
  shaped('M64 44C98 40 104 78 78 94Q68 102 66 124Q60 102 50 94C24 78 30 40 64 44Z', '#d83a5c') +
  fill('M50 94Q64 104 78 94Q68 102 66 124Q60 102 50 94Z', '#fff0ee') +
  fill(dab(48, 62, 18, -1, 0.3), '#ffffff', 0.6);

/** A raspberry that has grown where nobody planted it. */
export const raspberry = () =>
  fill(
    times(5, (leaf) => dab(64 + (leaf - 2) * 12, 24 - Math.abs(leaf - 2) * -3, 26, -1.57 + (leaf - 2) * 0.5, 0.34)),
    palette.leafDark,
  ) +
  [3, 4, 4, 3, 2]
    .map((count, row) =>
      times(count, (berry) =>
        shaped(oval(64 + (berry - (count - 1) / 2) * 19, 40 + row * 16, 23), mix('#c82850', '#ff8aa4', ((berry + row) % 3) * 0.16), 0.34),
      ),
    )
    .join('');
