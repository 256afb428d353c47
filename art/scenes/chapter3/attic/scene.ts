import { clipped } from '../../../kit/svg';
import { shaft, sunPatches } from '../../lib/beams';
import { box } from '../../lib/brush';
import { bookPile, books, vessels } from '../../lib/clutter';
import { pouf, shelf } from '../../lib/furniture';
import { pool, slantedLight, vignette } from '../../lib/light';
import { living } from '../../lib/living';
import { object } from '../../lib/objects';
import { canvas, type Scene } from '../../lib/scene';
import type { Thing } from '../../lib/things';
import { bed, dogBasket, hangingShelf, ragRug, starCurtain, starValance } from './bed';
import { dogCollar, hatbox } from './clues';
import { dormer, geraniums, laceCurtain, room } from './room';
import { bentChair, billArt, breakfastTable, buttonCabinet, clothBolts, playbill, ringCake, servedSlice, treadleMachine } from './sewing';
import { blueJars, boiling, chimney, logs, panRail, stove } from './stove';
import {
  coffeeMill,
  cookieCutter,
  gingerbread,
  golem,
  hotWaterBottle,
  marionette,
  nutcracker,
  rollingPin,
  tapeMeasure,
  thimble,
  tinTram,
  zipper,
} from './things';
import { morningView } from './view';

const pane = { x: 300, y: 66, width: 424, height: 230 };

/** The top plate of the stove. */
const [stoveX, stoveY] = [752, 330] as const;
export const kettle = living(796, 350, '#a48078', 16, (time) => boiling(stoveX, stoveY, time));

const scenery = {
  room: room(),
  view: clipped(box(pane), morningView(pane)),
  flowers: geraniums({ ...pane, y: 256, height: 44 }),
  window: dormer(pane),
  lace: laceCurtain({ x: 298, y: 70, width: 66, height: 224 }, -1) + laceCurtain({ x: 660, y: 70, width: 66, height: 224 }, 1),
  bills: playbill(772, 186, 40, 14, '#e8cfa0', billArt.rose) + playbill(178, 96, 46, -20, '#a8c4c8', billArt.swan),
  chimney: chimney({ x: 858, y: -10, width: 118, height: 442 }),
  shelf:
    hangingShelf({ x: 116, y: 226, width: 116, height: 160 }) +
    books({ x: 124, y: 230, width: 60, height: 38, seed: 4 }) +
    vessels({ x: 190, y: 230, width: 34, height: 26, seed: 3 }),
  kitchen: shelf({ x: 862, y: 150, width: 110 }) + blueJars(868, 156, [44, 37, 31]) + panRail(866, 206, 104),
  cabinet: buttonCabinet({ x: 540, y: 326, width: 168, height: 92 }) + bookPile({ x: 650, y: 334, width: 40, count: 2, seed: 2 }),
  machine: treadleMachine({ x: 322, y: 332, width: 178, height: 110 }),
  stove: stove(stoveX, stoveY, [862, 208]) + boiling(stoveX, stoveY, 0),
  logs: logs({ x: 872, y: 442, width: 78, height: 52 }),
  bed: bed({ x: -24, y: 344, width: 270, height: 104 }),
  curtain: starCurtain({ x: -16, y: 50, width: 120, height: 440 }),
  valance: starValance({ x: -10, y: 40, width: 196, height: 36 }),
  stool: pouf({ x: 128, y: 474, width: 88, height: 44, colour: '#c98a3a' }),
  rug: ragRug({ x: 290, y: 456, width: 236, height: 60 }),
  chair: bentChair({ x: 788, y: 398, width: 68, height: 120 }),
  basket: dogBasket({ x: 850, y: 462, width: 122, height: 54 }),
  bolts: clothBolts({ x: 962, y: 520, width: 86, height: 190 }),
  table:
    breakfastTable({ x: 560, y: 406, width: 200, height: 116, depth: 54 }) +
    ringCake(664, 438, 74) +
    servedSlice(594, 436) +
    servedSlice(626, 450) +
    servedSlice(704, 452) +
    servedSlice(734, 434),
};

/** The sun has just reached the roofs: rose on the slope, gold on the floor. */
const light =
  slantedLight(canvas, '#8e7a80', '#66526e', '#7c6a7e') +
  pool(512, 200, 480, '#ffbc88', 0.6) +
  sunPatches({ x: 330, y: 398, width: 364, height: 170, lean: 60, spread: 1.7, columns: 4, rows: 2, colour: '#ffe0a0', opacity: 0.5 }) +
  shaft([310, 80, 400], [250, 540, 560], '#ffd8a0', 0.16) +
  pool(796, 385, 120, '#ffb060', 0.4) +
  vignette(canvas, '#2c1c48', 0.5);

const things: Thing[] = [
  { label: 'Hatbox', art: hatbox(), x: 186, y: 376, size: 66 },
  { label: 'Puppet', art: marionette(), x: 822, y: 66, size: 100, pose: 'hangs' },
  { label: 'Coffee Mill', art: coffeeMill(), x: 570, y: 335, size: 46 },
  { label: 'Poodle', art: object('poodle'), x: 908, y: 494, size: 62 },
  { label: 'Hot-Water Bottle', art: hotWaterBottle(), x: 112, y: 346, size: 50, pose: 'leans', turn: -24 },
  { label: 'Nutcracker', art: nutcracker(), x: 540, y: 305, size: 56 },
  { label: 'Tram', art: tinTram(), x: 352, y: 494, size: 58 },
  { label: 'Swimsuit', art: object('one-piece-swimsuit'), x: 152, y: 238, size: 52, pose: 'hangs' },
  { label: 'Rolling Pin', art: rollingPin(), x: 906, y: 316, size: 66, pose: 'leans' },
  { label: 'Pancakes', art: object('pancakes'), x: 820, y: 467, size: 40 },
  { label: 'Amphora', art: object('amphora'), x: 520, y: 444, size: 56 },
  { label: 'Mirror', art: object('mirror'), x: 994, y: 226, size: 60, pose: 'leans' },
  { label: 'Volleyball', art: object('volleyball'), x: 284, y: 448, size: 40 },
  { label: 'Champagne', art: object('bottle-with-popping-cork'), x: 482, y: 306, size: 46 },
  { label: 'Dog Collar', art: dogCollar(), x: 254, y: 316, size: 46, pose: 'leans' },
  { label: 'Tape Measure', art: tapeMeasure(), x: 476, y: 344, size: 36 },
  { label: 'Gingerbread', art: gingerbread(), x: 270, y: 140, size: 42, pose: 'hangs' },
  { label: 'Golem', art: golem(), x: 214, y: 233, size: 36 },
  { label: 'Ferris Wheel', art: object('ferris-wheel'), x: 570, y: 214, size: 50, behind: ['window'] },
  { label: 'Helicopter', art: object('helicopter'), x: 566, y: 108, size: 44, pose: 'floats', behind: ['window'] },
  { label: 'Dress', art: object('dress'), x: 44, y: 160, size: 78, pose: 'leans' },
  { label: 'Wing', art: object('wing'), x: 326, y: 190, size: 50, pose: 'leans' },
  { label: 'Seal', art: object('seal'), x: 92, y: 366, size: 44 },
  { label: 'Badger', art: object('badger'), x: 912, y: 395, size: 46 },
  { label: 'Zebra', art: object('zebra'), x: 486, y: 484, size: 48 },
  { label: 'Thimble', art: thimble(), x: 624, y: 305, size: 28 },
  { label: 'Zipper', art: zipper(), x: 372, y: 386, size: 40, pose: 'leans', turn: 10 },
  { label: 'Cookie Cutter', art: cookieCutter(), x: 932, y: 213, size: 30, pose: 'hangs' },
  { label: 'Salt', art: object('salt'), x: 842, y: 336, size: 30 },
  { label: 'Bagel', art: object('bagel'), x: 606, y: 408, size: 30, pose: 'lies' },
  { label: 'Hockey Stick', art: object('ice-hockey'), x: 296, y: 356, size: 84, pose: 'leans', turn: -16 },
  { label: 'Jeans', art: object('jeans'), x: 126, y: 424, size: 46, pose: 'leans' },
  { label: 'Necklace', art: object('prayer-beads'), x: 448, y: 394, size: 40, pose: 'leans' },
  { label: 'Scorpion', art: object('scorpion'), x: 892, y: 268, size: 34, pose: 'leans' },
  { label: 'Price Tag', art: object('label'), x: 194, y: 166, size: 36, pose: 'leans' },
  { label: 'Razor', art: object('razor'), x: 680, y: 303, size: 36, pose: 'lies' },
  { label: 'Clamp', art: object('clamp'), x: 330, y: 352, size: 34, pose: 'leans' },
  { label: 'Blue Slipper', art: object('flat-shoe'), x: 214, y: 470, size: 40 },
  { label: 'Dumpling', art: object('dumpling'), x: 352, y: 303, size: 34, pose: 'lies' },
  { label: 'Hibiscus', art: object('hibiscus'), x: 640, y: 276, size: 28, pose: 'floats', behind: ['window'] },
  { label: 'Deer', art: object('deer'), x: 452, y: 186, size: 30, behind: ['window'] },
  { label: 'Fork and Knife', art: object('fork-and-knife'), x: 668, y: 453, size: 32, pose: 'lies', turn: 74 },
  { label: 'Dragon', art: object('dragon'), x: 990, y: 400, size: 46, pose: 'leans' },
  { label: 'Olives', art: object('olive'), x: 366, y: 276, size: 30, pose: 'floats', behind: ['window'] },
  { label: 'Bacon', art: object('bacon'), x: 420, y: 482, size: 40, pose: 'lies' },
  { label: 'Mosquito', art: object('mosquito'), x: 700, y: 130, size: 30, pose: 'leans' },
  { label: 'Blueberries', art: object('blueberries'), x: 962, y: 157, size: 28 },
  { label: 'Cherry Blossom', art: object('cherry-blossom'), x: 800, y: 262, size: 28, pose: 'leans' },
  { label: 'Shrimp', art: object('shrimp'), x: 884, y: 484, size: 30, pose: 'lies' },
  { label: 'Fleur-de-lis', art: object('fleur-de-lis'), x: 62, y: 238, size: 28, pose: 'leans' },
];

export const scene: Scene = { name: 'attic', scenery, light, things };
