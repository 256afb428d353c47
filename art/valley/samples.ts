/*
 * Builds a contact sheet as one SVG string and writes it out as a PNG, all at load time: the
 * module runs from top to bottom and exports nothing. Each entry in the table pairs a name with
 * finished SVG markup drawn around its own origin. A small set of shared helpers supplies the
 * house, wall, roofs and light chain those entries reuse. The table is then laid out as a grid,
 * row by row, with the art and the labels collected separately, so that the art goes through the
 * paint step as one picture and the labels are set on top of it. Only then is the folder made and
 * the image rendered.
 */
import { mkdirSync } from 'node:fs';
import { mix } from '../kit/colour';
import { lettering } from '../kit/lettering';
import { palette } from '../kit/palette';
import { animal, lion, panda } from './lib/animals';
import { bookHeap } from './lib/books';
import { bouquet, peony } from './lib/bouquets';
import { blockShadow, canopy, chimney, cupola, dormer, house, type Roof, solid } from './lib/building';
import { colours, foliage } from './lib/colour';
import { column } from './lib/columns';
import { crag, pond, railFence, reeds, sandyGround } from './lib/enclosure';
import { fence, flowerBed, hedge, lawn, walkway, weeds } from './lib/garden';
import { acaciaTree, bamboo, oldTree, palmTree } from './lib/greatTrees';
import { hayBale, pile, sack, sheaf } from './lib/harvest';
import { pier, rowboat } from './lib/landing';
import { bulbs, chain, twinkling } from './lib/lights';
import { clockOn, doorOn, ivyOn, showcase, signOn, timberFrame, windowOn } from './lib/openings';
import { bake, painted } from './lib/picture';
import { birchTree, bush, firTree, leafyTree } from './lib/plants';
import { prism } from './lib/prism';
import { barrel, bench, figure, laid, lamp, parasol, pot, roundWater, table } from './lib/props';
import { ball, drum, pointedRoof, sidedWalls, tapered } from './lib/round';
import { stream } from './lib/stream';
import { brick, flat, holed, logs, paving, planks, plaster, type Surface, stone, stripes, thatch, tiles } from './lib/surfaces';
import { clippedHedge } from './lib/topiary';
import { dome, roundWall, tower } from './lib/towers';
import { smallCar } from './lib/vehicles';

/* One board with every building block and its name: `npx tsx samples.ts` draws out/samples.png. */

type Sample = readonly [name: string, art: string];

/**
 * The one block that the house samples stand on. Several entries repeat its measures as plain
 * numbers: timberFrame(56, 42) and timberFrame(46, 42) are w by h and d by h, the canopies start
 * at b 46 and a 56, and the prism spans 46 with a depth of 56. Change a side here and those
 * numbers have to change with it, or the parts no longer meet the walls.
 */
const room = { a: 0, b: 0, w: 56, d: 46, h: 42 };
/**
 * The shadow comes first because SVG paints in document order, so the house covers the part of it
 * that lies beneath. For the same reason callers append dormers and canopies after the box. The
 * seed is fixed, so samples differ only in what they pass in. Without a roof the entry is there to
 * show its walls.
 */
const box = (walls: Surface, roof?: Roof, sunny = '', shady = '') =>
  blockShadow(room, 14) + house(room, { walls, seed: 2, roof, sunny, shady });
/**
 * Gives flat wall fittings a piece of wall to sit on, painted before them. The art's origin is
 * near the lower left of the wall, 6 in from its left edge and 2 above its bottom edge. Scaled by
 * 1.25, the 72 by 54 wall becomes 90 by 67.5 and runs from -27.5 to 62.5 across and from -3 to
 * 64.5 down, which keeps it clear of the label.
 */
const onWall = (art: string) =>
  `<g transform="translate(-20 62) scale(1.25)"><rect x="-6" y="-52" width="72" height="54" fill="${colours.plaster}"/>${art}</g>`;
/**
 * Both roofs are shared bases: entries that need a cover, trim or other ridge spread them into a
 * new object, so one sample can't alter the next. A dormer has to be given the same roof as the
 * box under it, which is why the shady one repeats the ridge.
 */
const hip: Roof = { shape: 'hip', rise: 26 };
const gable: Roof = { shape: 'gable', rise: 28 };

/**
 * Computed once because the 'lights' entry draws it in three layers, wire, bulbs and twinkling,
 * and the last two have to work from the same list of bulbs.
 */
const string = chain({ a: 0, b: 50, h: 20 }, { a: 50, b: 0, h: 20 }, 14, 11);

/**
 * Position in this list decides the cell, so an entry put in the middle moves all the later ones
 * along. Within an entry, later pieces of the string cover earlier ones. Plants are moved down by
 * 50 or 62, since their wrappers set the origin lower than the middle of the cell.
 */
const samples: Sample[] = [
  ['gable, ridge a', box(plaster(), gable)],
  ['gable, ridge b', box(plaster(), { ...gable, ridge: 'b' })],
  ['hip, thatch()', box(plaster(), { ...hip, cover: thatch() })],
  ['mansard roof', box(plaster(), { shape: 'mansard', rise: 34 })],
  ['flat roof', box(plaster(), { shape: 'flat', rise: 0 })],
  ['holed(tiles(), 2)', box(plaster(undefined, 1.5), { ...gable, cover: holed(tiles(), 2), trim: palette.wood })],
  ['dormer sunny', box(plaster(), gable) + dormer(room, gable, { side: 'sunny', at: 18, down: 13 })],
  ['dormer shady', box(plaster(), { ...gable, ridge: 'b' }) + dormer(room, { ...gable, ridge: 'b' }, { side: 'shady', at: 14, down: 17 })],
  [
    'canopy + scallops',
    box(brick(), hip) +
      canopy(
        { a: 6, b: 46, w: 44, d: 12, h: 28 },
        { side: 'sunny', rise: 7, cover: stripes([palette.ruby, colours.white]), scallops: [palette.ruby, colours.white] },
      ),
  ],
  [
    'canopy + posts',
    box(brick(), hip) + canopy({ a: 56, b: 6, w: 14, d: 34, h: 28 }, { side: 'shady', rise: 7, cover: tiles(), posts: colours.white }),
  ],
  ['plaster()', box(plaster())],
  ['brick()', box(brick())],
  ['stone()', box(stone())],
  ['planks()', box(planks())],
  ['planks(…, true)', box(planks(mix(palette.teal, palette.cream, 0.3), true))],
  ['logs()', box(logs())],
  ['timberFrame', box(plaster(), undefined, timberFrame(56, 42), timberFrame(46, 42))],
  [
    'windowOn',
    onWall(
      windowOn({ x: 10, up: 20, shutters: palette.teal, flowers: palette.ruby }) + windowOn({ x: 42, up: 20, arched: true, lit: true }),
    ),
  ],
  ['doorOn', onWall(doorOn({ x: 6 }) + doorOn({ x: 36, arched: true, colour: palette.ruby }))],
  ['showcase', onWall(showcase({ x: 4, up: 12, width: 52, height: 28, goods: ['bread', 'pie', 'croissant'] }))],
  ['signOn, clockOn', onWall(signOn({ x: 0, up: 18, picture: 'scissors' }) + clockOn(46, 26, 12))],
  ['ivyOn', onWall(ivyOn(20, 26, 44, 3))],
  ['chimney', chimney(20, 20, 0)],
  ['solid', solid({ a: 10, b: 10, w: 36, d: 26, h: 14 }, stone(), paving(), 2)],
  ['drum, roundWater', drum({ a: 24, b: 24, radius: 22 }, 14, palette.stone) + roundWater({ a: 24, b: 24, radius: 18, base: 13 })],
  ['tapered, barrel', tapered({ a: 14, b: 24, radius: 15 }, 44, 9, colours.white) + barrel({ a: 42, b: 24 })],
  [
    'sidedWalls, pointedRoof',
    sidedWalls({ a: 24, b: 24, radius: 22 }, 30, 8, [colours.plaster]) +
      pointedRoof({ a: 24, b: 24, radius: 30, base: 30 }, 34, 8, [palette.teal]) +
      ball({ a: 24, b: 24, h: 66 }, 3, palette.gold),
  ],
  ['leafyTree', `<g transform="translate(0 62)">${leafyTree({ height: 100, seed: 2 })}</g>`],
  ['leafyTree + fruit', `<g transform="translate(0 62)">${leafyTree({ height: 90, seed: 3, fruit: palette.ruby })}</g>`],
  ['leafyTree blossom', `<g transform="translate(0 62)">${leafyTree({ height: 96, seed: 5, tones: foliage.blossom })}</g>`],
  ['firTree', `<g transform="translate(0 62)">${firTree({ height: 106, seed: 2 })}</g>`],
  ['birchTree', `<g transform="translate(0 62)">${birchTree({ height: 104, seed: 2 })}</g>`],
  ['bush', `<g transform="translate(0 50)">${bush({ height: 28, seed: 2, fruit: palette.gold })}</g>`],
  ['hedge', hedge({ a: 0, b: 14, w: 60, d: 10, h: 16 }, 2)],
  ['flowerBed', flowerBed({ a: 4, b: 8, w: 46, d: 26 }, [palette.ruby, palette.gold, colours.white], 2)],
  ['fence', fence({ a: 0, b: 40 }, 'a', 50, 2) + fence({ a: 50, b: 40 }, 'b', 40, 3)],
  [
    'lawn, walkway, weeds',
    lawn({ a: 0, b: 0, w: 60, d: 50 }) +
      walkway({ a: 20, b: 4, w: 18, d: 44 }) +
      weeds({ a: 4, b: 48 }, { a: 56, b: 48 }, 2, 7, colours.white),
  ],
  ['bench, table', bench({ a: 0, b: 0 }, 'sunny') + table({ a: 2, b: 24, w: 30, d: 16 })],
  [
    'lamp, parasol, pot',
    lamp({ a: 6, b: 30 }, 70) +
      parasol({ a: 40, b: 10 }, 16, 42, [palette.teal, colours.white]) +
      pot({ a: 44, b: 40 }, 9, undefined, undefined, palette.ruby),
  ],
  [
    'figure, laid',
    figure({ a: 10, b: 20 }, 'snowman', 36) +
      solid({ a: 30, b: 14, w: 26, d: 26, h: 0 }, flat(palette.water), flat(palette.water), 1) +
      laid({ a: 43, b: 27 }, 'lotus', 18),
  ],
  ['smallCar', smallCar({ a: 0, b: 12 }, palette.teal)],
  ['tower', tower({ a: 24, b: 34, radius: 11 }, { height: 54, rise: 38, roof: palette.teal, windows: [[90, 28]] })],
  ['dome', roundWall({ a: 24, b: 24, radius: 24 }, 18, colours.brick, 2) + dome({ a: 24, b: 24, radius: 26, base: 18 }, 38, palette.teal)],
  ['lights', string.wire + bulbs(string.bulbs) + twinkling(string.bulbs, 0)],
  ['column', column({ a: 24, b: 40 }, 60)],
  ['animal', animal({ a: 20, b: 40 }, 'elephant', 74)],
  ['lion', lion({ a: 20, b: 40 }, 80)],
  ['panda', panda({ a: 20, b: 40 }, 70)],
  ['crag', crag({ a: 24, b: 24, radius: 26 }, 44, 2)],
  [
    'sandyGround, pond, reeds, railFence',
    sandyGround({ a: 0, b: 0, w: 62, d: 50 }, 3) +
      pond({ a: 12, b: 8, w: 40, d: 34 }, 2) +
      reeds({ a: 12, b: 38 }, 17, 2) +
      railFence({ a: 0, b: 50 }, 'a', 62) +
      railFence({ a: 62, b: 50 }, 'b', 50),
  ],
  ['stream', stream({ a: 0, b: 4, w: 66, d: 34 }, 4)],
  ['oldTree', `<g transform="translate(0 62)">${oldTree({ height: 120, seed: 3 })}</g>`],
  ['acaciaTree', `<g transform="translate(0 62)">${acaciaTree({ height: 110, seed: 2 })}</g>`],
  [
    'palmTree, bamboo',
    `<g transform="translate(-30 62)">${palmTree({ height: 90, seed: 5 })}</g><g transform="translate(42 62)">${bamboo({ height: 80, seed: 3 })}</g>`,
  ],
  [
    'bouquet, with peony',
    bouquet({ x: -36, y: 20, rx: 26, ry: 19, size: 5.4, colours: [palette.ruby, colours.white], seed: 2 }) +
      bouquet({ x: 34, y: 20, rx: 26, ry: 19, size: 7, colours: [mix(palette.ruby, palette.cream, 0.5)], seed: 3, head: peony }),
  ],
  ['cupola', cupola({ a: 28, b: 36 }, { size: 20, height: 26, roof: colours.terracotta, face: clockOn(10, 11, 6) })],
  [
    'prism, with seams',
    prism(
      { a: 56, b: 46 },
      [
        [0, 0],
        [0, 24],
        [8, 36],
        [23, 42],
        [38, 36],
        [46, 24],
        [46, 0],
      ],
      { side: 'shady', depth: 56, colour: palette.sky, seams: { colour: colours.white, width: 1.2, rows: 5 } },
    ),
  ],
  ['clippedHedge', clippedHedge({ a: 0, b: 14, w: 60, d: 10, h: 14 }, 2)],
  [
    'pile, sack, sheaf, hayBale',
    sheaf({ a: 12, b: 6 }, 36, 2) +
      sack({ a: 44, b: 16 }, 24, colours.white) +
      pile({ a: 16, b: 34 }, 5, 3, 4.6, palette.ruby, 2) +
      hayBale({ a: 52, b: 32 }),
  ],
  ['pier, rowboat', pier({ a: 0, b: 0, w: 24, d: 56 }, palette.woodLight) + rowboat({ a: 52, b: 34 })],
  ['bookHeap', bookHeap({ a: 10, b: 16 }, [palette.ruby, palette.gold, palette.teal])],
];

const cell = { width: 168, height: 166 };
const columns = 8;
/**
 * Rounding up gives a partly filled last row its full height. The 61 samples need 8 rows, so the
 * board is 1344 by 1328 and the last row holds five.
 */
const [width, height] = [columns * cell.width, Math.ceil(samples.length / columns) * cell.height];
/**
 * Art and label stay separate here because only the art is to pass through painted().
 */
const cells = samples.map(([name, art], i) => {
  // Fills the rows from left to right. Index 10, 'plaster()', lands in column 2 of row 1, at x 336
  // and y 166; its art gets its origin at 420, 240 and its label is placed at 420, 324.
  const [x, y] = [(i % columns) * cell.width, Math.floor(i / columns) * cell.height];
  return {
    art: `<g transform="translate(${x + cell.width / 2} ${y + 74})">${art}</g>`,
    label: lettering(name, { x: x + cell.width / 2, y: y + cell.height - 8, size: 14 }),
  };
});
/**
 * The order is the stacking: ground colour, then all art as one picture the size of the board,
 * then the lettering. The lists are joined with an empty separator because an array put straight
 * into a template would bring commas with it.
 */
const body = `<rect width="${width}" height="${height}" fill="${mix(palette.leaf, palette.leafLight, 0.55)}"/>${painted(cells.map(({ art }) => art).join(''), { width, height })}
${cells.map(({ label }) => label).join('')}`;
/**
 * Taken from the module's own folder, so the result lands in the same place whatever directory the
 * command is started from.
 */
const out = `${import.meta.dirname}/out`;
// Has to come before the write, which doesn't create folders. With recursive set, a folder that
// already exists is no error, so the script can be run again.
mkdirSync(out, { recursive: true });
// Awaited at the top level, so a failed render or write ends the run with an error. An earlier
// board of the same name is overwritten.
await bake({ width, height, body }).png().toFile(`${out}/samples.png`);
