/*
 * Builds three lists of icon functions in which a piece is known by its index, so the order of the
 * tables must hold for whoever picks from them. Colours become a tone of light, base, dark and
 * edge, shapes are given in a square of 100 units, and a builder turns both into a function that
 * returns SVG text. The gems work out their facets once from an outline, the dungeon balls come
 * twice from one table, and the bubbles do their own placing and scaling instead of using the icon
 * wrapper.
 */
import { mix } from '../../kit/colour';
import { area, line, round, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Icon, icon } from '../icons/icon';
import { type Tone, tones, vivid } from '../paint';
import { box, circle, oval, type Point, polygon, spark, starPoints } from '../shapes';

/** The pieces of match three, the dungeon and the bubble shooter. Shape or mark tells them apart, not colour alone. */

const regular = (corners: number, radius: number, turn = 0): Point[] =>
  Array.from({ length: corners }, (_, at) => {
    // Corner 0 lies straight above the middle, and as y grows downwards the others follow
    // clockwise, which cutStone needs. The turn counts in steps between corners, not in degrees.
    // With 6 corners and radius 48, corner 0 is [50, 2] and corner 1 about [91.6, 26].
    const angle = ((at + turn) / corners) * Math.PI * 2 - Math.PI / 2;
    return [50 + Math.cos(angle) * radius, 50 + Math.sin(angle) * radius];
  });

/** A cut stone: each facet takes as much light as it is turned towards the upper left. The outline runs clockwise. */
function cutStone(outline: readonly Point[], tone: Tone, { middle = [50, 50] as Point, table = 0.56, rounding = 3 } = {}): Icon {
  // Keeps the order of the corners, so inner[at] belongs to outline[at]. With table 0.58, the
  // corner [22, 9] moves to about [33.8, 26.2].
  const inner = outline.map(([x, y]): Point => [middle[0] + (x - middle[0]) * table, middle[1] + (y - middle[1]) * table]);
  const facets = outline.map((from, at) => {
    const next = (at + 1) % outline.length;
    const to = outline[next]!;
    const [across, along] = [to[0] - from[0], to[1] - from[1]];
    // On a clockwise outline a top edge gives 0.83, a left one 0.55, a right one -0.55 and a
    // bottom one -0.83; the other direction would light the stone from below. The two weights keep
    // the result between -1 and 1, fit for mixing. Neighbouring corners must differ, or this
    // divides zero by zero.
    const light = (-along * 0.55 + across * 0.83) / Math.hypot(across, along);
    const colour = light > 0 ? mix(tone.base, tone.light, light * 0.95) : mix(tone.base, tone.dark, -light);
    const facet = polygon([from, to, inner[next]!, inner[at]!]);
    // The thin line in the facet's own colour closes the hairline gaps between neighbours.
    return area(facet, colour) + line(facet, colour, 0.6);
  });
  const path = polygon(outline, rounding);
  // The edge is stroked first, so the facets cover its inner half and 4 of its 8 units stay
  // visible. They are clipped because their corners are sharp while the outline is rounded.
  return icon(
    () =>
      line(path, tone.edge, 8) +
      clipped(path, facets.join('')) +
      area(polygon(inner, 1.5), slant(mix(tone.light, '#ffffff', 0.45), tone.base, mix(tone.base, tone.dark, 0.45))) +
      line(polygon(inner, 1.5), mix(tone.light, '#ffffff', 0.5), 1.6, 'opacity="0.75"') +
      area(spark(30, 27, 11), '#ffffff', 'opacity="0.95"'),
  );
}

const bright = (colour: string, light: string, dark: string): Tone => ({
  light: vivid(light, 0.3),
  base: vivid(colour, 0.35),
  dark: vivid(dark, 0.3),
  edge: mix(dark, palette.night, 0.6),
});

/**
 * Clockwise from the tip and mirrored about x = 50. Its body lies low, so its facets shrink
 * towards [50, 60]: the tip at y = 2 moves to about 27.5.
 */
const drop: readonly Point[] = [
  [50, 2],
  [69, 25],
  [84, 48],
  [87, 67],
  [78, 85],
  [61, 95],
  [39, 95],
  [22, 85],
  [13, 67],
  [16, 48],
  [31, 25],
];

/** Ruby, sapphire, emerald, topaz and amethyst: round, drop, square, star and hexagon. */
export const gems: readonly Icon[] = [
  cutStone(regular(12, 45), bright(palette.ruby, '#ff9aa0', palette.rubyDark), { table: 0.6, rounding: 9 }),
  cutStone(drop, bright('#2f7fd0', '#a8dcff', '#1b4390'), { middle: [50, 60], rounding: 4 }),
  cutStone(
    [
      [22, 9],
      [78, 9],
      [91, 22],
      [91, 78],
      [78, 91],
      [22, 91],
      [9, 78],
      [9, 22],
    ],
    bright('#3fa85a', '#bff0a8', '#1f6a44'),
    { table: 0.58, rounding: 2 },
  ),
  cutStone(starPoints(50, 54, 51, 27), bright(palette.gold, '#fff2a8', '#c8791c'), { middle: [50, 54], table: 0.5, rounding: 4 }),
  cutStone(regular(6, 48), bright('#9350c4', '#e6bdff', '#562a86'), { table: 0.54, rounding: 3 }),
];

/** Marks as thick shapes in a square of 100 units. */
const marks = {
  flame: 'M52,17C58,33 76,42 75,62C74,77 63,85 50,85C36,85 25,76 25,61C25,50 32,44 35,34C41,39 43,44 43,49C50,41 54,31 52,17Z',
  wave: [33, 57]
    .map(
      (y) =>
        `M15,${y}C27,${y - 16} 39,${y - 16} 50,${y - 3}S73,${y + 10} 85,${y - 4}V${y + 11}C73,${y + 25} 61,${y + 25} 50,${y + 12}S27,${y - 1} 15,${y + 15}Z`,
    )
    .join(''),
  leaf: 'M22,78C18,44 38,22 80,20C82,62 62,82 34,74L24,86L18,82Z',
  sun: `${circle(50, 50, 17)}${Array.from({ length: 8 }, (_, at) => {
    const angle = (at / 8) * Math.PI * 2;
    const place = (reach: number, turn: number) => `${50 + Math.cos(angle + turn) * reach},${50 + Math.sin(angle + turn) * reach}`;
    return `M${place(22, -0.3)}L${place(38, 0)}L${place(22, 0.3)}Z`;
  }).join('')}`,
  moon: 'M60,16C38,18 24,34 24,52C24,72 40,86 60,84C70,83 78,78 82,70C62,74 48,62 48,46C48,33 53,23 60,16Z',
};

/** A ball of coloured rock with a mark carved into it. Lit, it glows along its rim and in its mark. */
const stoneBall = (tone: Tone, mark: string, lit: boolean): Icon =>
  icon(() => {
    // Starts from the length of the mark, so the plain and the lit ball of one kind ask for the
    // same grains. Changing the order of the draws below would move them.
    const chance = random(mark.length);
    const ball = circle(50, 50, 44);
    // Needs no clipping: a grain lies at most 40 from the middle and is at most 3.2 in radius,
    // which stays within the ball's 44.
    const grains = Array.from({ length: 16 }, () => {
      const [angle, far] = [chance.between(0, 6.3), chance.between(10, 40)];
      return oval(50 + Math.cos(angle) * far, 50 + Math.sin(angle) * far, chance.between(1.4, 3.2), chance.between(1, 2));
    });
    const body = lit
      ? round('#ffffff', mix(tone.light, '#ffffff', 0.25), tone.base, tone.base)
      : round(tone.light, tone.base, mix(tone.base, tone.dark, 0.6), tone.dark);
    // The ball hides the inner half of its rim. Lit, the white stroke reaches 44 + 5.5 = 49.5,
    // just inside the square, and the sun colour over it 47.25.
    return (
      (lit ? line(ball, '#ffffff', 11) + line(ball, tones.sun.base, 6.5) : line(ball, tone.edge, 6)) +
      area(ball, body) +
      area(grains.join(''), tone.edge, 'opacity="0.22"') +
      line(mark, tone.edge, 6, 'opacity="0.8"') +
      area(mark, lit ? '#ffffff' : slant('#ffffff', palette.cream, palette.paperEdge)) +
      area(oval(32, 21, 13, 6), '#ffffff', 'opacity="0.55" transform="rotate(-34 32 21)"')
    );
  });

/**
 * The index is the kind of the ball in both lists made from this table, so a ball can be lit by
 * taking the same number from the other one.
 */
const rocks: readonly (readonly [tone: Tone, mark: string])[] = [
  [tones.stone, circle(50, 50, 13)],
  [bright(palette.ruby, '#ff9f92', palette.rubyDark), marks.flame],
  [bright('#2c74c4', '#9bd6fa', '#173d80'), marks.wave],
  [bright('#4a9a4a', '#bfe590', '#1f5c3a'), marks.leaf],
  [bright('#eca52c', '#ffe48a', '#b4641a'), marks.sun],
  [bright('#8546b4', '#dcb0f6', '#4a2478'), marks.moon],
];

/** The balls of the dungeon by their kind; the first is a plain one. */
export const dungeonBalls = rocks.map(([tone, mark]) => stoneBall(tone, mark, false));
export const litDungeonBalls = rocks.map(([tone, mark]) => stoneBall(tone, mark, true));

const glass = (colour: string): Tone => ({
  light: mix(colour, '#ffffff', 0.6),
  base: vivid(colour, 0.25),
  dark: mix(vivid(colour, 0.3), palette.night, 0.3),
  edge: mix(colour, palette.night, 0.62),
});

/** Small enough to be read at 32 pixels: one thick mark in each bubble. */
const bubbleMarks: readonly (readonly [colour: string, mark: string])[] = [
  ['#d8304a', `${circle(50, 54, 24)}${circle(50, 54, 12)}`],
  ['#f08226', polygon('50,30 72,70 28,70', 4)],
  ['#f7d23e', polygon(starPoints(50, 54, 26, 12), 2)],
  ['#3d9a45', box(31, 36, 38, 38, 4)],
  ['#5cc3ee', box(26, 45, 48, 14, 5)],
  ['#7a46b8', polygon('43,28 57,28 57,45 74,45 74,59 57,59 57,76 43,76 43,59 26,59 26,45 43,45', 3)],
  ['#f38fb8', 'M50,76C22,58 24,36 38,34C45,33 49,38 50,42C51,38 55,33 62,34C76,36 78,58 50,76Z'],
  ['#a9a6b4', circle(50, 54, 16)],
];

/** A bubble fills its square to the edge, since the game counts on its size. */
export const bubbles: readonly Icon[] = bubbleMarks.map(([colour, mark]) => ({ x, y, size }) => {
  const tone = glass(colour);
  // White would hardly show on these three. They are matched by their exact text, so a colour
  // changed in the table must be changed here as well.
  const isLight = colour === '#f7d23e' || colour === '#5cc3ee' || colour === '#f38fb8';
  // At size 32 the disc has a radius of 49.5 × 0.32 = 15.84, so neighbours set 32 apart all but
  // touch. The even-odd rule makes a ring of the first mark, whose inner circle would otherwise be
  // filled.
  return (
    `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 100})">` +
    area(circle(50, 50, 49.5), tone.edge) +
    area(circle(50, 50, 44.5), round(tone.light, tone.base, tone.base, tone.dark)) +
    area(mark, isLight ? tone.edge : '#ffffff', `fill-rule="evenodd" opacity="${isLight ? 0.78 : 0.88}"`) +
    area(oval(31, 20, 13, 6.5), '#ffffff', 'opacity="0.85" transform="rotate(-36 31 20)"') +
    '</g>'
  );
});
