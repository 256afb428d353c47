/*
 * Draws small household things, each function returning one string of vector shapes that can be
 * placed anywhere. There is no depth in them: what comes later in a sum covers what comes before,
 * so the order of the parts decides what is in front. Form comes from shaded, which blends a
 * lighter into a darker tone of one colour, and from thin light and dark lines on top. Several
 * take their main colour as an argument and derive the other tones of that material from it.
 */
import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { postcard } from '../../lib/postcards';
import { blend } from '../../lib/shading';

/** What people leave in a stairwell, each in a box of 128 by 128. */
const shaded = (path: string, colour: string, depth = 0.3) => blend(path, lighter(colour, depth), darker(colour, depth), 'right');

/** "Wonderful weather!", it says, under a stamp and a postmark from Prague. */
export function rivieraPostcard(): string {
  const ink = '#3b3550';
  // Six short strokes along the top edge and six along the bottom, at x from -12.5 to 12.5, stand
  // for the perforation.
  const teeth = times(6, (index) => pen`M${-12.5 + index * 5} -17v2.500M${-12.5 + index * 5} 14.500v2.500`);
  // Drawn around its own middle, so that it can be moved and turned as one piece. The rings of the
  // postmark centre on x = -16, just outside the left edge at -15, and their ink therefore runs
  // over both stamp and card.
  const stamp =
    fill('M-15 -17H15V17H-15Z', '#fff4dc') +
    line(teeth, darker('#fff4dc', 0.35), 1.6) +
    fill('M-12 -14H12V14H-12Z', palette.ruby) +
    fill('M-8 10V-1L-5.500 -8L-3 -1V3H-1V-3L1.500 -11L4 -3V3H5V0L6.500 -6L8 0V10Z', '#ffe9d8') +
    line(oval(-16, 8, 26) + oval(-16, 8, 19), ink, 1.3, 0.9) +
    lettering('PRAHA', { x: -16, y: 8, size: 7, colour: ink, maxWidth: 17 }) +
    line('M-2 3q5 -3 10 0t10 0M-1 8q5 -3 10 0t10 0M-2 13q5 -3 10 0t10 0', ink, 1.2, 0.85);
  return postcard('Riviera') + placed(stamp, 104, 40, 5);
}

/** The iron crank that brings a stranded lift to the next floor, its grip worn by a hundred rescues. */
export function liftCrank(): string {
  const [steel, wood] = ['#7d8794', '#a8562e'];
  // The joints are hidden by order: the round hub covers the lower end of the arm, and the gold
  // collar its upper end. The collar stops at x = 84, exactly where the wooden grip begins, so
  // moving one means moving the other.
  return (
    blend('M2 96Q2 92 6 92H48V114H6Q2 114 2 110Z', lighter(steel, 0.45), darker(steel, 0.4)) +
    fill('M2 96L14 92V114L2 110Z', darker(steel, 0.5)) +
    line('M16 97H44', '#ffffff', 2, 0.7) +
    line('M22 92V114M30 92V114', darker(steel, 0.45), 1.6, 0.8) +
    shaded('M36 92L66 18L88 24L60 106Q54 118 42 114Q34 108 36 92Z', steel, 0.4) +
    line('M42 94L70 25', '#ffffff', 2.6, 0.6) +
    line('M56 106L82 30', darker(steel, 0.45), 1.8, 0.8) +
    shaded(oval(49, 103, 18), lighter(steel, 0.1), 0.4) +
    fill(oval(49, 103, 8), darker(steel, 0.55)) +
    blend('M72 12H84V34H72Z', lighter(palette.gold, 0.5), darker(palette.gold, 0.35)) +
    blend('M84 12Q104 4 120 10Q127 12 127 23Q127 34 120 36Q104 42 84 34Z', lighter(wood, 0.4), darker(wood, 0.42)) +
    line('M92 10.500Q95 23 92 36M112 8.500Q115 23 112 38', darker(wood, 0.5), 1.8, 0.8) +
    line('M90 15Q106 10 120 15', lighter(wood, 0.75), 2.6, 0.8) +
    line('M78 13V33', darker(palette.gold, 0.4), 1.4)
  );
}

/** A deep old pram with a hood that has seen three generations. */
export function pram(colour = mix(palette.tealDark, '#2d4a80', 0.5)): string {
  // The size is a diameter, and the hub is always at height 106. With 42 the inner ring measures
  // 38, and the eight spokes reach 19 from the hub to meet it. The gold cap goes last to hide
  // where they cross.
  const wheel = (x: number, size: number) =>
    line(oval(x, 106, size), '#3b3348', 4.6) +
    line(oval(x, 106, size - 4), palette.stone, 1.6) +
    line(
      times(8, (spoke) => {
        const angle = (spoke / 8) * Math.PI * 2;
        return pen`M${x} 106L${x + (Math.cos(angle) * (size - 4)) / 2} ${106 + (Math.sin(angle) * (size - 4)) / 2}`;
      }),
      palette.stone,
      1.3,
    ) +
    fill(oval(x, 106, 6), palette.gold);
  // All folds start at the hinge at (66, 54) and fan out between the front edge of the hood and
  // its back. A share of 0.22 ends near (33, 23), close to the front; 0.68 ends near (20, 39),
  // further back.
  const folds = [0.22, 0.45, 0.68]
    .map((share) => pen`M66 54Q${44 - share * 34} ${44 - share * 10} ${40 - share * 30} ${16 + share * 34}`)
    .join('');
  // The springs lie beneath the wheels, and the body covers the upper ends of the springs. The
  // cushion comes before the hood, which overlaps it at the hinge. The handle is last.
  return (
    line('M26 84Q64 98 100 84M34 106L52 84M94 106L76 84', palette.stoneDark, 4) +
    wheel(32, 42) +
    wheel(96, 42) +
    shaded('M8 52H112Q112 78 92 86H34Q12 80 8 52Z', colour) +
    line('M14 62Q60 70 110 60', palette.goldLight, 2) +
    line('M20 74Q60 82 102 73', darker(colour, 0.4), 1.4, 0.7) +
    fill('M62 54Q84 40 110 50L112 56H62Z', palette.cream) +
    line('M70 50q4 4 8 0t8 0t8 0t8 0', mix(palette.ruby, palette.cream, 0.5), 2) +
    shaded('M66 54L40 14C14 12 2 34 8 54Z', lighter(colour, 0.06)) +
    line(folds, darker(colour, 0.45), 2, 0.8) +
    line('M66 54L40 14', palette.cream, 3) +
    line('M110 56Q124 46 122 28Q120 22 113 24', palette.stoneDark, 4.4) +
    line('M122 34V26', palette.woodLight, 6)
  );
}

/** A beater of wicker, for carpets that hang over the rail in the courtyard. */
export const rugBeater = (colour = '#d9a55e') => {
  const knot =
    'M64 74C30 66 22 40 34 24C46 8 66 22 64 40C62 22 82 8 94 24C106 40 98 66 64 74M64 74C48 52 44 26 64 10C84 26 80 52 64 74M34 52C50 40 78 40 94 52';
  // The same path is stroked three times, each narrower. The dark 7.5 shows 1.25 on either side of
  // the 5 in the main colour, and the light line runs down the middle like a round cane. The
  // handle then covers the point at (64, 74) where the strands meet.
  return (
    line(knot, darker(colour, 0.45), 7.5) +
    line(knot, colour, 5) +
    line(knot, lighter(colour, 0.5), 1.3, 0.8) +
    shaded('M60 72H68L70 128H58Z', colour) +
    line(
      times(9, (index) => `M59 ${78 + index * 5.6}l10 3`),
      darker(colour, 0.45),
      1.6,
      0.8,
    )
  );
};

/** A net full of oranges: it fits into every pocket, and everything fits into it. */
export function stringBag(): string {
  const bag = 'M34 48C18 74 16 108 36 120Q64 130 92 120C112 108 110 74 94 48Z';
  // Later oranges lie in front of earlier ones, so the single one at the top overlaps the pair
  // below it. TypeScript sees plain lists of numbers here, not pairs, hence the exclamation marks;
  // every entry needs both numbers.
  const fruit = [
    [42, 104],
    [66, 110],
    [88, 100],
    [52, 82],
    [76, 84],
    [64, 62],
  ]
    .map(([x, y]) => shaded(oval(x!, y!, 30), '#f0922e', 0.3) + fill(oval(x! - 5, y! - 6, 6, 4), '#ffe2a8', 0.8))
    .join('');
  // Each index gives two lines that lean 70 to the right and to the left between heights 128 and
  // 40. Together they make the diamonds. They run well beyond the bag, from -36 to 194, so that
  // the mesh reaches its sides.
  const net = times(9, (index) => pen`M${index * 20 - 36} 128L${index * 20 + 34} 40M${index * 20 - 36} 40L${index * 20 + 34} 128`);
  const string = '#f4ecd8';
  // Fruit and net are cut to the outline of the bag, and that outline is drawn afterwards, over
  // the cut ends. The handles come first and pass behind the rim.
  return (
    line('M40 52C34 12 60 4 64 4S94 12 88 52', darker(string, 0.35), 4.6) +
    line('M40 52C34 12 60 4 64 4S94 12 88 52', string, 3) +
    clipped(bag, fruit + line(net, darker('#3f8a86', 0.1), 2.2) + line(net, '#8fd0c4', 1)) +
    line(bag, '#4f9a94', 2.4) +
    line('M34 48Q64 58 94 48', string, 4)
  );
}

/** A milk can of tin with its lid on a chain. */
export const milkCan = (colour = '#a9b4bd') =>
  line('M36 38C10 -4 118 -4 92 38', darker(colour, 0.45), 4.6) +
  shaded('M30 56Q28 46 44 40V28H84V40Q100 46 98 56L102 118Q64 130 26 118Z', colour, 0.42) +
  shaded('M38 20H90L86 32H42Z', lighter(colour, 0.1), 0.4) +
  shaded(oval(64, 18, 22, 10), colour, 0.4) +
  line('M31 62Q64 72 97 62M28 108Q64 120 100 108', darker(colour, 0.3), 2.6) +
  line('M40 60L37 108', '#ffffff', 5, 0.75) +
  fill('M50 74H78V96H50Z', palette.cream) +
  line('M54 81h20M54 88h13', '#3d5a94', 2.4);

/** Coal for the stove, and the shovel in it. */
export function coalScuttle(colour = '#4d4a62'): string {
  // A fixed seed keeps the heap the same at every redraw. Each lump takes its x, its y and then
  // its colour, so another draw in between would change all that follow.
  const chance = random(3);
  const coals = times(16, (index) => {
    // Two rows of eight: indices 0 to 7 lie around height 50, and 8 to 15 nine pixels higher,
    // painted over the first. Index 11, for example, is at (54.8, 41) before it is shifted by up
    // to 3 across and 4 up or down.
    const [x, y] = [26 + (index % 8) * 9.6 + chance.between(-3, 3), 50 - Math.floor(index / 8) * 9 + chance.between(-4, 4)];
    return (
      fill(
        pen`M${x - 9} ${y + 5}L${x - 6} ${y - 6}L${x + 4} ${y - 8}L${x + 10} ${y}L${x + 5} ${y + 8}Z`,
        chance.pick(['#2d2638', '#3c3448', '#241d30']),
      ) + line(pen`M${x - 6} ${y - 6}L${x + 4} ${y - 8}`, '#a79fc0', 1.6, 0.8)
    );
  });
  // The shovel is drawn with the foot of its shaft at (0, 0), which lands at (82, 44) among the
  // coals. They come after it and bury that end, and the front of the scuttle then hides the
  // undersides of the lower lumps.
  return (
    line('M22 48C26 -6 104 -6 106 44', '#8a8794', 4.4) +
    placed(shaded('M-4 -48H4V0H-4Z', palette.woodLight) + shaded('M-10 -58H10V-46H-10Z', palette.wood), 82, 44, 28) +
    coals +
    shaded('M4 44Q60 66 114 40L98 116Q62 126 30 116Z', colour, 0.34) +
    line('M6 46Q60 68 112 42', lighter(colour, 0.5), 3) +
    line('M28 106Q62 116 100 106', lighter(colour, 0.2), 2.4) +
    fill(dab(40, 84, 44, 1.45, 0.09), '#ffffff', 0.35)
  );
}
