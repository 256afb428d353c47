import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import {
  carpetRolls,
  dollHouse,
  dressForm,
  driedBunch,
  leaningPictures,
  openTrunk,
  sheetedChair,
  standingMirror,
  suitcases,
} from './lib/attic';
import type { Area } from './lib/brush';
import { bookPile, boxes, vessels } from './lib/clutter';

import { shelf } from './lib/furniture';
import { cobweb, dust, gableRoom, roundWindow, sunThroughRound, tieBeam } from './lib/gable';
import { ranchPlan, stonePyramid } from './lib/houseClues';
import { onNail, stuckIn } from './lib/hung';
import { drawers } from './lib/interior';
import { oilLamp, pincushion, sewingMachine, spinningTop, trident } from './lib/keepsakes';
import { pool, slantedLight, vignette } from './lib/light';
import { bricks } from './lib/materials';
import { object } from './lib/objects';
import { crate, hills, sky } from './lib/outdoor';
import { canvas, type Scene } from './lib/scene';
import { shadeRight, softShadow } from './lib/shading';
import type { Thing } from './lib/things';
import { pinata, rockingHorse, tinRobot } from './lib/toys';

const wall = { x: 150, y: 4, width: 620, height: 384 };
const pane = { x: 402, y: 54, width: 116, height: 116 };
const outside = (area: Area) =>
  sky({ ...area, seed: 3 }) + hills({ ...area, y: area.y + area.height * 0.6, height: area.height * 0.4, seed: 4 });

const scenery = {
  room: gableRoom(wall),
  window: roundWindow(460, 112, 116, outside(pane)),
  beam:
    tieBeam({ x: 236, y: 182, width: 448, height: 15 }) +
    boxes({ x: 250, y: 184, width: 52, height: 30, seed: 3, colours: [palette.teal, palette.paperEdge] }),
  bunches: driedBunch(332, 196, 58, undefined, 2) + driedBunch(384, 196, 52, ['#c9a04a', '#a9b06a', '#e0c98a'], 4),
  chimney:
    softShadow(806, 410, 140, 16) +
    bricks({ x: 742, y: -10, width: 104, height: 416, colour: mix(palette.ruby, palette.woodLight, 0.66), seed: 3 }) +
    shadeRight({ x: 742, y: 0, width: 104, height: 406 }, 0.3),
  shelf: shelf({ x: 174, y: 252, width: 118 }) + vessels({ x: 180, y: 258, width: 60, height: 34, seed: 11 }),
  dollHouse: softShadow(560, 404, 180, 14) + dollHouse({ x: 478, y: 238, width: 164, height: 166 }),
  dressForm: softShadow(700, 418, 60, 12) + dressForm(698, 420, 204),
  paintings: leaningPictures({ x: 352, y: 406, width: 96, height: 104, view: outside({ x: 352, y: 302, width: 96, height: 104 }) }),
  chest:
    softShadow(240, 412, 150, 14) +
    drawers({ x: 176, y: 318, width: 150, height: 92, columns: 2, rows: 2, open: [1] }) +
    bookPile({ x: 182, y: 330, width: 44, count: 3, seed: 6 }),
  mirror: softShadow(80, 424, 90, 12) + standingMirror({ x: 38, y: 248, width: 88, height: 176 }),
  carpets: softShadow(930, 436, 100, 14) + carpetRolls(930, 438, 226),
  crate: softShadow(792, 470, 120, 16) + crate({ x: 738, y: 404, width: 104, height: 66 }),
  trunk: softShadow(150, 524, 220, 20) + openTrunk({ x: 44, y: 402, width: 204, height: 120 }),
  chair: softShadow(632, 526, 150, 18) + sheetedChair({ x: 560, y: 412, width: 138, height: 112 }),
  luggage: softShadow(930, 526, 180, 18) + suitcases({ x: 846, y: 524, width: 166, height: 88 }),
  cobwebs: cobweb(0, 0, 110) + cobweb(1024, 0, 90, 1),
  dust: dust({ x: 380, y: 150, width: 300, height: 330 }),
};

/** One round window lets the sun in, and the dust of thirty years dances in it. */
const light =
  slantedLight(canvas, '#746470', '#463c66', '#62546a') +
  pool(460, 112, 460, '#ffd488', 0.85) +
  pool(460, 112, 110, '#fff2cc', 0.7) +
  sunThroughRound([460, 112], 116, [470, 466]) +
  vignette(canvas, '#221334', 0.65);

const things: Thing[] = [
  { label: 'Ranch Plan', art: ranchPlan(), x: 150, y: 456, size: 72, pose: 'floats', turn: -8, rim: 471 },
  { label: 'Rocking Horse', art: rockingHorse(), x: 392, y: 512, size: 90 },
  { label: 'Sewing Machine', art: sewingMachine(), x: 282, y: 331, size: 54 },
  { label: 'Raccoon', art: object('raccoon'), x: 626, y: 184, size: 56 },
  { label: 'Oil Lamp', art: oilLamp(), x: 946, y: 438, size: 54 },
  { label: 'Sled', art: object('sled'), x: 794, y: 380, size: 78, pose: 'leans', turn: 20, behind: ['crate'] },
  { label: 'Bowling Pins', art: object('bowling'), x: 300, y: 500, size: 54 },
  { label: 'Film Projector', art: object('film-projector'), x: 636, y: 482, size: 52 },
  { label: 'Robot', art: tinRobot(), x: 521, y: 397, size: 46 },
  { label: 'Giraffe', art: object('giraffe'), x: 862, y: 420, size: 72 },
  { label: 'Helmet', art: object('military-helmet'), x: 698, y: 226, size: 44, pose: 'floats' },
  { label: 'Bow and Arrow', art: object('bow-and-arrow'), x: 788, y: 90, size: 68, pose: 'leans' },
  { label: 'Shield', art: object('shield'), x: 812, y: 190, size: 54, pose: 'leans' },
  { label: 'Christmas Tree', art: object('christmas-tree'), x: 992, y: 438, size: 62 },
  { label: 'Pyramid', art: stonePyramid(), x: 560, y: 288, size: 36 },
  { label: 'Spinning Top', art: spinningTop(), x: 340, y: 446, size: 36 },
  { label: 'Kimono', art: object('kimono'), x: 548, y: 196, size: 42, pose: 'hangs' },
  { label: 'Pinata', art: pinata(), x: 432, y: 194, size: 66, pose: 'hangs' },
  { label: 'Anchor', art: onNail(object('anchor'), ['58 14', '70 14']), x: 774, y: 258, size: 54, pose: 'leans' },
  { label: 'Scales', art: object('balance-scale'), x: 262, y: 259, size: 42 },
  { label: 'Canoe', art: object('canoe'), x: 356, y: 186, size: 78 },
  { label: 'Pincushion', art: pincushion(), x: 240, y: 332, size: 32 },
  { label: 'Monkey', art: object('monkey'), x: 116, y: 176, size: 46, pose: 'leans' },
  { label: 'Racing Car', art: object('racing-car'), x: 599, y: 397, size: 44 },
  { label: 'Bathtub', art: object('bathtub'), x: 599, y: 341, size: 42 },
  { label: 'Bed', art: object('bed'), x: 521, y: 341, size: 46 },
  { label: 'Money Bag', art: object('money-bag'), x: 290, y: 337, size: 34, pose: 'floats', rim: 351 },
  { label: 'Trident', art: trident(palette.goldLight), x: 914, y: 364, size: 136, pose: 'leans', turn: 4, behind: ['luggage'] },
  { label: 'Diving Mask', art: object('diving-mask'), x: 776, y: 408, size: 46, pose: 'floats', rim: 417 },
  { label: 'Life Ring', art: object('ring-buoy'), x: 986, y: 176, size: 48, pose: 'hangs' },
  { label: 'Wheel', art: object('wheel'), x: 822, y: 512, size: 44 },
  { label: 'Padlock', art: object('locked'), x: 214, y: 496, size: 32, pose: 'leans' },
  { label: 'Disco Ball', art: object('mirror-ball'), x: 644, y: 189, size: 40, pose: 'hangs' },
  { label: 'Paint Palette', art: object('artist-palette'), x: 430, y: 420, size: 44, pose: 'lies' },
  { label: 'Ghost', art: object('ghost'), x: 602, y: 484, size: 36, pose: 'leans' },
  { label: 'Dove', art: object('dove'), x: 500, y: 164, size: 36, pose: 'leans' },
  { label: 'Airplane', art: object('airplane'), x: 490, y: 86, size: 34, pose: 'floats' },
  { label: 'Parachute', art: object('parachute'), x: 386, y: 334, size: 32, pose: 'floats' },
  { label: 'Tulip', art: object('tulip'), x: 324, y: 238, size: 36, pose: 'floats' },
  { label: 'Chili Pepper', art: object('hot-pepper'), x: 378, y: 238, size: 34, pose: 'floats' },
  { label: 'Coin', art: object('coin'), x: 476, y: 472, size: 32, pose: 'lies' },
  { label: 'Sewing Needle', art: stuckIn(object('sewing-needle')), x: 706, y: 300, size: 34, pose: 'leans' },
  { label: 'Rat', art: object('rat'), x: 724, y: 478, size: 36 },
  { label: 'Peanut', art: object('peanuts'), x: 270, y: 436, size: 32, pose: 'lies' },
  { label: 'Fly', art: object('fly'), x: 34, y: 80, size: 30, pose: 'leans' },
  { label: 'Tooth', art: object('tooth'), x: 668, y: 500, size: 28, pose: 'leans' },
  { label: 'Strawberry', art: object('strawberry'), x: 516, y: 264, size: 28, pose: 'leans' },
  { label: 'Cricket', art: object('cricket'), x: 692, y: 356, size: 32, pose: 'leans' },
  { label: 'Worm', art: object('worm'), x: 884, y: 284, size: 32, pose: 'leans' },
  { label: 'Baguette', art: object('baguette-bread'), x: 224, y: 84, size: 50, pose: 'leans', turn: 8 },
];

export const scene: Scene = { name: 'attic', scenery, light, things };
