/*
 * Builds the picture of a cupboard under the stairs that serves as a den: its furnishings, its
 * light, and the small things hidden among them. Scenery is a record of finished drawings made by
 * library helpers, and the bookcase is handed shelfContents as a function to fill its shelves. The
 * light is reckoned apart from the furnishings, yet it shares their places: the warm pools lie
 * where the bulb hangs, and the cool one shares its centre with the round window. Nothing in the
 * code links these numbers, so whoever moves a lamp, a shelf or a trunk must also move the light
 * or the things that belong to it.
 */
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { shaft } from './lib/beams';
import type { Area } from './lib/brush';
import { cleaningStick, parcels } from './lib/cloakroom';
import { boxes, vessels } from './lib/clutter';

import { bareBulb, chalkDrawings, linens, makeshiftBed, paintTins, underStairs } from './lib/den';
import { wicker } from './lib/furniture';
import { cobweb, roundWindow } from './lib/gable';
import { hangingCoat } from './lib/hall';
import { bookcase, trunk } from './lib/interior';
import { coatHanger, spinningTop, windChime } from './lib/keepsakes';
import { pool, slantedLight, vignette } from './lib/light';
import { planks } from './lib/materials';
import { rod } from './lib/metal';
import { feather, lantern, object, tinted, wateringCan } from './lib/objects';
import { numberPlate, wallet } from './lib/officeClues';
import { bowTie, flatIron, matchbox, shoeBrush, thermos } from './lib/officeThings';
import { crate } from './lib/outdoor';
import { floorboards, ovalRug } from './lib/room';
import { canvas, type Scene } from './lib/scene';
import { softShadow } from './lib/shading';
import { nightTown } from './lib/study';
import type { Thing } from './lib/things';

const pine = mix(palette.woodLight, palette.wood, 0.35);

/**
 * Fills one compartment of the bookcase. The index chooses among five arrangements and must lie
 * between 0 and 4, because the exclamation mark merely silences the compiler and a sixth shelf
 * would get undefined. The whole list is built at each call and one entry is kept, which is
 * harmless as long as the entries do nothing but return drawings.
 */
const shelfContents = (area: Area, index: number) => {
  // Here y is the bottom of the area, not its top: boxes, linens and vessels are given the line on
  // which they stand. The row is 3 narrower at either side, and at 0.8 of the height it leaves a
  // fifth of the compartment free above it.
  const row = { x: area.x + 3, y: area.y + area.height, width: area.width - 6, height: area.height * 0.8 };
  // Two groups side by side with a gap of 4 per cent. In a row 194 wide the left one takes 97, and
  // the right one starts about 105 from the row's left end and is 89 wide, so both together end
  // exactly with the row.
  const [left, right] = [
    { ...row, width: row.width * 0.5 },
    { ...row, x: row.x + row.width * 0.54, width: row.width * 0.46 },
  ];
  // The first two shelves hold a single kind of thing, the other three a mixed pair. Each call has
  // a seed of its own, so that two groups of the same kind need not look alike.
  return [
    boxes({ ...row, seed: 2 }),
    linens({ ...row, seed: 3 }),
    vessels({ ...left, seed: 5, kinds: ['jar', 'tin', 'bottle'] }) + linens({ ...right, seed: 6 }),
    linens({ ...left, seed: 9 }) + vessels({ ...right, seed: 8, kinds: ['tin', 'jar'] }),
    boxes({ ...left, seed: 7 }) + vessels({ ...right, seed: 11, kinds: ['bottle', 'jar'] }),
  ][index]!;
};

/**
 * Trunks and the crate take the y of their top, so y plus height gives the floor line: 356 + 58 =
 * 414, where their shadow lies. The upper trunk ends at 358 and overlaps the lower by 2, which
 * leaves no gap. The floor starts at 404, 6 above the end of the wall, for the same reason. Coats
 * hang from y 128, the lower edge of the rod at 122 + 6. The linen is joined before the wicker
 * basket, whose front therefore covers its foot. The bulb hangs at 70 + 86 = 156, the height of
 * the smaller warm pool.
 */
const scenery = {
  wall: planks({ x: 0, y: 0, width: 1024, height: 410, colour: pine, count: 22, seed: 12 }),
  chalk: chalkDrawings(604, 262, 92),
  floor: floorboards({ x: 0, y: 404, width: 1024, height: 172, colour: palette.wood }),
  window: roundWindow(318, 62, 76, nightTown({ x: 212, y: 24, width: 162, height: 76 }), palette.woodLight),
  shelves: bookcase({ x: 6, y: 26, width: 206, height: 388, colour: palette.wood, contents: shelfContents }),
  coats:
    rod({ x: 222, y: 122, width: 212, height: 6 }) +
    hangingCoat({ x: 256, y: 128, width: 48, height: 176, colour: mix(palette.tealDark, palette.stoneDark, 0.3) }) +
    hangingCoat({ x: 302, y: 128, width: 52, height: 160, colour: mix(palette.rubyDark, palette.wood, 0.3) }) +
    hangingCoat({ x: 349, y: 128, width: 46, height: 186, colour: '#5a5a86' }) +
    hangingCoat({ x: 397, y: 128, width: 50, height: 150, colour: palette.goldDark }),
  stairs: underStairs({ x: 470, y: 36, width: 600, height: 270 }),
  cases:
    softShadow(290, 414, 150, 12) +
    trunk({ x: 226, y: 356, width: 116, height: 58, colour: mix(palette.tealDark, palette.wood, 0.45) }) +
    trunk({ x: 238, y: 318, width: 92, height: 40, colour: palette.goldDark }),
  web: cobweb(1024, 0, 112, 1),
  sticks:
    softShadow(450, 414, 70, 12) +
    cleaningStick({ x: 436, y: 416, height: 250, turn: 5 }) +
    cleaningStick({ x: 466, y: 414, height: 236, turn: -4, kind: 'mop' }),
  store: softShadow(760, 410, 130, 12) + boxes({ x: 716, y: 408, width: 110, height: 66, seed: 16 }),
  trunks:
    softShadow(930, 424, 200, 16) +
    trunk({ x: 838, y: 340, width: 170, height: 84 }) +
    parcels({ x: 860, y: 344, width: 80, height: 50, seed: 9 }),
  rug: ovalRug({ x: 300, y: 440, width: 520, height: 130, colour: mix(palette.tealDark, '#3a4470', 0.5), second: '#d9906a' }),
  bed: makeshiftBed({ x: 520, y: 376, width: 330, height: 110 }),
  crate: softShadow(424, 496, 120, 16) + crate({ x: 372, y: 424, width: 104, height: 70 }),
  laundry:
    softShadow(950, 550, 170, 20) +
    linens({ x: 888, y: 480, width: 116, height: 44, seed: 21 }) +
    wicker({ x: 876, y: 466, width: 140, height: 86 }),
  tins: softShadow(70, 534, 160, 18) + paintTins({ x: 14, y: 536, size: 58 }),
  bulb: bareBulb({ x: 560, y: 70, drop: 86 }),
};

/** One bulb, warm as a secret; moonlight through the round window finds the coats. */
const light =
  slantedLight(canvas, '#5a5070', '#4c4068', '#5e4e64') +
  shaft([290, 34, 56], [60, 576, 200], '#a8b4e8', 0.4) +
  pool(560, 160, 620, '#ffd48a', 0.98, 0.9) +
  pool(560, 156, 170, '#fff0c0', 0.6) +
  pool(318, 62, 110, '#b8c4f0', 0.6) +
  vignette(canvas, '#140a20', 0.8);

/**
 * Places follow the furniture by number alone. In front of the bookcase the things stand in five
 * rows, at about y 102, 175, 248, 318 and 394, as many as shelfContents has arrangements. The
 * accordion stands on the upper trunk, whose top is at 318. The raccoon belongs to the laundry
 * basket: the basket's top is at 466 and the rim is 470, slightly below it. The Christmas tree is
 * treated likewise, with a rim of 381 against the bed's 376, and it names 'bed' in behind, which
 * must remain a key of scenery.
 */
const things: Thing[] = [
  { label: 'Number', art: numberPlate(), x: 800, y: 192, size: 46, pose: 'hangs' },
  { label: 'Accordion', art: object('accordion'), x: 292, y: 319, size: 56 },
  { label: 'Thermos', art: thermos(), x: 394, y: 432, size: 56 },
  { label: 'Sandwich', art: object('sandwich'), x: 438, y: 434, size: 46 },
  { label: 'Iron', art: flatIron(), x: 178, y: 102, size: 46 },
  { label: 'Violin', art: object('violin'), x: 838, y: 302, size: 84, pose: 'leans', turn: -30 },
  { label: 'Straw Hat', art: object('womans-hat'), x: 400, y: 112, size: 54, pose: 'leans' },
  { label: 'Bucket', art: object('bucket'), x: 190, y: 506, size: 58 },
  { label: 'Racket', art: object('badminton'), x: 498, y: 366, size: 70, pose: 'leans' },
  { label: 'Life Ring', art: object('ring-buoy'), x: 938, y: 310, size: 54, pose: 'leans' },
  { label: 'Toolbox', art: object('toolbox'), x: 752, y: 354, size: 50 },
  { label: 'Ski Boot', art: object('skis'), x: 716, y: 514, size: 48 },
  { label: 'Lantern', art: lantern(), x: 640, y: 106, size: 56, pose: 'hangs' },
  { label: 'Plunger', art: object('plunger'), x: 214, y: 448, size: 50 },
  { label: 'Wallet', art: wallet(), x: 764, y: 446, size: 42, pose: 'leans', turn: -10 },
  { label: 'Coat Hanger', art: coatHanger(), x: 348, y: 120, size: 50, pose: 'hangs' },
  { label: 'Soap', art: object('soap'), x: 104, y: 175, size: 34 },
  { label: 'Toilet Paper', art: object('roll-of-paper'), x: 152, y: 394, size: 34 },
  { label: 'Ballet Shoes', art: object('ballet-shoes'), x: 716, y: 150, size: 44, pose: 'hangs' },
  { label: 'Wind Chime', art: windChime(), x: 866, y: 222, size: 54, pose: 'hangs' },
  { label: 'Sled', art: object('sled'), x: 262, y: 510, size: 58 },
  { label: 'Sponge', art: object('sponge'), x: 58, y: 318, size: 36 },
  { label: 'Onion', art: object('onion'), x: 180, y: 318, size: 34 },
  { label: 'Raccoon', art: object('raccoon'), x: 930, y: 484, size: 66, rim: 470 },
  { label: 'Scarf', art: object('scarf'), x: 304, y: 150, size: 44, pose: 'leans' },
  { label: 'Duck', art: object('duck'), x: 484, y: 486, size: 40 },
  { label: 'Watering Can', art: wateringCan(), x: 320, y: 500, size: 50 },
  { label: 'Yarn', art: object('yarn'), x: 988, y: 342, size: 34 },
  { label: 'Shoe Brush', art: shoeBrush(), x: 118, y: 102, size: 34 },
  { label: 'Eggplant', art: object('eggplant'), x: 350, y: 262, size: 36, pose: 'leans' },
  { label: 'Butter', art: object('butter'), x: 118, y: 248, size: 36, turn: 24 },
  { label: 'Carrot', art: object('carrot'), x: 562, y: 456, size: 46, pose: 'lies', turn: 20 },
  { label: 'Bow Tie', art: bowTie('#8a68b8'), x: 349, y: 184, size: 36, pose: 'leans' },
  { label: 'Thread', art: object('thread'), x: 118, y: 394, size: 34 },
  { label: 'Matchbox', art: matchbox(), x: 48, y: 394, size: 36 },
  { label: 'Spinning Top', art: spinningTop(), x: 612, y: 510, size: 38 },
  { label: 'Pumpkin', art: object('jack-o-lantern'), x: 60, y: 102, size: 40 },
  { label: 'Christmas Tree', art: object('christmas-tree'), x: 694, y: 402, size: 84, behind: ['bed'], rim: 381 },
  { label: 'Crown', art: object('crown'), x: 822, y: 402, size: 34, pose: 'leans', turn: -8 },
  { label: 'Sunglasses', art: object('sunglasses'), x: 540, y: 210, size: 36, pose: 'leans' },
  { label: 'Mouse', art: object('mouse'), x: 358, y: 420, size: 36 },
  { label: 'Strawberry', art: object('strawberry'), x: 700, y: 420, size: 34, pose: 'leans' },
  { label: 'Chess Pawn', art: object('chess-pawn'), x: 140, y: 318, size: 36 },
  { label: 'Spider', art: tinted(object('spider'), palette.paperEdge, 0.7), x: 964, y: 66, size: 44, pose: 'leans' },
  { label: 'Key', art: object('old-key'), x: 480, y: 180, size: 42, pose: 'hangs', turn: 120 },
  { label: 'Snowman', art: object('snowman'), x: 178, y: 175, size: 40 },
  { label: 'Feather', art: feather(), x: 574, y: 392, size: 36, pose: 'leans' },
  { label: 'Lemon', art: object('lemon'), x: 188, y: 247, size: 36 },
  { label: 'Clover', art: object('four-leaf-clover'), x: 360, y: 500, size: 33, pose: 'lies' },
  { label: 'Ruler', art: object('straight-ruler'), x: 724, y: 262, size: 60, pose: 'leans', turn: 45 },
];

/**
 * Scenery and things travel together here, which matters because a thing may name a piece of
 * scenery by its key.
 */
export const scene: Scene = { name: 'closet', scenery, light, things };
