import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import {
  beehives,
  dogBowl,
  doghouse,
  fieldWall,
  fruitIn,
  type Laundry,
  scarecrow,
  vegetableBed,
  washingLine,
  windPump,
  windWheel,
} from './lib/backyard';

import { climber, farCottage, potRow } from './lib/garden';
import { curtainedRoom, door, post, shutters, steps, windowFrame } from './lib/house';
import { dogFood, photoCamera } from './lib/houseClues';
import { rake, slipper } from './lib/keepsakes';
import { cast, pool, slantedLight, vignette } from './lib/light';
import { living } from './lib/living';
import { planks, roofTiles, siding } from './lib/materials';
import { object, tinted } from './lib/objects';
import { barrel, crate, hills, sky, stonePath } from './lib/outdoor';
import { flowerBed, foliage, grass, greens, limb, meadowFlowers } from './lib/plants';
import { canvas, type Scene } from './lib/scene';
import { softShadow } from './lib/shading';
import type { Thing } from './lib/things';

const wheel = [531, 109, 112] as const;
export const wind = living(531, 109, '#ac9072', 20, (time) => windWheel(...wheel, time / 4));

const laundry: Laundry[] = [
  { kind: 'sheet', place: 0.15, width: 78, height: 92, colour: '#f6ead8' },
  { kind: 'shirt', place: 0.38, width: 50, height: 60, colour: '#7fa8c8' },
  { kind: 'trousers', place: 0.67, width: 38, height: 76, colour: '#7a6a96' },
  { kind: 'sheet', place: 0.87, width: 64, height: 62, colour: '#f0b89a' },
];

const boards = mix(palette.cream, palette.goldLight, 0.45);
/** Nobody takes these fruits for cherries or tomatoes. */
const plum = '#6a5cae';
const kitchenWindow = { x: 806, y: 158, width: 88, height: 96 };
const porchRoof = { x: 912, y: 112, width: 124, height: 34 };

const house =
  siding({ x: 776, y: 0, width: 260, height: 352, colour: boards }) +
  planks({ x: 772, y: 350, width: 262, height: 26, colour: mix(palette.stone, palette.wood, 0.4), count: 14, seed: 6 }) +
  planks({ x: 768, y: 0, width: 13, height: 376, colour: palette.cream, count: 1, seed: 2 }) +
  shutters(kitchenWindow) +
  windowFrame({ ...kitchenWindow, view: curtainedRoom({ ...kitchenWindow, cloth: '#f0b0a0' }) }) +
  door({ x: 938, y: 158, width: 74, height: 194, colour: palette.teal, glass: curtainedRoom({ x: 938, y: 158, width: 74, height: 90 }) }) +
  post(916, 146, 206, 10) +
  roofTiles({ ...porchRoof, colour: mix(palette.ruby, palette.wood, 0.45), tile: 15 }) +
  planks({ x: 910, y: 144, width: 128, height: 10, colour: palette.cream, count: 1, upright: false, seed: 8 });

const scenery = {
  sky: sky({ x: 0, y: 0, width: 1024, height: 250, colours: ['#c495d4', '#f9bfb0', '#ffd48c'], clouds: 3, seed: 14 }),
  hills:
    hills({ x: 0, y: 156, width: 1024, height: 170, haze: '#f4c48c', tones: greens.summer, seed: 6 }) + farCottage(402, 236, 22, '#f0c898'),
  pump: windPump(...wheel, 300),
  orchard: foliage({ x: -40, y: 196, width: 300, height: 90, clumps: 22, leaf: 6, tones: greens.summer, seed: 3 }),
  lawn: grass({ x: 0, y: 304, width: 1024, height: 272, seed: 8 }),
  daisies: meadowFlowers({ x: 260, y: 420, width: 560, height: 100, flowers: 40, seed: 12 }),
  wall: fieldWall({ x: -10, y: 278, width: 800, height: 44, seed: 4 }),
  wallFlowers:
    climber({ x: 366, y: 270, width: 70, height: 40, flowers: 9, size: 10, colours: ['#b58ad0', palette.cream], seed: 5 }) +
    climber({ x: 60, y: 274, width: 90, height: 36, flowers: 8, size: 10, seed: 7 }),
  trunk: limb(
    [
      [700, 398, 44],
      [702, 340, 28],
      [696, 240, 24],
      [712, 150, 20],
      [744, 84, 10],
    ],
    palette.woodDark,
    3,
  ),
  crown:
    foliage({ x: 606, y: -60, width: 216, height: 200, clumps: 20, seed: 12 }) +
    fruitIn({ x: 636, y: -6, width: 150, height: 124 }, 12, { colour: plum, seed: 3 }),
  house,
  hop: climber({ x: 756, y: 40, width: 36, height: 330, flowers: 0, tones: greens.summer, seed: 31 }),
  windowBox: climber({ x: 800, y: 250, width: 102, height: 26, flowers: 13, size: 11, seed: 52 }),
  washing: washingLine({ x: 30, y: 128, width: 330, height: 204, laundry }),
  hives: softShadow(680, 372, 120, 12) + beehives({ x: 622, y: 296, width: 112, height: 74 }),
  steps: steps({ x: 926, y: 352, width: 106, count: 2 }),
  barrel: softShadow(850, 410, 80, 14) + barrel({ x: 812, y: 326, width: 62, height: 82, top: 'water' }),
  path: stonePath({ from: [980, 410, 110], to: [800, 590, 320], colour: mix(palette.stone, palette.paperEdge, 0.45) }),
  doghouse: softShadow(520, 424, 230, 18) + doghouse({ x: 426, y: 246, width: 186, height: 180, name: 'Reraza' }),
  bowl: softShadow(644, 434, 60, 10) + dogBowl(642, 434, 52),
  sunflowers: flowerBed({
    x: -20,
    y: 296,
    width: 84,
    height: 110,
    flowers: 8,
    size: 28,
    colours: [palette.gold, palette.goldLight],
    seed: 71,
  }),
  scarecrow: scarecrow(338, 440, 178),
  bed: softShadow(150, 486, 260, 16) + vegetableBed({ x: 34, y: 396, width: 240, height: 88 }),
  crates:
    softShadow(740, 506, 120, 16) +
    crate({ x: 690, y: 438, width: 96, height: 66 }) +
    fruitIn({ x: 698, y: 438, width: 80, height: 5 }, 6, { colour: plum, size: 17, seed: 5 }),
  pots: potRow({ x: 884, y: 398, width: 40, size: 34, seed: 5 }),
  foreground:
    foliage({ x: -60, y: 506, width: 230, height: 110, clumps: 12, leaf: 13, tones: greens.blue, seed: 83 }) +
    flowerBed({
      x: 850,
      y: 480,
      width: 220,
      height: 120,
      flowers: 20,
      size: 18,
      leaf: 11,
      colours: ['#b58ad0', '#d4b4e6', palette.cream],
      seed: 81,
    }),
};

/** The sun has almost reached the hills: gold from the left, long shadows to the right. */
const light =
  slantedLight(canvas, '#c49c66', '#74587a', '#92807a') +
  pool(10, 150, 620, '#ffc468', 0.75) +
  pool(0, 150, 180, '#fff0c0', 0.7) +
  cast('M612 418L800 458L760 482L440 428Z', '#4a3a66', 0.5, 6) +
  cast('M342 436L470 492L440 500L330 442Z', '#4a3a66', 0.45, 6) +
  cast('M700 396L880 470L850 486L690 402Z', '#4a3a66', 0.4, 6) +
  cast('M270 470L380 520H60L40 484Z', '#4a3a66', 0.4, 6) +
  cast('M0 60L40 40L1024 420V520Z', '#ffd080', 0.16, 20) +
  pool(850, 206, 90, '#ffd890', 0.5) +
  vignette(canvas);

const things: Thing[] = [
  { label: 'Dog Food', art: dogFood(), x: 386, y: 436, size: 60, inGrass: 3 },
  { label: 'Tractor', art: object('tractor'), x: 284, y: 252, size: 64, pose: 'floats', behind: ['wall'] },
  { label: 'Cow', art: object('cow'), x: 612, y: 268, size: 56, behind: ['wall'] },
  { label: 'Goat', art: object('goat'), x: 250, y: 372, size: 64, inGrass: 3 },
  { label: 'Rake', art: rake(), x: 902, y: 318, size: 92, pose: 'leans', turn: 4, behind: ['pots'] },
  { label: 'Baseball Cap', art: object('billed-cap'), x: 338, y: 274, size: 46, pose: 'floats' },
  { label: 'Flamingo', art: object('flamingo'), x: 604, y: 514, size: 98, inGrass: 4 },
  { label: 'Turkey', art: object('turkey'), x: 300, y: 512, size: 62, inGrass: 4 },
  { label: 'Soup Pot', art: object('pot-of-food'), x: 850, y: 252, size: 46 },
  { label: 'Hiking Boot', art: object('hiking-boot'), x: 968, y: 366, size: 44 },
  { label: 'Golf Flag', art: object('flag-in-hole'), x: 478, y: 488, size: 56, inGrass: 2 },
  { label: 'Propeller Plane', art: object('small-airplane'), x: 330, y: 60, size: 58, pose: 'floats' },
  { label: 'Peacock', art: object('peacock'), x: 428, y: 282, size: 52 },
  { label: 'Slipper', art: slipper(), x: 524, y: 418, size: 44 },
  { label: 'Photo Camera', art: photoCamera(), x: 706, y: 222, size: 46, pose: 'hangs' },
  { label: 'Baseball', art: object('baseball'), x: 544, y: 462, size: 32, inGrass: 3 },
  { label: 'Beaver', art: object('beaver'), x: 748, y: 408, size: 46, inGrass: 3 },
  { label: 'Otter', art: object('otter'), x: 842, y: 334, size: 44, pose: 'floats', rim: 342 },
  { label: 'Axe', art: object('axe'), x: 792, y: 350, size: 52, pose: 'leans' },
  { label: 'Eggplant', art: object('eggplant'), x: 152, y: 430, size: 42, pose: 'leans' },
  { label: 'Cucumber', art: object('cucumber'), x: 226, y: 436, size: 36, pose: 'leans' },
  { label: 'Garlic', art: object('garlic'), x: 868, y: 498, size: 32 },
  { label: 'Pear', art: object('pear'), x: 752, y: 96, size: 36, pose: 'floats' },
  { label: 'Socks', art: object('socks'), x: 206, y: 150, size: 40, pose: 'hangs' },
  { label: 'Crocodile', art: object('crocodile'), x: 406, y: 514, size: 84, inGrass: 4 },
  { label: 'Hatching Chick', art: object('hatching-chick'), x: 744, y: 440, size: 34, pose: 'floats', rim: 449 },
  { label: 'Horse', art: object('horse'), x: 480, y: 270, size: 44, behind: ['doghouse'] },
  { label: 'Church', art: tinted(object('church'), '#f4c48c', 0.3), x: 584, y: 212, size: 40 },
  { label: 'Satellite Dish', art: object('satellite-antenna'), x: 938, y: 114, size: 46 },
  { label: 'Paper Lantern', art: object('red-paper-lantern'), x: 998, y: 154, size: 40, pose: 'hangs' },
  { label: 'Extinguisher', art: object('fire-extinguisher'), x: 1004, y: 356, size: 42 },
  { label: 'Skunk', art: object('skunk'), x: 112, y: 506, size: 38, behind: ['foreground'] },
  { label: 'Sloth', art: object('sloth'), x: 716, y: 150, size: 46, pose: 'leans' },
  { label: 'Gear', art: object('gear'), x: 532, y: 196, size: 34, pose: 'leans' },
  { label: 'Caterpillar', art: object('bug'), x: 80, y: 410, size: 34, pose: 'floats' },
  { label: 'Ant', art: object('ant'), x: 934, y: 462, size: 32, pose: 'lies' },
  { label: 'Soap', art: object('soap'), x: 318, y: 176, size: 32, pose: 'leans' },
  { label: 'Wristwatch', art: object('watch'), x: 284, y: 328, size: 32, pose: 'leans' },
  { label: 'Pizza', art: object('pizza'), x: 466, y: 306, size: 34, pose: 'leans' },
  { label: 'Coconut', art: object('coconut'), x: 643, y: 414, size: 32, pose: 'floats', rim: 425 },
  { label: 'Thermometer', art: object('thermometer'), x: 928, y: 222, size: 40, pose: 'leans' },
  { label: 'Candy', art: object('candy'), x: 642, y: 332, size: 30, pose: 'leans' },
  { label: 'Sponge', art: object('sponge'), x: 680, y: 330, size: 30, pose: 'leans' },
  { label: 'Lobster', art: object('lobster'), x: 576, y: 308, size: 38, pose: 'leans' },
  { label: 'Tomato', art: object('tomato'), x: 712, y: 440, size: 30, pose: 'floats', rim: 449 },
  { label: 'Cherries', art: object('cherries'), x: 690, y: 60, size: 32, pose: 'floats' },
  { label: 'Potato', art: object('potato'), x: 172, y: 285, size: 32, pose: 'stands', behind: ['wallFlowers'] },
  { label: 'Shamrock', art: object('shamrock'), x: 652, y: 474, size: 30, pose: 'floats', inGrass: 2 },
  { label: 'Ice Cream', art: object('soft-ice-cream'), x: 816, y: 252, size: 34 },
  { label: 'Broccoli', art: object('broccoli'), x: 146, y: 246, size: 34, pose: 'floats' },
];

export const scene: Scene = { name: 'backyard', scenery, light, things };
