/*
 * Sets up one room as data: named pieces of scenery, a layer of light, and the objects to find
 * with their places. Most of it is drawn into SVG strings once, when the module loads, so a
 * constant must stand above the entries that use it. Framed pictures and shelf fillings are passed
 * as functions instead, to be called with the area they have to fill. Furniture, light and objects
 * are tied together only by coordinates written out by hand, so moving a table leaves behind what
 * stands on it.
 */
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import type { Area } from './lib/brush';
import { bookPile, books, boxes, toyBlocks, vessel, vessels } from './lib/clutter';
import { fromAlbum } from './lib/fromAlbum';
import { clothTable, pouf, shelf, table, wicker } from './lib/furniture';
import { climber, farCottage, potRow, woodpile } from './lib/garden';
import { windowFrame } from './lib/house';
import { patriciasPhoto } from './lib/houseClues';
import {
  armchair,
  bookcase,
  cushion,
  drawers,
  fireplace,
  framed,
  houseplant,
  lamp,
  pendulum,
  trunk,
  wallClock,
  wallPlate,
} from './lib/interior';
import { cast, pool, slantedLight, vignette } from './lib/light';
import { living, swinging } from './lib/living';
import { planks } from './lib/materials';
import { globe, object, tinted } from './lib/objects';
import { hills, sky } from './lib/outdoor';
import { greens } from './lib/plants';
import { drape, floorboards, ovalRug, panelling, valance, wallpaper } from './lib/room';
import { canvas, type Scene } from './lib/scene';
import { softShadow } from './lib/shading';
import type { Thing } from './lib/things';
import { nestingDoll } from './lib/toys';

/**
 * Shared by the view from the window and the small autumn picture, so a change shows in both.
 */
const dusk = ['#43386f', '#8d5687', '#e08468', '#ffb678'];
/**
 * The spread comes first so that the new y and height win over those of the area. The shares 0.58
 * and 0.42 make up 1: in the window, at y 60 and 200 high, the hills begin at 176 and end at 260,
 * its lower edge.
 */
const evening = (area: Area) =>
  sky({ ...area, colours: dusk, clouds: 3, seed: 3 }) +
  hills({ ...area, y: area.y + area.height * 0.58, height: area.height * 0.42, haze: '#d98a78', tones: greens.dusk, seed: 5 });
/** Old pictures in oil, browned by the years. */
const landscape = (seed: number) => (area: Area) =>
  tinted(
    sky({ ...area, seed, clouds: 2 }) +
      hills({ ...area, y: area.y + area.height * 0.4, height: area.height * 0.6, seed }) +
      farCottage(area.x + area.width * 0.3, area.y + area.height * 0.68, area.height * 0.2),
    palette.goldDark,
    0.25,
  );
/**
 * The hills take the lower 0.7, so an area at y 0 and 100 high has them from 30 down to 100.
 */
const autumnWood = (area: Area) =>
  sky({ ...area, colours: dusk }) +
  hills({ ...area, y: area.y + area.height * 0.3, height: area.height * 0.7, tones: greens.autumn, haze: palette.goldLight, seed: 4 });
/**
 * The vase is placed by its middle and its foot. In a picture 100 high the leaves hang from 8 to
 * 63 and the vase reaches from 95 up to 53, so it is painted after them to cover their lower ends.
 */
const stillLife = ({ x, y, width, height }: Area) =>
  planks({ x, y, width, height, colour: palette.woodDark, count: 1 }) +
  climber({
    x: x + width * 0.18,
    y: y + height * 0.08,
    width: width * 0.64,
    height: height * 0.55,
    leaf: 4,
    size: 9,
    flowers: 9,
    seed: 9,
  }) +
  vessel({ x: x + width / 2, y: y + height * 0.95, width: width * 0.34, height: height * 0.42, colour: palette.teal });
/**
 * One tone for both drapes and the valance, so that they look cut from the same cloth.
 */
const ruby = mix(palette.ruby, palette.rubyDark, 0.35);
/**
 * Shared by a cushion on the window seat and the footstool.
 */
const plum = '#5b4a78';

/** Each shelf holds something else, so that the eye has to work. */
const shelfContents = (area: Area, index: number) => {
  // Books and vessels stand on this line: their y is the lower edge, while that of an area is the
  // upper one.
  const foot = area.y + area.height;
  // Two units stay free at each side and 0.14 of the height above: a shelf 60 high takes things up
  // to 51.6.
  const row = { x: area.x + 2, y: foot, width: area.width - 4, height: area.height * 0.86 };
  const half = { ...row, width: row.width * 0.5 };
  // Starts at 0.52 of the row, which leaves a gap of 0.02 after the left half.
  const other = { ...half, x: row.x + row.width * 0.52 };
  // All five fillings are built at each call and the index picks one. It must be 0 to 4: the mark
  // at the end only quiets the compiler, and a sixth shelf would get undefined. Index 1 fills just
  // the left half and index 3 about two thirds; the rest stays open. Each set of books has its own
  // seed, so that the rows differ.
  return [
    books({ ...row, width: row.width * 0.72, seed: 3 }) +
      vessels({ ...row, x: row.x + row.width * 0.76, width: row.width * 0.24, seed: 5 }),
    books({ ...half, seed: 4 }),
    vessels({ ...half, seed: 6, kinds: ['vase', 'urn'] }) + books({ ...other, seed: 9 }),
    books({ ...row, width: row.width * 0.66, seed: 14 }),
    boxes({ ...half, seed: 5 }) + books({ ...other, seed: 11 }),
  ][index]!;
};

/**
 * Used by the clock on the wall and by its pendulum, so that both keep the same box.
 */
const clock = { x: 854, y: 34, width: 82, height: 158 };
/**
 * Takes the time and draws the pendulum for it, while the strings in the scenery are made once.
 * The 895 is the middle of the clock, 854 + 82 / 2, but written out, so it has to be changed by
 * hand when the clock moves. The scene below doesn't contain this export; whoever shows the room
 * has to take it separately.
 */
export const clockwork = living(895, 112.5, '#ceb292', 24, (time) => pendulum({ ...clock, swing: swinging(time) * 9 }));

/**
 * The keys run from the back wall to the toys on the floor, and an object keeps them in the order
 * written, so put a new piece where its distance belongs. Two of the names, sideTable and
 * floorLamp, are used as text in the list of things, so rename them in both places. The window's
 * box is given twice, to the frame and to its view, and both must agree. The panelling ends at 394
 * and the floor begins at 392, an overlap of 2 that leaves no gap.
 */
const scenery = {
  wall: wallpaper({ x: 0, y: 0, width: 1024, height: 300, colour: mix(palette.tealDark, '#33406a', 0.35), ink: palette.goldLight }),
  cornice: planks({ x: 0, y: 0, width: 1024, height: 16, colour: palette.woodDark, count: 1, upright: false }),
  panelling: panelling({ x: -4, y: 286, width: 1032, height: 108, colour: palette.wood }),
  floor: floorboards({ x: 0, y: 392, width: 1024, height: 184, colour: mix(palette.woodLight, palette.wood, 0.4) }),
  window: windowFrame({
    x: 268,
    y: 60,
    width: 180,
    height: 200,
    view: evening({ x: 268, y: 60, width: 180, height: 200 }),
    columns: 3,
    rows: 3,
    colour: palette.woodLight,
  }),
  sillPlants: potRow({ x: 306, y: 258, width: 34, size: 24, seed: 4 }),
  drapes:
    drape({ x: 238, y: 46, width: 82, height: 268, side: -1, colour: ruby }) +
    drape({ x: 396, y: 46, width: 82, height: 268, side: 1, colour: ruby }) +
    valance({ x: 236, y: 38, width: 244, height: 40, colour: ruby }),
  windowSeat:
    softShadow(360, 402, 240, 14) +
    drawers({ x: 250, y: 314, width: 218, height: 88, columns: 3, rows: 1 }) +
    pouf({ x: 252, y: 302, width: 214, height: 22, colour: palette.teal }) +
    cushion(284, 290, 42, palette.gold, -8) +
    cushion(410, 294, 36, plum, -6) +
    cushion(438, 291, 40, '#b5637c', 10),
  bookcase:
    bookcase({ x: 10, y: 72, width: 206, height: 330, contents: shelfContents }) + boxes({ x: 98, y: 76, width: 40, height: 30, seed: 8 }),
  fireplace: fireplace({ x: 520, y: 208, width: 236, height: 190 }),
  garland: climber({
    x: 508,
    y: 216,
    width: 260,
    height: 24,
    tones: greens.autumn,
    colours: [palette.gold, palette.cream],
    flowers: 9,
    size: 11,
    leaf: 7,
    seed: 41,
  }),
  mantelVases:
    vessels({ x: 590, y: 216, width: 34, height: 40, seed: 3, kinds: ['vase'] }) +
    bookPile({ x: 652, y: 217, width: 34, count: 2, seed: 4 }),
  painting: framed({ x: 570, y: 34, width: 136, height: 112, view: landscape(8) }),
  smallFrames:
    framed({ x: 494, y: 44, width: 50, height: 62, view: stillLife, frame: 6 }) +
    framed({ x: 736, y: 40, width: 62, height: 50, view: autumnWood, frame: 6 }),
  wallShelf: shelf({ x: 732, y: 152, width: 104 }) + vessels({ x: 738, y: 158, width: 60, height: 42, seed: 8, kinds: ['vase', 'urn'] }),
  plates: wallPlate(976, 52, 44) + wallPlate(990, 100, 36, palette.ruby) + wallPlate(826, 92, 34, palette.leafDark),
  clock: wallClock(clock),
  sideboard: softShadow(906, 408, 210, 18) + drawers({ x: 804, y: 262, width: 206, height: 146, open: [3] }),
  sideboardThings:
    framed({ x: 916, y: 232, width: 34, height: 40, view: landscape(6), frame: 5 }) +
    bookPile({ x: 806, y: 273, width: 34, count: 2, seed: 7 }),
  lamp: lamp({ x: 980, y: 272, height: 104 }),
  plant: houseplant({ x: 784, y: 412, width: 110, height: 140 }),
  logs:
    softShadow(500, 418, 80, 14) +
    woodpile({ x: 474, y: 356, width: 58, height: 40, log: 15 }) +
    wicker({ x: 468, y: 380, width: 68, height: 38 }),
  rug: ovalRug({ x: 236, y: 424, width: 560, height: 150, colour: palette.rubyDark }),
  table:
    softShadow(510, 524, 260, 24) +
    table({ x: 384, y: 420, width: 254, height: 106, depth: 26, lower: 0.62 }) +
    bookPile({ x: 398, y: 440, width: 50, count: 3, seed: 12 }) +
    bookPile({ x: 560, y: 498, width: 54, count: 2, seed: 13 }),
  floorLamp: lamp({ x: 232, y: 420, height: 214, stand: true }),
  armchair:
    softShadow(140, 540, 230, 24) +
    armchair({ x: 16, y: 344, width: 200, height: 198, colour: mix(palette.teal, palette.tealDark, 0.45) }) +
    cushion(112, 436, 52, palette.gold, 12),
  sideTable: softShadow(276, 522, 90, 14) + clothTable({ x: 232, y: 428, width: 84, height: 92 }),
  footstool: softShadow(712, 528, 90, 16) + pouf({ x: 668, y: 474, width: 84, height: 52, colour: plum }),
  trunk:
    softShadow(910, 520, 220, 24) +
    trunk({ x: 816, y: 428, width: 190, height: 92 }) +
    boxes({ x: 884, y: 435, width: 66, height: 34, seed: 12, colours: ['#8e4a62', palette.goldDark, palette.tealDark] }),
  blocks: toyBlocks({ x: 352, y: 506, seed: 3 }),
};

/** Dusk outside, and warm pools inside: the fire, two lamps and the last sun through the window. */
const light =
  slantedLight(canvas, '#5a5490', '#4a4070', '#625a8a') +
  cast('M270 262H446L560 470H300Z', '#e89a80', 0.3, 20) +
  pool(358, 150, 210, '#f0a898', 0.55) +
  pool(638, 350, 500, '#ffb868', 0.98, 0.8) +
  pool(638, 330, 150, '#ffe2a0', 0.5) +
  pool(980, 205, 290, '#ffe0a0', 0.95) +
  pool(980, 190, 90, '#fff0c0', 0.5) +
  pool(232, 232, 250, '#ffdc9a', 0.9) +
  pool(232, 230, 80, '#fff0c0', 0.4) +
  vignette(canvas, '#1a1030', 0.75);

/**
 * Places are in room coordinates: sailboat, radio and candle share y 217 to stand on the
 * fireplace, whose top is at 208, and the top hat at 706, 488 sits on the footstool, which spans
 * 668 to 752 from y 474. The behind lists hold keys of the scenery, for things that furniture
 * should partly hide: the handbag by the side table, the hand fan by the floor lamp. Where a rim
 * is given it lies lower than y, as with 376 and 382 for the yarn.
 */
const things: Thing[] = [
  { label: "Patricia's Photo", art: patriciasPhoto(), x: 902, y: 274, size: 44 },
  { label: 'Globe', art: globe(), x: 848, y: 273, size: 68 },
  { label: 'Violin', art: object('violin'), x: 792, y: 462, size: 90, pose: 'leans', turn: -20 },
  { label: 'Telephone', art: object('telephone'), x: 272, y: 442, size: 46 },
  { label: 'Teddy Bear', art: object('teddy-bear'), x: 348, y: 312, size: 56 },
  { label: 'Cat', art: object('cat'), x: 160, y: 474, size: 58 },
  { label: 'Sailboat', art: object('sailboat'), x: 552, y: 217, size: 60 },
  { label: 'Radio', art: object('radio'), x: 728, y: 217, size: 54 },
  { label: 'Cake', art: object('shortcake'), x: 488, y: 441, size: 44 },
  { label: 'Gift', art: object('wrapped-gift'), x: 730, y: 406, size: 42 },
  { label: 'Coffee Cup', art: object('hot-beverage'), x: 858, y: 436, size: 40 },
  { label: 'Crystal Ball', art: object('crystal-ball'), x: 180, y: 318, size: 38 },
  { label: 'Trophy', art: object('trophy'), x: 176, y: 76, size: 44 },
  { label: 'Candle', art: object('candle'), x: 636, y: 217, size: 44 },
  { label: 'Red Postage Stamp', art: fromAlbum('stamp1_1'), x: 818, y: 158, size: 34, turn: 5 },
  { label: 'Top Hat', art: object('top-hat'), x: 706, y: 488, size: 48 },
  { label: 'Toy Train', art: object('locomotive'), x: 560, y: 408, size: 44 },
  { label: 'Hourglass', art: object('hourglass-done'), x: 146, y: 190, size: 40 },
  { label: 'Harp', art: object('harp'), x: 992, y: 436, size: 62 },
  { label: 'Dice', art: object('game-die'), x: 650, y: 494, size: 28, pose: 'leans' },
  { label: 'Milk', art: object('glass-of-milk'), x: 300, y: 441, size: 34 },
  { label: 'Playing Card', art: object('joker'), x: 954, y: 324, size: 38, pose: 'leans', turn: -12, rim: 333 },
  { label: 'Theater Masks', art: object('performing-arts'), x: 502, y: 150, size: 44, pose: 'leans' },
  { label: 'Handbag', art: object('handbag'), x: 268, y: 408, size: 42, behind: ['sideTable'] },
  { label: 'Crown', art: object('crown'), x: 702, y: 42, size: 36, pose: 'leans', turn: 14 },
  { label: 'Mouse', art: object('mouse'), x: 446, y: 410, size: 32 },
  { label: 'Compass', art: object('compass'), x: 390, y: 259, size: 30 },
  { label: 'Abacus', art: object('abacus'), x: 184, y: 190, size: 40 },
  { label: 'Feather', art: object('feather'), x: 749, y: 112, size: 46, pose: 'leans', turn: -30, rim: 131 },
  { label: 'Hand Fan', art: object('folding-hand-fan'), x: 274, y: 250, size: 40, pose: 'leans', behind: ['floorLamp'] },
  { label: 'Spool of Thread', art: object('thread'), x: 112, y: 251, size: 32 },
  { label: 'Banana', art: object('banana'), x: 116, y: 436, size: 36, pose: 'leans', turn: 30 },
  { label: 'Yarn', art: object('yarn'), x: 512, y: 376, size: 34, pose: 'floats', rim: 382 },
  { label: 'Magnifying Glass', art: object('magnifying-glass-tilted-left'), x: 440, y: 481, size: 42, pose: 'lies' },
  { label: 'Scissors', art: object('scissors'), x: 344, y: 478, size: 44, pose: 'lies', turn: 60 },
  { label: 'Boxing Glove', art: object('boxing-glove'), x: 462, y: 218, size: 38, pose: 'hangs', turn: 6 },
  { label: 'Croissant', art: object('croissant'), x: 424, y: 414, size: 34, pose: 'lies' },
  { label: 'Desk Bell', art: object('bellhop-bell'), x: 814, y: 258, size: 30 },
  { label: 'Trumpet', art: object('trumpet'), x: 578, y: 434, size: 58, pose: 'lies', turn: 24 },
  { label: 'Glasses', art: object('glasses'), x: 312, y: 309, size: 36, pose: 'leans' },
  { label: 'Maple Leaf', art: object('maple-leaf'), x: 744, y: 456, size: 38, pose: 'lies' },
  { label: 'Key', art: object('key'), x: 879, y: 330, size: 36, pose: 'hangs', turn: -45 },
  { label: 'Nesting Doll', art: nestingDoll(), x: 356, y: 259, size: 40 },
  { label: 'Chess Pawn', art: object('chess-pawn'), x: 120, y: 190, size: 34 },
  { label: 'Red Shoe', art: object('high-heeled-shoe'), x: 676, y: 466, size: 36 },
  { label: 'Paintbrush', art: object('paintbrush'), x: 129, y: 292, size: 46, pose: 'leans', turn: -40 },
  { label: 'Spider', art: object('spider'), x: 64, y: 228, size: 30, pose: 'leans' },
  { label: 'Chocolate', art: object('chocolate-bar'), x: 356, y: 412, size: 40, pose: 'lies' },
  { label: 'Butterfly', art: tinted(object('butterfly'), '#6d9a86', 0.55), x: 812, y: 204, size: 36, pose: 'leans', turn: 12 },
  { label: 'Grapes', art: object('grapes'), x: 410, y: 292, size: 32, pose: 'leans' },
];

/**
 * Light and scenery have to match by number: the pools at x 638, 980 and 232 are the middle of the
 * fireplace, 520 + 236 / 2, and the places of the two lamps. Move one of these and its pools must
 * move too.
 */
export const scene: Scene = { name: 'livingRoom', scenery, light, things };
