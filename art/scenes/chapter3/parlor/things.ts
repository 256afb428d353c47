/*
 * Lists the things to be found in the parlor, each with its label, its picture and its place.
 * Small helpers turn a spot on a piece of furniture into a position in the room, and `at` turns
 * that into a point of the picture, which is spread into the entry as x and y. Where a helper
 * reads the furniture's own measures, moving the furniture carries its things along. All pictures
 * and points are worked out once, when the module loads.
 */
import { object, tinted } from '../../lib/objects';
import type { Thing } from '../../lib/things';
import { bellows, clog, clothespin, embroideryHoop, feltBoot, knitting, snowshoe, thimble } from './handwork';
import { parlor } from './house';
import {
  bundtTin,
  cheeseGrater,
  coffeeGrinder,
  cookieCutter,
  copperKettle,
  gingerbreadHeart,
  jamJar,
  mortar,
  ovenMitt,
  pepperMill,
  rollingPin,
  teaStrainer,
  whisk,
  woodenSpoon,
} from './kitchen';
import { chest, dresser } from './painted';
import { barometer, beerStein, braidedBread, butterChurn, sugarBowl, sugarTongs, syrupBottle, tobaccoPipe } from './pantry';
import { wallShelf } from './seats';
import { matchbox, wetPostcard } from './storyFinds';
import { ovenFloor, stoveLedge, warmBench } from './stove';
import { table } from './table';
import { bauble, marionette, nutcracker, paintedEgg, piggyBank, strawDoll, strawStar, woodenDove } from './toys';

/** A place in the parlor, in its centimetres. */
const at = (x: number, y: number, z: number) => {
  // The room's three measures become two here, so depth survives only in where the point falls.
  // Rounding keeps x and y whole.
  const [left, top] = parlor.at(x, y, z);
  return { x: Math.round(left), y: Math.round(top) };
};
/**
 * Both numbers are offsets from the table's own x and z and may be negative: the postcard's (-14,
 * 46) means table.x - 14 and table.z + 46.
 */
const onTable = (x: number, z: number) => at(table.x + x, table.top, table.z + z);
/**
 * Things stand in one row, 26 in from chest.x, and differ only in z.
 */
const onChest = (z: number) => at(chest.x + 26, chest.height, chest.z + z);
/**
 * Here x is a place in the room and not an offset, and the sill's height and depth are plain
 * numbers. They must be kept in step with the window by hand.
 */
const onSill = (x: number) => at(x, 78, -14);
/**
 * Only x counts from the bench; z is measured in the room. The tobacco pipe passes 76 to leave the
 * usual row at 120.
 */
const onStoveBench = (x: number, z = 120) => at(warmBench.x + x, warmBench.height, z);
const onLedge = (x: number) => at(stoveLedge.x + x, stoveLedge.y, stoveLedge.z);
/**
 * The top of the dresser uses depth 34 and its rack 24, so the two rows do not share a line.
 */
const onDresser = (x: number) => at(dresser.x + x, dresser.top, 34);
/**
 * The board must be an index that exists in dresser.boards. The exclamation mark quiets the type
 * checker only: a wrong index gives undefined + 1, which is NaN, as the height. Both callers use
 * board 0.
 */
const inRack = (board: number, x: number) => at(dresser.x + x, dresser.boards[board]! + 1, 24);
/**
 * The height follows the shelf with 6 added, but x is fixed at 638 and z is measured in the room.
 */
const onShelf = (z: number) => at(638, wallShelf.height + 6, z);
const onFloor = (x: number, z: number) => at(x, 0, z);

/**
 * Entries that call `at` directly give all three room measures themselves, so they do not follow
 * any furniture unless they read its fields, as the apple does with ovenFloor. Label and drawing
 * name are separate: Beet is drawn by 'root-vegetable' and Kiwi by 'kiwi-fruit', so neither can be
 * derived from the other. Pose, turn and behind are left out where an entry has nothing to say;
 * only the postcard names something it lies behind.
 */
export const things: Thing[] = [
  { label: 'Bavaria Postcard', art: wetPostcard(), ...onTable(-14, 46), size: 50, pose: 'lies', turn: -12, behind: ['cake'] },
  { label: 'Marionette', art: marionette(), ...at(646, 156, 266), size: 84, pose: 'hangs' },
  { label: 'Kettle', art: copperKettle(), ...onLedge(24), size: 48 },
  { label: 'Nutcracker', art: nutcracker(), ...onChest(30), size: 66 },
  { label: 'Beer Stein', art: beerStein(), ...onStoveBench(140), size: 50 },
  { label: 'Gingerbread', art: gingerbreadHeart(), ...at(300, 214, -30), size: 46, pose: 'hangs' },
  { label: 'Rolling Pin', art: rollingPin(), ...onChest(112), size: 74, pose: 'lies' },
  { label: 'Coffee Grinder', art: coffeeGrinder(), ...at(346, 47, 236), size: 52 },
  { label: 'Embroidery', art: embroideryHoop(), ...at(620, 66, 330), size: 52, pose: 'leans' },
  { label: 'Bellows', art: bellows(), ...at(508, 26, 144), size: 62, pose: 'leans' },
  { label: 'Knitting', art: knitting(), ...onStoveBench(40), size: 48 },
  { label: 'Piggy Bank', art: piggyBank(), ...onShelf(112), size: 38 },
  { label: 'Bundt Tin', art: bundtTin(), ...onShelf(288), size: 46 },
  { label: 'Oven Mitt', art: ovenMitt(), ...at(644, 154, 204), size: 42, pose: 'hangs' },
  { label: 'Matchbox', art: matchbox(), ...onLedge(112), size: 42 },
  { label: 'Cheese Grater', art: cheeseGrater(), ...onDresser(24), size: 46 },
  { label: 'Pepper Mill', art: pepperMill(), ...onTable(62, 6), size: 40 },
  { label: 'Jam Jar', art: jamJar(), ...inRack(0, 30), size: 34 },
  { label: 'Mortar', art: mortar(), ...onSill(262), size: 40 },
  { label: 'Whisk', art: whisk(), ...at(410, 40, 150), size: 54, pose: 'leans' },
  { label: 'Wooden Spoon', art: woodenSpoon(), ...onFloor(424, 268), size: 58, pose: 'lies' },
  { label: 'Clog', art: clog(), ...onFloor(344, 258), size: 52 },
  { label: 'Painted Egg', art: paintedEgg(), ...onSill(318), size: 30 },
  { label: 'Tobacco Pipe', art: tobaccoPipe(), ...onStoveBench(24, 76), size: 38 },
  { label: 'Thimble', art: thimble(), ...inRack(0, 66), size: 28 },
  { label: 'Tea Strainer', art: teaStrainer(), ...onDresser(64), size: 38 },
  { label: 'Cookie Cutter', art: cookieCutter(), ...onFloor(474, 330), size: 38, pose: 'lies' },
  { label: 'Syrup Bottle', art: syrupBottle(), ...onShelf(198), size: 42 },
  { label: 'Braided Bread', art: braidedBread(), ...onStoveBench(90), size: 58 },
  { label: 'Green Apple', art: object('green-apple'), ...at(ovenFloor.x, ovenFloor.y, ovenFloor.z), size: 32 },
  { label: 'Moose', art: object('moose'), ...at(2, 204, 208), size: 60, pose: 'leans' },
  { label: 'Wooden Dove', art: woodenDove(), ...at(340, 271, 160), size: 60, pose: 'hangs' },
  { label: 'Beet', art: object('root-vegetable'), ...onFloor(130, 340), size: 42 },
  { label: 'Sugar Tongs', art: sugarTongs(), ...onTable(40, 62), size: 38, pose: 'lies' },
  { label: 'Bell Pepper', art: object('bell-pepper'), ...onFloor(474, 390), size: 34 },
  { label: 'Bauble', art: bauble(), ...at(188, 108, -4), size: 28, pose: 'leans' },
  { label: 'Ginger', art: object('ginger-root'), ...onFloor(424, 376), size: 38, pose: 'lies' },
  { label: 'Felt Boot', art: feltBoot(), ...onFloor(88, 300), size: 48 },
  { label: 'Snowshoe', art: snowshoe(), ...at(2, 190, 306), size: 74, pose: 'leans', turn: -8 },
  { label: 'Kiwi', art: object('kiwi-fruit'), ...onFloor(404, 320), size: 30, pose: 'lies' },
  { label: 'Sugar Bowl', art: sugarBowl(), ...onTable(-64, 10), size: 38 },
  { label: 'Butter Churn', art: butterChurn(), ...onFloor(584, 380), size: 74 },
  { label: 'Brick', art: object('brick'), ...onFloor(560, 168), size: 34 },
  { label: 'Bookmark', art: object('bookmark'), ...at(190, 52, 376), size: 34, pose: 'leans' },
  { label: 'Lime', art: tinted(object('lime'), '#3f8a63', 0.35), ...at(534, 214, 69), size: 30, pose: 'leans' },
  { label: 'Pickle', art: object('pickle'), ...at(424, 50, 2), size: 36, pose: 'leans' },
  { label: 'Straw Star', art: strawStar(), ...at(650, 206, 330), size: 40, pose: 'leans' },
  { label: 'Clothespin', art: clothespin(), ...at(648, 148, 156), size: 30, pose: 'leans' },
  { label: 'Straw Doll', art: strawDoll(), ...at(52, 25, 210), size: 38, pose: 'leans' },
  { label: 'Barometer', art: barometer(), ...at(648, 140, 340), size: 46, pose: 'leans' },
];
