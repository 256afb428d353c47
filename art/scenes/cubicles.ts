/*
 * Composes a glass-roofed office with three numbered cubicles, a row of farther desks and a
 * pneumatic tube overhead, together with the objects placed among them. The scenery is built once
 * as joined strings, each cubicle followed by its own furnishings so that they are painted over
 * its walls. The moving capsules are kept apart from that still picture: post draws them from a
 * time value, and its coordinates have to agree with the glass stretch of tube in the scenery. The
 * exported scene bundles the scenery, the light and the things.
 */
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { clipped } from '../kit/svg';
import { shaft, sunPatches } from './lib/beams';
import { box, fill, line, oval } from './lib/brush';
import { bookPile, books, boxes } from './lib/clutter';
import { lighter } from './lib/colour';
import { anglers, cardCabinet, climbingChart, cubicle, enamelLamp, fishingHat, glassHall, paperStack } from './lib/cubicle';
import { shelf } from './lib/furniture';
import { bunting, climber, hangingBasket, potRow } from './lib/garden';
import { onNail, taped } from './lib/hung';
import { framed, houseplant } from './lib/interior';
import { sittingFrog } from './lib/keepsakes';
import { pool, slantedLight, vignette } from './lib/light';
import { living } from './lib/living';
import { bankersLamp, metal } from './lib/metal';
import { feather, object, tinted } from './lib/objects';
import { partition, skyline, swivelChair } from './lib/office';
import { drivingGloves, startingPistol } from './lib/officeClues';
import { inkBottle, marbles, monocle, sleepingCat, stapler } from './lib/officeThings';
import { sky } from './lib/outdoor';
import { greens } from './lib/plants';
import { capsule, postTube } from './lib/post';
import { floorboards } from './lib/room';
import { canvas, type Scene } from './lib/scene';
import { softShadow, solid } from './lib/shading';
import type { Thing } from './lib/things';

/**
 * What is seen through the glass hall. The skyline runs from 96 down to 246, which is 6 past the
 * hall's lower edge at 240, and the floor already begins at 236, so the foot of the city ends
 * behind the floor and no bare strip shows at the join.
 */
const view =
  sky({ x: 0, y: 0, width: 1024, height: 240, seed: 5, clouds: 6 }) +
  skyline({ x: 0, y: 96, width: 1024, height: 150, colour: '#8fa6bc', seed: 12 });
/**
 * Shared by cubicle 28, by the third of the far partitions in a lighter shade, and by the tint of
 * the Crab, which is taped up inside that cubicle. Changing it alters how far the Crab stands out
 * from its wall.
 */
const coral = '#d98468';
/**
 * Colours cubicle 26 only; the plants in front of it take their own colours.
 */
const moss = mix(palette.leafDark, palette.teal, 0.3);
/**
 * Reaches the picture only through lighter, on the first far partition, so the shade seen there is
 * paler than this value.
 */
const plum = '#8a78a8';

/** One capsule hurries through the glass, and a little later the answer comes back. */
export const post = living(246, 36, '#afa495', 48, (time) =>
  clipped(
    box({ x: 192, y: 28, width: 108, height: 16 }),
    capsule(170 + ((time - 0.08) / 0.28) * 152, 36) + capsule(322 - ((time - 0.56) / 0.3) * 152, 36, palette.teal),
  ),
);

/**
 * Ordered from back to front. The cubicles are 326 wide and start at 8, 348 and 688, a step of 340
 * that leaves 14 between them; their furnishings have separate absolute positions and do not
 * follow when a cubicle moves. The first two tubes stop at 186 and restart at 306, and the glass
 * one from 165 to 327 bridges the gap and is drawn over their ends. The clip box in post spans 192
 * to 300, 6 inside that gap on either side. The second tube ends at 996, 200, just inside the
 * station's box, which starts at y 196.
 */
const scenery = {
  hall: glassHall({ x: 0, y: 0, width: 1024, height: 240, view }),
  floor: floorboards({ x: 0, y: 236, width: 1024, height: 340, colour: lighter(palette.woodLight, 0.2) }),
  farDesks:
    partition({ x: 60, y: 178, width: 190, height: 84, colour: lighter(plum, 0.25), seed: 4 }) +
    partition({ x: 290, y: 178, width: 190, height: 84, colour: lighter(palette.teal, 0.3), seed: 5 }) +
    partition({ x: 540, y: 178, width: 190, height: 84, colour: lighter(coral, 0.25), seed: 6 }) +
    partition({ x: 780, y: 178, width: 190, height: 84, colour: lighter(palette.gold, 0.2), seed: 7 }) +
    books({ x: 90, y: 180, width: 60, height: 26, seed: 8 }) +
    potRow({ x: 184, y: 180, width: 50, size: 20, seed: 5 }) +
    bankersLamp({ x: 330, y: 180, size: 40 }) +
    boxes({ x: 392, y: 180, width: 70, height: 30, seed: 4 }) +
    potRow({ x: 560, y: 180, width: 70, size: 22, seed: 7 }) +
    bankersLamp({ x: 690, y: 180, size: 40, glass: palette.ruby }) +
    books({ x: 806, y: 180, width: 70, height: 26, seed: 14 }) +
    boxes({ x: 896, y: 180, width: 60, height: 26, seed: 10 }),
  tube:
    postTube(
      [
        [-20, 36],
        [186, 36],
      ],
      { glass: false },
    ) +
    postTube(
      [
        [306, 36],
        [996, 36],
        [996, 200],
      ],
      { glass: false },
    ) +
    postTube(
      [
        [165, 36],
        [327, 36],
      ],
      { rings: 200 },
    ),
  station:
    solid(
      metal(box({ x: 976, y: 196, width: 40, height: 40 }), palette.goldDark, 'right') +
        metal(box({ x: 970, y: 232, width: 52, height: 10 }), palette.gold),
    ) +
    fill(oval(996, 214, 22), palette.cream) +
    line('M996 214L1002 207', palette.ruby, 2.4),
  lamps: [170, 512, 854]
    .map((x, index) => enamelLamp({ x, y: 0, drop: 104, colour: [palette.ruby, palette.teal, palette.gold][index] }))
    .join(''),
  baskets: hangingBasket({ x: 384, y: 44, size: 60, seed: 3 }) + hangingBasket({ x: 660, y: 44, size: 60, seed: 6 }),
  desk26: cubicle({ x: 8, y: 246, width: 326, height: 272, colour: moss, number: '26', seed: 3 }),
  jungle:
    climber({ x: 14, y: 234, width: 130, height: 50, flowers: 7, seed: 12 }) +
    climber({ x: 10, y: 250, width: 40, height: 150, flowers: 4, seed: 14, tones: greens.blue }) +
    shelf({ x: 196, y: 306, width: 104, colour: palette.woodLight }) +
    potRow({ x: 200, y: 312, width: 96, size: 32, seed: 9 }) +
    houseplant({ x: 72, y: 424, width: 110, height: 120, pot: palette.ruby, seed: 4 }) +
    cardCabinet({ x: 222, y: 352, width: 74, height: 72, columns: 3, rows: 4, open: [7], seed: 6 }),
  desk27: cubicle({
    x: 348,
    y: 246,
    width: 326,
    height: 272,
    colour: mix(palette.tealDark, '#3f6a90', 0.5),
    number: '27',
    open: 1,
    seed: 5,
  }),
  edwards:
    fishingHat(424, 284, 54) +
    fishingHat(478, 280, 54) +
    framed({ x: 528, y: 278, width: 66, height: 60, view: anglers, frame: 6 }) +
    bankersLamp({ x: 420, y: 424, size: 62 }) +
    paperStack({ x: 556, y: 424, width: 44, count: 5, seed: 4 }),
  desk28: cubicle({ x: 688, y: 246, width: 326, height: 272, colour: coral, number: '28', seed: 7 }),
  chaos:
    paperStack({ x: 736, y: 424, width: 46, count: 22, seed: 5 }) +
    paperStack({ x: 790, y: 426, width: 42, count: 13, seed: 6 }) +
    bookPile({ x: 908, y: 424, width: 58, count: 7, seed: 9 }) +
    boxes({ x: 744, y: 516, width: 96, height: 44, seed: 9 }) +
    bunting({ x: 724, y: 262, width: 252, flags: 12, sag: 14 }) +
    climbingChart({ x: 876, y: 304, width: 76, height: 54 }),
  chairs:
    softShadow(148, 520, 90, 12) +
    swivelChair({ x: 104, y: 392, width: 82, height: 130, colour: palette.goldDark }) +
    softShadow(470, 522, 90, 12) +
    swivelChair({ x: 430, y: 396, width: 82, height: 130, colour: palette.rubyDark }),
};

/** Noon on a Friday: the sun stands over the glass and nobody wants to work. */
const light =
  slantedLight(canvas, '#a89a80', '#6c6488', '#84807c') +
  shaft([60, 0, 150], [260, 576, 230], '#fff4c8', 0.35) +
  shaft([560, 0, 150], [760, 576, 230], '#fff4c8', 0.35) +
  sunPatches({ x: 180, y: 250, width: 200, height: 260, lean: 90, columns: 3, rows: 4, opacity: 0.3 }) +
  pool(512, 60, 620, '#fff6dc', 0.5, 0.5) +
  vignette(canvas, '#30204a', 0.5);

/**
 * Heights are matched by hand to the scenery. Peacock, Dinosaur and Sailboat at y 248 go with the
 * cubicle walls that start at 246, Octopus at 181 with the far partitions at 178, and Watermelon,
 * Popcorn and Coffee Cup at 426 with the desktop level of 424 used for the lamp and paper stacks.
 * Shifting one of those levels means shifting its objects as well. Gun sets rim to 476, 6 more
 * than its own y, so the two numbers should be changed together.
 */
const things: Thing[] = [
  { label: 'Gun', art: startingPistol(), x: 590, y: 470, size: 50, pose: 'leans', turn: -10, rim: 476 },
  { label: 'Cat', art: sleepingCat(), x: 260, y: 354, size: 62 },
  { label: 'Peacock', art: object('peacock'), x: 252, y: 248, size: 60 },
  { label: 'Kite', art: object('kite'), x: 586, y: 112, size: 66, pose: 'floats' },
  { label: 'Dartboard', art: object('bullseye'), x: 836, y: 320, size: 50, pose: 'leans' },
  { label: 'Disco Ball', art: object('mirror-ball'), x: 776, y: 44, size: 50, pose: 'hangs' },
  { label: 'Dinosaur', art: object('t-rex'), x: 940, y: 248, size: 52 },
  { label: 'Sailboat', art: object('sailboat'), x: 600, y: 248, size: 50 },
  { label: 'Popcorn', art: object('popcorn'), x: 868, y: 426, size: 46 },
  { label: 'Skateboard', art: object('skateboard'), x: 330, y: 513, size: 62, turn: 26 },
  { label: 'Trombone', art: onNail(object('trombone'), ['40 62', '92 38']), x: 976, y: 386, size: 84, pose: 'leans' },
  { label: 'Sunflower', art: object('sunflower'), x: 42, y: 392, size: 60, pose: 'floats' },
  { label: 'Watermelon', art: object('watermelon'), x: 204, y: 426, size: 42 },
  { label: 'Coffee Cup', art: object('hot-beverage'), x: 634, y: 426, size: 38 },
  { label: 'Gloves', art: drivingGloves(), x: 472, y: 458, size: 54, pose: 'leans' },
  { label: 'Stapler', art: stapler(), x: 578, y: 410, size: 36 },
  { label: 'Ink Bottle', art: inkBottle(), x: 530, y: 424, size: 36 },
  { label: 'Scissors', art: object('scissors'), x: 728, y: 312, size: 44, pose: 'leans' },
  { label: 'Desk Bell', art: object('bellhop-bell'), x: 718, y: 430, size: 36 },
  { label: 'Octopus', art: object('octopus'), x: 652, y: 181, size: 36 },
  { label: 'Airplane', art: tinted(object('airplane'), '#9fc4dc', 0.3), x: 902, y: 124, size: 46, pose: 'floats' },
  { label: 'Boot', art: object('womans-boot'), x: 28, y: 516, size: 48 },
  { label: 'Clipboard', art: object('clipboard'), x: 126, y: 300, size: 44, pose: 'leans', turn: 6 },
  { label: 'Bird Nest', art: object('nest-with-eggs'), x: 386, y: 78, size: 38 },
  { label: 'Pig', art: object('pig'), x: 932, y: 370, size: 42 },
  { label: 'Palette', art: object('artist-palette'), x: 706, y: 218, size: 38, pose: 'leans' },
  { label: 'Stopwatch', art: object('stopwatch'), x: 616, y: 294, size: 34, pose: 'leans' },
  { label: 'Dice', art: object('game-die'), x: 810, y: 390, size: 32 },
  { label: 'Baseball', art: object('baseball'), x: 770, y: 477, size: 34 },
  { label: 'Avocado', art: object('avocado'), x: 28, y: 306, size: 36, pose: 'leans' },
  { label: 'Love Letter', art: object('love-letter'), x: 126, y: 218, size: 34, pose: 'leans' },
  { label: 'Croissant', art: object('croissant'), x: 386, y: 428, size: 34 },
  { label: 'Paintbrush', art: object('paintbrush'), x: 276, y: 288, size: 46, pose: 'leans' },
  { label: 'Wrench', art: object('wrench'), x: 700, y: 34, size: 42, pose: 'leans', turn: 45 },
  { label: 'Parachute', art: object('parachute'), x: 300, y: 134, size: 42, pose: 'floats' },
  { label: 'Ribbon', art: object('ribbon'), x: 664, y: 100, size: 36, pose: 'leans' },
  { label: 'Hedgehog', art: object('hedgehog'), x: 408, y: 512, size: 38 },
  { label: 'Marbles', art: marbles(), x: 864, y: 510, size: 40 },
  { label: 'Monocle', art: monocle(), x: 578, y: 303, size: 34, pose: 'floats' },
  { label: 'Orange', art: object('tangerine'), x: 100, y: 258, size: 32, pose: 'leans' },
  { label: 'Banana', art: object('banana'), x: 850, y: 216, size: 36, pose: 'leans' },
  { label: 'Compass', art: object('compass'), x: 460, y: 218, size: 36, pose: 'leans' },
  { label: 'Frog', art: sittingFrog(), x: 64, y: 262, size: 36 },
  { label: 'Beetle', art: tinted(object('beetle'), palette.leafDark, 0.3), x: 176, y: 334, size: 36, pose: 'leans' },
  { label: 'Strawberry', art: object('strawberry'), x: 22, y: 346, size: 32, pose: 'leans' },
  { label: 'Whale', art: taped(tinted(object('whale'), '#2f6a80', 0.4), 26), x: 452, y: 346, size: 38, pose: 'leans' },
  { label: 'Crab', art: taped(tinted(object('crab'), coral, 0.5), 22), x: 778, y: 316, size: 36, pose: 'leans' },
  { label: 'Feather', art: feather(), x: 280, y: 427, size: 42, pose: 'lies', turn: 20 },
  { label: 'Bone', art: object('bone'), x: 758, y: 362, size: 36 },
  { label: 'Safety Pin', art: object('safety-pin'), x: 520, y: 300, size: 44, pose: 'leans' },
];

/**
 * The capsules are not part of this object; post is exported beside it, and the scenery alone
 * shows the glass tube empty. In post the first capsule goes from x 170 at time 0.08 to 322 at
 * 0.36, and the teal one returns from 322 at 0.56 to 170 at 0.86. Outside those times the formulas
 * simply run on, giving about 127 for the first capsule at time 0, and the clip box hides whatever
 * lies beyond 192 to 300. Changing a duration therefore needs no extra check for start or end, as
 * long as both end points stay outside the box.
 */
export const scene: Scene = { name: 'cubicles', scenery, light, things };
