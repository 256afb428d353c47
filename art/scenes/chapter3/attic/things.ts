import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { box, dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, shaped } from '../../lib/shading';

/** What lies about at a wardrobe mistress's, each in a box of 128 by 128. */

/** A jester on strings, as they hang in every toy shop of the old town. */
export function marionette(): string {
  const [red, blue, wood] = ['#d0443f', '#3f6aa8', '#e8b78a'];
  const limb = (path: string, colour: string) => line(path, darker(colour, 0.4), 11) + line(path, colour, 8);
  return (
    line('M40 8L34 72M88 8L96 66M64 8V34M52 8L50 112M76 8L80 112', '#fff3cf', 1.2, 0.9) +
    shaped('M30 4H98V10H30ZM60 -4H68V18H60Z', palette.wood) +
    limb('M54 92L50 112', blue) +
    limb('M74 92L80 112', red) +
    shaped('M40 116Q42 108 52 109L58 118Q48 122 40 116Z', palette.goldDark) +
    shaped('M90 116Q88 108 78 109L72 118Q82 122 90 116Z', palette.goldDark) +
    limb('M50 66L34 74', red) +
    limb('M78 66L96 68', blue) +
    fill(oval(31, 75, 9) + oval(99, 68, 9), wood) +
    shaped('M46 60Q64 54 82 60L86 96Q64 104 42 96Z', red, 0.2) +
    fill('M64 57Q76 57 82 60L86 96Q76 100 64 100Z', blue) +
    fill(
      times(6, (index) => pen`M${44 + index * 7} 96l3.500 9l3.500 -9Z`),
      palette.gold,
    ) +
    fill(oval(64, 72, 5) + oval(64, 84, 5), palette.gold) +
    fill(
      times(7, (index) => dab(47 + index * 5.7, 60, 11, 1.57, 0.4)),
      '#fff6e3',
    ) +
    shaped(oval(64, 44, 25, 27), wood, 0.16) +
    shaped('M50 40C48 22 38 20 28 32C30 14 52 8 64 26C76 8 98 14 100 32C90 20 80 22 78 40Q64 32 50 40Z', red, 0.2) +
    fill('M64 26C76 8 98 14 100 32C90 20 80 22 78 40Q70 36 64 36Z', blue) +
    fill(oval(28, 34, 7) + oval(100, 34, 7), palette.gold) +
    fill(oval(58, 44, 4) + oval(70, 44, 4), palette.ink) +
    fill(oval(55, 50, 5, 4) + oval(73, 50, 5, 4), '#e8706a', 0.8) +
    fill('M63 46L69 50L63 51Z', darker(wood, 0.3)) +
    line('M57 53Q64 59 71 53', palette.rubyDark, 2)
  );
}

/** An old mill for coffee, held between the knees. */
export const coffeeMill = (colour = mix(palette.wood, palette.goldDark, 0.25)) =>
  line('M64 34L64 20Q84 10 104 22', '#4a5560', 5) +
  shaped(oval(106, 20, 15, 17), palette.rubyDark) +
  shaped('M36 50Q38 26 64 26Q90 26 92 50Z', palette.gold, 0.4) +
  line('M42 46Q46 32 62 30', '#fff6d8', 3, 0.7) +
  shaped('M24 50H104L100 58H28Z', darker(colour, 0.1)) +
  shaped('M30 58H98V106H30Z', colour) +
  line('M34 66H94M34 100H94', darker(colour, 0.35), 1.4, 0.6) +
  shaped('M42 74H86V98H42Z', lighter(colour, 0.14), 0.16) +
  line('M42 74H86V98H42Z', darker(colour, 0.5), 1.8) +
  fill(oval(64, 86, 9), palette.gold) +
  fill(
    times(7, (bean) => oval(54 + (bean % 4) * 7, 38 + Math.floor(bean / 4) * 5, 7, 5)),
    '#5a3320',
  ) +
  shaped('M22 106H106L110 116H18Z', darker(colour, 0.15));

export const rollingPin = (colour: string = palette.woodLight) =>
  placed(
    shaped('M-62 -5Q-62 -8 -56 -8H-38V8H-56Q-62 8 -62 5Z', darker(colour, 0.28)) +
      shaped('M62 -5Q62 -8 56 -8H38V8H56Q62 8 62 5Z', darker(colour, 0.28)) +
      blend('M-40 -15H40Q44 0 40 15H-40Q-44 0 -40 -15Z', lighter(colour, 0.45), darker(colour, 0.25)) +
      line('M-32 -7H20M-20 4H34M-36 9H4', darker(colour, 0.3), 1.4, 0.5) +
      fill(dab(-10, -9, 40, 0, 0.08) + dab(22, 10, 24, 0, 0.1), '#ffffff', 0.8),
    64,
    64,
    -32,
  );

/** A rubber bottle in a knitted coat. */
export function hotWaterBottle(colour = '#d98a4a'): string {
  const coat = 'M34 36Q26 40 26 54V102Q26 120 44 120H84Q102 120 102 102V54Q102 40 94 36Q64 28 34 36Z';
  const knit = times(80, (index) => {
    const [x, y] = [30 + (index % 10) * 7.6, 42 + Math.floor(index / 10) * 10];
    return pen`M${x} ${y}l3.400 5l3.400 -5`;
  });
  return (
    shaped('M50 14H78V36H50Z', '#b8433f') +
    shaped('M54 4H74V16H54Z', '#4a5560') +
    blend(coat, lighter(colour, 0.3), darker(colour, 0.22), 'right') +
    clipped(coat, line(knit, lighter(colour, 0.5), 2, 0.6) + fill('M20 66H108V76H20ZM20 84H108V88H20Z', palette.cream, 0.9)) +
    line('M44 32Q64 42 84 32', palette.cream, 5) +
    fill(oval(48, 44, 12) + oval(80, 44, 12), palette.ruby)
  );
}

/** The wooden soldier who waits for Christmas. */
export const nutcracker = () =>
  shaped('M44 96H60V116H44ZM68 96H84V116H68Z', '#34405c') +
  shaped('M34 112H62V122H34ZM66 112H94V122H66Z', palette.ink) +
  shaped('M40 62H88V98H40Z', '#c8403f') +
  fill('M60 62H68V98H60Z', '#fff6e3') +
  line('M44 68H58M44 76H58M44 84H58M70 68H84M70 76H84M70 84H84', palette.gold, 2.6) +
  fill('M40 90H88V95H40Z', palette.ink) +
  line('M36 66V88M92 66V88', '#a8302f', 10) +
  fill(oval(36, 92, 10) + oval(92, 92, 10), '#f0c49a') +
  fill('M28 60H46V66H28ZM82 60H100V66H82Z', palette.gold) +
  shaped('M44 30H84V60H44Z', '#f0c49a', 0.14) +
  fill('M46 46H82V58Q64 66 46 58Z', '#ffffff') +
  fill('M54 46H74V55H54Z', '#fff6e3') +
  line('M54 46H74V55H54ZM59 46V55M64 46V55M69 46V55', palette.ink, 1.4) +
  fill(oval(54, 37, 6) + oval(74, 37, 6), palette.ink) +
  line('M48 43Q56 40 64 44Q72 40 80 43', palette.ink, 3.4) +
  fill(oval(48, 43, 6) + oval(80, 43, 6), '#f08a80', 0.8) +
  shaped('M42 4H86L84 32H44Z', '#34405c') +
  fill('M42 26H86V32H42Z', palette.gold) +
  shaped('M58 10L64 4L70 10L64 24Z', palette.gold) +
  fill(dab(64, -2, 18, 1.57, 0.5), '#ffffff');

/** A tram of the city, made of tin. */
export function tinTram(): string {
  const [red, cream] = ['#c43a36', '#fff0d0'];
  const panes = times(4, (index) => pen`M${24 + index * 21} 48h16v20h-16Z`);
  return (
    line('M44 30L64 8L84 30M52 8H76', '#4a5560', 3) +
    shaped('M16 34Q18 28 28 28H100Q110 28 112 34V40H16Z', '#8a929c') +
    shaped('M12 40H116V72H12Z', cream, 0.12) +
    fill(panes, '#5f86a8') +
    fill(
      times(4, (index) => pen`M${26 + index * 21} 66l8 -16h4l-8 16Z`),
      '#ffffff',
      0.5,
    ) +
    shaped('M10 72H118L116 98H12Z', red, 0.2) +
    line('M12 78H116', palette.gold, 2) +
    shaped(oval(64, 87, 17), cream, 0.1) +
    fill('M62 81h4v12h-4ZM60 83l4 -3v3Z', red) +
    fill(oval(18, 86, 9) + oval(110, 86, 9), palette.goldLight) +
    fill('M18 98H110V104H18Z', palette.ink) +
    [36, 56, 74, 94].map((x) => shaped(oval(x, 106, 17), '#4a5560') + fill(oval(x, 106, 6), '#c9ced4')).join('')
  );
}

export const thimble = () =>
  shaped('M36 104Q34 40 46 24Q64 8 82 24Q94 40 92 104Z', '#c3c8d4', 0.45) +
  fill(
    times(40, (index) => oval(44 + (index % 8) * 5.8 + (Math.floor(index / 8) % 2) * 2.9, 34 + Math.floor(index / 8) * 10, 3.4)),
    '#6d7488',
  ) +
  shaped('M30 98H98Q102 106 98 114H30Q26 106 30 98Z', palette.gold, 0.4);

/** A dressmaker's measure, half unrolled. */
export function tapeMeasure(colour: string = palette.gold): string {
  const ribbon = 'M72 86Q100 94 96 110T60 112T24 118';
  const marks = times(12, (index) => pen`M${30 + index * 6} ${106 + Math.sin(index) * 2}v6`);
  return (
    line(ribbon, darker(colour, 0.35), 15) +
    line(ribbon, lighter(colour, 0.2), 12) +
    line(marks, palette.ink, 1.6) +
    shaped(oval(60, 54, 86), colour) +
    line(oval(60, 54, 68) + oval(60, 54, 52) + oval(60, 54, 36), darker(colour, 0.4), 2.6, 0.8) +
    line(
      times(
        20,
        (index) =>
          pen`M${60 + Math.cos(index * 0.314) * 42} ${54 + Math.sin(index * 0.314) * 42}L${60 + Math.cos(index * 0.314) * 36} ${54 + Math.sin(index * 0.314) * 36}`,
      ),
      palette.ink,
      1.8,
    ) +
    shaped(oval(60, 54, 20), '#c43a36')
  );
}

/** A heart of gingerbread with sugar writing, from the Christmas market of many years ago. */
export const gingerbread = () =>
  line('M40 26Q64 -14 88 26', palette.ruby, 4) +
  shaped('M64 116C22 86 4 62 10 40C16 18 48 14 64 38C80 14 112 18 118 40C124 62 106 86 64 116Z', '#a8622f', 0.22) +
  line('M64 106C28 80 14 60 18 42C24 26 48 24 64 48C80 24 104 26 110 42C114 60 100 80 64 106Z', '#fff6e3', 4) +
  fill(
    times(5, (petal) => dab(64 + Math.cos(petal * 1.257) * 9, 66 + Math.sin(petal * 1.257) * 9, 17, petal * 1.257, 0.5)),
    '#f08a94',
  ) +
  fill(oval(64, 66, 8), palette.gold) +
  line('M34 56q5 -6 10 0t10 0M74 56q5 -6 10 0t10 0M50 86q7 6 14 0t14 0', '#fff6e3', 3);

/** The clay man whom a rabbi of this city once brought to life. */
export const golem = (clay = '#a9744f') =>
  shaped('M38 88H60V118H34ZM68 88H90L94 118H68Z', darker(clay, 0.1)) +
  shaped('M34 44Q64 34 94 44L98 92Q64 102 30 92Z', clay) +
  shaped('M32 46Q14 50 14 76L18 96Q28 100 32 92L30 74L40 60Z', clay) +
  shaped('M96 46Q114 50 114 76L110 96Q100 100 96 92L98 74L88 60Z', clay) +
  shaped('M42 14Q64 2 86 14L90 42Q64 54 38 42Z', lighter(clay, 0.08)) +
  fill('M48 26H60V33H48ZM68 26H80V33H68Z', '#ffe08a') +
  line('M52 41H76', darker(clay, 0.6), 3.4) +
  fill('M56 10H72V19H56Z', '#fff6e3') +
  line('M59 13H69M59 16H67', palette.ink, 1.2) +
  line('M40 62Q52 70 62 64M70 82Q80 86 90 80M44 106L54 104', darker(clay, 0.4), 2.2, 0.7) +
  fill(dab(50, 54, 22, -0.2, 0.12), lighter(clay, 0.5), 0.5);

/** A tin star that cuts cookies. */
export function cookieCutter(): string {
  const corners = (size: number, middleY: number) =>
    Array.from({ length: 10 }, (_, corner) => {
      const [angle, reach] = [(corner / 10) * Math.PI * 2 - Math.PI / 2, corner % 2 ? size * 0.52 : size];
      return pen`${64 + Math.cos(angle) * reach} ${middleY + Math.sin(angle) * reach}`;
    }).join('L');
  return (
    line(`M${corners(50, 70)}Z`, '#7c8494', 9) +
    line(`M${corners(50, 64)}Z`, '#dfe4ec', 6) +
    line(`M${corners(50, 62)}Z`, '#ffffff', 1.6) +
    line('M40 78Q64 40 88 78', '#aab2c0', 8)
  );
}

/** A fan of pins: what holds a costume together until the premiere. */
export const zipper = (colour = '#4f7aa0') =>
  shaped('M44 4H60V124H44ZM68 4H84V124H68Z', colour, 0.16) +
  line(
    times(20, (index) => pen`M58 ${8 + index * 5.8}h8M62 ${10.9 + index * 5.8}h8`),
    palette.gold,
    2.6,
  ) +
  shaped('M54 40H74L78 60H50Z', '#c9ced8', 0.4) +
  shaped('M58 58H70L73 84Q64 90 55 84Z', '#c9ced8', 0.4) +
  fill(box({ x: 61, y: 66, width: 6, height: 11 }), '#5a6172');
