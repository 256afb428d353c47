/*
 * Draws toys as strings of SVG shapes on fixed coordinates. Each picture is a sum of painted
 * layers in which later ones cover earlier ones, so the order of the terms is part of the drawing.
 * Most bodies go through one helper that makes a light and a dark tone out of a single colour, so
 * a toy can be recoloured with one value and keep its shading.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { dab, fill, line, oval, times } from './brush';
import { darker, lighter } from './colour';
import { blend } from './shading';

/** Toys to find, each in a box of 128 by 128. */

const shaded = (path: string, colour: string, depth = 0.28) => blend(path, lighter(colour, depth), darker(colour, depth), 'right');

/** Five wires on a wooden frame with steel bars: a child's first instrument. */
export function xylophone(): string {
  // The length of this list sets the number of bars, seven here. An eighth would begin at 8 + 7 *
  // 16.3 = 122.1 and, 13 wide, run out of the box.
  const colours = [palette.ruby, '#f08a3c', palette.gold, palette.leaf, palette.teal, '#4a80c4', '#8a62b4'];
  return (
    shaded('M6 30L122 44V54L6 46Z', palette.woodLight) +
    shaded('M6 92L122 74V84L6 108Z', palette.woodLight) +
    colours
      .map((colour, index) => {
        // Each bar is 4.2 shorter at both ends than the one before: the first runs from 20 to 114,
        // the last, with inset 25.2, from 45.2 to 88.8.
        const [left, inset] = [8 + index * 16.3, index * 4.2];
        // The pegs move inwards by only 0.7 of the inset, which keeps them over the slanting rails
        // of the frame.
        return (
          shaded(`M${left} ${20 + inset}h13V${114 - inset}h-13Z`, colour, 0.2) +
          fill(oval(left + 6.5, 34 + inset * 0.7, 5) + oval(left + 6.5, 98 - inset * 0.7, 5), '#fff6e0')
        );
      })
      .join('') +
    line('M30 122L104 92', palette.woodDark, 5) +
    shaded(oval(106, 91, 18), palette.ruby)
  );
}

/**
 * Wood first, then a thin light stroke about 2 to the left as its shine, then the bands. The dark
 * patch comes last because it covers the inner ends of both bands.
 */
export const slingshot = () =>
  line('M64 122V76M64 76C62 56 36 54 34 20M64 76C66 56 92 54 94 20', palette.wood, 14) +
  line('M62 120V76M61 74C58 56 34 52 32 22', lighter(palette.wood, 0.45), 3, 0.8) +
  line('M34 24Q44 50 58 58M94 24Q84 50 70 58', palette.ruby, 5) +
  shaded('M52 52H76V66H52Z', palette.woodDark);

/** A wooden horse on rockers, with a real mane. */
export const rockingHorse = (colour = '#e8d3ae') =>
  line('M12 108Q64 132 116 106', darker(palette.ruby, 0.1), 8) +
  shaded('M34 84L26 116H35L46 88ZM84 84L92 114H101L96 82Z', darker(colour, 0.15)) +
  fill('M102 52C120 54 124 74 116 92C114 78 108 70 98 66Z', palette.woodDark) +
  shaded(
    'M36 30C30 22 20 24 8 38C4 44 8 50 14 48L30 44C32 56 28 62 30 74C32 92 46 92 60 88C78 92 104 92 106 70C106 54 92 50 78 52C62 54 54 50 50 38C48 30 42 26 36 30Z',
    colour,
  ) +
  fill('M34 30C30 18 40 16 44 22C54 24 60 38 62 50C54 50 50 44 48 38C44 32 40 30 34 30Z', palette.woodDark) +
  shaded('M60 50Q74 56 88 50L92 72Q76 80 60 72Z', palette.teal) +
  line('M60 72Q76 80 92 72', palette.gold, 3) +
  line('M10 44L30 40M28 30L32 42', palette.ruby, 3) +
  fill(oval(24, 35, 5), palette.ink);

/** A painted wooden doll with smaller ones inside: the seam at her waist tells. */
export const nestingDoll = (colour: string = palette.ruby) =>
  shaded(
    'M64 2C86 2 92 20 88 38C106 52 112 74 106 98C102 118 88 124 64 124C40 124 26 118 22 98C16 74 22 52 40 38C36 20 42 2 64 2Z',
    colour,
  ) +
  fill(oval(64, 30, 38, 40), palette.woodDark) +
  fill('M64 18C74 18 80 26 80 34C80 44 72 50 64 50C56 50 48 44 48 34C48 26 54 18 64 18Z', '#ffdcb8') +
  fill(oval(58, 32, 4.5) + oval(70, 32, 4.5), palette.ink) +
  fill(oval(52, 39, 7, 5) + oval(76, 39, 7, 5), '#f08a8f') +
  line('M59 42Q64 46 69 42', palette.ruby, 2.6) +
  fill(oval(64, 90, 54, 56), palette.goldLight) +
  fill(
    times(6, (index) => dab(64 + Math.cos(index * 1.05) * 10, 88 + Math.sin(index * 1.05) * 10, 20, index * 1.05, 0.4)),
    colour,
  ) +
  fill(oval(64, 88, 10), palette.gold) +
  line('M20 74Q64 84 108 74', darker(colour, 0.55), 3.4);

/** A paper donkey full of sweets, on its string. */
export function pinata(): string {
  // This outline is used as a clip and is not painted itself; the body is whatever the paper rows
  // leave inside it.
  const donkey = 'M4 48L28 32L30 8L41 26L52 8L55 32L62 54H104Q116 54 116 66V122H96V94H62V122H42V72L36 58L12 64Z';
  const colours = [palette.ruby, palette.gold, palette.teal, '#e8739a', '#7a62b8', palette.leafLight];
  // Rows are painted from the lowest, top 112, to the highest, top 4. Each steps up by 9 but is 10
  // deep plus teeth of 5, so it hangs over the row painted before it.
  const fringes = times(13, (row) => {
    const top = 112 - row * 9;
    // The lower edge runs back from x 128 to 0 in 16 teeth, each 8 wide; change one number and the
    // other must follow. The remainder starts the colours again after six rows.
    return fill(`M0 ${top}H128V${top + 10}${times(16, () => 'l-4 5l-4 -5')}Z`, colours[row % colours.length]!);
  });
  // Stick and tail go first, since the body hides the ends that reach into it. The stick begins at
  // y -18, above the box.
  return (
    fill('M80 56V-18H84V56Z', palette.woodDark) +
    line('M114 62Q126 70 120 88', palette.ruby, 6) +
    clipped(donkey, fringes) +
    fill(oval(34, 42, 9), palette.cream) +
    fill(oval(33, 43, 5), palette.ink)
  );
}

/** A yo-yo at rest, hung up by the loop of its string. */
export const yoYo = (colour: string = palette.ruby) =>
  line('M64 62V14', palette.cream, 3.4) +
  line(oval(64, 6, 13, 16), palette.cream, 3.4) +
  shaded(oval(72, 92, 66, 70), darker(colour, 0.3)) +
  fill(oval(66, 92, 66, 70), palette.cream) +
  shaded(oval(60, 92, 66, 70), colour) +
  blend(oval(60, 92, 40, 43), palette.goldLight, palette.gold) +
  fill(
    times(5, (index) =>
      dab(60 + Math.cos(index * 1.257 - 1.57) * 7, 92 + Math.sin(index * 1.257 - 1.57) * 7, 20, index * 1.257 - 1.57, 0.4),
    ),
    colour,
  );

/** A tin robot that once walked by clockwork. */
export const tinRobot = (colour: string = mix(palette.stone, palette.sky, 0.4)) =>
  line('M64 18V4', palette.stoneDark, 4) +
  fill(oval(64, 3, 10), palette.ruby) +
  shaded('M40 92H58V116H64V124H34V116H40ZM70 92H88V116H94V124H64V116H70Z', palette.stoneDark) +
  line('M30 62L14 76V92M98 62L114 76V92', palette.stoneDark, 9) +
  shaded(oval(14, 96, 17) + oval(114, 96, 17), palette.ruby) +
  shaded('M30 54H98V98H30Z', colour) +
  shaded('M36 16H92V50H36Z', colour) +
  shaded('M28 26H36V40H28ZM92 26H100V40H92Z', palette.ruby) +
  fill(oval(52, 30, 15) + oval(76, 30, 15), palette.goldLight) +
  fill(oval(52, 30, 7) + oval(76, 30, 7), palette.ink) +
  fill('M48 41H80V46H48Z', palette.ink) +
  fill('M38 62H66V80H38Z', palette.goldLight) +
  line('M52 78L60 66', palette.ruby, 3) +
  fill(oval(80, 66, 10), palette.ruby) +
  fill(oval(80, 82, 10), palette.teal) +
  fill('M38 86H66V91H38Z', palette.ink, 0.6);
