/*
 * Draws the tiles of the mahjong game as SVG markup. The motifs are built once, when the module is
 * loaded, and kept in a list whose order gives each face its number. A tile is a stack of shifted
 * slabs with the motif on top, in an ivory or a honey tone. The same tile goes either into the
 * sheet with all faces or, scaled and turned, into a picture as a single icon. Motifs are drawn in
 * the tile's own 64 x 88 space around a common centre, so they need no move of their own.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, down, line, round, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { butterfly } from '../icons/goods';
import type { Icon } from '../icons/icon';
import { type Tone, tones } from '../paint';
import { object } from '../picture';
import { box, circle, type Point, polygon } from '../shapes';

/** The tiles of the mahjong game: 43 faces, plain and highlighted. */

const tileWidth = 64;
const tileHeight = 88;
/** A tile is seen from its upper right: its sides show this thick at the left and at the bottom. */
const thick = 8;
/**
 * The face is what the sides leave over: 56 x 80, starting at x 8 and y 0.
 */
const face = { x: thick, y: 0, width: tileWidth - thick, height: tileHeight - thick };
/**
 * The middle of the face, 36 and 40, not that of the whole tile at 32 and 44. The motifs are
 * placed around it.
 */
const centre = { x: face.x + face.width / 2, y: face.height / 2 };

/** Where a die puts its eyes, on a grid that reaches from -1 to 1. */
const spread: readonly (readonly Point[])[] = [
  [[0, 0]],
  [-1, 1].map((y): Point => [0, y * 0.8]),
  [
    [-0.85, -1],
    [0, 0],
    [0.85, 1],
  ],
  [-1, 1].flatMap((y) => [-0.75, 0.75].map((x): Point => [x, y * 0.75])),
  [...[-1, 1].flatMap((y) => [-0.85, 0.85].map((x): Point => [x, y * 0.9])), [0, 0]],
  [-1, 0, 1].flatMap((y) => [-0.7, 0.7].map((x): Point => [x, y])),
  [[-0.95, -1.1], [0, -0.85], [0.95, -0.6], ...[0.2, 1.05].flatMap((y) => [-0.65, 0.65].map((x): Point => [x, y]))],
  [-1.14, -0.38, 0.38, 1.14].flatMap((y) => [-0.65, 0.65].map((x): Point => [x, y])),
  [-1, 0, 1].flatMap((y) => [-0.95, 0, 0.95].map((x): Point => [x, y])),
];

/**
 * Rows are told apart by their exact y and numbered in the order in which the list names them, not
 * from top to bottom. For five eyes the lone middle one comes last and gets the third colour. A
 * fourth row starts again with blue.
 */
const eyeTones = [tones.blue, tones.ruby, tones.leaf] as const;
/** One colour for each row, so that a number is read at a glance. */
const rowTone = (places: readonly Point[], at: number) =>
  eyeTones[[...new Set(places.map(([, y]) => y))].indexOf(places[at]![1]) % eyeTones.length]!;

function dots(count: number): string {
  const places = spread[count - 1]!;
  // The radius shrinks as the eyes move closer. With nine, neighbours are 0.95 * 16 = 15.2 apart,
  // exactly twice 7.6, so a larger radius would make them overlap.
  const size = count === 1 ? 19 : count < 4 ? 10 : count < 7 ? 9 : 7.6;
  return places
    .map(([x, y], at) => {
      const tone = count === 1 ? tones.ruby : rowTone(places, at);
      // One unit of the spread is 16 across and 23 down, in keeping with the high shape of the
      // face. The first of nine thus lies at 20.8,17.
      const [left, top] = [centre.x + x * 16, centre.y + y * 23];
      return (
        area(circle(left, top, size), tone.edge) +
        area(circle(left, top, size - 1.4), round(tone.light, tone.base, tone.dark)) +
        area(circle(left, top, size * 0.42), palette.cream) +
        (count === 1 ? area(circle(left, top, size * 0.2), tone.dark) : '')
      );
    })
    .join('');
}

function bamboo(count: number): string {
  // The one has no stick but a bird, so the code below starts at two.
  if (count === 1) return object('peacock')({ ...centre, size: 50 });
  const places = spread[count - 1]!;
  const rows = new Set(places.map(([, y]) => y)).size;
  // Sticks must be shorter than the distance between rows. Eight has four rows 17.5 apart and
  // takes 14; six has three rows 23 apart and takes 19; two has 36.8 between its rows and takes
  // 28.
  const length = rows > 3 ? 14 : rows > 2 || count > 6 ? 19 : 28;
  return places
    .map(([x, y], at) => {
      const tone = count % 2 && at === Math.floor(count / 2) ? tones.ruby : tones.leaf;
      const [left, top] = [centre.x + x * 16, centre.y + y * 23];
      const stick = box(left - 3.6, top - length / 2, 7.2, length, 3);
      // Three rings, at both ends and in the middle. Taking 3 off the length keeps the outer ones
      // level with the ends: for 19 they lie 8 from the middle and are 3 thick, which makes 9.5.
      const knots = [-0.5, 0, 0.5].map((share) => box(left - 4.8, top + share * (length - 3) - 1.5, 9.6, 3, 1.5)).join('');
      return (
        line(stick, tone.edge, 2) +
        area(stick, slant(tone.light, tone.base, tone.dark)) +
        area(knots, mix(tone.dark, tone.edge, 0.4)) +
        area(box(left - 2, top - length / 2 + 3, 1.6, length - 6, 0.8), '#ffffff', 'opacity="0.55"')
      );
    })
    .join('');
}

/** A large number over the sign for ten thousand. */
const character = (count: number) =>
  lettering(String(count), { x: centre.x, y: 25, size: 42, colour: tones.blue.dark }) +
  line(
    `M${centre.x - 13},53H${centre.x + 13}M${centre.x - 2},53C${centre.x - 2},63 ${centre.x - 6},69 ${centre.x - 13},73M${centre.x - 2},60H${centre.x + 9}C${centre.x + 9},68 ${centre.x + 8},73 ${centre.x + 2},72`,
    tones.ruby.base,
    4.4,
  );

/** The letter of a wind, with an arrow that blows its way. */
function wind(letter: string, turn: number): string {
  const arrow = polygon(`${centre.x},${centre.y - 37} ${centre.x + 9},${centre.y - 25} ${centre.x - 9},${centre.y - 25}`, 2);
  // The arrow's tip is 37 from the centre, but the face reaches only 28 to each side. For the
  // quarter turns the distance is therefore pressed to 0.72, about 26.6. The squeeze works on the
  // arrow after its turn; the other way round it would only make the arrow thinner.
  const reach = turn % 180 ? 0.72 : 1;
  return (
    lettering(letter, { ...centre, size: 40, colour: tones.violet.dark, maxWidth: 29 }) +
    `<g transform="translate(${centre.x} ${centre.y}) scale(${reach} 1) translate(${-centre.x} ${-centre.y}) rotate(${turn} ${centre.x} ${centre.y})">${area(arrow, tones.teal.base)}</g>`
  );
}

const redDragon = line(box(centre.x - 15, 25, 30, 24, 2), tones.ruby.base, 6) + line(`M${centre.x},12V70`, tones.ruby.base, 6.4);
const whiteDragon =
  line(box(centre.x - 18, 11, 36, 58, 6), tones.blue.base, 5) + line(box(centre.x - 10, 20, 20, 40, 3), tones.blue.light, 3);

const pictured = (icon: Icon, size = 46) => icon({ ...centre, size });

/**
 * The position in this list is the number by which a face is asked for: 0 to 8 dots, 9 to 17
 * bamboo, 18 to 26 numbers, 27 to 30 winds, 31 to 33 dragons, 34 to 41 the pictures of plants and
 * seasons, 42 the butterfly. A new face put anywhere but at the end renumbers those behind it.
 */
const faces: readonly string[] = [
  ...spread.map((_, at) => dots(at + 1)),
  ...spread.map((_, at) => bamboo(at + 1)),
  ...spread.map((_, at) => character(at + 1)),
  wind('N', 0),
  wind('E', 90),
  wind('S', 180),
  wind('W', 270),
  redDragon,
  pictured(object('dragon-face'), 48),
  whiteDragon,
  ...['tulip', 'rose', 'sunflower', 'cherry-blossom'].map((name) => pictured(object(name))),
  ...['seedling', 'sun-with-face', 'maple-leaf', 'snowflake'].map((name) => pictured(object(name))),
  pictured(butterfly, 50),
];

const ivory: Tone = { light: '#fffdf6', base: palette.cream, dark: mix(palette.paper, palette.paperEdge, 0.5), edge: palette.wood };
/**
 * The tone of a highlighted tile. It changes the face and the upper part of the sides, while the
 * teal back stays as it is.
 */
const honey: Tone = { light: '#fff2a0', base: mix(tones.sun.light, tones.sun.base, 0.6), dark: tones.sun.base, edge: palette.goldDark };

/** The outline of the face, moved along the tile's depth. */
const slab = (depth: number) => box(face.x - depth + 0.8, face.y + depth + 0.8, face.width - 1.6, face.height - 1.6, 7);

function tile(motif: string, lit: boolean): string {
  const tone = lit ? honey : ivory;
  // Sixteen slabs from depth 8 down to 0.5, the deepest first so that each nearer one covers it
  // and leaves only a thin edge at the left and below. Half steps make the rounded corners look
  // smooth. Depths above 4.5 form the teal back, the two deepest its dark edge, and the rest
  // belongs to the tile's own tone.
  const depths = Array.from({ length: thick * 2 }, (_, at) => thick - at / 2);
  const block = depths
    .map((depth) =>
      area(slab(depth), depth > thick - 1 ? tones.teal.edge : depth > 4.5 ? tones.teal.base : mix(tone.dark, palette.woodLight, 0.7)),
    )
    .join('');
  return (
    block +
    area(slab(0), tone.edge) +
    area(box(face.x + 2, face.y + 2, face.width - 4, face.height - 4, 6), down(tone.light, tone.base, tone.dark)) +
    (lit ? line(box(face.x + 3.6, face.y + 3.6, face.width - 7.2, face.height - 7.2, 5), '#ffffff', 3) : '') +
    motif
  );
}

/**
 * This number sets both the place of each tile and the size of the sheet.
 */
const columns = 10;

/** The whole sheet: all faces, then all of them highlighted. */
export function tileSheet() {
  // The highlighted tile of a face comes as many places later as there are faces. With 43 of them,
  // face 36 is lit at place 79, which is column 9 in row 7, at 576,616. One more face moves the
  // whole second half.
  const tiles = [...faces.map((motif) => tile(motif, false)), ...faces.map((motif) => tile(motif, true))];
  const body = tiles
    .map((drawn, at) => `<g transform="translate(${(at % columns) * tileWidth} ${Math.floor(at / columns) * tileHeight})">${drawn}</g>`)
    .join('');
  // The last row counts in full even when it is not filled: 86 tiles need 9 rows, so the sheet
  // measures 640 x 792. The body is bare markup, and the caller has to wrap it in a picture of
  // that size.
  return { width: columns * tileWidth, height: Math.ceil(tiles.length / columns) * tileHeight, body };
}

/** One tile by the number of its face, to be used like an icon; the size is its height. */
export const mahjongTile =
  (number: number, lit = false): Icon =>
  ({ x, y, size, rotation = 0 }) =>
    `<g transform="translate(${x} ${y}) rotate(${rotation}) scale(${size / tileHeight}) translate(${-tileWidth / 2} ${-tileHeight / 2})">${tile(faces[number]!, lit)}</g>`;
