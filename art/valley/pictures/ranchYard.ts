import { mix } from '../../kit/colour';
import { area, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import type { Picture } from '../../kit/svg';
import { forestPaints, wood } from '../land/forest';
import { grassland } from '../land/meadow';
import { smooth } from '../land/water';
import { animal } from '../lib/animals';
import { type Block, blockShadow, house, type Roof } from '../lib/building';
import { colours, foliage, shaded, sunlit } from '../lib/colour';
import { pond, railFence, reeds, sandyGround } from '../lib/enclosure';
import { flowerBed, grass, walkway, weeds } from '../lib/garden';
import { hayBale, sheaf } from '../lib/harvest';
import { doorOn, windowOn } from '../lib/openings';
import { painted } from '../lib/picture';
import { bush, leafyTree, tuft } from '../lib/plants';
import type { Point } from '../lib/projection';
import { barrel, figure, pot } from '../lib/props';
import { paving, planks, tiles } from '../lib/surfaces';
import { jump } from './hippodrome';
import { farmhouse, gate } from './ranch';
import { boxDoor, trough } from './stable';

/*
 * The ranch from near, for the widest screen; narrower ones see its middle. Stable, hippodrome and horses are laid over
 * it, so their ground stays free: the stable round (530, 160), the hippodrome round (627, 400), a horse at (948, 372).
 */

const size = { width: 1400, height: 640 } as const;
const near = 1.2; // so much larger than on the valley everything stands here

/** Something that stands on the ranch, with the point of the picture where its foot is seen. */
interface Thing {
  x: number;
  y: number;
  art: string;
}

/** A drawing that counts from its own back corner, with that corner moved to a point of the picture. */
const placed = ({ x, y, art }: Thing) => `<g transform="translate(${x} ${y}) scale(${near})">${art}</g>`;

const course = (...flat: readonly number[]): Point[] => flat.flatMap((x, i) => (i % 2 ? [] : [{ x, y: flat[i + 1]! }]));

/** The ways that feet and hooves have trodden: from the gate past the hospital, to the stable, to the farmhouse and to the riding ring. */
const ways = [
  course(200, 680, 262, 622, 334, 586, 420, 566, 510, 560, 600, 568, 664, 596, 712, 634, 760, 680),
  course(474, 262, 432, 302, 408, 360, 406, 420, 414, 480, 434, 530, 462, 562),
  course(844, 300, 816, 344, 808, 392, 818, 440, 824, 496, 816, 550, 812, 600, 832, 680),
  course(1034, 488, 1000, 530, 946, 562, 880, 574, 818, 560),
];

/** Worn earth with ruts and pebbles, and grass that grows in from both sides. */
function trodden(): string {
  const chance = random(8);
  const earth = mix(colours.sand, grass, 0.14);
  const path = ways.map((way) => smooth(way, false)).join('');
  const beside = (reach: number) =>
    ways.flatMap((way) =>
      way.slice(1).flatMap((to, at) => {
        const from = way[at]!;
        const long = Math.hypot(to.x - from.x, to.y - from.y);
        return Array.from({ length: long / 3 }, (): Point => {
          const [share, side] = [chance.next(), reach * chance.between(0.82, 1.1) * (chance.chance(0.5) ? 1 : -1)];
          return {
            x: from.x + (to.x - from.x) * share - ((to.y - from.y) / long) * side,
            y: from.y + (to.y - from.y) * share + ((to.x - from.x) / long) * side,
          };
        });
      }),
    );
  const blades = (reach: number, colour: string) =>
    area(
      beside(reach)
        .map(({ x, y }) => tuft(x, y + 3, chance.between(5, 9), chance, 4))
        .join(''),
      colour,
    );
  const pebbles = beside(8)
    .filter((_, at) => at % 2)
    .map(({ x, y }) => `M${x.toFixed(1)} ${y.toFixed(1)}h${chance.between(0.5, 5).toFixed(1)}`);
  return (
    line(path, mix(earth, grass, 0.55), 37, 'opacity="0.8"') +
    line(path, shaded(earth, 0.1), 32) +
    line(path, earth, 27) +
    line(path, sunlit(earth, 0.35), 11, 'opacity="0.45"') +
    line(pebbles.join(''), shaded(earth, 0.2), 2, 'opacity="0.55"') +
    blades(17, shaded(grass, 0.16)) +
    blades(18, sunlit(grass, 0.12))
  );
}

interface Field {
  w: number;
  d: number;
  colour: string;
  inside: string;
}

/** Ground with a fence all round it. */
const fenced = ({ w, d, colour, inside }: Field) =>
  railFence({ a: 0, b: d }, 'b', d, 14, colour) +
  railFence({ a: 0, b: 0 }, 'a', w, 14, colour) +
  inside +
  railFence({ a: 0, b: d }, 'a', w, 14, colour) +
  railFence({ a: w, b: d }, 'b', d, 14, colour);

const trainingRing = () =>
  fenced({
    w: 86,
    d: 86,
    colour: colours.white,
    inside:
      sandyGround({ a: 3, b: 3, w: 80, d: 80 }, 6) +
      barrel({ a: 20, b: 26 }) +
      jump({ a: 46, b: 12 }, palette.teal) +
      jump({ a: 66, b: 40 }, palette.ruby) +
      barrel({ a: 30, b: 62 }),
  });

/** Where a horse stands that has no room in the hippodrome. */
const paddock = () =>
  fenced({
    w: 84,
    d: 84,
    colour: palette.woodLight,
    inside:
      sandyGround({ a: 8, b: 8, w: 68, d: 68 }, 4, mix(colours.sand, grass, 0.3)) +
      hayBale({ a: 12, b: 10 }) +
      hayBale({ a: 28, b: 9 }) +
      hayBale({ a: 20, b: 9, h: 8 }),
  });

const red = mix(palette.ruby, palette.wood, 0.34);

/** A little barn for two. */
function smallStable(): string {
  const barn: Block = { a: 8, b: 6, w: 58, d: 36, h: 36 };
  const roof: Roof = { shape: 'gable', ridge: 'a', rise: 22, overhang: 4 };
  return [
    walkway({ a: 4, b: 42, w: 66, d: 20 }, paving(colours.sand, 9), 3),
    blockShadow(barn),
    house(barn, {
      walls: planks(red, true, 6),
      seed: 4,
      roof,
      sunny: boxDoor({ x: 6, colour: red }) + boxDoor({ x: 32, colour: red, horse: false }),
      shady: windowOn({ x: 12, up: 14, width: 12, height: 12 }),
    }),
    hayBale({ a: 56, b: 50 }),
    trough({ a: 8, b: 54 }, 20, palette.woodLight),
    weeds({ a: 67, b: 8 }, { a: 67, b: 42 }, 4, 7, colours.white),
  ].join('');
}

/** The sign of those who heal: a red cross on a white disc. */
const crossOn = (x: number, up: number) =>
  `<circle cx="${x}" cy="${-up}" r="7.500" fill="${colours.white}" stroke="${palette.tealDark}" stroke-width="1.200"/><path d="M${x} ${-up - 5}v10M${x - 5} ${-up}h10" stroke="${palette.ruby}" stroke-width="3.600"/>`;

function hospital(): string {
  const home: Block = { a: 8, b: 8, w: 54, d: 40, h: 34 };
  const roof: Roof = { shape: 'gable', ridge: 'b', rise: 24, overhang: 4, cover: tiles(colours.slate) };
  return [
    walkway({ a: 22, b: 48, w: 26, d: 18 }, paving(palette.stone, 8), 3),
    blockShadow(home),
    house(home, {
      walls: planks(colours.white, false, 5),
      seed: 4,
      roof,
      sunny:
        windowOn({ x: 5, up: 12, width: 11, height: 13, shutters: palette.teal }) +
        doorOn({ x: 19.5, width: 15, height: 25 }) +
        windowOn({ x: 38, up: 12, width: 11, height: 13, shutters: palette.teal }) +
        crossOn(27, 40),
      shady: windowOn({ x: 14, up: 12, width: 12, height: 13, shutters: palette.teal }),
    }),
    flowerBed({ a: 4, b: 50, w: 16, d: 9 }, [palette.ruby, colours.white], 3),
    flowerBed({ a: 50, b: 50, w: 16, d: 9 }, [palette.gold, colours.white], 4),
  ].join('');
}

/** Ripe wheat, of which the first rows are already bound. */
function wheatField(): string {
  const sheaves = Array.from({ length: 72 }, (_, at) => ({ a: 12 + (at % 8) * 14, b: 12 + Math.floor(at / 8) * 13 }));
  return (
    sandyGround({ a: 0, b: 0, w: 126, d: 134 }, 3, mix(palette.gold, colours.sand, 0.6)) +
    sheaves
      .sort((one, other) => one.a + one.b - other.a - other.b)
      .map((spot, at) => sheaf(spot, 16, at))
      .join('')
  );
}

const pasture = () =>
  fenced({
    w: 104,
    d: 104,
    colour: palette.woodLight,
    inside:
      trough({ a: 14, b: 10 }, 24, palette.woodLight) +
      animal({ a: 50, b: 26 }, 'ewe', 27) +
      animal({ a: 34, b: 62 }, 'ram', 28) +
      animal({ a: 78, b: 50 }, 'ewe', 26, true) +
      weeds({ a: 60, b: 84 }, { a: 92, b: 84 }, 5, 6, colours.white),
  });

const duckPond = () =>
  pond({ a: 0, b: 0, w: 72, d: 60 }, 3) +
  reeds({ a: 10, b: 6 }, 14, 3) +
  figure({ a: 32, b: 34 }, 'duck', 15) +
  figure({ a: 46, b: 24 }, 'duck', 12, true) +
  reeds({ a: 64, b: 52 }, 13, 5);

/** The way in, in its fence. */
const entrance = () =>
  railFence({ a: -110, b: 0 }, 'a', 106) +
  gate(0, 0) +
  railFence({ a: 52, b: 0 }, 'a', 60) +
  pot({ a: -8, b: 12 }, 7, colours.terracotta, foliage.summer, palette.ruby);

const tree = (x: number, y: number, height: number, seed: number, fruit?: string): Thing => ({
  x,
  y,
  art: leafyTree({ height, seed, fruit }),
});

const bushes = (x: number, y: number, seed: number) =>
  [palette.ruby, undefined, colours.white].map(
    (fruit, at): Thing => ({
      x: x + at * 21,
      y: y + (at % 2) * 7,
      art: bush({ height: 15 + at, seed: seed + at, fruit }),
    }),
  );

/** From back to front. */
const things = (): Thing[] => [
  { x: 1150, y: 62, art: wheatField() },
  tree(716, 128, 66, 3, palette.ruby),
  tree(966, 128, 70, 5, palette.ruby),
  tree(360, 142, 78, 4),
  tree(308, 190, 70, 8),
  { x: 742, y: -26, art: farmhouse() },
  ...bushes(690, 226, 4),
  { x: 274, y: 236, art: pasture() },
  tree(1014, 292, 74, 9),
  tree(1236, 318, 80, 6),
  { x: 948, y: 339, art: paddock() },
  tree(1196, 372, 70, 7),
  { x: 1097, y: 395, art: trainingRing() },
  { x: 853, y: 470, art: smallStable() },
  { x: 735, y: 524, art: hospital() },
  tree(176, 500, 72, 12),
  { x: 280, y: 585, art: entrance() },
  { x: 1020, y: 546, art: duckPond() },
  tree(1216, 556, 74, 11),
  ...bushes(470, 610, 7),
  tree(580, 656, 60, 10, palette.gold),
];

/** How thickly trees grow: a wood along the upper edge and at both sides. */
function growthAt(x: number, y: number): number {
  const side = Math.min(x, size.width - x);
  return Math.min(0.9, Math.max((84 - y) / 40, (112 - side) / 70));
}

function yard(): string {
  const forest = wood({ from: { x: -30, y: -20 }, to: { x: size.width + 30, y: size.height + 110 }, seed: 5, growthAt });
  const trees = forest.sort((one, other) => one.y - other.y).map(({ art }) => art);
  return painted(trodden() + trees.join('') + things().map(placed).join(''), size);
}

export const ranchYard = (): Picture => ({
  ...size,
  body: `<defs>${forestPaints}</defs>${grassland(size)}${yard()}`,
});
