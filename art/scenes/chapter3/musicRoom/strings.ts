/*
 * Draws the mandolin, ukulele, bow, rosin and plectrum as SVG strings, each by joining painted
 * paths from back to front. No state is kept: a call depends on its colour argument, if it has
 * one, and on fixed coordinates. The mandolin and ukulele are drawn upright and then moved and
 * turned by placed, while the others are written straight into the box. The tone ebony is borrowed
 * from winds.ts.
 */
import { palette } from '../../../kit/palette';
import { dab, fill, line, oval, placed } from '../../lib/brush';
import { darker } from '../../lib/colour';
import { blend } from '../../lib/shading';
import { shaded } from '../shaded';
import { ebony } from './winds';

/** What is plucked and bowed, and what that needs, each thing in a box of 128 by 128. */

export const mandolin = (colour = '#c4743a') =>
  placed(
    shaded('M58 -6H70L71 -38Q64 -46 57 -38Z', '#4a2c38') +
      line('M52 -36H76M52 -28H76', palette.cream, 3) +
      shaded('M59 -8H69V52H59Z', '#5e3640') +
      shaded('M64 34C88 36 104 62 102 84C100 110 84 120 64 120C44 120 28 110 26 84C24 62 40 36 64 34Z', colour) +
      line('M64 38C86 40 99 64 97 84C95 106 82 115 64 115C46 115 33 106 31 84C29 64 42 40 64 38Z', palette.cream, 2, 0.8) +
      fill(oval(64, 68, 27), darker(colour, 0.7)) +
      line(oval(64, 68, 31), palette.goldLight, 2.6) +
      shaded('M59 34H69V58H59Z', '#5e3640') +
      fill('M46 98H82V103H46Z', '#4a2c38') +
      line('M61 -34V100M64 -34V100M67 -34V100', '#fff2d0', 1, 0.9),
    22,
    10,
    26,
  );

/**
 * Drawn around its own middle line at x = 0, so left and right mirror each other by sign. The body
 * covers the neck's lower end, therefore a second short strip from -12 to 14 is laid over the
 * joint. The strings come last, to cross the hole and end on the bridge at 52.
 */
export const ukulele = (colour = '#d99a4c') =>
  placed(
    shaded('M-8 -66H8L7 -48H-7Z', darker(colour, 0.35)) +
      line('M-13 -61H13M-13 -53H13', palette.cream, 3.4) +
      shaded('M-4.500 -50H4.500V2H-4.500Z', ebony) +
      shaded(
        'M0 -8C20 -10 22 8 16 18C14 24 30 28 30 46C30 64 16 70 0 70C-16 70 -30 64 -30 46C-30 28 -14 24 -16 18C-22 8 -20 -10 0 -8Z',
        colour,
      ) +
      line(
        'M0 -4C16 -6 18 8 12 18C10 26 26 30 26 46C26 60 14 66 0 66C-14 66 -26 60 -26 46C-26 30 -10 26 -12 18C-18 8 -16 -6 0 -4Z',
        '#fff0c8',
        1.6,
        0.8,
      ) +
      fill(oval(0, 26, 18), darker(colour, 0.7)) +
      shaded('M-4.500 -12H4.500V14H-4.500Z', ebony) +
      fill('M-12 50H12V55H-12Z', ebony) +
      line('M-2.600 -50V52M0 -50V52M2.600 -50V52', '#fff6dc', 0.9, 0.9),
    64,
    62,
    -34,
  );

/**
 * The two ebony pieces follow stick and hair because they hide both ends of the hair and the
 * stick's upper end.
 */
export const violinBow = () =>
  line('M8 112Q60 46 122 10', '#6a3422', 5) +
  line('M8 111Q60 45 122 9', '#c9784a', 1.8, 0.9) +
  line('M16 118L124 18', '#fff6e4', 4) +
  shaded('M6 106L18 100L28 112L16 122Z', ebony) +
  fill(oval(17, 111, 5), '#e8e4ec') +
  shaded('M118 6L126 4L127 20L121 20Z', ebony) +
  line('M28 93L34 98M32 88L38 93', '#d8d0d8', 2.4);

/**
 * Top and left face share the corners 34 44 and 68 56; the right face is what remains of the amber
 * outline. Move a corner in each path that uses it, or a seam opens.
 */
export const rosin = () =>
  shaded('M6 76Q24 54 64 56Q108 54 122 78L104 112Q64 122 22 110Z', '#4f6a9c') +
  line('M16 80Q60 66 112 82M24 104Q64 92 102 106', '#8fa6cc', 2, 0.7) +
  shaded('M34 44L62 30L98 42V76L66 90L34 78Z', '#d9862c', 0.36) +
  blend('M34 44L62 30L98 42L68 56Z', '#ffd98a', '#f0a848') +
  fill('M34 44L68 56L66 90L34 78Z', '#c06a20', 0.6) +
  line('M46 46Q62 40 82 44M48 50Q64 45 80 49', '#fff4d0', 2.4, 0.9);

/**
 * The dabs are joined before filling, so the three spots make one path with one opacity.
 */
export const plectrum = () =>
  shaded('M64 118C40 96 12 54 14 32C18 8 110 8 114 32C116 54 88 96 64 118Z', '#a8562c', 0.4) +
  fill(dab(42, 40, 30, 0.4, 0.4) + dab(82, 34, 26, -0.5, 0.4) + dab(70, 72, 28, 1.2, 0.4), '#f0b45a', 0.8) +
  fill(dab(40, 26, 34, -0.2, 0.2), '#fff4dc', 0.7);
