/*
 * Composes a hallway as data for a hidden-object game: named scenery strings, a light layer and a
 * list of placed things, gathered in one exported scene. The still parts are drawn while the
 * module loads, at fixed positions in a space 1024 wide and 576 high. Pieces that must line up
 * share an area constant or repeat its numbers, so moving one can mean moving its neighbours. The
 * canary is exported separately as a function of time and reuses the area of the painted cage.
 */
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import type { Area } from './lib/brush';
import { books, boxes, vessels } from './lib/clutter';

import { shelf, wicker } from './lib/furniture';
import { climber } from './lib/garden';
import { archFrame, butterflyFanlight, latticeGlass, thrownLight } from './lib/glass';
import {
  birdCage,
  brassLyre,
  cagedBird,
  fallenLetters,
  hallBench,
  hangingCoat,
  longStool,
  ovalMirror,
  railing,
  stairCupboard,
  stickStand,
} from './lib/hall';
import { door, windowFrame } from './lib/house';
import { butterflyKey, metronome } from './lib/houseClues';
import { framed, houseplant, trunk } from './lib/interior';
import { coatHanger, featherDuster, mousetrap, pocketWatch, slipper, snowGlobe, typewriter } from './lib/keepsakes';
import { cast, pool, slantedLight, vignette } from './lib/light';
import { living } from './lib/living';
import { planks } from './lib/materials';
import { object, tinted } from './lib/objects';
import { hills, sky } from './lib/outdoor';
import { greens } from './lib/plants';
import { floorTiles, ovalRug, panelling, wallpaper } from './lib/room';
import { canvas, type Scene } from './lib/scene';
import { softShadow } from './lib/shading';
import type { Thing } from './lib/things';
import { slingshot, yoYo } from './lib/toys';

const sage = mix(palette.teal, palette.paperEdge, 0.62);
/**
 * Takes the seed first and returns the function that framed needs as its view, so each picture can
 * have its own landscape. The hills end at the bottom edge of the area, since 0.45 + 0.55 = 1: at
 * a height of 70 they start 31.5 down and are 38.5 high.
 */
const landscape = (seed: number) => (area: Area) =>
  sky({ ...area, seed, clouds: 2 }) + hills({ ...area, y: area.y + area.height * 0.45, height: area.height * 0.55, seed });

/**
 * Centre of the fanlight and the arch. The door, 280 to 380, and the side windows, 222 to 266 and
 * 394 to 438, are symmetrical about 330 but carry their own numbers, so they must be moved by hand
 * along with it.
 */
const entrance = { x: 330, y: 132 };
/**
 * Glass and frame get the same rectangle so that they coincide. Using x as the seed gives the two
 * windows different seeds, 222 and 394. The panelling below ends at 326 + 68 = 394, level with the
 * door and the panelling of the room.
 */
const sideWindow = (x: number) =>
  windowFrame({
    x,
    y: 140,
    width: 44,
    height: 176,
    view: latticeGlass({ x, y: 140, width: 44, height: 176, seed: x }),
    columns: 1,
    rows: 1,
    frame: 6,
  }) + panelling({ x, y: 326, width: 44, height: 68, colour: palette.cream, panel: 44 });

/**
 * Shared by railing and cupboard so the two stay aligned. It ends at 622 + 420 = 1042, so the
 * staircase runs out of the picture at the right.
 */
const stairs = { x: 622, y: 96, width: 420, height: 300 };
const stairContents = (area: Area, column: number, row: number) => {
  // Here y is the bottom of the compartment, the line its contents stand on, with 3 free on either
  // side. Inside this callback the name hides the imported shelf function.
  const shelf = { x: area.x + 3, y: area.y + area.height, width: area.width - 6, height: area.height * 0.82 };
  // Keeps the left edge, so half-width contents leave the right side open: a compartment 70 wide
  // gives a shelf of 64 and a half of 32.
  const half = { ...shelf, width: shelf.width * 0.5 };
  // One entry per column, all built on each call although one is returned. The row varies an
  // entry: column 4 is bare in row 0, holds low boxes in row 1 and books from row 2 on, where the
  // seed is 14 + 2 = 16. The exclamation mark checks nothing at run time; a column outside 0 to 5
  // yields undefined, so the list must cover the columns the cupboard asks for.
  return [
    '',
    boxes({ ...half, seed: 3 }),
    row ? '' : books({ ...half, seed: 5 }),
    row % 2 ? vessels({ ...half, seed: 7 }) : books({ ...half, seed: 8 }),
    row === 1 ? boxes({ ...shelf, height: shelf.height * 0.7, seed: 5 }) : row ? books({ ...half, seed: 14 + row }) : '',
    row % 2 ? books({ ...shelf, width: shelf.width * 0.7, seed: 21 + row }) : vessels({ ...half, seed: 4 + row }),
  ][column]!;
};

/**
 * Used for the painted cage and the moving bird alike, so the two match. The 69 passed to living
 * equals the middle of the cage, 30 + 78 / 2, but is typed by hand and has to follow if the cage
 * moves.
 */
const cage = { x: 30, y: 30, width: 78, height: 110 };
/** The canary trills, rests and trills again. */
export const canary = living(69, 82, '#8a7b76', 30, (time) => {
  // The squared sine stays between 0 and 1 and pulses every 0.05, twelve times in 0.6. The second
  // sine swells to 1 at 0.3 and returns to 0, so the song fades in and out: a full pulse gives
  // about 0.13 at 0.025 but 0.99 at 0.325. The rest is 0, like the value at time 0, so a repeat
  // starts without a jump.
  const trill = time < 0.6 ? Math.sin(time * Math.PI * 20) ** 2 * Math.sin((time / 0.6) * Math.PI) : 0;
  return cagedBird(cage, trill);
});

/**
 * Within an entry, later strings cover earlier ones, so each soft shadow precedes its furniture
 * and the arch frame comes last over the joins of the entrance. Neighbouring surfaces overlap to
 * leave no gap: the wallpaper ends at 300 but the panelling starts at 292 and ends at 394, while
 * the floor starts at 392.
 */
const scenery = {
  wall: wallpaper({
    x: 0,
    y: 0,
    width: 1024,
    height: 300,
    colour: mix(palette.paperEdge, '#f0a878', 0.35),
    ink: palette.cream,
    figure: 'sprig',
    size: 34,
  }),
  cornice: planks({ x: 0, y: 0, width: 1024, height: 14, colour: palette.cream, count: 1, upright: false }),
  panelling: panelling({ x: -4, y: 292, width: 1032, height: 102, colour: sage }),
  floor: floorTiles({ x: 0, y: 392, width: 1024, height: 184, colour: '#f5e8d0', second: '#e2c09c', columns: 20, rows: 8 }),
  pictures:
    framed({ x: 634, y: 150, width: 56, height: 70, view: landscape(5), frame: 6 }) +
    framed({ x: 708, y: 84, width: 78, height: 62, view: landscape(8), frame: 7 }) +
    ovalMirror(846, 72, 74, 94) +
    framed({ x: 910, y: 24, width: 60, height: 50, view: landscape(3), frame: 6 }),
  mirror: ovalMirror(160, 106, 62, 88),
  highShelf:
    shelf({ x: 462, y: 88, width: 142 }) +
    vessels({ x: 468, y: 94, width: 40, height: 40, seed: 6, kinds: ['urn', 'vase'] }) +
    climber({ x: 548, y: 76, width: 56, height: 36, flowers: 0, leaf: 6, tones: greens.blue, seed: 5 }),
  entrance:
    butterflyFanlight(entrance.x, entrance.y, 106) +
    sideWindow(222) +
    sideWindow(394) +
    door({
      x: 280,
      y: 146,
      width: 100,
      height: 248,
      colour: palette.teal,
      glass: latticeGlass({ x: 280, y: 146, width: 100, height: 120, seed: 4 }),
    }) +
    archFrame(entrance.x, entrance.y, 106),
  pianoDoor:
    door({ x: 482, y: 132, width: 98, height: 262, colour: mix(palette.wood, palette.rubyDark, 0.35), frame: palette.woodLight }) +
    brassLyre(531, 222, 34),
  bench:
    softShadow(108, 402, 200, 14) +
    hallBench({ x: 10, y: 188, width: 194, height: 214 }) +
    boxes({ x: 22, y: 190, width: 44, height: 28, seed: 4, colours: ['#b5637c', palette.tealDark] }) +
    wicker({ x: 26, y: 356, width: 58, height: 36 }),
  coats:
    hangingCoat({ x: 40, y: 222, width: 46, height: 112, colour: palette.tealDark }) +
    hangingCoat({ x: 78, y: 224, width: 42, height: 96, colour: palette.gold }),
  cage: birdCage(cage),
  sticks: softShadow(458, 408, 50, 12) + stickStand(456, 410, 118),
  railing: railing(stairs),
  stairs: softShadow(830, 398, 420, 14) + stairCupboard({ ...stairs, contents: stairContents }),
  mat: softShadow(330, 412, 120, 22, 0.3) + ovalRug({ x: 266, y: 396, width: 128, height: 30, colour: palette.tealDark }),
  letters: fallenLetters({ x: 278, y: 408, width: 106, height: 26, seed: 4 }),
  trunk:
    softShadow(120, 520, 200, 22) +
    trunk({ x: 22, y: 440, width: 186, height: 78 }) +
    boxes({ x: 36, y: 446, width: 62, height: 34, seed: 9, colours: [palette.goldDark, '#8e4a62'] }),
  stool: softShadow(728, 506, 150, 16) + longStool({ x: 656, y: 434, width: 150, height: 74 }),
  basket: softShadow(876, 512, 90, 16) + wicker({ x: 834, y: 456, width: 78, height: 56 }),
  plant: softShadow(984, 530, 110, 18) + houseplant({ x: 982, y: 534, width: 120, height: 190, pot: palette.goldDark }),
};

/** The morning stands behind the coloured glass and throws it on the tiles. */
const light =
  slantedLight(canvas, '#8c7c78', '#50486c', '#6e6878') +
  pool(330, 190, 400, '#ffe2a8', 0.85) +
  pool(330, 120, 150, '#fff4d0', 0.7) +
  cast('M226 140H436L760 576H330Z', '#ffe2a0', 0.42, 20) +
  thrownLight(butterflyFanlight(0, 0, 138), 420, 436, 0.5, 0.62, 0.95) +
  vignette(canvas, '#2a1838', 0.6);

/**
 * Positions are typed by hand in the same space as the scenery and do not follow it. Basketball
 * and Carrot share rim 459, just below the top of the basket at 456, and Pencil has 358 for the
 * wicker at 356, so moving a basket means changing these too. Labels are independent of the art
 * names: Dinosaur uses sauropod.
 */
const things: Thing[] = [
  { label: 'Metronome', art: metronome(), x: 748, y: 443, size: 58 },
  { label: 'Scooter', art: object('kick-scooter'), x: 604, y: 418, size: 92 },
  { label: 'Backpack', art: object('backpack'), x: 168, y: 331, size: 58 },
  { label: 'Penguin', art: object('penguin'), x: 246, y: 432, size: 62 },
  { label: 'Snow Globe', art: snowGlobe(), x: 798, y: 298, size: 56 },
  { label: 'Basketball', art: object('basketball'), x: 876, y: 448, size: 50, pose: 'floats', rim: 459 },
  { label: 'Umbrella', art: object('closed-umbrella'), x: 462, y: 332, size: 84, pose: 'floats', turn: 42, rim: 352 },
  { label: 'Birthday Cake', art: object('birthday-cake'), x: 688, y: 443, size: 50 },
  { label: 'Pineapple', art: object('pineapple'), x: 526, y: 95, size: 56 },
  { label: 'Scarf', art: object('scarf'), x: 148, y: 222, size: 60, pose: 'hangs' },
  { label: 'Typewriter', art: typewriter(), x: 148, y: 448, size: 60 },
  { label: 'Elephant', art: object('elephant'), x: 866, y: 310, size: 52 },
  { label: 'Roller Skate', art: object('roller-skate'), x: 712, y: 324, size: 44 },
  { label: 'Sun Hat', art: object('womans-hat'), x: 112, y: 191, size: 50 },
  { label: 'Key', art: butterflyKey(), x: 597, y: 212, size: 42, pose: 'hangs' },
  { label: 'Ice Skate', art: object('ice-skate'), x: 160, y: 394, size: 42 },
  { label: 'Megaphone', art: object('megaphone'), x: 1000, y: 259, size: 42 },
  { label: 'Ballet Shoes', art: object('ballet-shoes'), x: 184, y: 222, size: 44, pose: 'hangs' },
  { label: 'Cactus', art: object('cactus'), x: 850, y: 224, size: 44 },
  { label: 'Slipper', art: slipper(), x: 118, y: 394, size: 42 },
  { label: 'Castle', art: object('castle'), x: 936, y: 250, size: 44 },
  { label: 'Rocket', art: object('rocket'), x: 940, y: 388, size: 48 },
  { label: 'Feather Duster', art: featherDuster(), x: 664, y: 368, size: 64, pose: 'leans', turn: 30 },
  { label: 'Pocket Watch', art: pocketWatch(), x: 744, y: 146, size: 36, pose: 'hangs' },
  { label: 'Rose', art: object('rose'), x: 178, y: 140, size: 42, pose: 'leans', turn: -20 },
  { label: 'Sunglasses', art: object('sunglasses'), x: 42, y: 326, size: 40, pose: 'leans' },
  { label: 'Dinosaur', art: object('sauropod'), x: 950, y: 452, size: 46, pose: 'floats' },
  { label: 'Flashlight', art: object('flashlight'), x: 816, y: 386, size: 44, pose: 'leans' },
  { label: 'Coat Hanger', art: coatHanger(), x: 112, y: 218, size: 46, pose: 'hangs' },
  { label: 'Doughnut', art: object('doughnut'), x: 720, y: 496, size: 34, pose: 'lies' },
  { label: 'Mousetrap', art: mousetrap(), x: 632, y: 462, size: 46, pose: 'lies' },
  { label: 'Hammer', art: object('hammer'), x: 244, y: 498, size: 46, pose: 'lies' },
  { label: 'Yo-Yo', art: yoYo(), x: 570, y: 264, size: 54, pose: 'hangs' },
  { label: 'Purse', art: object('purse'), x: 780, y: 506, size: 34 },
  { label: 'Camel', art: object('camel'), x: 1000, y: 194, size: 38 },
  { label: 'Crayon', art: object('crayon'), x: 716, y: 446, size: 36, pose: 'lies' },
  { label: 'Magnet', art: object('magnet'), x: 60, y: 486, size: 34, pose: 'leans' },
  { label: 'Light Bulb', art: object('light-bulb'), x: 500, y: 94, size: 32 },
  { label: 'Slingshot', art: slingshot(), x: 166, y: 490, size: 42, pose: 'leans', turn: 12 },
  { label: 'Pretzel', art: object('pretzel'), x: 372, y: 270, size: 32, pose: 'hangs' },
  { label: 'Bone', art: object('bone'), x: 480, y: 470, size: 42, pose: 'lies' },
  { label: 'Spoon', art: object('spoon'), x: 382, y: 470, size: 42, pose: 'lies' },
  { label: 'Playing Card', art: object('joker'), x: 356, y: 424, size: 38, pose: 'lies' },
  { label: 'Carrot', art: object('carrot'), x: 848, y: 442, size: 50, pose: 'floats', turn: -20, rim: 459 },
  { label: 'Safety Pin', art: tinted(object('safety-pin'), palette.rubyDark, 0.55), x: 80, y: 262, size: 34, pose: 'leans' },
  { label: 'Seashell', art: object('spiral-shell'), x: 418, y: 317, size: 32 },
  { label: 'Snake', art: object('snake'), x: 1000, y: 440, size: 40, pose: 'floats' },
  { label: 'Ring', art: object('ring'), x: 812, y: 52, size: 30, pose: 'leans' },
  { label: 'Spider', art: object('spider'), x: 812, y: 322, size: 30, pose: 'leans' },
  { label: 'Pencil', art: object('pencil'), x: 62, y: 350, size: 36, pose: 'floats', rim: 358 },
];

/**
 * The scene index lists this as room 3 of chapter 1, giving the key chapter1_level3, and pairs it
 * with the canary under animation_chapter1_level3.
 */
export const scene: Scene = { name: 'hallway', scenery, light, things };
