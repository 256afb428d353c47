/*
 * Composes a morning lobby with a lift, a post counter and a corridor as one scene of scenery,
 * light and labelled objects. Shared colours, rectangles and small drawing functions come first,
 * and the scenery calls them or passes them on as callbacks. Everything still is built once at
 * load and gathered into the exported scene. The lift's needle is a separate export that works out
 * its angle from a timetable for a given time, using the same dial geometry as the still dial in
 * the scenery.
 */
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { noto } from '../kit/svg';
import { shaft, sunPatches } from './lib/beams';
import { type Area, box, fill, oval } from './lib/brush';
import { coatStand, globeLamp, parcels } from './lib/cloakroom';
import { darker, lighter } from './lib/colour';
import { hangingCoat } from './lib/hall';
import { door, windowFrame } from './lib/house';
import { armchair, cushion, framed, houseplant } from './lib/interior';
import { pocketWatch, typewriter } from './lib/keepsakes';
import { dialFace, lift, liftDial } from './lib/lift';
import { pool, slantedLight, vignette } from './lib/light';
import { living } from './lib/living';
import { archway, cornice, corridor, counter, marble, pilaster, runner } from './lib/lobby';
import { bankersLamp, metal } from './lib/metal';
import { feather, object, tinted } from './lib/objects';
import { skyline } from './lib/office';
import { calendar, screwdriver } from './lib/officeClues';
import { bowTie, chessKnight, paperPlane, rubberStamp, toyRobot, visitorBadge, whistle } from './lib/officeThings';
import { sky } from './lib/outdoor';
import { mailCart, pigeonholes, postTube } from './lib/post';
import { floorTiles, wallpaper } from './lib/room';
import { canvas, type Scene } from './lib/scene';
import { softShadow, solid } from './lib/shading';
import type { Thing } from './lib/things';

/**
 * Used for the wallpaper alone, so it can be changed without touching the stonework.
 */
const plaster = mix(palette.paper, '#f0b890', 0.32);
/**
 * One stone for the wainscot's edges, cornice, window, archway, pilasters, door frame and lift
 * surround, so that they read as the same building.
 */
const stone = mix(palette.cream, palette.paperEdge, 0.25);
/**
 * Shared by the wainscot, the second floor tile and the counter top. The anchor lying on the floor
 * is tinted with it as well, so a new green also changes how well the anchor blends in.
 */
const green = mix(palette.tealDark, palette.leafDark, 0.45);
/**
 * The sky fills the whole area and the skyline is added after it, over the lower 55 percent. For
 * the arched window, 70 + 210 * 0.45 puts the skyline at y 164.5 with height 115.5, so both end at
 * 280. The window calls this directly, while the corridor receives the function itself and
 * supplies the area.
 */
const city = (area: Area) =>
  sky({ ...area, seed: 6, clouds: 3 }) + skyline({ ...area, y: area.y + area.height * 0.45, height: area.height * 0.55, seed: 3 });
/**
 * Used for both the frame and the city behind it, so the two cannot drift apart.
 */
const arched = { x: 26, y: 70, width: 112, height: 210 };

/** The paler patch where the senator's nameplate was, with the holes of its four screws. */
const missingPlate =
  fill(box({ x: 190, y: 262, width: 52, height: 20 }), lighter(palette.wood, 0.5), 0.75) +
  fill([195, 237].flatMap((x) => [266, 278].map((y) => oval(x, y, 3.4))).join(''), darker(palette.woodDark, 0.6));

/** The lift goes up, lets somebody out, comes down again and ends where it was: the floors with the moments at which it is there. */
const journey = [
  [0, -0.4],
  [0.08, -0.4],
  [0.34, 0.72],
  [0.46, 0.72],
  [0.78, -0.86],
  [0.88, -0.86],
  [1, -0.4],
] as const;
/**
 * The still dial and the moving needle both spread this object, which keeps one on top of the
 * other. Its x of 398 is also the middle of the lift, 340 + 116 / 2, and of the marble around it,
 * 326 + 144 / 2.
 */
const dial = { x: 398, y: 138, width: 112 };
/**
 * The x of 398 repeats the dial's and must change with it. The callback keeps no state: the same
 * time gives the same drawing. Because the journey begins and ends at -0.4, playing it again from
 * the start causes no jump.
 */
export const needle = living(398, 92.5, '#94887c', 40, (time) => {
  // Finds the stop that ends the current leg, the first whose moment is not before the given time.
  // At time 0 that is stop 0, which has no predecessor, so the minimum of 1 selects the first leg.
  // Past time 1 the search gives -1 and lands on the same leg, where both ends are -0.4, so the
  // needle simply rests there. That holds only while the first two stops share a value.
  const next = Math.max(
    1,
    journey.findIndex(([moment]) => moment >= time),
  );
  // Since next is between 1 and 6, both stops exist. At time 0.21 the leg runs from 0.08 at -0.4
  // to 0.34 at 0.72.
  const [[from, start], [to, end]] = [journey[next - 1]!, journey[next]!];
  // Share of the leg already covered: at time 0.21 it is 0.13 / 0.26 = 0.5. The moments in the
  // journey must keep rising, because two equal ones in a row could make this a division by zero.
  const way = (time - from) / (to - from);
  // The factor way * way * (3 - 2 * way) runs from 0 to 1 with no speed at either end, so the
  // needle starts and stops gently. A quarter of the way up the first climb, at time 0.145, it is
  // 0.15625 and the turn is -0.4 + 1.12 * 0.15625 = -0.225. Where the lift waits, start and end
  // are equal and the turn stays constant.
  return dialFace({ ...dial, turn: start + (end - start) * way * way * (3 - 2 * way) });
});

/** The founder of the house, browned by the years. */
const portrait = ({ x, y, width, height }: Area) =>
  fill(box({ x, y, width, height }), '#5a4c34') +
  fill(oval(x + width / 2, y + height * 1.08, width * 1.05, height * 0.72), palette.woodDark) +
  tinted(noto('old-man-light-skin-tone', { x: x + width / 2, y: y + height * 0.46, size: width * 0.98 }), '#a9794e', 0.42);

/**
 * The marble edges come after the green slab because they overlap it: 284 to 295 above, 380 to 398
 * below, with the floor starting at 396. The pale patch follows the door for the same reason, and
 * its absolute coordinates must move with the door. The tube starts at x 1040 and the counter
 * reaches 1056, both beyond the 1024 of the wall, so they run out of the picture. The hanging
 * globe, the corridor's middle and two pools of light share x 586. The flamingo refers to the palm
 * by its key.
 */
const scenery = {
  wall: wallpaper({ x: 0, y: 0, width: 1024, height: 300, colour: plaster, ink: palette.goldDark, figure: 'damask', size: 34 }),
  wainscot:
    marble({ x: 0, y: 292, width: 1024, height: 90, colour: green, seed: 4, slab: 96 }) +
    solid(marble({ x: 0, y: 284, width: 1024, height: 11, colour: stone, seed: 5 })) +
    solid(marble({ x: 0, y: 380, width: 1024, height: 18, colour: stone, seed: 6 })),
  cornice: cornice({ x: 0, y: 0, width: 1024, height: 24, colour: stone }),
  floor: floorTiles({
    x: 0,
    y: 396,
    width: 1024,
    height: 180,
    colour: lighter(palette.cream, 0.1),
    second: mix(green, palette.cream, 0.3),
    columns: 20,
    rows: 8,
  }),
  window: windowFrame({ ...arched, view: city(arched), colour: stone, columns: 2, rows: 4 }),
  corridor:
    corridor({ x: 532, y: 122, width: 108, height: 276, view: city }) + archway({ x: 532, y: 122, width: 108, height: 276, colour: stone }),
  pilasters: [146, 286, 484].map((x) => pilaster({ x, y: 28, width: 28, height: 370, colour: stone })).join(''),
  door: door({ x: 184, y: 132, width: 92, height: 264, colour: palette.wood, frame: stone }) + missingPlate,
  portrait: framed({ x: 200, y: 40, width: 60, height: 74, view: portrait, frame: 7 }),
  lift:
    solid(marble({ x: 326, y: 150, width: 144, height: 248, colour: stone, slab: 40 })) +
    lift({ x: 340, y: 168, width: 116, height: 230 }) +
    liftDial(dial),
  lamps: globeLamp({ x: 586, y: 26, drop: 38 }),
  pigeonholes: pigeonholes({ x: 706, y: 84, width: 304, height: 178, columns: 6 }),
  tubes: postTube([
    [1040, 48],
    [676, 48],
    [676, 316],
  ]),
  runner: runner({ from: [398, 398, 104], to: [400, 590, 300] }),
  sofa:
    softShadow(100, 446, 230, 18) +
    armchair({ x: 6, y: 306, width: 190, height: 136, seats: 2, colour: mix(palette.wood, palette.rubyDark, 0.5), figure: false }) +
    cushion(52, 366, 40, palette.teal, -8),
  coats:
    softShadow(502, 420, 60, 10) +
    coatStand({
      x: 500,
      y: 420,
      height: 270,
      coats:
        hangingCoat({ x: 523, y: 168, width: 42, height: 142, colour: mix(palette.tealDark, '#3a4470', 0.6) }) +
        hangingCoat({ x: 482, y: 170, width: 36, height: 120, colour: palette.goldDark }),
    }),
  parcels: softShadow(252, 446, 110, 12) + parcels({ x: 204, y: 446, width: 88, height: 74, seed: 5 }),
  cart:
    softShadow(576, 506, 150, 16) +
    mailCart({
      x: 508,
      y: 374,
      width: 136,
      height: 134,
      load: parcels({ x: 518, y: 434, width: 74, height: 62, seed: 2 }) + parcels({ x: 560, y: 482, width: 78, height: 42, seed: 8 }),
    }),
  counter:
    softShadow(850, 522, 420, 26) +
    counter({ x: 656, y: 322, width: 400, height: 204, top: green }) +
    solid(
      metal(box({ x: 662, y: 300, width: 28, height: 32 }), palette.gold, 'right') +
        metal(box({ x: 657, y: 328, width: 38, height: 7 }), palette.goldDark),
    ),
  lamp: bankersLamp({ x: 752, y: 338, size: 74 }),
  palm: softShadow(50, 560, 130, 20) + houseplant({ x: 40, y: 566, width: 190, height: 230, pot: palette.goldDark }),
};

/** Morning: the sun has reached the sofa, the lamps of the night are still on. */
const light =
  slantedLight(canvas, '#a4947c', '#5a5478', '#7a7478') +
  sunPatches({ x: 150, y: 404, width: 120, height: 150, lean: 60, rows: 4, opacity: 0.6 }) +
  shaft([30, 76, 104], [130, 560, 160], '#fff0c0', 0.26) +
  pool(586, 240, 170, '#fff2cc', 0.6, 1.1) +
  pool(398, 270, 150, '#ffdc94', 0.7, 1.2) +
  pool(586, 70, 130, '#ffe9b0', 0.5) +
  pool(752, 320, 230, '#ffe6a0', 0.8) +
  vignette(canvas, '#2c1a3c', 0.6);

/**
 * Positions are absolute and tied to the scenery by number only. The typewriter, telephone, stamp
 * and cactus stand at 339 or 340 on the counter that begins at 322, and the penguin and camera at
 * 77 go with the top of the pigeonholes at 84. The balloon and the paper plane float within the
 * corridor's opening, x 532 to 640. Moving any of that furniture means shifting its objects too,
 * and a name in behind has to be an existing scenery key.
 */
const things: Thing[] = [
  { label: 'Screwdriver', art: screwdriver(), x: 356, y: 446, size: 62, pose: 'lies' },
  { label: 'Typewriter', art: typewriter(), x: 900, y: 339, size: 66 },
  { label: 'Umbrella', art: object('closed-umbrella'), x: 172, y: 352, size: 94, pose: 'leans', turn: 42 },
  { label: 'Briefcase', art: object('briefcase'), x: 122, y: 398, size: 50 },
  { label: 'Telephone', art: object('telephone'), x: 828, y: 339, size: 44 },
  { label: 'Saxophone', art: object('saxophone'), x: 706, y: 452, size: 92, pose: 'leans', turn: -8 },
  { label: 'Extinguisher', art: object('fire-extinguisher'), x: 300, y: 396, size: 58 },
  { label: 'Carousel Horse', art: object('carousel-horse'), x: 402, y: 394, size: 66 },
  { label: 'Pineapple', art: object('pineapple'), x: 612, y: 432, size: 52, rim: 415 },
  { label: 'Top Hat', art: object('top-hat'), x: 500, y: 156, size: 40 },
  { label: 'Parrot', art: object('parrot'), x: 870, y: 42, size: 38 },
  { label: 'Balloon', art: object('balloon'), x: 610, y: 176, size: 50, pose: 'floats' },
  { label: 'Roller Skate', art: object('roller-skate'), x: 446, y: 502, size: 48 },
  { label: 'Doughnut', art: object('doughnut'), x: 116, y: 283, size: 34 },
  { label: 'Calendar', art: calendar(), x: 232, y: 146, size: 60, pose: 'hangs' },
  { label: 'Pocket Watch', art: pocketWatch(), x: 474, y: 290, size: 44, pose: 'hangs' },
  { label: 'Rubber Stamp', art: rubberStamp(), x: 960, y: 340, size: 34 },
  { label: "Visitor's Badge", art: visitorBadge(), x: 534, y: 204, size: 36, pose: 'hangs' },
  { label: 'Penguin', art: object('penguin'), x: 790, y: 77, size: 44 },
  { label: 'Flamingo', art: object('flamingo'), x: 172, y: 508, size: 78, behind: ['palm'] },
  { label: 'Sandwich', art: object('sandwich'), x: 737, y: 210, size: 34 },
  { label: 'Cactus', art: object('cactus'), x: 1000, y: 340, size: 46 },
  { label: 'Newspaper', art: object('rolled-up-newspaper'), x: 210, y: 498, size: 46, pose: 'lies', turn: 20 },
  { label: 'Camera', art: object('camera'), x: 940, y: 77, size: 38 },
  { label: 'Ice Skate', art: object('ice-skate'), x: 502, y: 390, size: 38, pose: 'hangs' },
  { label: 'Key', art: object('old-key'), x: 268, y: 272, size: 42, pose: 'hangs', turn: 130 },
  { label: 'Banana', art: object('banana'), x: 884, y: 170, size: 36 },
  { label: 'Paper Plane', art: paperPlane(), x: 612, y: 256, size: 42, pose: 'floats', mirror: true },
  { label: 'Scarf', art: object('scarf'), x: 90, y: 302, size: 50, pose: 'hangs' },
  { label: 'Snail', art: object('snail'), x: 160, y: 206, size: 32, pose: 'leans', turn: -90 },
  { label: 'Robot', art: toyRobot(), x: 312, y: 504, size: 44 },
  { label: 'Megaphone', art: object('megaphone'), x: 978, y: 252, size: 38 },
  { label: 'Anchor', art: tinted(object('anchor'), green, 0.35), x: 270, y: 474, size: 46, pose: 'lies', turn: 30 },
  { label: 'Feather', art: feather(), x: 836, y: 252, size: 40 },
  { label: 'Magnet', art: object('magnet'), x: 354, y: 262, size: 34, pose: 'leans', turn: 20 },
  { label: 'Post Horn', art: object('postal-horn'), x: 904, y: 434, size: 48, pose: 'leans' },
  { label: 'Bow Tie', art: bowTie(), x: 230, y: 94, size: 32, pose: 'leans' },
  { label: 'Chess Knight', art: chessKnight(), x: 546, y: 380, size: 40 },
  { label: 'Lemon', art: object('lemon'), x: 930, y: 130, size: 32 },
  { label: 'Sunglasses', art: object('sunglasses'), x: 52, y: 362, size: 40, pose: 'leans', turn: -8 },
  { label: 'Candy', art: object('candy'), x: 234, y: 387, size: 36 },
  { label: 'Lizard', art: object('lizard'), x: 66, y: 412, size: 40, pose: 'leans', turn: 40 },
  { label: 'Crayon', art: object('crayon'), x: 484, y: 470, size: 38, pose: 'lies', turn: 50 },
  { label: 'Whistle', art: whistle(), x: 790, y: 480, size: 38, pose: 'hangs' },
  { label: 'Mouse', art: object('mouse'), x: 310, y: 430, size: 38 },
  { label: 'Butterfly', art: tinted(object('butterfly'), palette.gold, 0.6), x: 338, y: 50, size: 34, pose: 'leans', turn: 10 },
  { label: 'Spider', art: object('spider'), x: 832, y: 112, size: 34, pose: 'leans' },
  { label: 'Paperclip', art: object('paperclip'), x: 792, y: 334, size: 40, pose: 'lies', turn: 50 },
  { label: 'Clover', art: object('four-leaf-clover'), x: 204, y: 458, size: 34, pose: 'lies' },
  { label: 'Ring', art: object('ring'), x: 299, y: 44, size: 32, pose: 'leans' },
];

/**
 * Holds the still dial but not the moving needle, which has to be taken from its own export and
 * shown along with the scene.
 */
export const scene: Scene = { name: 'officeHallway', scenery, light, things };
