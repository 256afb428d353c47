/*
 * Builds the picture of a theatre wardrobe: what stands in it, how it is lit, and the small things
 * scattered about it. The drawing helpers return strings, which are joined with plus signs, so
 * within one entry a later part is painted over an earlier one, as with a shadow and the thing
 * that casts it. Wall pieces are drawn flat and bent round the turret by laid with wall(), while
 * the furniture is placed straight on the canvas. The light is tied to the furniture by bare
 * numbers: its two warmest pools are centred on x 154, the middle of the mirror. The helmet is
 * drawn apart from the armour, so that it can move.
 */
import { palette } from '../../../kit/palette';
import { placed, scaled } from '../../lib/brush';
import { vessel, vessels } from '../../lib/clutter';
import { climber } from '../../lib/garden';
import { cast, pool, slantedLight, vignette } from '../../lib/light';
import { living } from '../../lib/living';
import { object } from '../../lib/objects';
import { hours, oldTown } from '../../lib/oldTown';
import { laid } from '../../lib/perspective';
import { canvas, type Scene } from '../../lib/scene';
import { softShadow } from '../../lib/shading';
import type { Thing } from '../../lib/things';
import { armour, helmet } from './armour';
import { coinPurse, falseBeard } from './clues';
import { ballGown, bearSkin, devilsCape, folkDress, harlequin, royalCloak, uniform, waterNymph } from './costumes';
import { hamper } from './hamper';
import { hats, mask, onShelf, pair, swan, wig } from './hats';
import { hatShelf, heights, hung, operaBill, pelmet, rail, shoeShelf, silkWall, starCarpet, turretFloor, turretWindow } from './room';
import { ballMask, hornedHelmet, marionette, powderPuff, ruff, stageCloud, tapeMeasure } from './things';
import { dressingTable, mirror, stool } from './vanity';
import { wall } from './view';

/**
 * Measured in centimetres on the wall plane, where y = 0 is the floor and up is negative: the pane
 * reaches from 56 to 306 above the floor and is centred on the middle of the wall. At x = 0 the
 * wall is 552 deep, so a centimetre there is 600 / 552, about 1.09 pixels, and the pane spans
 * roughly y 73 to 345 on the canvas. The window frame and the town behind it both take this box,
 * so they stay together.
 */
const pane = { x: -58, y: -306, width: 116, height: 250 };

/**
 * The spot on the canvas where the suit stands. Its shadow, its body, its helmet and the living
 * part are all reckoned from here, so the guard can be moved by this pair alone.
 */
const [guardX, guardY] = [394, 496];
/**
 * Body and helmet must go through the same placing and the same 0.98, or the head would slip off
 * the shoulders.
 */
const onGuard = (drawing: string) => scaled(drawing, guardX, guardY, 0.98);

/** Robert guards the suit of armour: now and then he lifts the visor, looks about, and lets it fall. */
function watch(time: number): string {
  // Time is cut into sixtieths and rounded, so the helmet moves in steps and the tests below can
  // compare whole numbers.
  const moment = Math.round(time * 60);
  // The smaller distance to moment 18 or 52 picks the step, held between 0 and 3. The visor is
  // shut up to 18, at 0.3 on 19, 0.7 on 20, fully open from 21 to 49, then 0.7 on 50, 0.3 on 51
  // and shut again from 52. The clamp keeps the index inside the four entries, which is what the
  // exclamation mark relies on.
  const open = [0, 0.3, 0.7, 1][Math.max(0, Math.min(3, moment - 18, 52 - moment))]!;
  // First to one side until 29, then to the other from 30 to 39, then straight ahead.
  const look = moment < 30 ? -1 : moment < 40 ? 1 : 0;
  // The blink on 29 and 30 covers the jump of the eyes from one side to the other; the one on 45
  // falls while he looks straight ahead.
  const blinks = moment === 29 || moment === 30 || moment === 45;
  // With the visor shut the look is forced to 0, so the closed helmet is the same drawing whatever
  // the moment.
  return onGuard(helmet(open, open ? look : 0, blinks ? 1 : 0));
}
/**
 * The moving helmet, exported beside the scene and not inside it. The 60 is the same number by
 * which watch multiplies its time, and watch draws at the guard's full place on the canvas, not
 * relative to the point given here.
 */
export const guard = living(guardX, guardY - 243, '#ba9a93', 60, watch);

/**
 * Ten pairs share these six colours by index % 6, so the seventh pair is ruby again and the last
 * four repeat the first four. Shortening the list without changing the 6 would hand undefined to
 * pair.
 */
const shoes = [palette.ruby, palette.woodDark, '#d98aa8', palette.teal, palette.goldDark, '#6a5a9a'];

/**
 * The entries run roughly from the wall towards the viewer. The suit includes watch(0), moment 0,
 * so a still picture has a helmet with its visor down. The table starts at y 366 and its things
 * stand 12 lower, hence 378 for the pots and the vase. The mirror's side leaves reach down to 176
 * + 186 + 10 = 372, just short of that line. On the hat shelf the second hatbox is raised by 31 to
 * sit upon the first. Each mask has its shadow 4 to the right and 4 below, and the second pair is
 * painted over the first.
 */
const scenery = {
  wall: silkWall(),
  floor: turretFloor(),
  carpet: starCarpet(),
  shoes:
    shoeShelf() +
    [-208, -164, -120, -78, 80, 122, 166, 210, 254, 300]
      .map((place, index) => onShelf(pair(shoes[index % 6]!, index % 3 === 1), place, heights.shoes, 0.74, 22))
      .join(''),
  hats: hatShelf(),
  window: laid(turretWindow(pane, oldTown({ ...pane, hour: hours.dusk, castle: 0.3, towers: [0.75], domes: [], unit: 200 })), wall()),
  bills: laid(
    operaBill(-140, 'CARMEN', palette.ruby) + operaBill(182, 'RUSALKA', palette.teal) + operaBill(314, 'FAUST', '#7a4a9a'),
    wall(),
  ),
  rail: rail(),
  costumes:
    hung(ballGown, -226, 20) +
    hung(uniform, -164, 21) +
    hung(folkDress, 96, 24) +
    hung(royalCloak, 154, 25) +
    hung(waterNymph, 212, 26) +
    hung(undefined, 262, 27) +
    hung(harlequin, 306, 28) +
    hung(devilsCape, 352, 29) +
    hung(bearSkin, 398, 30),
  wigs:
    onShelf(wig('curls', '#d9b36a'), -336, heights.hats) +
    onShelf(hats.hatbox('#8f7ac8', 44, 24), -290, heights.hats) +
    onShelf(hats.hatbox('#e0b45a', 38, 20), -288, heights.hats + 31) +
    onShelf(hats.pointed('#8a3a5a'), -246, heights.hats) +
    onShelf(wig('judge', '#d9cfe0'), -212, heights.hats) +
    onShelf(wig('tower', '#efe6f0'), -84, heights.hats) +
    onShelf(hats.hatbox('#d98aa8'), -130, heights.hats) +
    onShelf(wig('braids', '#c8682e'), -176, heights.hats) +
    onShelf(hats.admiral(), 100, heights.hats) +
    onShelf(wig('curls', '#5a3a5a'), 150, heights.hats) +
    onShelf(hats.hatbox(palette.teal, 52, 26), 200, heights.hats) +
    onShelf(wig('judge', '#f2ead8'), 250, heights.hats) +
    onShelf(hats.pointed(), 296, heights.hats) +
    onShelf(hats.hatbox(palette.ruby, 50, 30), 350, heights.hats),
  masks:
    softShadow(814, 292, 44, 50, 0.4) +
    scaled(mask(true), 810, 288, 0.72) +
    softShadow(834, 338, 44, 50, 0.4) +
    scaled(mask(false), 830, 334, 0.72),
  pelmet: pelmet(),
  armour: softShadow(guardX, guardY + 4, 130, 18) + onGuard(armour()) + watch(0),
  table: softShadow(150, 512, 260, 20) + dressingTable({ x: 22, y: 366, width: 262, height: 144 }),
  mirror: mirror({ x: 34, y: 176, width: 240, height: 186 }),
  pots: vessels({ x: 36, y: 378, width: 56, height: 32, seed: 5, colours: ['#d98aa8', '#c9b8f0', palette.gold], kinds: ['jar', 'bottle'] }),
  roses:
    vessel({ x: 272, y: 378, width: 26, height: 36, colour: '#8fb0d8' }) +
    climber({
      x: 250,
      y: 318,
      width: 46,
      height: 34,
      flowers: 11,
      size: 12,
      leaf: 7,
      colours: [palette.ruby, '#f08a8f', palette.cream],
      seed: 7,
    }),
  stool: softShadow(300, 534, 100, 16) + stool(296, 536, 92),
  swan: softShadow(690, 512, 160, 18) + placed(swan(), 690, 512),
  hamper: softShadow(910, 560, 210, 20) + hamper({ x: 816, y: 418, width: 190, height: 142 }),
};

/** Bulbs burn round the mirror; everything that they don't reach is violet, and blue where the evening comes in. */
const light =
  slantedLight(canvas, '#74618a', '#5f4e80', '#6e5c90') +
  cast('M280 300L1040 200V520L280 420Z', '#ffcf9a', 0.3, 30) +
  pool(154, 270, 560, '#ffcf8a', 0.95) +
  pool(154, 262, 190, '#fff0c4', 0.65) +
  pool(840, 310, 330, '#ffcf9c', 0.6) +
  pool(520, 210, 150, '#b8b4f4', 0.5) +
  vignette(canvas, '#1a1038', 0.7);

/**
 * Many places here lean on numbers in scenery and must move with them. Things at y 378 or 379,
 * such as the hand mirror and the ballerina, stand on the dressing table. The four with a rim of
 * 481 have their x between 816 and 1006, which is the width of the hamper, and 481 lies between
 * its top at 418 and its foot at 560. The treasure chest names 'armour' in behind, and that is the
 * key of the suit in scenery, so renaming the key means changing it here too.
 */
const things: Thing[] = [
  { label: 'Coin Purse', art: coinPurse(), x: 246, y: 379, size: 44 },
  { label: 'Marionette', art: marionette(), x: 884, y: 192, size: 86, pose: 'hangs' },
  { label: 'Dragon', art: object('dragon'), x: 500, y: 436, size: 60 },
  { label: 'Horned Helmet', art: hornedHelmet(), x: 296, y: 470, size: 56 },
  { label: 'Phoenix', art: object('phoenix'), x: 154, y: 150, size: 44 },
  { label: 'Feathered Mask', art: ballMask(), x: 66, y: 202, size: 52, pose: 'hangs' },
  { label: 'Crossed Swords', art: object('crossed-swords'), x: 970, y: 440, size: 70, pose: 'floats', rim: 481 },
  { label: 'Lion', art: object('lion'), x: 508, y: 344, size: 40 },
  { label: 'Rainbow', art: object('rainbow'), x: 722, y: 158, size: 40 },
  { label: 'Cloud', art: stageCloud(), x: 690, y: 40, size: 80, pose: 'hangs' },
  { label: 'Unicorn', art: object('unicorn'), x: 930, y: 142, size: 48 },
  { label: 'Ruff', art: ruff(), x: 602, y: 494, size: 50, pose: 'lies' },
  { label: 'Scroll', art: object('scroll'), x: 872, y: 462, size: 46, pose: 'floats', rim: 481, turn: -14 },
  { label: 'Treasure Chest', art: object('treasure-chest'), x: 474, y: 390, size: 48, behind: ['armour'] },
  { label: 'False Beard', art: falseBeard(), x: 834, y: 198, size: 50, pose: 'hangs' },
  { label: 'Hand Mirror', art: object('mirror'), x: 130, y: 379, size: 44 },
  { label: 'Eagle', art: object('eagle'), x: 70, y: 139, size: 58 },
  { label: 'Tape Measure', art: tapeMeasure(), x: 558, y: 470, size: 42, pose: 'lies' },
  { label: 'Bomb', art: object('bomb'), x: 170, y: 500, size: 46 },
  { label: 'Ballerina', art: object('ballet-dancer'), x: 196, y: 378, size: 50 },
  { label: 'Volcano', art: object('volcano'), x: 118, y: 508, size: 50 },
  { label: 'Leopard', art: object('leopard'), x: 560, y: 388, size: 50 },
  { label: 'Powder Puff', art: powderPuff(), x: 166, y: 378, size: 38 },
  { label: 'Tiger', art: object('tiger'), x: 598, y: 436, size: 50 },
  { label: 'Wilted Rose', art: object('wilted-flower'), x: 346, y: 392, size: 48, pose: 'floats', turn: -10 },
  { label: 'Hibiscus', art: object('hibiscus'), x: 340, y: 124, size: 28, pose: 'leans' },
  { label: 'Urn', art: object('funeral-urn'), x: 40, y: 505, size: 44 },
  { label: 'Party Popper', art: object('party-popper'), x: 936, y: 458, size: 40, pose: 'floats', rim: 481 },
  { label: 'Red Demon', art: object('ogre'), x: 990, y: 86, size: 44, pose: 'leans' },
  { label: 'Beads', art: object('prayer-beads'), x: 238, y: 208, size: 42, pose: 'hangs' },
  { label: 'Ram', art: object('ram'), x: 452, y: 450, size: 42 },
  { label: 'Blue Shoe', art: object('flat-shoe'), x: 694, y: 396, size: 36 },
  { label: 'Crescent Moon', art: object('crescent-moon'), x: 552, y: 120, size: 34, pose: 'floats' },
  { label: 'Star', art: object('star'), x: 470, y: 478, size: 30, pose: 'lies' },
  { label: 'Yellow Ribbon', art: object('reminder-ribbon'), x: 318, y: 258, size: 30, pose: 'leans' },
  { label: 'Temple', art: object('classical-building'), x: 566, y: 344, size: 40 },
  { label: 'Angel Wing', art: object('wing'), x: 288, y: 300, size: 50, pose: 'leans' },
  { label: 'Palm Tree', art: object('palm-tree'), x: 846, y: 446, size: 60, pose: 'floats', rim: 481 },
  { label: 'Pickaxe', art: object('pick'), x: 800, y: 470, size: 62, pose: 'leans' },
  { label: 'Coffin', art: object('coffin'), x: 786, y: 420, size: 46 },
  { label: 'Magic Lamp', art: object('diya-lamp'), x: 790, y: 512, size: 46 },
  { label: 'Clutch Bag', art: object('clutch-bag'), x: 78, y: 508, size: 36 },
  { label: 'Amulet', art: object('hamsa'), x: 686, y: 246, size: 32, pose: 'leans' },
  { label: 'Hyacinth', art: object('hyacinth'), x: 62, y: 378, size: 46 },
  { label: 'Tumbler', art: object('tumbler-glass'), x: 108, y: 378, size: 30 },
  { label: 'Jellyfish', art: object('jellyfish'), x: 780, y: 330, size: 34, pose: 'leans' },
  { label: 'Fleur-de-lis', art: object('fleur-de-lis'), x: 690, y: 300, size: 34, pose: 'leans' },
  { label: 'Knot', art: object('knot'), x: 700, y: 190, size: 38, pose: 'hangs' },
  { label: 'Comb', art: object('hair-pick'), x: 206, y: 502, size: 40, pose: 'lies' },
  { label: 'Olive Branch', art: object('olive'), x: 608, y: 128, size: 30, pose: 'leans' },
];

/**
 * The guard is not a field of the scene; what the scene holds of him is the suit with its resting
 * helmet.
 */
export const scene: Scene = { name: 'wardrobe', scenery, light, things };
