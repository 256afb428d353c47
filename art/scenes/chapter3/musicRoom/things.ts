import { palette } from '../../../kit/palette';
import { object, tinted } from '../../lib/objects';
import type { Thing } from '../../lib/things';
import {
  bagpipes,
  baton,
  candelabra,
  castanets,
  clarinet,
  cloakroomTag,
  concertina,
  cowbell,
  cymbals,
  drumsticks,
  frenchHorn,
  jammedPostcard,
  mandolin,
  ocarina,
  panpipes,
  ratchet,
  sleighBells,
  tailcoat,
  tuba,
} from './finds';
import { cabinet, organ, platform, seat } from './furniture';
import { hall } from './hall';

/** A place in the hall, in its centimetres. */
const at = (x: number, y: number, z: number) => {
  const [left, top] = hall.at(x, y, z);
  return { x: Math.round(left), y: Math.round(top) };
};
const onOrgan = (x: number) => at(organ.x + x, organ.lid, 22);
const onBench = (z: number) => at(seat.x + 24, seat.height, seat.z + z);
const onStage = (x: number, z: number) => at(platform.x + x, platform.height, platform.z + z);
const inCabinet = (board: number, x: number) => at(cabinet.x + x, cabinet.boards[board]! + 1, cabinet.depth);
const onFloor = (x: number, z: number) => at(x, 0, z);

export const things: Thing[] = [
  { label: 'Athens Postcard', art: jammedPostcard(), ...at(334, 126, 34), size: 46, pose: 'leans', turn: 9, behind: ['score'] },
  { label: 'Bagpipes', art: bagpipes(), ...onBench(92), size: 62 },
  { label: 'Tuba', art: tuba(), ...onFloor(396, 346), size: 92 },
  { label: 'Mandolin', art: mandolin(), ...onFloor(286, 214), size: 88, pose: 'lies', turn: 30 },
  { label: 'Poodle', art: object('poodle'), ...onFloor(254, 372), size: 70 },
  { label: 'Candelabra', art: candelabra(), ...onOrgan(26), size: 54 },
  { label: 'French Horn', art: frenchHorn(), ...at(656, 58, 222), size: 56 },
  { label: 'Tailcoat', art: tailcoat(), ...at(586, 214, 6), size: 76, pose: 'hangs' },
  { label: 'Cymbals', art: cymbals(), ...at(474, 10, 306), size: 62, pose: 'leans' },
  { label: 'Fern', art: object('potted-plant'), ...onBench(14), size: 54 },
  { label: 'Champagne', art: object('bottle-with-popping-cork'), ...onStage(160, 132), size: 56 },
  { label: 'Amphora', art: object('amphora'), ...onStage(22, 16), size: 62 },
  { label: 'Ferris Wheel', art: object('ferris-wheel'), ...onFloor(404, 150), size: 50 },
  { label: 'Clarinet', art: clarinet(), ...at(96, 40, 40), size: 78, pose: 'leans', turn: -28 },
  { label: 'Cloakroom Tag', art: cloakroomTag(), ...at(550, 112, 4), size: 42, pose: 'hangs' },
  { label: 'Cowbell', art: cowbell(), ...at(6, 140, 202), size: 38, pose: 'hangs' },
  { label: 'Concertina', art: concertina(), ...onBench(174), size: 48 },
  { label: 'Sleigh Bells', art: sleighBells(), ...inCabinet(2, 104), size: 46 },
  { label: 'Panpipes', art: panpipes(), ...at(236, 50, 42), size: 50, pose: 'leans' },
  { label: 'Castanets', art: castanets(), ...onFloor(196, 198), size: 42, pose: 'lies' },
  { label: 'Ocarina', art: ocarina(), ...inCabinet(3, 40), size: 40 },
  { label: 'Drumsticks', art: drumsticks(), ...at(500, 79, 186), size: 46, pose: 'lies' },
  { label: 'Wooden Rattle', art: ratchet(), ...onStage(98, 132), size: 46, pose: 'lies' },
  { label: 'Baton', art: baton(), ...onStage(232, 128), size: 56, pose: 'lies' },
  { label: 'Llama', art: object('llama'), ...inCabinet(2, 40), size: 46 },
  { label: 'Hibiscus', art: object('hibiscus'), ...at(46, 150, 38), size: 30, pose: 'leans' },
  { label: 'Blackbird', art: object('black-bird'), ...at(700, 276, 47), size: 38 },
  { label: 'Moon', art: object('crescent-moon'), ...at(244, 288, 2), size: 34, pose: 'leans' },
  { label: 'Fleur-de-lis', art: object('fleur-de-lis'), ...at(510, 196, 2), size: 34, pose: 'leans' },
  { label: 'Bagel', art: object('bagel'), ...at(386, 22, 42), size: 34, pose: 'leans' },
  { label: 'Egg', art: object('egg'), ...at(-18, 74, 300), size: 28 },
  { label: 'Olives', art: object('olive'), ...at(296, 226, 2), size: 34, pose: 'leans' },
  { label: 'Seal', art: object('seal'), ...at(727, 58, 222), size: 44 },
  { label: 'Boomerang', art: object('boomerang'), ...at(566, 290, 3), size: 40, pose: 'leans' },
  { label: 'Ping-Pong Paddle', art: object('ping-pong'), ...onFloor(90, 452), size: 44, pose: 'lies' },
  { label: 'Blueberries', art: object('blueberries'), ...onFloor(338, 300), size: 32, pose: 'lies' },
  { label: 'Pudding', art: object('custard'), ...onBench(226), size: 38 },
  { label: 'Sneaker', art: object('running-shoe'), ...onStage(206, 76), size: 40 },
  { label: 'Razor', art: object('razor'), ...inCabinet(1, 104), size: 38 },
  { label: 'Badger', art: object('badger'), ...onFloor(238, 70), size: 40 },
  { label: 'Wing', art: object('wing'), ...at(72, 128, 40), size: 36, pose: 'leans' },
  { label: 'Coral', art: object('coral'), ...at(-16, 74, 254), size: 38 },
  { label: 'Tram', art: tinted(object('tram-car'), palette.ruby, 0.45), ...onFloor(188, 398), size: 52 },
  { label: 'Bead Bracelet', art: object('prayer-beads'), ...at(676, 114, 196), size: 32, pose: 'hangs' },
  { label: 'Hair Comb', art: object('hair-pick'), ...at(360, 50, 42), size: 32, pose: 'leans' },
  { label: 'Scorpion', art: object('scorpion'), ...onStage(52, 118), size: 36, pose: 'lies' },
  { label: 'Fallen Leaf', art: object('fallen-leaf'), ...onFloor(250, 420), size: 36, pose: 'lies' },
  { label: 'Pen Nib', art: object('black-nib'), ...at(250, 84, 50), size: 28, pose: 'lies' },
  { label: 'Fortune Cookie', art: object('fortune-cookie'), ...onBench(264), size: 32 },
  { label: 'Wheat', art: object('sheaf-of-rice'), ...at(6, 200, 356), size: 40, pose: 'leans' },
];
