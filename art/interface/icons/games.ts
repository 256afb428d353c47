/*
 * Builds SVG markup as plain strings: game pieces made from a motif or a tone, a wheel of fortune,
 * a striped frame and small scenes that explain a game. A piece is a function that is called with
 * its place and size, and a scene joins a board, pieces and a pointing hand. Strings are joined in
 * painting order, so whatever comes later covers what came before. The scenes take a width and a
 * height, but the grids in them sit at fixed coordinates that fit 380 x 210.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, line, round, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { id } from '../../kit/svg';
import { goldLine, paper, planks, sunken } from '../materials';
import { lifted, solid, type Tone, tones } from '../paint';
import { object } from '../picture';
import { box, circle, oval, polygon } from '../shapes';
import { butterfly, coin, energy, heart, ruby, star } from './goods';
import { hand } from './hand';
import { type Icon, icon } from './icon';
import { surpriseBox } from './presents';

/** The pieces of the fun house's games, and pictures that show in one glance how a game is played. */

const ivory: Tone = { light: '#ffffff', base: palette.cream, dark: palette.paperEdge, edge: palette.wood };

/** A glossy ball. */
export const marble = (tone: Tone) =>
  icon(
    () =>
      line(circle(50, 50, 46), tone.edge, 6) +
      area(circle(50, 50, 46), round(mix(tone.light, '#ffffff', 0.4), tone.base, tone.dark)) +
      area(oval(35, 28, 15, 9), '#ffffff', 'opacity="0.75" transform="rotate(-32 35 28)"') +
      area(oval(62, 80, 18, 6), tone.light, 'opacity="0.45"'),
  );

/** A thick ivory tile. */
export const tileOf = (motif: Icon, lit = false) =>
  icon(
    () =>
      (lit ? line(box(12, 0, 76, 98, 10), tones.sun.base, 13, 'opacity="0.8"') : '') +
      solid(box(14, 8, 76, 92, 9), tones.teal, { edge: 2.6, depth: 4 }) +
      solid(box(10, 0, 76, 92, 9), ivory, { edge: 2.6, depth: 5 }) +
      motif({ x: 48, y: 46, size: 58 }),
  );

/** A playing card, open with a motif or closed with its back. */
export const cardOf = (motif?: Icon) =>
  icon(() =>
    motif
      ? solid(box(14, 0, 72, 98, 10), ivory, { edge: 3, depth: 4 }) +
        line(box(21, 7, 58, 84, 6), tones.gold.dark, 1.6) +
        motif({ x: 50, y: 49, size: 52 })
      : solid(box(14, 0, 72, 98, 10), tones.violet, { edge: 3, depth: 6 }) +
        line(box(22, 8, 56, 82, 6), tones.sun.base, 2.4) +
        butterfly({ x: 50, y: 49, size: 46 }),
  );

const board = (width: number, height: number) => {
  // At 380 x 210 the frame runs from 6 to 374 across and from 5 to 201 down, and the field lies 12
  // inside it on all four sides. Change both boxes together to keep the wooden rim even.
  const frame = box(6, 5, width - 12, height - 14, 20);
  const field = box(18, 17, width - 36, height - 38, 12);
  return (
    lifted(area(frame, tones.oak.edge), 4) + planks(frame, 'right', tones.oak) + paper(field) + sunken(field, 6, 0.6) + goldLine(field, 3)
  );
};

/**
 * Centred on x and y, like the pieces drawn on top, so one grid position serves both. Size must
 * stay below the grid step to leave a gap: 46 in a step of 50 leaves 4.
 */
const cell = (x: number, y: number, size: number, lit = false) =>
  area(box(x - size / 2, y - size / 2, size, size, 9), lit ? tones.sun.light : palette.paperEdge, `opacity="${lit ? 0.95 : 0.7}"`);

/**
 * The point is the spot to tap. The finger points to the upper left, so the hand itself is placed
 * to the lower right of that spot.
 */
const pointing = (x: number, y: number) => lifted(hand({ x: x + 26, y: y + 32, size: 72 }), 3);

/** The wheel of fortune: twelve sectors with prizes, the pointer above. */
export function wheel(x: number, y: number, radius: number): string {
  // Tones and prizes are both picked with at % 6, so each list needs six entries, and every pair
  // of tone and prize comes back on the opposite side of the wheel.
  const sectors = [tones.ruby, tones.sun, tones.teal, tones.violet, tones.leaf, tones.blue];
  const prizes = [coin, ruby, energy, surpriseBox, heart, star];
  const parts = Array.from({ length: 12 }, (_, at) => {
    // Half a step either way centres a sector on its index, and the quarter turn puts index 0 at
    // the top: it runs from -105 to -75 degrees. Its middle is -90, so its prize gets a rotation
    // of 0 and stands upright, while index 3 is turned by 90.
    const [from, to] = [at - 0.5, at + 0.5].map((place) => (place / 12) * Math.PI * 2 - Math.PI / 2) as [number, number];
    const edge = (angle: number) => `${x + Math.cos(angle) * radius},${y + Math.sin(angle) * radius}`;
    const tone = sectors[at % 6]!;
    const middle = (from + to) / 2;
    return (
      area(`M${x},${y}L${edge(from)}A${radius},${radius} 0 0 1 ${edge(to)}Z`, slant(tone.light, tone.base)) +
      prizes[at % 6]!({
        x: x + Math.cos(middle) * radius * 0.7,
        y: y + Math.sin(middle) * radius * 0.7,
        size: radius * 0.3,
        rotation: (middle * 180) / Math.PI + 90,
      })
    );
  });
  // The bulbs sit 15 degrees apart, so they fall alternately on the middle of a sector and on a
  // border between two sectors.
  const bulbs = Array.from({ length: 24 }, (_, at) =>
    circle(x + Math.cos((at / 12) * Math.PI) * radius * 1.03, y + Math.sin((at / 12) * Math.PI) * radius * 1.03, radius * 0.032),
  ).join('');
  // The red rim reaches from 0.97 to 1.09 of the radius and hides the ragged ends of the sectors;
  // the wider gold stroke below shows outside it. The pointer comes last, since its tip reaches
  // over the rim to 0.82.
  return (
    lifted(line(circle(x, y, radius * 1.03), tones.gold.edge, radius * 0.16), 4) +
    parts.join('') +
    line(circle(x, y, radius * 1.03), slant(tones.ruby.light, tones.ruby.base, tones.ruby.dark), radius * 0.12) +
    area(bulbs, tones.sun.light) +
    solid(circle(x, y, radius * 0.17), tones.gold, { edge: 3, depth: 5 }) +
    lifted(
      solid(
        polygon(`${x - radius * 0.13},${y - radius * 1.16} ${x + radius * 0.13},${y - radius * 1.16} ${x},${y - radius * 0.82}`, 3),
        tones.sun,
        { edge: 3, depth: 4 },
      ),
      3,
    )
  );
}

/**
 * The first motif marks the matching pair in the mahjong scene and the second one the open pair in
 * the memory scene, so the order matters.
 */
const motifs = [object('tulip'), object('sun'), object('teapot'), object('key'), object('bird')] as const;

/**
 * Walks row by row and passes the centre of each place; left and top are the centre of the first
 * one. With 5 columns, index 7 becomes column 2, row 1. Later places paint over earlier ones.
 */
const grid = (
  columns: number,
  rows: number,
  left: number,
  top: number,
  step: number,
  draw: (column: number, row: number, x: number, y: number) => string,
) =>
  Array.from({ length: columns * rows }, (_, at) =>
    draw(at % columns, Math.floor(at / columns), left + (at % columns) * step, top + Math.floor(at / columns) * step),
  ).join('');

/** How each game is played, in pictures of 380 x 210. */
export const howTo = {
  spinTheWheel: (width: number, height: number) =>
    board(width, height) + wheel(width / 2, height / 2 + 5, 78) + pointing(width / 2 + 44, height / 2 + 8),

  mahjong: (width: number, height: number) =>
    board(width, height) +
    grid(5, 2, 64, 62, 63, (column, row, x, y) => {
      // The lit pair lies at 127,62 and 253,139, and the hand points at the second. The other
      // tiles start from motif 1, so the motif of the pair appears nowhere else.
      const lit = (column === 1 && row === 0) || (column === 3 && row === 1);
      return tileOf(lit ? motifs[0] : motifs[1 + ((column + row * 2) % 4)]!, lit)({ x, y: y + row * 14, size: 70 });
    }) +
    pointing(254, 140),

  matchThree: (width: number, height: number) => {
    const pieces = [ruby, butterfly, star, heart, coin];
    return (
      board(width, height) +
      grid(6, 3, 64, 50, 50, (column, row, x, y) => {
        // Two rubies lie at 114,100 and 164,100, the third at 214,150. The arrow moves it up into
        // column 3 of their row, which makes three in a line. The formula for the other pieces
        // skips the ruby and gives different pieces to direct neighbours.
        const same = (row === 1 && column >= 1 && column <= 2) || (row === 2 && column === 3);
        const piece = same ? pieces[0]! : pieces[1 + ((column * 2 + row) % 4)]!;
        return cell(x, y, 46, same) + piece({ x, y, size: 36 });
      }) +
      line('M214,142V112', tones.leaf.edge, 12) +
      line('M214,142V112', tones.leaf.base, 7) +
      pointing(214, 150)
    );
  },

  bubbleShooter: (width: number, height: number) => {
    const colours = [tones.ruby, tones.sun, tones.teal, tones.blue];
    const bubbles = grid(8, 2, 55, 42, 38, (column, row, x, y) => {
      // Two rubies in the upper row and three in the lower form the group to hit. The lower row is
      // shifted by half a step of 19 and raised by 4, so the balls nest.
      const same = column >= 3 && column <= 4 + row;
      return marble(same ? tones.ruby : colours[1 + ((column + row) % 3)]!)({ x: x + row * 19 - 9, y: y - row * 4, size: 37 });
    });
    return (
      board(width, height) +
      bubbles +
      line(`M${width / 2 + 2},150L${width / 2 - 8},100`, palette.ruby, 5, 'stroke-dasharray="0.1 11"') +
      `<g transform="rotate(-10 ${width / 2} 178)">${solid(box(width / 2 - 17, 138, 34, 46, 8), tones.stone, { edge: 3, depth: 6 })}${solid(box(width / 2 - 21, 134, 42, 12, 5), tones.gold, { edge: 2.4, depth: 3 })}</g>` +
      solid(circle(width / 2, 184, 19), tones.wood, { edge: 3, depth: 5 }) +
      marble(tones.ruby)({ x: width / 2 - 5, y: 128, size: 32 })
    );
  },

  dungeon: (width: number, height: number) => {
    const colours = [tones.violet, tones.leaf, tones.sun, tones.blue];
    // The marbles on the way are found by comparing text, so these entries must have the form
    // column,row without a space. They must also name the same four places as the link below,
    // whose helper repeats the grid's origin and step.
    const way = ['1,2', '2,1', '3,1', '4,0'];
    const at = (column: number, row: number) => `${64 + column * 50},${50 + row * 50}`;
    const link = `M${at(1, 2)}L${at(2, 1)}L${at(3, 1)}L${at(4, 0)}`;
    return (
      board(width, height) +
      line(link, tones.sun.edge, 17) +
      line(link, tones.sun.base, 11) +
      grid(6, 3, 64, 50, 50, (column, row, x, y) =>
        marble(way.includes(`${column},${row}`) ? tones.ruby : colours[(column + row * 3) % 4]!)({ x, y, size: 42 }),
      ) +
      pointing(262, 50)
    );
  },

  memory: (width: number, height: number) =>
    board(width, height) +
    grid(5, 2, 66, 60, 62, (column, row, x, y) =>
      cardOf((column === 1 && row === 0) || (column === 3 && row === 1) ? motifs[1] : undefined)({ x, y: y + row * 14, size: 72 }),
    ) +
    pointing(250, 142),

  words: (width: number, height: number) => {
    // Each row needs six letters to match the grid. HORSE fills columns 1 to 5 of the first row,
    // so the green marker runs from 52 + 37 = 89 to 52 + 5 * 37 = 237.
    const rows = ['KHORSE', 'ALOTWI', 'DOGUNA', 'RMEPSY'];
    const letters = grid(6, 4, 52, 42, 37, (column, row, x, y) => cell(x, y, 34) + lettering(rows[row]![column]!, { x, y, size: 23 }));
    // The first word is green and gets a line through its middle at y 74, to show it as found;
    // moving the list means moving that line too.
    const list = ['HORSE', 'DOG', 'TREE'].map((word, at) =>
      lettering(word, { x: 312, y: 74 + at * 36, size: 24, colour: at === 0 ? tones.leaf.dark : palette.ink }),
    );
    return (
      board(width, height) +
      letters +
      line('M89,42H237', tones.leaf.base, 30, 'opacity="0.45"') +
      list.join('') +
      line('M282,74H342', tones.leaf.dark, 3) +
      pointing(172, 44)
    );
  },
};

/** A frame in the stripes of the fun house around a sheet of paper. */
export function stripedFrame(width: number, height: number, pointRight = false): string {
  const key = id('stripes');
  // The right margin grows from 14 to 34 to make room for the point. At a width of 300 the outline
  // ends at 266 instead of 286, and the sheet shrinks with it.
  const edge = pointRight ? 34 : 14;
  const outline = box(14, 12, width - 14 - edge, height - 28, 30);
  const sheet = box(31, 29, width - 48 - edge, height - 62, 18);
  const y = height / 2;
  // The base of the point lies 6 inside the outline, so no gap opens between them. Both are
  // stroked as one path first, and the fills then cover the seam.
  const point = pointRight ? `M${width - edge - 6},${y - 24}L${width - 8},${y}L${width - edge - 6},${y + 20}Z` : '';
  return (
    `<pattern id="${key}" width="40" height="40" patternUnits="userSpaceOnUse" patternTransform="rotate(45)"><rect width="20" height="40" fill="${tones.ruby.base}"/><rect x="20" width="20" height="40" fill="${palette.cream}"/></pattern>` +
    lifted(line(outline + point, tones.ruby.edge, 6), 4) +
    area(outline, `url(#${key})`) +
    (point ? area(point, tones.ruby.base) : '') +
    goldLine(outline, 4) +
    paper(sheet) +
    sunken(sheet, 5, 0.45) +
    goldLine(sheet, 3)
  );
}
