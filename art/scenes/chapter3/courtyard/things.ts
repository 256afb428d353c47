import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, shaped } from '../../lib/shading';

/** What people leave in a yard, each in a box of 128 by 128. */

export const gnome = () =>
  shaped('M40 104Q36 118 46 120H62V104ZM66 104V120H82Q92 118 88 104Z', palette.woodDark) +
  shaped('M38 66Q64 56 90 66L94 106Q64 114 34 106Z', '#3f6aa8') +
  fill('M34 92Q64 100 94 92V99Q64 107 34 99Z', palette.woodDark) +
  fill('M58 93H70V103H58Z', palette.gold) +
  line('M38 72Q22 82 30 96M90 72Q106 82 98 96', '#3f6aa8', 11) +
  fill(oval(31, 97, 11) + oval(97, 97, 11), '#f0c49a') +
  shaped('M38 44Q34 92 64 96Q94 92 90 44Z', '#fff6e8', 0.1) +
  line('M50 66Q50 82 58 90M64 66V92M78 66Q78 82 70 90', '#d8c8c0', 2) +
  shaped('M42 40H86Q88 60 64 62Q40 60 42 40Z', '#f0c49a', 0.12) +
  fill(oval(54, 47, 5) + oval(74, 47, 5), palette.ink) +
  shaped(oval(64, 53, 13, 11), '#e89a80', 0.2) +
  shaped('M36 42Q40 10 74 2Q70 14 80 24Q90 32 92 42Q64 34 36 42Z', '#d0443f') +
  line('M44 34Q50 16 66 8', lighter('#d0443f', 0.5), 2.4, 0.6);

/** Woven from cane, and feared by every carpet. */
export const carpetBeater = (cane = '#c99450') => {
  const loops =
    'M64 74C30 76 18 44 34 26C46 14 62 26 64 42C66 26 82 14 94 26C110 44 98 76 64 74M64 74C44 62 42 36 64 20C86 36 84 62 64 74M34 26C50 2 78 2 94 26';
  return (
    line(loops, darker(cane, 0.45), 8) +
    line(loops, cane, 5.4) +
    line(loops, lighter(cane, 0.5), 1.4, 0.8) +
    shaped('M59 72H69L71 124H57Z', darker(cane, 0.12)) +
    line(
      times(8, (index) => pen`M57 ${80 + index * 5.4}l14 3`),
      darker(cane, 0.45),
      1.8,
    )
  );
};

/** A golden rooster that tells where the wind comes from. */
export const weathervane = (gold: string = palette.gold) =>
  line('M64 52V128', '#4a5560', 5) +
  line('M30 96H98', '#4a5560', 4) +
  fill('M24 96L34 90V102Z', '#4a5560') +
  lettering('N', { x: 104, y: 96, size: 15, colour: '#4a5560' }) +
  shaped(
    'M30 20C20 34 22 50 34 54L50 62Q66 68 80 58Q92 50 92 32L102 28L94 20Q92 10 84 14Q80 26 74 34Q60 44 48 34Q50 18 36 8Q40 24 34 30Q36 16 24 12Q30 22 30 20Z',
    gold,
    0.34,
  ) +
  fill('M80 14Q78 4 84 6Q86 0 90 6Q98 4 94 14Z', palette.ruby) +
  fill('M92 28Q98 36 92 40Q88 36 90 30Z', palette.ruby) +
  fill(oval(89, 20, 4), palette.ink) +
  line('M50 46Q62 54 74 44M46 40Q40 34 42 22', darker(gold, 0.4), 2.4, 0.7);

/** With this the sweep brings luck, one chimney at a time. */
export function chimneyBrush(): string {
  const rope = 'M64 62C84 74 104 64 100 46C96 26 66 24 58 40C50 58 76 70 92 56';
  const bristles = times(34, (index) => pen`M44 84l${Math.cos(index * 0.185) * 36} ${Math.sin(index * 0.185) * 36}`);
  return (
    line(rope, '#8a6a3c', 6) +
    line(rope, '#d9b67c', 3, 0.9) +
    line(bristles, '#3a3350', 2.6) +
    line(bristles, '#7a70a0', 0.9, 0.7) +
    shaped(oval(44, 84, 22), '#5a6270', 0.4) +
    shaped(oval(44, 84, 10), palette.gold, 0.4)
  );
}

/** The red enamel plate of a street corner. */
export const streetSign = () =>
  shaped('M4 40Q4 34 10 34H118Q124 34 124 40V90Q124 96 118 96H10Q4 96 4 90Z', '#c43a36', 0.12) +
  line('M9 39H119V91H9Z', '#fff6e3', 2.4) +
  lettering('Karlova', { x: 64, y: 59, size: 24, colour: '#fff6e3', maxWidth: 98 }) +
  lettering('Praha 1', { x: 64, y: 80, size: 13, colour: '#fff6e3' }) +
  fill(oval(15, 65, 4) + oval(113, 65, 4), '#7c8494');

/** A jar of fireflies, the smallest lantern of the evening. */
export const fireflies = () =>
  shaped('M40 18H88V30H40Z', '#9aa4b0') +
  blend('M36 32H92Q100 40 100 52V108Q100 120 88 120H40Q28 120 28 108V52Q28 40 36 32Z', '#a8c8d8', '#6f8fb0', 'right') +
  fill(oval(50, 64, 26) + oval(78, 84, 28) + oval(52, 100, 20) + oval(76, 52, 18), '#ffe88a', 0.45) +
  fill(oval(50, 64, 9) + oval(78, 84, 10) + oval(52, 100, 7) + oval(76, 52, 7), '#fffbd0') +
  fill(dab(52, 62, 12, 0.6, 0.3) + dab(80, 82, 12, -0.5, 0.3) + dab(54, 99, 9, 0.2, 0.3), mix(palette.woodDark, palette.ink, 0.4)) +
  line('M38 50V104', '#ffffff', 4, 0.7);
