/*
 * Paints a cottage garden and hands it out as one `Scene` of scenery, light and things to find.
 * The house, porch floor, porch roof and shed are put together first as strings and then take
 * their places among the named entries of `scenery`. The things refer back to those names through
 * `behind`, so a renamed entry must be renamed there too. The moving water is exported apart from
 * the scene and shares its box with the fountain. Places are plain numbers in one common space, so
 * pieces that touch must be moved together.
 */
import { mix } from '../kit/colour';
import { palette } from '../kit/palette';
import { boxes, vessels } from './lib/clutter';
import { darker } from './lib/colour';
import { bench, recess, shelf, table } from './lib/furniture';
import { birdhouse, blanket, bunting, climber, farCottage, hangingBasket, potRow, stump, swing, wheelbarrow, woodpile } from './lib/garden';
import { curtainedRoom, door, post, shutters, steps, windowFrame } from './lib/house';
import { coatScrap, reraza } from './lib/houseClues';
import { fishingRod, sittingFrog } from './lib/keepsakes';
import { cast, dapple, pool, slantedLight, vignette } from './lib/light';
import { fountainWater, living } from './lib/living';
import { planks, roofTiles, siding } from './lib/materials';
import { horseshoe, lantern, object, pumpkin, wateringCan } from './lib/objects';
import { barrel, crate, fountain, hills, picketFence, pottedBush, sky, stonePath } from './lib/outdoor';
import { flowerBed, foliage, grass, greens, limb, meadowFlowers } from './lib/plants';
import { canvas, type Scene } from './lib/scene';
import { shadeDown, softShadow } from './lib/shading';
import type { Thing } from './lib/things';

/**
 * Both bands of siding take this one colour, so the upper and lower walls of the house match
 * across the porch roof.
 */
const wall = mix(palette.cream, palette.goldLight, 0.45);
/**
 * Shared by the two climbers at the left and right ends of the porch roof, so that they read as
 * one plant.
 */
const wisteria = ['#b58ad0', '#d4b4e6', palette.cream];
/**
 * Used by the climbing roses and by the hollyhocks near the fence; a change here recolours both.
 */
const roses = [palette.ruby, '#f08a8f', palette.cream];

/**
 * A window with its shutters, all from one rectangle. The frame comes after the shutters and so
 * lies over them where they meet, and the curtained room gets the same box as the frame that shows
 * it. The two upper windows of the house start at y -60 and are 104 high, so only their lowest 44
 * units reach below y 0.
 */
const glassed = (x: number, y: number, width: number, height: number) =>
  shutters({ x, y, width, height }) + windowFrame({ x, y, width, height, view: curtainedRoom({ x, y, width, height }) });

/**
 * The wall is drawn in two bands, from y 0 to 70 and from 118 to 358, with nothing between them.
 * The porch roof has to span that gap: its tiles run from 52 to 110 and its board from 108 to 123,
 * and both are wider than the wall. Raise or narrow the roof and the gap shows. The door's glass
 * takes the upper 90 of its 186 units and repeats the door's x, y and width by hand, so the two
 * must be changed together.
 */
const house =
  siding({ x: 396, y: 0, width: 470, height: 70, colour: wall }) +
  glassed(470, -60, 62, 104) +
  glassed(730, -60, 62, 104) +
  siding({ x: 400, y: 118, width: 462, height: 240, colour: wall }) +
  glassed(444, 180, 74, 106) +
  glassed(752, 180, 74, 106) +
  door({ x: 592, y: 168, width: 78, height: 186, colour: palette.teal, glass: curtainedRoom({ x: 592, y: 168, width: 78, height: 90 }) });

/**
 * The floor boards come first, then the upright boards of the front, 34 across 486 units or about
 * 14 each. The shade has to follow the front it darkens, and covers only the upper 20 of its 30
 * units, under the edge of the floor. The steps come last, so the shade does not fall on them.
 * Their middle, 566 + 66 = 632, lines up with the door's middle at 631 and with the start of the
 * stone path at 630; move one and the others must go along.
 */
const porchFloor =
  planks({ x: 384, y: 350, width: 494, height: 22, colour: palette.woodLight, count: 3, upright: false, seed: 3 }) +
  planks({ x: 388, y: 372, width: 486, height: 30, colour: darker(palette.wood, 0.3), count: 34, seed: 5 }) +
  shadeDown({ x: 388, y: 372, width: 486, height: 20 }, 0.6) +
  steps({ x: 566, y: 358, width: 132 });

/**
 * The posts come first, so that the board, which reaches down to y 123, hides their tops at 118.
 * Each string of bunting starts 6 units after the x of one post and ends 4 before the next: 410 to
 * 542 lies between 404 and 546. The middle gap is wider and gets 8 flags instead of 7, which keeps
 * the spacing near 19 or 20 units. The shadows in `light` start at 418, 560 and 730, each 14 to
 * the right of one of the first three posts, and are written out there by hand.
 */
const porchRoof =
  [404, 546, 716, 858].map((x) => post(x, 118, 246)).join('') +
  roofTiles({ x: 376, y: 52, width: 510, height: 58, colour: mix(palette.ruby, palette.wood, 0.45) }) +
  planks({ x: 380, y: 108, width: 502, height: 15, colour: palette.cream, count: 1, upright: false, seed: 8 }) +
  bunting({ x: 410, y: 122, width: 132, flags: 7 }) +
  bunting({ x: 552, y: 122, width: 160, flags: 8 }) +
  bunting({ x: 722, y: 122, width: 132, flags: 7 });

/**
 * Built from the back to the front: the wall, the dark opening, the shelves, the goods, and then
 * the cream boards and the roof. The boards must follow the opening because the upright one
 * overlaps its left edge, 906, by two units. The goods on each shelf take a y six units below that
 * of the shelf, 186 for 180 and 254 for 248. The honey jar among the things uses the same 254 and
 * stands at x 934, left of the vessels that begin at 960, so shelf, vessels and jar belong
 * together.
 */
const shed =
  planks({ x: 884, y: 90, width: 150, height: 320, colour: mix(palette.teal, palette.stone, 0.45), count: 9, seed: 11 }) +
  recess({ x: 906, y: 120, width: 130, height: 200 }, palette.wood) +
  shelf({ x: 908, y: 180, width: 130 }) +
  shelf({ x: 908, y: 248, width: 130 }) +
  vessels({ x: 914, y: 186, width: 52, height: 34, seed: 4 }) +
  vessels({ x: 960, y: 254, width: 60, height: 34, seed: 7 }) +
  boxes({ x: 960, y: 320, width: 60, height: 36, seed: 3 }) +
  planks({ x: 896, y: 112, width: 12, height: 208, colour: palette.cream, count: 1, seed: 2 }) +
  planks({ x: 896, y: 108, width: 140, height: 12, colour: palette.cream, count: 1, upright: false, seed: 3 }) +
  roofTiles({ x: 868, y: 40, width: 174, height: 56, colour: mix(palette.wood, palette.stoneDark, 0.4), tile: 22 });

/** The bird bath; its water never rests. */
const bath = { x: 74, y: 258, width: 114, height: 148 };
/**
 * The callback draws the water for a given time from the same `bath` that the fountain in
 * `scenery` uses, so both drawings follow a change of the box. The point 131.5, 329.5 does not: it
 * is written by hand close to the middle of the box, which is 131, 332, and must be moved with it.
 */
export const water = living(131.5, 329.5, '#b4a482', 12, (time) => fountainWater(bath, time));

/**
 * The entries run from far to near, from the sky to the foreground, and an object keeps such keys
 * in the order they are written, so put a new piece where its depth belongs. Where a piece has a
 * soft shadow, the shadow stands first in the sum and the piece covers it. The sky is drawn twice,
 * up to x 420 and again from 860; nothing fills the stretch between, because the house stands
 * there, and a narrower house would uncover it.
 */
const scenery = {
  sky: sky({ x: 0, y: 0, width: 420, height: 260, seed: 4 }),
  hills: hills({ x: 0, y: 140, width: 420, height: 160, seed: 2 }) + farCottage(226, 204, 24) + farCottage(120, 178, 15),
  behindShed:
    sky({ x: 860, y: 0, width: 170, height: 120, seed: 2 }) +
    foliage({ x: 840, y: 6, width: 200, height: 130, clumps: 16, tones: greens.blue, seed: 21 }) +
    foliage({ x: 850, y: 100, width: 60, height: 260, clumps: 16, seed: 22 }),
  lawn: grass({ x: 0, y: 296, width: 1024, height: 280, seed: 5 }),
  daisies:
    meadowFlowers({ x: 180, y: 330, width: 340, height: 200, seed: 91 }) +
    meadowFlowers({ x: 700, y: 420, width: 300, height: 120, flowers: 30, seed: 92 }),
  hedge: foliage({ x: 40, y: 222, width: 370, height: 88, clumps: 32, leaf: 6, tones: greens.blue, seed: 6 }),
  fence:
    picketFence({ x: 60, y: 262, width: 336, height: 66 }) +
    climber({ x: 196, y: 240, width: 70, height: 60, flowers: 9, size: 10, seed: 34, colours: ['#c9a4dc', palette.cream] }),
  house,
  shed,
  porchFloor,
  windowBoxes: climber({ x: 744, y: 274, width: 90, height: 26, flowers: 12, size: 10, seed: 52 }),
  bench: softShadow(484, 364, 130, 12) + bench({ x: 428, y: 288, width: 104, height: 76 }),
  woodpile: softShadow(790, 362, 130, 12) + woodpile({ x: 738, y: 306, width: 104, height: 56 }),
  porchRoof,
  baskets: hangingBasket({ x: 476, y: 124, size: 50, seed: 3 }) + hangingBasket({ x: 788, y: 124, size: 50, seed: 5 }),
  wisteria:
    climber({ x: 386, y: 102, width: 150, height: 30, flowers: 26, size: 9, colours: wisteria, seed: 37 }) +
    climber({ x: 728, y: 102, width: 152, height: 30, flowers: 26, size: 9, colours: wisteria, seed: 38 }),
  roses: climber({ x: 366, y: 110, width: 54, height: 280, flowers: 22, colours: roses, seed: 31 }),
  ivy: climber({ x: 846, y: 190, width: 38, height: 210, flowers: 4, colours: [palette.cream], tones: greens.blue, seed: 33 }),
  path: stonePath({ from: [630, 438, 150], to: [560, 590, 330], colour: mix(palette.stone, palette.paperEdge, 0.45) }),
  pathEdge:
    foliage({ x: 452, y: 440, width: 96, height: 26, clumps: 9, leaf: 6, seed: 61 }) +
    flowerBed({ x: 702, y: 424, width: 44, height: 60, flowers: 8, size: 12, seed: 62, colours: [palette.gold, palette.cream] }),
  bushes:
    foliage({ x: 396, y: 362, width: 150, height: 62, clumps: 10, seed: 8 }) +
    foliage({ x: 716, y: 362, width: 150, height: 62, clumps: 10, seed: 9 }),
  workbench: table({ x: 880, y: 318, width: 150, height: 104, lower: 0.62 }) + potRow({ x: 942, y: 332, width: 28, size: 24, seed: 5 }),
  stepPots:
    pottedBush({ x: 512, y: 372, width: 40, height: 62, seed: 16, tones: greens.olive }) +
    pottedBush({ x: 712, y: 378, width: 36, height: 54, seed: 18, tones: greens.blue }),
  trunk: limb(
    [
      [22, 430, 92],
      [30, 330, 62],
      [34, 200, 54],
      [60, 90, 50],
      [150, 48, 34],
      [270, 36, 20],
      [350, 20, 8],
    ],
    palette.woodDark,
    2,
  ),
  swing: swing({ x: 262, y: 44, width: 62, height: 262 }),
  crown: foliage({ x: -60, y: -70, width: 440, height: 170, clumps: 30, seed: 12 }),
  birdhouse: birdhouse({ x: 200, y: 84, width: 44, height: 56 }),
  hollyhocks: flowerBed({ x: 60, y: 232, width: 46, height: 84, flowers: 12, size: 12, colours: roses, seed: 73 }),
  fountain: softShadow(140, 404, 90, 18) + fountain(bath),
  sunflowers: flowerBed({
    x: 196,
    y: 270,
    width: 60,
    height: 90,
    flowers: 7,
    size: 24,
    colours: [palette.gold, palette.goldLight],
    seed: 71,
  }),
  wheelbarrow:
    softShadow(300, 446, 140, 16) +
    wheelbarrow({ x: 222, y: 346, width: 170, height: 102 }) +
    flowerBed({ x: 234, y: 338, width: 112, height: 50, flowers: 12, size: 12, seed: 42 }),
  stump: softShadow(446, 424, 80, 14) + stump({ x: 424, y: 392, width: 44, height: 32 }),
  blanket: blanket({ x: 222, y: 456, width: 224, height: 74 }),
  flowers: flowerBed({ x: -14, y: 404, width: 230, height: 130, seed: 14, flowers: 26, size: 17, leaf: 10 }),
  barrel: softShadow(790, 482, 90, 20) + barrel({ x: 748, y: 396, width: 66, height: 86 }),
  crate: softShadow(885, 498, 110, 18) + crate({ x: 832, y: 432, width: 92, height: 66 }),
  pot: pottedBush({ x: 944, y: 402, width: 78, height: 110, seed: 15 }),
  foreground:
    foliage({ x: -40, y: 530, width: 260, height: 90, clumps: 12, leaf: 13, tones: greens.blue, seed: 83 }) +
    flowerBed({
      x: 690,
      y: 500,
      width: 360,
      height: 100,
      flowers: 20,
      size: 18,
      leaf: 11,
      seed: 81,
      colours: ['#b58ad0', palette.cream, palette.ruby],
    }),
};

/** The sun stands low on the left: the posts throw their shadows across the wall, the tree its dapples on the lawn. */
const light =
  slantedLight(canvas, '#c4ac88', '#70607a') +
  pool(60, 0, 760, '#ffd680', 0.55) +
  [418, 560, 730].map((x) => cast(`M${x} 124h12l14 230h-12Z`, '#4a3a66', 0.4, 2)).join('') +
  cast('M400 118H862V160L400 196Z', '#3a2f5c', 0.5, 6) +
  cast('M906 116H1030V320H906Z', '#3a2f5c', 0.3, 6) +
  cast('M60 420L380 440L560 560L200 576L-20 540Z', '#3d3a6a', 0.4, 20) +
  dapple({ x: 0, y: 420, width: 420, height: 150 }, '#e8cf8a', 0.4) +
  cast('M0 0L120 0L760 576H420Z', '#ffe6a0', 0.1, 20) +
  vignette(canvas);

/**
 * The names in `behind` are keys of `scenery`, and a thing may name several: the rabbit at x 936
 * sits between the crate, which ends at 924, and the pot, which begins at 944, and names both.
 * Many places are tied to a piece of scenery by number alone. The corn at x 866 lies within the
 * crate's 832 to 924, and its `rim` of 446 is 14 below the crate's top at 432, so a moved crate
 * needs both changed. The `label` is separate from the art: the squirrel is drawn from 'chipmunk'.
 */
const things: Thing[] = [
  { label: 'Dog', art: reraza(), x: 724, y: 446, size: 74, behind: ['barrel'], inGrass: 4 },
  { label: 'Watering Can', art: wateringCan(), x: 488, y: 480, size: 76, inGrass: 4 },
  { label: 'Soccer Ball', art: object('soccer-ball'), x: 406, y: 432, size: 38, behind: ['stump'], inGrass: 5 },
  { label: 'Umbrella', art: object('closed-umbrella'), x: 694, y: 302, size: 92, pose: 'leans', turn: 42 },
  { label: 'Guitar', art: object('guitar'), x: 486, y: 308, size: 84, pose: 'leans', turn: 18 },
  { label: 'Toolbox', art: object('toolbox'), x: 990, y: 334, size: 54 },
  { label: 'Kite', art: object('kite'), x: 338, y: 88, size: 64, pose: 'floats', behind: ['crown'] },
  { label: 'Watermelon', art: object('watermelon'), x: 300, y: 508, size: 52 },
  { label: 'Shovel', art: object('shovel'), x: 200, y: 404, size: 92, pose: 'leans', turn: -36, behind: ['flowers'] },
  { label: 'Bucket', art: object('bucket'), x: 924, y: 392, size: 40, behind: ['pot'] },
  { label: 'Bicycle', art: object('bicycle'), x: 334, y: 338, size: 96, behind: ['roses', 'wheelbarrow'], inGrass: 4 },
  { label: 'Ladder', art: object('ladder'), x: 864, y: 344, size: 122, pose: 'leans', turn: 6 },
  { label: 'Rabbit', art: object('rabbit'), x: 936, y: 488, size: 52, behind: ['crate', 'pot'], inGrass: 3 },
  { label: 'Accordion', art: object('accordion'), x: 384, y: 494, size: 52, turn: 24 },
  { label: 'Ripped Cloth', art: coatScrap(), x: 398, y: 300, size: 50, pose: 'hangs' },
  { label: 'Duck', art: object('duck'), x: 152, y: 326, size: 40, pose: 'stands' },
  { label: 'Drum', art: object('drum'), x: 293, y: 306, size: 42 },
  { label: 'Picnic Basket', art: object('basket'), x: 916, y: 332, size: 46 },
  { label: 'Lantern', art: lantern(), x: 568, y: 128, size: 46, pose: 'hangs' },
  { label: 'Teapot', art: object('teapot'), x: 258, y: 490, size: 38 },
  { label: 'Straw Hat', art: object('womans-hat'), x: 362, y: 272, size: 46, pose: 'leans' },
  { label: 'Broom', art: object('broom'), x: 566, y: 304, size: 92, pose: 'leans', turn: -40 },
  { label: 'Fishing Rod', art: fishingRod(), x: 54, y: 366, size: 100, pose: 'leans', behind: ['flowers'] },
  { label: 'Rooster', art: object('rooster'), x: 932, y: 50, size: 42, pose: 'stands', behind: ['shed'] },
  { label: 'Owl', art: object('owl'), x: 44, y: 172, size: 42, pose: 'leans' },
  { label: 'Saw', art: object('carpentry-saw'), x: 986, y: 126, size: 50, pose: 'hangs', turn: 10 },
  { label: 'Pumpkin', art: pumpkin(), x: 772, y: 516, size: 42, behind: ['foreground'], inGrass: 3 },
  { label: 'Honey Jar', art: object('honey-pot'), x: 934, y: 254, size: 32 },
  { label: 'Telescope', art: object('telescope'), x: 424, y: 112, size: 52, behind: ['wisteria'] },
  { label: 'Bell', art: object('bell'), x: 652, y: 128, size: 30, pose: 'hangs' },
  { label: 'Bird Nest', art: object('nest-with-eggs'), x: 392, y: 132, size: 38, pose: 'floats' },
  { label: 'Tennis Racket', art: object('tennis'), x: 436, y: 368, size: 56, pose: 'leans', behind: ['bushes'] },
  { label: 'Skateboard', art: object('skateboard'), x: 482, y: 356, size: 54, pose: 'lies', behind: ['bushes'] },
  { label: 'Corn', art: object('ear-of-corn'), x: 866, y: 436, size: 44, pose: 'floats', rim: 446 },
  { label: 'Squirrel', art: object('chipmunk'), x: 792, y: 314, size: 40 },
  { label: 'Horseshoe', art: horseshoe(), x: 36, y: 262, size: 36, pose: 'leans', turn: 8 },
  { label: 'Pie', art: object('pie'), x: 484, y: 286, size: 38 },
  { label: 'Gloves', art: object('gloves'), x: 446, y: 396, size: 38, pose: 'lies' },
  { label: 'Butterfly', art: object('monarch-butterfly'), x: 322, y: 352, size: 32, pose: 'floats' },
  { label: 'Boot', art: object('womans-boot'), x: 580, y: 398, size: 38 },
  { label: 'Newspaper', art: object('rolled-up-newspaper'), x: 622, y: 466, size: 46, pose: 'lies' },
  { label: 'Hedgehog', art: object('hedgehog'), x: 128, y: 512, size: 38, inGrass: 4 },
  { label: 'Mushroom', art: object('brown-mushroom'), x: 86, y: 432, size: 30, inGrass: 2 },
  { label: 'Key', art: object('old-key'), x: 676, y: 482, size: 40, pose: 'lies' },
  { label: 'Snail', art: object('snail'), x: 984, y: 480, size: 30, pose: 'leans' },
  { label: 'Ladybug', art: object('lady-beetle'), x: 560, y: 84, size: 30, pose: 'leans', turn: 30 },
  { label: 'Lizard', art: object('lizard'), x: 976, y: 428, size: 36, pose: 'floats' },
  { label: 'Frog', art: sittingFrog(), x: 492, y: 392, size: 36, pose: 'floats', inGrass: 5 },
  { label: 'Wrench', art: object('wrench'), x: 954, y: 362, size: 36, pose: 'leans' },
  { label: 'Feather', art: object('feather'), x: 812, y: 338, size: 34, pose: 'leans' },
];

/**
 * `water` is not part of this object; whoever shows the scene with moving water has to import it
 * as well.
 */
export const scene: Scene = { name: 'yard', scenery, light, things };
