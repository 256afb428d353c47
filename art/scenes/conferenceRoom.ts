/*
 * Composes a panelled meeting room at sunset and the list of objects placed in it. The lib helpers
 * return pieces of drawing that are joined as strings, so a later piece is painted over an earlier
 * one. One table rectangle feeds both the table and the seats computed round it, and those seats
 * in turn place the cups and papers. The constants are evaluated from top to bottom when the
 * module loads, so each must stand below the ones it reads.
 */
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { random } from '../kit/random';
import { shaft, sunPatches } from './lib/beams';
import { blueprint, boardChair, chandelier, coffeeCup, coffeeUrn, conferenceTable, paddedDoor, valleyMap, vitrine } from './lib/boardroom';
import { type Area, fill, times, wobblyBox } from './lib/brush';
import { books, vessels } from './lib/clutter';
import { windowFrame } from './lib/house';
import { onNail, stuckIn } from './lib/hung';
import { drawers, framed, houseplant } from './lib/interior';
import { pool, slantedLight, vignette } from './lib/light';
import { cornice } from './lib/lobby';
import { horseshoe, object, snake, tinted } from './lib/objects';
import { skyline } from './lib/office';
import { audioReel, footprint } from './lib/officeClues';
import { domino, gavel, origamiCrane } from './lib/officeThings';
import { sky } from './lib/outdoor';
import { drape, floorboards, ovalRug, panelling, valance, wallpaper } from './lib/room';
import { canvas, type Scene } from './lib/scene';
import { softShadow, solid } from './lib/shading';
import type { Thing } from './lib/things';

/**
 * Used for the window frames, panelling, vitrine, door frame and sideboard, and mixed into the
 * cornice and floor, so a change here shifts them together.
 */
const mahogany = mix(palette.woodDark, palette.rubyDark, 0.3);
const burgundy = mix(palette.rubyDark, '#4a2038', 0.45);
/**
 * The shares 0.42 and 0.58 add up to 1, so sky and skyline end at the same bottom edge: for y 60
 * and height 200 the skyline starts at 144, is 116 high and ends at 260. The new y and height must
 * follow the spread, or the area's own values would win.
 */
const sunset = (area: Area) =>
  sky({ ...area, colours: ['#7d86b8', '#f2a878', '#ffdc9a'], clouds: 3, seed: 8 }) +
  skyline({ ...area, y: area.y + area.height * 0.42, height: area.height * 0.58, colour: '#8a5f80', seed: 9 });
/**
 * Cups and papers follow this rectangle, but the chairs, the blueprint and the objects on the
 * tabletop carry their own numbers and must be moved by hand. Its centre lies at x 500, the same
 * 500 that papers compares against.
 */
const table = { x: 140, y: 352, width: 720, height: 134 };

/** Thirteen cups stand round the table, one for each guest. */
const places = Array.from({ length: 13 }, (_, guest) => {
  // The half step leaves the far centre free and puts guest 6 at the near centre: 6.5 / 13 is half
  // a turn, less a quarter turn gives sine 1, so x is 500 and y about 463. Factors below 0.5 keep
  // the places inside the table's rectangle.
  const angle = ((guest + 0.5) / 13) * Math.PI * 2 - Math.PI / 2;
  // The sine runs from about -0.97 at the far side to 1 at the near side and sizes the cups from
  // about 22 to 28. Sorting by y puts the far places first, so nearer cups are drawn over farther
  // ones.
  return [
    table.x + table.width * (0.5 + Math.cos(angle) * 0.39),
    table.y + table.height * (0.5 + Math.sin(angle) * 0.33),
    Math.sin(angle),
  ] as const;
}).sort((first, second) => first[1] - second[1]);
const cups = places.map(([x, y, near]) => coffeeCup({ x, y: y + 5, size: 25 + near * 3 })).join('');
const chance = random(21);
/**
 * Each sheet lies between its cup and the middle of the table: left of 500 it starts 18 to the
 * right, otherwise 44 to the left, which with a width of 27 ends 17 short of the place. The guest
 * at exactly 500 takes the second case and gets a sheet starting at 456.
 */
const papers = places.map(([x, y]) => fill(wobblyBox(x + (x < 500 ? 18 : -44), y - 6, 27, 10, chance, 1.6), palette.cream, 0.92)).join('');

/**
 * Here x is the left edge of the window, and the hangings reach beyond it from x - 28 to x + 134.
 * The valance comes last to cover the tops of the drapes. Called with 44 and 222, the valances end
 * at 178 and begin at 194, so the two sets stay 16 apart.
 */
const glassed = (x: number) => {
  const area = { x, y: 60, width: 106, height: 200 };
  return (
    windowFrame({ ...area, view: sunset(area), colour: mahogany, columns: 2, rows: 3 }) +
    drape({ x: x - 26, y: 44, width: 62, height: 250, side: -1, colour: palette.goldDark }) +
    drape({ x: x + 70, y: 44, width: 62, height: 250, side: 1, colour: palette.goldDark }) +
    valance({ x: x - 28, y: 38, width: 162, height: 34, colour: palette.goldDark, scallops: 4 })
  );
};

/**
 * Layers are listed from back to front, and things refers to them by key: the Telescope's
 * farChairs must match a name here. Neighbouring bands overlap so that no gap shows at the joins;
 * the wall reaches 280 while the panelling starts at 262 and ends at 362, just past the floor's
 * start at 360. The far chairs reach down to 392 and precede the table, which begins at 352 and
 * covers their lower part.
 */
const scenery = {
  wall: wallpaper({ x: 0, y: 0, width: 1024, height: 280, colour: burgundy, ink: palette.goldDark, size: 36 }),
  cornice: cornice({ x: 0, y: 0, width: 1024, height: 20, colour: mix(mahogany, palette.goldDark, 0.25) }),
  panelling: panelling({ x: 0, y: 262, width: 1024, height: 100, colour: mahogany, panel: 74 }),
  floor: floorboards({ x: 0, y: 360, width: 1024, height: 216, colour: mix(palette.wood, mahogany, 0.4) }),
  rug: ovalRug({ x: 60, y: 392, width: 880, height: 210, colour: mix(palette.tealDark, '#2a3a60', 0.4), second: palette.goldDark }),
  windows: glassed(44) + glassed(222),
  map: framed({ x: 378, y: 70, width: 246, height: 160, view: valleyMap }),
  vitrine: vitrine({
    x: 668,
    y: 76,
    width: 120,
    height: 290,
    colour: mahogany,
    // Odd shelves get books and even ones vessels. The y passed on is the shelf's bottom edge, so
    // the contents stand on the board, and 0.74 of the height leaves room above them.
    contents: (shelf, index) =>
      (index % 2 ? books : vessels)({ ...shelf, y: shelf.y + shelf.height, height: shelf.height * 0.74, seed: index + 4 }),
  }),
  door: paddedDoor({ x: 838, y: 96, width: 124, height: 268, colour: mix(palette.tealDark, palette.leafDark, 0.4), frame: mahogany }),
  sideboard:
    softShadow(70, 404, 190, 16) +
    drawers({ x: -20, y: 300, width: 168, height: 104, columns: 3, rows: 2, colour: mahogany }) +
    coffeeUrn({ x: 40, y: 312, height: 96 }),
  farChairs: times(6, (index) => boardChair({ x: 196 + index * 102, y: 262, width: 78, height: 130, colour: palette.rubyDark })),
  table: conferenceTable({ ...table, colour: palette.wood }),
  papers: solid(papers),
  cups,
  plan: blueprint({ x: 424, y: 394, width: 190, height: 52 }),
  nearChairs: [226, 450, 674]
    .map((x) => softShadow(x + 54, 570, 130, 20) + boardChair({ x, y: 480, width: 104, height: 150, behind: true }))
    .join(''),
  chandelier: chandelier({ x: 500, y: 0, width: 210, drop: 52 }),
  plant: softShadow(990, 500, 90, 14) + houseplant({ x: 1000, y: 506, width: 130, height: 210, pot: palette.goldDark }),
};

/**
 * The first two shafts start at x 54 and 232, each 10 inside a window placed at 44 or 222, and the
 * third starts within the door's span of 838 to 962. The pool at x 500 belongs to the chandelier.
 * Move any of these fittings and its light has to move too.
 */
const light =
  slantedLight(canvas, '#8a6a68', '#483a5c', '#6a5666') +
  pool(240, 160, 360, '#ffc890', 0.5) +
  shaft([54, 70, 90], [330, 560, 190], '#ffd89a', 0.4) +
  shaft([232, 70, 90], [560, 560, 200], '#ffd89a', 0.4) +
  sunPatches({ x: 330, y: 380, width: 130, height: 160, lean: 120, opacity: 0.4, colour: '#ffd89a' }) +
  pool(500, 40, 420, '#ffe2a0', 0.7) +
  shaft([896, 100, 6], [850, 470, 100], '#ffe6a0', 0.5) +
  pool(900, 380, 150, '#ffdc94', 0.8, 0.5) +
  vignette(canvas, '#1c1030', 0.7);

/**
 * Positions are plain numbers, not derived from the furniture. Rocket and Scales at y 78, for
 * example, rely on the vitrine's top at 76, and Radio and Maracas at 313 on the sideboard.
 */
const things: Thing[] = [
  { label: 'Audio Reel', art: audioReel(), x: 644, y: 316, size: 50, pose: 'leans' },
  { label: 'Gavel', art: gavel(), x: 578, y: 404, size: 56, pose: 'lies' },
  { label: 'Radio', art: object('radio'), x: 118, y: 313, size: 52 },
  { label: 'Banjo', art: object('banjo'), x: 813, y: 322, size: 104, pose: 'leans', turn: -42 },
  { label: 'Teapot', art: object('teapot'), x: 496, y: 388, size: 46 },
  { label: 'Cake', art: object('birthday-cake'), x: 340, y: 416, size: 50 },
  { label: 'Lobster', art: object('lobster'), x: 650, y: 408, size: 54, pose: 'lies', turn: 60 },
  { label: 'Basketball', art: object('basketball'), x: 156, y: 512, size: 46 },
  { label: 'Suitcase', art: object('luggage'), x: 44, y: 500, size: 74 },
  { label: 'Goose', art: object('goose'), x: 924, y: 494, size: 72 },
  { label: 'Scooter', art: object('kick-scooter'), x: 116, y: 466, size: 76 },
  { label: 'Microphone', art: object('studio-microphone'), x: 396, y: 432, size: 46 },
  { label: 'Telescope', art: object('telescope'), x: 276, y: 264, size: 56, behind: ['farChairs'] },
  { label: 'Rocket', art: object('rocket'), x: 766, y: 78, size: 42 },
  { label: 'Footprint', art: footprint('#45291a'), x: 896, y: 404, size: 66, pose: 'lies', turn: 66 },
  { label: 'Lollipop', art: object('lollipop'), x: 748, y: 120, size: 42, pose: 'leans', rim: 126 },
  { label: 'Scales', art: object('balance-scale'), x: 700, y: 78, size: 46 },
  { label: 'Shield', art: object('shield'), x: 810, y: 150, size: 36, pose: 'leans' },
  { label: 'Rose', art: object('rose'), x: 660, y: 446, size: 40, pose: 'lies', turn: 60 },
  { label: 'Alarm Clock', art: object('alarm-clock'), x: 268, y: 406, size: 36 },
  { label: 'Pizza', art: object('pizza'), x: 712, y: 412, size: 38, pose: 'lies' },
  { label: 'Monkey', art: object('monkey'), x: 186, y: 196, size: 50, pose: 'leans', turn: -14 },
  { label: 'Bat', art: tinted(object('bat'), palette.paperEdge, 0.62), x: 988, y: 196, size: 50, pose: 'leans' },
  { label: 'Glasses', art: object('glasses'), x: 470, y: 456, size: 36, pose: 'lies' },
  { label: 'Socks', art: object('socks'), x: 382, y: 268, size: 38, pose: 'hangs' },
  { label: 'Fish', art: object('tropical-fish'), x: 470, y: 174, size: 36, pose: 'leans' },
  { label: 'Horseshoe', art: horseshoe(palette.stone), x: 900, y: 54, size: 42, pose: 'leans' },
  { label: 'Cookie', art: object('cookie'), x: 832, y: 414, size: 35, pose: 'lies' },
  { label: 'Cheese', art: object('cheese-wedge'), x: 384, y: 390, size: 34 },
  { label: 'Mushroom', art: object('mushroom'), x: 842, y: 474, size: 36 },
  { label: 'Apple', art: object('red-apple'), x: 710, y: 152, size: 32 },
  { label: 'Domino', art: domino(), x: 690, y: 438, size: 36, pose: 'lies', turn: 70 },
  { label: 'Ticket', art: object('ticket'), x: 322, y: 444, size: 34, pose: 'lies' },
  { label: 'Playing Card', art: object('joker'), x: 548, y: 462, size: 34, pose: 'lies', turn: 70 },
  { label: 'Ruler', art: object('straight-ruler'), x: 500, y: 420, size: 62, pose: 'lies', turn: -24 },
  { label: 'Pencil', art: object('pencil'), x: 452, y: 436, size: 38, pose: 'lies', turn: 90 },
  { label: 'Saw', art: onNail(object('carpentry-saw'), ['40 40', '90 50'], 40), x: 112, y: 338, size: 52, pose: 'hangs' },
  { label: 'Maracas', art: object('maracas'), x: 72, y: 313, size: 34 },
  { label: 'Snake', art: snake(mix(palette.leafDark, palette.tealDark, 0.4)), x: 890, y: 208, size: 52, pose: 'hangs' },
  { label: 'Beetle', art: tinted(object('beetle'), palette.leafLight, 0.35), x: 612, y: 374, size: 38, pose: 'lies' },
  { label: 'Key', art: onNail(object('key'), ['56 40', '72 40'], 60), x: 862, y: 302, size: 46, pose: 'hangs' },
  { label: 'Lipstick', art: object('lipstick'), x: 574, y: 446, size: 34 },
  { label: 'Chestnut', art: object('chestnut'), x: 310, y: 480, size: 32 },
  { label: 'Cherries', art: object('cherries'), x: 648, y: 134, size: 34, pose: 'leans' },
  { label: 'Ladybug', art: object('lady-beetle'), x: 238, y: 320, size: 35, pose: 'leans', turn: 30 },
  { label: 'Paper Crane', art: origamiCrane(palette.cream), x: 728, y: 182, size: 35 },
  { label: 'Maple Leaf', art: tinted(object('maple-leaf'), palette.gold, 0.25), x: 992, y: 118, size: 42, pose: 'leans' },
  { label: 'Coin', art: object('coin'), x: 384, y: 150, size: 32, pose: 'leans' },
  { label: 'Safety Pin', art: object('safety-pin'), x: 152, y: 240, size: 44, pose: 'leans', turn: 20 },
  { label: 'Needle', art: stuckIn(object('sewing-needle')), x: 540, y: 318, size: 44, pose: 'leans' },
];

export const scene: Scene = { name: 'conferenceRoom', scenery, light, things };
