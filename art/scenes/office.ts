/*
 * Composes a night-time study as one scene: fixed furniture and walls, a layer of light, and a
 * list of labelled objects placed over the room. Colours and rectangles needed more than once are
 * worked out first, and the scenery, light and object list then draw on them or repeat their
 * coordinates as plain numbers. The pieces are built once when the module loads and gathered into
 * the exported scene. The moving fish are a separate export drawn from a function of time, and
 * they share their rectangle with the still aquarium in the scenery.
 */
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { aquarium, aquariumLife } from './lib/aquarium';
import { shaft, sunPatches } from './lib/beams';
import { boardChair } from './lib/boardroom';
import type { Area } from './lib/brush';
import { bookPile, books, boxes, vessels } from './lib/clutter';

import { shelf } from './lib/furniture';
import { windowFrame } from './lib/house';
import { armchair, bookcase, cushion, drawers, framed, houseplant } from './lib/interior';
import { fishingRod } from './lib/keepsakes';
import { pool, slantedLight, vignette } from './lib/light';
import { living } from './lib/living';
import { cornice } from './lib/lobby';
import { bankersLamp, rod } from './lib/metal';
import { object, tinted } from './lib/objects';
import { ashtray, tapeRecorder } from './lib/officeClues';
import { binoculars, rolledMap } from './lib/officeThings';
import { drape, floorboards, panelling, valance, wallpaper } from './lib/room';
import { canvas, type Scene } from './lib/scene';
import { softShadow } from './lib/shading';
import { doorAjar, floorGlobe, knottedCarpet, libraryLadder, namePlate, nightTown, trophyFish, writingDesk } from './lib/study';
import type { Thing } from './lib/things';

/**
 * Panelling, cornice, window frame, bookcase, closet frame, wall shelf, cabinet and desk all take
 * this one tone, and the floor blends it with plain wood. A change here therefore shifts nearly
 * all the woodwork together.
 */
const walnut = mix(palette.wood, palette.woodDark, 0.55);
/**
 * This is the wallpaper's colour and also the tint of the puzzle piece, so changing it alters how
 * far that piece stands out from the wall.
 */
const bottle = mix(palette.leafDark, '#1f3d44', 0.55);
/**
 * The frame and the town behind it both spread this rectangle, which keeps them aligned. It spans
 * x 372 to 654 and y 46 to 282. The drapes, the valance and the objects at y 283 use their own
 * literal numbers, so moving the window means moving those by hand.
 */
const view = { x: 372, y: 46, width: 282, height: 236 };

/**
 * The still aquarium and the moving life inside it must get the same rectangle, or the fish would
 * swim beside their tank. Its bottom edge is 118 + 106 = 224, just above the cabinet, which starts
 * at 229.
 */
const tank = { x: 828, y: 118, width: 142, height: 106 };
/**
 * The point 899, 171 is the middle of the tank: 828 + 142 / 2 and 118 + 106 / 2. It is written out
 * and not derived, so it has to be recalculated when the tank moves, as does the pool of light at
 * 899, 178.
 */
export const fishes = living(899, 171, '#8fbdc4', 24, (time) => aquariumLife(tank, time));

/**
 * Handed to the bookcase as a callback that turns a compartment and its index into the markup for
 * what stands there. The seeds are fixed and differ from row to row, so the books are not simply
 * the same row repeated.
 */
const shelfContents = (area: Area, index: number) => {
  // Here y is the bottom edge of the compartment, not its top, so the contents have a line to
  // stand on. An area at x 10, y 40, 200 wide and 60 high gives x 12, y 100, width 196 and height
  // 50.4.
  const row = { x: area.x + 2, y: area.y + area.height, width: area.width - 4, height: area.height * 0.84 };
  // The split is 60 percent books, a 6 percent gap and 34 percent for vessels or boxes, which adds
  // up to the full row. With a row 196 wide, the left part takes 117.6 and the right one starts
  // 129.36 in and is 66.64 wide.
  const [left, right] = [
    { ...row, width: row.width * 0.6 },
    { ...row, x: row.x + row.width * 0.66, width: row.width * 0.34 },
  ];
  // All five rows are built on each call and the index then picks one. Only 0 to 4 have an entry;
  // the exclamation mark merely quiets the compiler, so any other index would yield undefined. A
  // bookcase with more compartments needs more entries here.
  return [
    books({ ...row, seed: 31 }),
    books({ ...left, seed: 32 }) + vessels({ ...right, seed: 4 }),
    books({ ...row, width: row.width * 0.82, seed: 35 }),
    books({ ...left, seed: 37 }) + boxes({ ...right, seed: 6 }),
    books({ ...row, seed: 38 }),
  ][index]!;
};

/**
 * Entries run from the wall to the foreground, and inside an entry the shadow comes first so that
 * the furniture covers it. Neighbouring strips overlap to leave no gap: the wall reaches 320, the
 * panelling runs from 292 to 400 and the floor starts at 398. The keys matter too, since objects
 * name desk, chair and plant in their behind lists. The lamp's x of 398 is repeated in two pools
 * of light, which must follow if it moves.
 */
const scenery = {
  wall: wallpaper({ x: 0, y: 0, width: 1024, height: 320, colour: bottle, ink: palette.gold, figure: 'sprig', size: 32 }),
  panelling: panelling({ x: 0, y: 292, width: 1024, height: 108, colour: walnut }),
  cornice: cornice({ x: 0, y: 0, width: 1024, height: 20, colour: walnut }),
  floor: floorboards({ x: 0, y: 398, width: 1024, height: 178, colour: mix(palette.wood, walnut, 0.4) }),
  window: windowFrame({ ...view, view: nightTown({ ...view, seed: 4 }), colour: walnut, columns: 3, rows: 2 }),
  drapes:
    drape({ x: 338, y: 34, width: 76, height: 330, side: -1, colour: '#8a4a3a' }) +
    drape({ x: 612, y: 34, width: 76, height: 330, side: 1, colour: '#8a4a3a' }) +
    valance({ x: 336, y: 28, width: 354, height: 36, colour: '#8a4a3a', scallops: 7 }),
  bookcase: bookcase({ x: 8, y: 26, width: 226, height: 376, colour: walnut, contents: shelfContents }),
  closet: doorAjar({ x: 254, y: 132, width: 72, height: 264, colour: palette.wood, frame: walnut }),
  ladder: rod({ x: 2, y: 52, width: 240, height: 5 }) + libraryLadder({ x: 60, y: 50, width: 46, height: 366 }),
  fish: trophyFish({ x: 716, y: 36, width: 112, height: 50 }),
  picture: framed({ x: 720, y: 104, width: 62, height: 76, view: (area) => nightTown({ ...area, seed: 9 }), frame: 7 }),
  wallShelf: shelf({ x: 698, y: 232, width: 102, colour: walnut }),
  cabinet: softShadow(900, 408, 210, 16) + drawers({ x: 804, y: 229, width: 190, height: 177, rows: 3, colour: walnut }),
  aquarium: aquarium(tank),
  rug: knottedCarpet({ x: 84, y: 418, width: 856, height: 170, colour: mix(palette.rubyDark, '#5a2a4a', 0.3) }),
  globe: softShadow(262, 506, 110, 16) + floorGlobe({ x: 250, y: 508, height: 128 }),
  chair: boardChair({ x: 470, y: 286, width: 92, height: 140, colour: mix(palette.leafDark, palette.tealDark, 0.5) }),
  desk:
    softShadow(512, 530, 460, 26) +
    writingDesk({ x: 320, y: 392, width: 392, height: 140, colour: walnut }) +
    bankersLamp({ x: 398, y: 414, size: 88 }) +
    bookPile({ x: 630, y: 412, width: 56, seed: 4 }) +
    namePlate(520, 426, 'SENATOR FOSTER', 92),
  armchair:
    softShadow(900, 552, 220, 22) +
    armchair({ x: 806, y: 396, width: 190, height: 166, colour: '#8a4a3a', figure: false }) +
    cushion(902, 470, 46, palette.gold, 10),
  plant: softShadow(34, 556, 110, 18) + houseplant({ x: 30, y: 560, width: 150, height: 200, pot: palette.tealDark }),
};

/** Night outside; inside the green lamp, the fish and somebody in the closet keep each other company. */
const light =
  slantedLight(canvas, '#5c5c8c', '#443c68', '#58547e') +
  shaft([400, 60, 220], [300, 576, 380], '#a8b4e8', 0.28) +
  sunPatches({ x: 420, y: 410, width: 200, height: 150, lean: -40, columns: 3, rows: 2, colour: '#a8b4e8', opacity: 0.35 }) +
  pool(398, 390, 330, '#ffdf98', 0.95) +
  pool(398, 372, 90, '#fff2c0', 0.5) +
  pool(899, 178, 280, '#a8ece4', 0.9) +
  pool(262, 260, 200, '#ffce88', 0.7, 1.4) +
  pool(120, 150, 260, '#ffd89a', 0.5) +
  vignette(canvas, '#120c2c', 0.7);

/**
 * Coordinates are absolute, so an object does not follow the furniture it rests on: the cup, the
 * gift and the binoculars sit at y 283 because the window ends at 282, and the telephone at 239
 * belongs to the shelf at 232. An entry in behind must match a scenery key, as with the guitar and
 * the desk. The dove and the whale float inside the window's rectangle, so they too depend on
 * where it is.
 */
const things: Thing[] = [
  { label: 'Ashtray', art: ashtray(), x: 606, y: 424, size: 50 },
  { label: 'Telephone', art: object('telephone'), x: 726, y: 239, size: 44 },
  { label: 'Trophy Cup', art: object('trophy'), x: 590, y: 283, size: 46 },
  { label: 'Guitar', art: object('guitar'), x: 346, y: 330, size: 112, pose: 'leans', turn: -38, behind: ['desk'] },
  { label: 'Boxing Glove', art: object('boxing-glove'), x: 128, y: 128, size: 40, pose: 'hangs' },
  { label: 'Soccer Ball', art: object('soccer-ball'), x: 264, y: 510, size: 38 },
  { label: 'Elephant', art: tinted(object('elephant'), palette.cream, 0.45), x: 858, y: 496, size: 54 },
  { label: 'Gift', art: object('wrapped-gift'), x: 492, y: 283, size: 38, behind: ['chair'] },
  { label: 'Flashlight', art: object('flashlight'), x: 156, y: 420, size: 48, pose: 'lies', turn: -20 },
  { label: 'Backpack', art: object('backpack'), x: 770, y: 438, size: 62 },
  { label: 'Cupcake', art: object('cupcake'), x: 656, y: 386, size: 34 },
  { label: 'Owl', art: object('owl'), x: 250, y: 384, size: 46 },
  { label: 'Headphones', art: object('headphone'), x: 556, y: 284, size: 40, pose: 'hangs' },
  { label: 'Rabbit', art: object('rabbit'), x: 124, y: 510, size: 58, behind: ['plant'] },
  { label: 'Tape Recorder', art: tapeRecorder(), x: 184, y: 313, size: 44 },
  { label: 'Diving Mask', art: object('diving-mask'), x: 866, y: 108, size: 38 },
  { label: 'Fishing Rod', art: fishingRod(), x: 966, y: 346, size: 104, pose: 'leans' },
  { label: 'Turtle', art: object('turtle'), x: 752, y: 502, size: 42 },
  { label: 'Stone Head', art: object('moai'), x: 212, y: 169, size: 40 },
  { label: 'Graduation Cap', art: object('graduation-cap'), x: 900, y: 400, size: 46 },
  { label: 'Light Bulb', art: object('light-bulb'), x: 44, y: 242, size: 36 },
  { label: 'Rolled Map', art: rolledMap(), x: 334, y: 482, size: 66, pose: 'leans', turn: -30 },
  { label: 'Binoculars', art: binoculars(), x: 430, y: 283, size: 34 },
  { label: 'Money Bag', art: object('money-bag'), x: 208, y: 240, size: 36 },
  { label: 'Pretzel', art: object('pretzel'), x: 286, y: 262, size: 36, pose: 'hangs' },
  { label: 'Medal', art: object('military-medal'), x: 660, y: 180, size: 40, pose: 'hangs' },
  { label: 'Billiard Ball', art: object('pool-8-ball'), x: 712, y: 512, size: 36 },
  { label: 'Caterpillar', art: object('bug'), x: 76, y: 450, size: 42, pose: 'leans' },
  { label: 'Dagger', art: object('dagger'), x: 540, y: 403, size: 44, pose: 'lies', turn: 30 },
  { label: 'Mantel Clock', art: object('mantelpiece-clock'), x: 776, y: 239, size: 42 },
  { label: 'Stethoscope', art: object('stethoscope'), x: 100, y: 262, size: 42, pose: 'hangs' },
  { label: 'Whale', art: tinted(object('whale'), '#4a4478', 0.35), x: 556, y: 254, size: 40, pose: 'floats' },
  { label: 'Seashell', art: object('spiral-shell'), x: 984, y: 237, size: 32 },
  { label: 'Diamond', art: object('gem-stone'), x: 204, y: 386, size: 34 },
  { label: 'Toothbrush', art: object('toothbrush'), x: 170, y: 112, size: 50, pose: 'leans', turn: -36, rim: 127 },
  { label: 'Spoon', art: tinted(object('spoon'), palette.cream, 0.5), x: 944, y: 482, size: 46, pose: 'leans' },
  { label: 'Puzzle Piece', art: tinted(object('puzzle-piece'), bottle, 0.3), x: 704, y: 130, size: 36, pose: 'leans' },
  { label: 'Wristwatch', art: object('watch'), x: 654, y: 454, size: 38, pose: 'hangs' },
  { label: 'Dove', art: object('dove'), x: 580, y: 98, size: 34, pose: 'floats' },
  { label: 'Flute', art: object('flute'), x: 742, y: 294, size: 58, pose: 'leans', turn: 45 },
  { label: 'Tulip', art: object('tulip'), x: 200, y: 124, size: 36, pose: 'leans', rim: 138 },
  { label: 'Crocodile', art: tinted(object('crocodile'), palette.tealDark, 0.25), x: 514, y: 350, size: 44, pose: 'leans' },
  { label: 'Chess Pawn', art: object('chess-pawn'), x: 338, y: 424, size: 38 },
  { label: 'Bee', art: object('honeybee'), x: 804, y: 150, size: 32, pose: 'leans' },
  { label: 'Worm', art: object('worm'), x: 40, y: 160, size: 38, pose: 'leans' },
  { label: 'Pushpin', art: object('pushpin'), x: 368, y: 180, size: 34, pose: 'leans' },
  { label: 'Bolt', art: object('nut-and-bolt'), x: 40, y: 316, size: 34 },
  { label: 'Chopsticks', art: object('chopsticks'), x: 196, y: 474, size: 54, pose: 'lies' },
  { label: 'Hook', art: object('hook'), x: 730, y: 80, size: 32, pose: 'hangs' },
  { label: 'Fountain Pen', art: object('fountain-pen'), x: 452, y: 416, size: 46, pose: 'lies' },
];

/**
 * The fish are not part of this object. Whoever shows the room has to take the fishes export as
 * well to get the movement in the tank.
 */
export const scene: Scene = { name: 'office', scenery, light, things };
