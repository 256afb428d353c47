/*
 * Lists what lies, leans, hangs or stands about the hall, each entry joining a label, a drawing, a
 * place and a size. Places are written in hall coordinates and go through at, which projects them
 * into the picture. The helpers for organ, bench, stage and cabinet measure from that piece of
 * furniture, so its things move along with it; entries that call at directly hold absolute numbers
 * and must be moved by hand. The list is built once, when the module loads.
 */
import { object } from '../../lib/objects';
import type { Thing } from '../../lib/things';
import { cabinet, seat } from './cabinet';
import {
  baton,
  candelabra,
  cherub,
  cloakroomTag,
  earTrumpet,
  jammedPostcard,
  laurelWreath,
  lorgnette,
  mistletoe,
  pianoRoll,
  powderedWig,
  quill,
  snuffbox,
  tailcoat,
} from './cloakroom';
import { hall } from './hall';
import { organ } from './harmonium';
import { platform } from './orchestra';
import { bongos, castanets, cowbell, cymbals, drumsticks, gong, ratchet, sleighBells } from './percussion';
import { mandolin, plectrum, rosin, ukulele, violinBow } from './strings';
import { bagpipes, bassoon, clarinet, concertina, frenchHorn, kazoo, mouthpiece, ocarina, panpipes, trumpetMute, tuba } from './winds';

/** A place in the hall, in its centimetres. */
const at = (x: number, y: number, z: number) => {
  // The y that comes in is a height above the floor, as onFloor shows by passing 0; the y that
  // goes out is the vertical place in the picture. Depth z is used up by the projection and does
  // not appear in the result.
  const [left, top] = hall.at(x, y, z);
  // Rounding shifts a thing by at most half a unit on each axis. The names x and y matter, since
  // the entries below spread this object into themselves.
  return { x: Math.round(left), y: Math.round(top) };
};
/**
 * Each helper fixes the coordinates its furniture decides and leaves the rest open: the organ
 * takes a distance along x, the bench one along z, the stage both. In inCabinet, board is an index
 * counted from 0, so 1 means the second height in cabinet.boards, and the added 1 lifts the thing
 * just above it. The exclamation mark silences the type check without testing anything: an index
 * past the end makes the height NaN.
 */
const onOrgan = (x: number) => at(organ.x + x, organ.lid, 22);
const onBench = (z: number) => at(seat.x + 24, seat.height, seat.z + z);
const onStage = (x: number, z: number) => at(platform.x + x, platform.height, platform.z + z);
const inCabinet = (board: number, x: number) => at(cabinet.x + x, cabinet.boards[board]! + 1, cabinet.depth);
const onFloor = (x: number, z: number) => at(x, 0, z);

/**
 * A label need not match the name of its drawing: the Pudding is drawn by custard, the Wooden
 * Rattle by ratchet. The kazoo's onFloor(180, 72) becomes at(180, 0, 72). Some drawings, such as
 * the clarinet and the ukulele, already carry a slant of their own from placed, apart from the
 * turn given here; look at both before changing either. The name in behind has to match a key of
 * the scenery in scene.ts.
 */
export const things: Thing[] = [
  { label: 'Athens Postcard', art: jammedPostcard(), ...at(334, 126, 34), size: 46, pose: 'leans', turn: 9, behind: ['score'] },
  { label: 'Bagpipes', art: bagpipes(), ...onBench(92), size: 62 },
  { label: 'Tuba', art: tuba(), ...onFloor(396, 346), size: 92 },
  { label: 'Mandolin', art: mandolin(), ...onFloor(286, 214), size: 88, pose: 'lies', turn: 30 },
  { label: 'Gong', art: gong(), ...onFloor(262, 376), size: 82 },
  { label: 'Candelabra', art: candelabra(), ...onOrgan(26), size: 54 },
  { label: 'French Horn', art: frenchHorn(), ...at(656, 58, 222), size: 56 },
  { label: 'Tailcoat', art: tailcoat(), ...at(586, 214, 6), size: 76, pose: 'hangs' },
  { label: 'Cymbals', art: cymbals(), ...at(474, 10, 306), size: 62, pose: 'leans' },
  { label: 'Fern', art: object('potted-plant'), ...onBench(14), size: 54 },
  { label: 'Ear Trumpet', art: earTrumpet(), ...onStage(196, 116), size: 56, pose: 'lies' },
  { label: 'Bongos', art: bongos(), ...onStage(18, 40), size: 54 },
  { label: 'Bassoon', art: bassoon(), ...at(446, 50, 14), size: 92, pose: 'leans' },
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
  { label: 'Baton', art: baton(), ...at(566, 70, 212), size: 48, pose: 'lies' },
  { label: 'Llama', art: object('llama'), ...inCabinet(2, 40), size: 46 },
  { label: 'Powdered Wig', art: powderedWig(), ...at(52, 149, 40), size: 38, pose: 'leans' },
  { label: 'Blackbird', art: object('black-bird'), ...at(716, 273, 47), size: 38 },
  { label: 'Moon', art: object('crescent-moon'), ...at(244, 288, 2), size: 34, pose: 'leans' },
  { label: 'Cherub', art: cherub(), ...at(510, 196, 2), size: 42, pose: 'leans' },
  { label: 'Rosin', art: rosin(), ...onFloor(402, 120), size: 36 },
  { label: 'Snuffbox', art: snuffbox(), ...at(-18, 74, 300), size: 36 },
  { label: 'Mistletoe', art: mistletoe(), ...at(276, 252, 2), size: 36, pose: 'hangs' },
  { label: 'Piano Roll', art: pianoRoll(), ...at(716, 58, 222), size: 46 },
  { label: 'Laurel Wreath', art: laurelWreath(), ...at(561, 296, 4), size: 46, pose: 'leans' },
  { label: 'Lorgnette', art: lorgnette(), ...onFloor(84, 462), size: 44, pose: 'lies' },
  { label: 'Plectrum', art: plectrum(), ...onFloor(338, 300), size: 30, pose: 'lies' },
  { label: 'Pudding', art: object('custard'), ...onBench(226), size: 38 },
  { label: 'Trumpet Mute', art: trumpetMute(), ...onStage(206, 76), size: 38 },
  { label: 'Mouthpiece', art: mouthpiece(), ...inCabinet(1, 104), size: 34 },
  { label: 'Kazoo', art: kazoo(), ...onFloor(180, 72), size: 36 },
  { label: 'Quill', art: quill(), ...onOrgan(60), size: 40, pose: 'lies' },
  { label: 'Coral', art: object('coral'), ...at(-16, 74, 254), size: 38 },
  { label: 'Ukulele', art: ukulele(), ...onFloor(180, 384), size: 76, pose: 'lies', turn: 20 },
  { label: 'Bead Bracelet', art: object('prayer-beads'), ...at(676, 114, 196), size: 32, pose: 'hangs' },
  { label: 'Hair Comb', art: object('hair-pick'), ...at(360, 50, 42), size: 32, pose: 'leans' },
  { label: 'Violin Bow', art: violinBow(), ...onStage(60, 120), size: 66, pose: 'lies', turn: 28 },
  { label: 'Fallen Leaf', art: object('fallen-leaf'), ...onFloor(250, 420), size: 36, pose: 'lies' },
  { label: 'Pen Nib', art: object('black-nib'), ...at(250, 84, 50), size: 28, pose: 'lies' },
  { label: 'Fortune Cookie', art: object('fortune-cookie'), ...onBench(264), size: 32 },
  { label: 'Wheat', art: object('sheaf-of-rice'), ...at(6, 200, 356), size: 40, pose: 'leans' },
];
