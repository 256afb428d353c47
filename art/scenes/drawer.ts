/*
 * Composes an open desk drawer seen from above, divided into compartments and filled with
 * keepsakes. The linings are drawn first and handed to the drawer as its floor; dividers, papers,
 * books and tins are laid over it, and the edge of the desk closes the picture at the top. Small
 * pictures inside the prints are passed as functions that receive the area to fill, so one view
 * can serve prints of different sizes. Linings, dividers and objects share one set of absolute
 * coordinates, so a compartment can only be moved by changing all three.
 */
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { sunPatches } from './lib/beams';
import { valleyMap } from './lib/boardroom';
import type { Area } from './lib/brush';

import { anglers } from './lib/cubicle';
import { farCottage } from './lib/garden';
import { pocketWatch } from './lib/keepsakes';
import { pool, slantedLight, vignette } from './lib/light';
import { feather, object, tinted } from './lib/objects';
import { skyline } from './lib/office';
import { bouquet, letter } from './lib/officeClues';
import { bowTie, canOpener, domino, fishingFly, matchbox, perfume, sardineTin, whistle } from './lib/officeThings';
import { hills, sky } from './lib/outdoor';
import { wallpaper } from './lib/room';
import { canvas, type Scene } from './lib/scene';
import type { Thing } from './lib/things';
import {
  buttons,
  deepDrawer,
  deskEdge,
  divider,
  felt,
  foldedCloth,
  lace,
  lidTin,
  musicSheet,
  notebook,
  pencilRow,
  prague,
  pressedFern,
  print,
  stamps,
} from './lib/trinkets';

/**
 * Given to both the drawer and its five dividers, so that they look like one piece of joinery. The
 * desk edge takes no colour from here.
 */
const cherry = mix(palette.wood, palette.ruby, 0.16);
/**
 * Everything is a share of the given area, so the same view fits the large print among the papers
 * and the smaller one among the snapshots. For an area 150 wide and 110 high, the hills start 49.5
 * down and fill the remaining 60.5, and the cottage is placed 54 across and 79.2 down with a size
 * of 33. The cottage is added last, because it would otherwise vanish behind the hills. The
 * function is passed uncalled as view.
 */
const home = (area: Area) =>
  sky({ ...area, seed: 3 }) +
  hills({ ...area, y: area.y + area.height * 0.45, height: area.height * 0.55, seed: 3 }) +
  farCottage(area.x + area.width * 0.36, area.y + area.height * 0.72, area.height * 0.3);

/**
 * Six linings, one for each compartment, whose seams must stay under the dividers. The map begins
 * at 256 and the left felts end at 260, beneath the divider from 250 to 262; on the other side it
 * ends at 762, beneath the one from 754 to 766. The left felts meet exactly at y 300, covered from
 * 296 to 306. On the right the pieces overlap by 4 at 206 and 392, covered by the dividers
 * starting at 204 and 388. Move a seam and its divider has to move with it.
 */
const linings =
  felt({
    x: 10,
    y: 10,
    width: 250,
    height: 290,
    colour: mix(mix(palette.leafDark, palette.tealDark, 0.5), palette.stoneDark, 0.35),
    seed: 2,
  }) +
  felt({ x: 10, y: 300, width: 250, height: 290, colour: '#566a8c', seed: 3 }) +
  valleyMap({ x: 256, y: 24, width: 506, height: 560 }) +
  felt({ x: 760, y: 10, width: 260, height: 200, colour: palette.rubyDark, seed: 4 }) +
  wallpaper({
    x: 760,
    y: 206,
    width: 260,
    height: 190,
    colour: mix(palette.paper, '#f0b8a8', 0.4),
    ink: palette.ruby,
    figure: 'sprig',
    size: 30,
    stripes: false,
  }) +
  felt({ x: 760, y: 392, width: 260, height: 190, colour: '#6f5878', seed: 5 });

/**
 * Listed from the drawer's floor upwards, so later layers lie on earlier ones, and within papers
 * the order of the joined pieces decides which sheet is on top. The cross dividers butt against
 * the upright ones: the left one ends at 250, where the upright begins, and the right ones start
 * at 766, where the other upright ends. The desk edge comes last and reaches down to y 20, which
 * covers the top of the drawer, starting at 14.
 */
const scenery = {
  drawer: deepDrawer({ x: -4, y: 14, width: 1032, height: 590, colour: cherry, floor: linings }),
  dividers:
    divider({ x: 250, y: 34, width: 12, height: 560, colour: cherry }) +
    divider({ x: 754, y: 34, width: 12, height: 560, colour: cherry }) +
    divider({ x: 24, y: 296, width: 226, height: 10, colour: cherry }) +
    divider({ x: 766, y: 204, width: 234, height: 10, colour: cherry }) +
    divider({ x: 766, y: 388, width: 234, height: 10, colour: cherry }),
  pencils: pencilRow({ x: 40, y: 64, width: 196, height: 216, seed: 4 }),
  buttons: buttons({ x: 40, y: 320, width: 200, height: 200, count: 70, seed: 8 }),
  papers:
    musicSheet({ x: 350, y: 166, width: 150, height: 200, turn: -12 }) +
    pressedFern(470, 300, 96, -38) +
    pressedFern(740, 352, 80, -10, '#a8744a') +
    print({ x: 598, y: 226, width: 128, height: 90, turn: -7, view: prague }) +
    stamps({ x: 384, y: 396, width: 60, height: 96, count: 4, seed: 3 }) +
    stamps({ x: 580, y: 396, width: 60, height: 20, count: 3, seed: 8 }) +
    print({ x: 654, y: 128, width: 150, height: 110, turn: 8, view: home }) +
    print({ x: 506, y: 470, width: 140, height: 104, turn: -6, view: anglers }),
  books:
    notebook({ x: 330, y: 430, width: 120, height: 156, turn: -8 }) +
    notebook({ x: 690, y: 440, width: 104, height: 140, turn: 12, colour: palette.tealDark }),
  cloth: foldedCloth({ x: 506, y: 96, width: 120, height: 96, turn: 5 }),
  tins: lidTin(948, 88, 84, palette.teal) + lidTin(820, 150, 62, palette.gold),
  lace: lace(880, 300, 150) + stamps({ x: 776, y: 290, width: 40, height: 30, count: 2, seed: 5 }),
  snapshots:
    print({ x: 826, y: 452, width: 96, height: 72, turn: -9, view: home }) +
    print({ x: 946, y: 470, width: 84, height: 104, turn: 6, view: (area) => skyline({ ...area, seed: 5 }) }),
  desk: deskEdge({ x: -10, y: -10, width: 1044, height: 30 }),
};

/** The sun of a Friday afternoon looks into the drawer for the first time in nine years. */
const light =
  slantedLight(canvas, '#a8967c', '#5e5478', '#807a78') +
  sunPatches({ x: 250, y: 30, width: 260, height: 500, lean: 170, spread: 1.2, columns: 2, rows: 3, opacity: 0.4 }) +
  pool(200, 60, 560, '#fff0c8', 0.5) +
  vignette(canvas, '#20122e', 0.65);

/**
 * Each object uses the pose leans, since the drawer is seen from above and offers nothing to stand
 * on; turn adds variety to how they lie. Positions have to respect the compartments: Mouse at y
 * 364 belongs to the middle one on the right, whose lower divider starts at 388, while Bow Tie at
 * 410 is already below it. Waffle has the same 506, 96 as the folded cloth, so the two should move
 * together.
 */
const things: Thing[] = [
  { label: 'Bouquet', art: bouquet(), x: 528, y: 300, size: 138, pose: 'leans' },
  { label: 'Scissors', art: object('scissors'), x: 410, y: 340, size: 96, pose: 'leans', turn: 40 },
  { label: 'Can Opener', art: canOpener(), x: 692, y: 436, size: 92, pose: 'leans', turn: 20 },
  { label: 'Pocket Watch', art: pocketWatch(), x: 322, y: 430, size: 84, pose: 'leans' },
  { label: 'Glasses', art: object('glasses'), x: 348, y: 170, size: 84, pose: 'leans', turn: -10 },
  { label: 'Hand Fan', art: object('folding-hand-fan'), x: 466, y: 186, size: 76, pose: 'leans', turn: 10 },
  { label: 'Perfume', art: perfume(), x: 888, y: 122, size: 70, pose: 'leans', turn: 12 },
  { label: 'Sardine Tin', art: sardineTin(), x: 900, y: 474, size: 76, pose: 'leans', turn: 8 },
  { label: 'Toothbrush', art: object('toothbrush'), x: 98, y: 214, size: 96, pose: 'leans', turn: 40 },
  { label: 'Magnifying Glass', art: object('magnifying-glass-tilted-left'), x: 704, y: 232, size: 76, pose: 'leans' },
  { label: 'Compass', art: object('compass'), x: 204, y: 476, size: 60, pose: 'leans' },
  { label: 'Waffle', art: object('waffle'), x: 506, y: 96, size: 62, pose: 'leans', turn: 12 },
  { label: 'Locomotive', art: object('locomotive'), x: 604, y: 372, size: 62, pose: 'leans' },
  { label: 'Whistle', art: whistle(), x: 92, y: 396, size: 60, pose: 'leans', turn: -14 },
  { label: 'Letter', art: letter(), x: 642, y: 306, size: 84, pose: 'leans', turn: 9 },
  { label: 'Key', art: object('old-key'), x: 300, y: 92, size: 66, pose: 'leans', turn: 30 },
  { label: 'Spool of Thread', art: object('thread'), x: 800, y: 256, size: 54, pose: 'leans', turn: 16 },
  { label: 'Matchbox', art: matchbox(), x: 192, y: 256, size: 58, pose: 'leans', turn: -12 },
  { label: 'Spoon', art: object('spoon'), x: 166, y: 128, size: 88, pose: 'leans', turn: -40 },
  { label: 'Lipstick', art: object('lipstick'), x: 792, y: 88, size: 52, pose: 'leans', turn: -30 },
  { label: 'Bee', art: object('honeybee'), x: 702, y: 96, size: 46, pose: 'leans', turn: 10 },
  { label: 'Seashell', art: object('spiral-shell'), x: 216, y: 384, size: 46, pose: 'leans' },
  { label: 'Playing Card', art: object('joker'), x: 604, y: 452, size: 56, pose: 'leans', turn: 24 },
  { label: 'Medal', art: object('military-medal'), x: 972, y: 164, size: 54, pose: 'leans', turn: 20 },
  { label: 'Needle', art: object('sewing-needle'), x: 958, y: 250, size: 60, pose: 'leans' },
  { label: 'Fishing Fly', art: fishingFly(), x: 804, y: 492, size: 50, pose: 'leans' },
  { label: 'Cookie', art: object('cookie'), x: 152, y: 474, size: 42, pose: 'leans' },
  { label: 'Candy', art: object('candy'), x: 62, y: 462, size: 44, pose: 'leans' },
  { label: 'Paintbrush', art: object('paintbrush'), x: 222, y: 160, size: 86, pose: 'leans', turn: -40 },
  { label: 'Thermometer', art: object('thermometer'), x: 124, y: 226, size: 76, pose: 'leans' },
  { label: 'Sailboat', art: object('sailboat'), x: 508, y: 388, size: 42, pose: 'leans' },
  { label: 'Airplane', art: object('airplane'), x: 600, y: 92, size: 46, pose: 'leans' },
  { label: 'Puzzle Piece', art: object('puzzle-piece'), x: 730, y: 356, size: 42, pose: 'leans', turn: 20 },
  { label: 'Feather', art: feather(), x: 306, y: 306, size: 70, pose: 'leans', turn: 20 },
  { label: 'Dice', art: object('game-die'), x: 146, y: 352, size: 34, pose: 'leans', turn: 12 },
  { label: 'Domino', art: domino(), x: 984, y: 330, size: 46, pose: 'leans', turn: 14 },
  { label: 'Bow Tie', art: bowTie('#7a5a92'), x: 880, y: 410, size: 54, pose: 'leans', turn: -8 },
  { label: 'Rose', art: object('rose'), x: 856, y: 176, size: 52, pose: 'leans', turn: 60 },
  { label: 'Snowflake', art: object('snowflake'), x: 880, y: 304, size: 52, pose: 'leans' },
  { label: 'Mouse', art: object('mouse'), x: 796, y: 364, size: 46, pose: 'leans' },
  { label: 'Ring', art: object('ring'), x: 188, y: 420, size: 40, pose: 'leans', turn: 20 },
  { label: 'Lizard', art: tinted(object('lizard'), palette.tealDark, 0.3), x: 654, y: 480, size: 46, pose: 'leans', turn: 30 },
  { label: 'Strawberry', art: object('strawberry'), x: 368, y: 488, size: 38, pose: 'leans' },
  { label: 'Duck', art: object('duck'), x: 451, y: 473, size: 36, pose: 'leans' },
  { label: 'Ladybug', art: object('lady-beetle'), x: 290, y: 388, size: 34, pose: 'leans', turn: 40 },
  { label: 'Beetle', art: tinted(object('beetle'), palette.leafDark, 0.3), x: 50, y: 268, size: 38, pose: 'leans', turn: 20 },
  { label: 'Coin', art: object('coin'), x: 110, y: 496, size: 30, pose: 'leans' },
  { label: 'Paperclip', art: object('paperclip'), x: 392, y: 84, size: 44, pose: 'leans' },
  { label: 'Safety Pin', art: object('safety-pin'), x: 936, y: 366, size: 44, pose: 'leans' },
  { label: 'Cherries', art: object('cherries'), x: 784, y: 180, size: 38, pose: 'leans' },
];

/**
 * Built once when the module loads and shared by whoever imports it, so a change made to this
 * object by one user would be seen by the others. The Scene annotation is also where the shape of
 * scenery and light is checked, as neither declares a type of its own.
 */
export const scene: Scene = { name: 'drawer', scenery, light, things };
