/*
 * Puts the attic together: it calls the drawing functions of its neighbours with fixed places and
 * exports the result as one scene. Scenery, light and labelled things are built once, as the
 * module loads; the kettle is exported beside the scene and has a callback that draws from the
 * time it is given. Window and stove have their measures in shared constants, so their parts move
 * together, but many places near them are plain numbers that must be moved by hand. Things refer
 * to scenery by the name of its entry.
 */
import { clipped } from '../../../kit/svg';
import { shaft, sunPatches } from '../../lib/beams';
import { box } from '../../lib/brush';
import { bookPile, books, vessels } from '../../lib/clutter';
import { pouf, shelf } from '../../lib/furniture';
import { pool, slantedLight, vignette } from '../../lib/light';
import { living } from '../../lib/living';
import { object } from '../../lib/objects';
import { canvas, type Scene } from '../../lib/scene';
import { softShadow } from '../../lib/shading';
import type { Thing } from '../../lib/things';
import { bed, hangingShelf, starCurtain, starValance } from './bed';
import { bentChair, breakfastTable, ringCake, servedSlice } from './breakfast';
import { dogCollar, hatbox } from './clues';
import {
  angel,
  beret,
  crook,
  featherBoa,
  mitten,
  moth,
  nightcap,
  sheriffBadge,
  sleepMask,
  tinSun,
  tutu,
  weatherHouse,
  wreath,
  zipper,
} from './finery';
import { dogBasket, ragRug } from './floor';
import {
  bedWarmer,
  breadBox,
  chamberPot,
  corkscrew,
  eggCup,
  fishMould,
  hotWaterBottle,
  kolach,
  oilCan,
  radish,
  raspberry,
  sodaSiphon,
  washboard,
  waterJug,
} from './household';
import { dormer, geraniums, laceCurtain, room } from './room';
import { billArt, buttonCabinet, clothBolts, playbill, treadleMachine } from './sewing';
import { blueJars, boiling, chimney, fireAndKettle, logs, panRail, stove } from './stove';
import { beachBall, candyCane, dachshund, golem, pigeon, porcelainDog, shipWheel, tinTram } from './things';
import { morningView } from './view';

/**
 * View, dormer and flowers all take their place from this area, which spans x 300 to 724 and y 66
 * to 296. The flowers replace its height so that they fill only the strip from 256 to 300. The two
 * lace curtains do not follow it: they are written out as 298 to 364 and 660 to 726, and so are
 * the patches of sun on the floor and everything that stands on the sill.
 */
const pane = { x: 300, y: 66, width: 424, height: 230 };

/** The top plate of the stove. */
const [stoveX, stoveY] = [752, 330] as const;
/**
 * The drawing inside takes the same corner as the stove and its fire, so it follows when the stove
 * is moved. The first two numbers do not: 796, 350 is 44 to the right of that corner and 20 below
 * it, and has to be shifted by the same amount, as does the warm pool of light at 796, 385. Time
 * goes straight on to boiling(), and nothing is kept here between calls.
 */
export const kettle = living(796, 350, '#a48078', 16, (time) => boiling(stoveX, stoveY, time));

/**
 * The entries go from the back of the room to the front, and within an entry the carrier comes
 * before its load, as with shelf, books and vessels. The view has to follow the room, whose
 * wallpaper covers the whole slope, and the dormer has to follow the view so that its frame lies
 * over the glass. Cabinet and machine take y as their upper edge, but clothBolts takes it as the
 * floor, so the bolts rise from 520. The key window is also used as a name by some things below;
 * renaming it means changing those too.
 */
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
  stove: stove(stoveX, stoveY, [862, 208]) + fireAndKettle(stoveX, stoveY),
  logs: logs({ x: 872, y: 442, width: 78, height: 52 }),
  bed: bed({ x: -24, y: 344, width: 270, height: 104 }),
  curtain: softShadow(34, 506, 150, 24, 0.5) + starCurtain({ x: -16, y: 50, width: 124, height: 456 }),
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

/**
 * For a thing without a pose, y is where it stands, and it has to agree with the surface under it:
 * the sill lies at 66 + 230 + 8 = 304 and the weather house stands at 305, the cabinet's top is at
 * 326 + 8 = 334 and the bread box at 335, the machine's table at 332 + 12 = 344 and the oil can at
 * 343. Entries marked as behind the window have their places within the pane. A turn is given only
 * to things that lean or lie. Labels are all different and need not match the name of the drawing,
 * as with the flip-flop.
 */
const things: Thing[] = [
  { label: 'Hatbox', art: hatbox(), x: 186, y: 376, size: 66 },
  { label: 'Tutu', art: tutu(), x: 822, y: 66, size: 84, pose: 'hangs' },
  { label: 'Bread Box', art: breadBox(), x: 576, y: 335, size: 54 },
  { label: 'Dachshund', art: dachshund(), x: 908, y: 490, size: 76 },
  { label: 'Hot-Water Bottle', art: hotWaterBottle(), x: 124, y: 350, size: 50, pose: 'leans', turn: -24 },
  { label: 'Weather House', art: weatherHouse(), x: 540, y: 305, size: 50 },
  { label: 'Tram', art: tinTram(), x: 346, y: 494, size: 58 },
  { label: 'Washboard', art: washboard(), x: 912, y: 316, size: 66, pose: 'leans', turn: 8 },
  { label: 'Swimsuit', art: object('one-piece-swimsuit'), x: 152, y: 238, size: 52, pose: 'hangs' },
  { label: 'Water Jug', art: waterJug(), x: 520, y: 444, size: 58 },
  { label: 'Beret', art: beret(), x: 820, y: 470, size: 42 },
  { label: 'Beach Ball', art: beachBall(), x: 478, y: 486, size: 42 },
  { label: 'Tin Sun', art: tinSun(), x: 266, y: 146, size: 52, pose: 'leans' },
  { label: 'Soda Siphon', art: sodaSiphon(), x: 494, y: 305, size: 46 },
  { label: 'Dog Collar', art: dogCollar(), x: 254, y: 316, size: 46, pose: 'leans' },
  { label: 'Feather Boa', art: featherBoa(), x: 752, y: 116, size: 84, pose: 'hangs' },
  { label: 'Wreath', art: wreath(), x: 990, y: 226, size: 56, pose: 'leans' },
  { label: 'Golem', art: golem(), x: 214, y: 233, size: 36 },
  { label: 'Bed Warmer', art: bedWarmer(), x: 296, y: 372, size: 106, pose: 'leans', turn: 7 },
  { label: 'Helicopter', art: object('helicopter'), x: 566, y: 108, size: 44, pose: 'floats', behind: ['window'] },
  { label: 'Blue Dress', art: object('dress'), x: 44, y: 160, size: 78, pose: 'leans' },
  { label: 'Angel', art: angel(), x: 328, y: 176, size: 42, pose: 'leans' },
  { label: 'Nightcap', art: nightcap(), x: 84, y: 358, size: 46, pose: 'leans', turn: -8 },
  { label: 'Hippo', art: object('hippopotamus'), x: 912, y: 395, size: 46 },
  { label: 'Pigeon', art: pigeon(), x: 350, y: 304, size: 44 },
  { label: 'Porcelain Dog', art: porcelainDog(), x: 628, y: 305, size: 36 },
  { label: 'Chamber Pot', art: chamberPot(), x: 176, y: 472, size: 40 },
  { label: 'Zipper', art: zipper(), x: 372, y: 386, size: 40, pose: 'leans', turn: 10 },
  { label: 'Fish Mold', art: fishMould(), x: 892, y: 262, size: 42, pose: 'leans' },
  { label: 'Egg Cup', art: eggCup(), x: 842, y: 336, size: 32 },
  { label: 'Kolache', art: kolach(), x: 612, y: 409, size: 30, pose: 'lies' },
  { label: 'Circus Tent', art: object('circus-tent'), x: 574, y: 212, size: 40, behind: ['window'] },
  { label: 'Shepherd Crook', art: crook(), x: 196, y: 172, size: 104, pose: 'leans', turn: -21 },
  { label: 'Mitten', art: mitten(), x: 126, y: 424, size: 38, pose: 'leans' },
  { label: 'Ship Wheel', art: shipWheel(), x: 454, y: 390, size: 42, pose: 'leans' },
  { label: 'Sleep Mask', art: sleepMask(), x: 688, y: 299, size: 40, pose: 'lies' },
  { label: 'Corkscrew', art: corkscrew(), x: 934, y: 212, size: 34, pose: 'hangs' },
  { label: 'Oil Can', art: oilCan(), x: 466, y: 343, size: 32 },
  { label: 'Raspberry', art: raspberry(), x: 652, y: 264, size: 32, pose: 'floats', behind: ['window'] },
  { label: 'Fork and Knife', art: object('fork-and-knife'), x: 668, y: 453, size: 32, pose: 'lies', turn: 74 },
  { label: 'Rhino', art: object('rhinoceros'), x: 452, y: 184, size: 32, behind: ['window'] },
  { label: 'Sari', art: object('sari'), x: 990, y: 396, size: 48, pose: 'leans' },
  { label: 'Candy Cane', art: candyCane(), x: 424, y: 484, size: 40, pose: 'lies', turn: 20 },
  { label: 'Flip-Flop', art: object('thong-sandal'), x: 228, y: 468, size: 32 },
  { label: 'Seedling', art: object('seedling'), x: 374, y: 262, size: 30, pose: 'floats', behind: ['window'] },
  { label: 'Moth', art: moth(), x: 700, y: 130, size: 34, pose: 'leans', turn: 24 },
  { label: 'Bluebird', art: object('bird'), x: 958, y: 157, size: 30 },
  { label: 'Cherry Blossom', art: object('cherry-blossom'), x: 800, y: 262, size: 28, pose: 'leans' },
  { label: 'Radish', art: radish(), x: 876, y: 482, size: 28, pose: 'leans', turn: 70 },
  { label: 'Sheriff Badge', art: sheriffBadge(), x: 62, y: 240, size: 32, pose: 'leans', turn: 12 },
];

/**
 * Scenery stays a set of named entries instead of one long string, since a thing can ask to be
 * behind one of them. Light is a single string in a fixed order: the slanted tint first, then
 * pools, sun patches and the shaft, and the dark vignette last, over all the other light. The
 * kettle is not in here, so taking the scene alone leaves it out.
 */
export const scene: Scene = { name: 'attic', scenery, light, things };
