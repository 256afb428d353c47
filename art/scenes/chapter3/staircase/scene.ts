/*
 * Composes the whole staircase picture from three parts: named layers of scenery, a light laid
 * over the room, and the objects placed in it. The art is built once, when the module loads, and
 * handed on as finished strings. The lift window is the exception, because it is used twice: as a
 * still at time 0 inside the cabin layer, and as the function behind the moving `inspection`. The
 * names of the layers matter beyond this list, since some objects say which layer they stand
 * behind.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { parcels } from '../../lib/cloakroom';
import { boxes } from '../../lib/clutter';
import { wicker } from '../../lib/furniture';
import { climber, potRow } from '../../lib/garden';
import { hangingCoat } from '../../lib/hall';
import { houseplant } from '../../lib/interior';
import { cast, pool, slantedLight, vignette } from '../../lib/light';
import { living } from '../../lib/living';
import { object } from '../../lib/objects';
import { hours, oldTown } from '../../lib/oldTown';
import { pottedBush } from '../../lib/outdoor';
import { silhouette } from '../../lib/parlour';
import { greens } from '../../lib/plants';
import { canvas, type Scene } from '../../lib/scene';
import { softShadow } from '../../lib/shading';
import type { Thing } from '../../lib/things';
import { coffeeSign, enamel, hooks, newel, noticeBoard, panesOfLight, wallLantern } from './fittings';
import { backWall, floor, houseSign, leftWall, rightWall } from './hall';
import { letterBoxes, parcelBench } from './letterBoxes';
import { cabinBody, cabinWindow, cageBack, cageFront, liftPlate, steps } from './lift';
import { caretakersDoor, courtyardGate, landingWindow } from './openings';
import { firstFlight, firstRailing, gallery, landingFloor, secondFlight } from './stairs';
import { coalScuttle, liftCrank, milkCan, pram, rivieraPostcard, rugBeater, stringBag } from './things';
import { at, flight, hall, scale } from './view';

/** A pot of flowers on a step, close to the wall. */
const potOnStep = (step: number, seed: number) => {
  // Step 0 is the lowest, so its top lies one rise up; the pot stands 0.45 of a tread in from the
  // front edge. Step 3, for example, gives a height of four rises and a depth of 3.45 treads
  // beyond the start of the flight. The size is 0.32 metres as seen at that spot, so pots higher
  // up turn out smaller. The bush is raised by its own height of 1.5 sizes, which makes its base
  // rest on the projected point. An odd seed gives olive leaves and an even one blue.
  const place = [0.74, (step + 1) * flight.rise, flight.near + (step + 0.45) * flight.tread] as const;
  const [[x, y], size] = [at(place), scale(place) * 0.32];
  return (
    softShadow(x + 4, y, size, 6) +
    pottedBush({ x: x - size / 2, y: y - size * 1.5, width: size, height: size * 1.5, seed, tones: seed % 2 ? greens.olive : greens.blue })
  );
};

/**
 * Takes the honey hour as its base and replaces sky, air, wall and roof; whatever else that hour
 * defines stays. The spread has to come first, or it would overwrite the four noon colours.
 */
const noon = { ...hours.honey, sky: ['#7fbde6', '#c4e2f0', '#f3efdc'], air: '#d4e6ec', wall: '#f2dcae', roof: '#cf6a48' };

/** Edward, who inspects the lift from the inside. */
export const inspection = living(565, 91, '#b9ae9c', steps, cabinWindow);

/**
 * The layers are listed roughly from the walls to the foreground, and the lift must keep its order
 * of cage back, cabin, cage front. Two kinds of coordinates meet here. Decoration passed to a wall
 * uses that wall's flat units, with y negative above the floor, and is put in perspective along
 * with it. Coat, bench goods, ivy, sill and plant are placed straight on the canvas. The three
 * silhouettes step down by 46 for every 94 across, so they follow the stairs. Pots are joined from
 * the highest step to the lowest, which puts nearer ones on top.
 */
const scenery = {
  backWall: backWall(
    courtyardGate({ x: -320, y: -212, width: 112, height: 212 }) +
      landingWindow({ x: -46, y: -478, width: 122, height: 204 }, (area) =>
        oldTown({ ...area, hour: noon, castle: 0.2, towers: [0.78], domes: [0.4], unit: 130, seed: 5 }),
      ),
  ),
  rightWall: rightWall(
    enamel(26, -364, 58, 26, '#2f5fa8', '1. PATRO') +
      [0, 1, 2].map((place) => silhouette(176 + place * 94, -392 + place * 46, 84, place === 1, place !== 1)).join('') +
      coffeeSign({ x: 462, y: -318, width: 96, height: 118 }),
  ),
  leftWall: leftWall(
    noticeBoard({ x: 236, y: -296, width: 160, height: 84 }) +
      enamel(412, -296, 46, 34, '#b8323c', '312', 'MALÁ STRANA') +
      enamel(412, -256, 46, 26, '#2f5fa8', '27') +
      caretakersDoor({ x: 500, y: -214, width: 96, height: 214 }) +
      houseSign(548, -300, 96) +
      hooks({ x: 138, y: -206, width: 70, height: 11 }),
  ),
  floor: floor(),
  secondFlight: secondFlight(),
  landing: landingFloor(),
  gallery: gallery(),
  lantern: wallLantern([hall.left + 0.3, 2.86, 1.72]),
  coat: hangingCoat({ x: 78, y: 250, width: 44, height: 118, colour: mix(palette.rubyDark, palette.wood, 0.3) }),
  underBench:
    wicker({ x: 214, y: 470, width: 50, height: 34 }) +
    boxes({ x: 268, y: 482, width: 46, height: 30, seed: 5, colours: [palette.goldDark, palette.teal, '#8e4a62'] }),
  bench: parcelBench(),
  letterBoxes: letterBoxes(),
  ivy: climber({
    x: 322,
    y: 214,
    width: 36,
    height: 62,
    flowers: 3,
    size: 8,
    leaf: 6,
    tones: greens.summer,
    colours: [palette.cream],
    seed: 12,
  }),
  cageBack: cageBack(),
  cabin: cabinBody() + cabinWindow(0),
  cage: cageFront() + liftPlate(),
  stairs: firstFlight(),
  railing: firstRailing() + newel(),
  pots: potOnStep(9, 4) + potOnStep(6, 5) + potOnStep(3, 6),
  sill: potRow({ x: 716, y: 168, width: 100, size: 20, seed: 6 }),
  parcels: parcels({ x: 262, y: 436, width: 74, height: 46, seed: 4 }),
  plant:
    softShadow(40, 556, 130, 20) + houseplant({ x: 36, y: 566, width: 170, height: 220, pot: mix(palette.ruby, palette.goldDark, 0.5) }),
};

/** Noon falls down the well from the glass roof, cool as water; the house around it lies in shade. */
const light =
  slantedLight(canvas, '#6f7388', '#4b4a72', '#666a86') +
  cast('M500 -30H668L690 380L664 590H352L452 420Z', '#cfe8f0', 0.42, 18) +
  panesOfLight() +
  pool(96, 116, 210, '#ffdc98', 0.7) +
  pool(566, 96, 120, '#a8987c', 0.85) +
  pool(764, 90, 230, '#e6f2ff', 0.85) +
  pool(560, 300, 120, '#fff0c0', 0.35) +
  pool(405, 270, 90, '#ffe0a0', 0.55) +
  vignette(canvas, '#1c1638', 0.7);

/**
 * Objects are placed by hand on the canvas, not in the room, so they do not move along when a
 * shelf, step or hook is shifted in the scenery. Check the ones near any part you move. Names
 * under `behind` must match keys of `scenery`: `cage` lets the front bars cover an object in the
 * shaft, and `parcels` lets the parcels cover one on the bench. `pose` tells how an object meets
 * its support, such as hanging or leaning, and `turn` tilts it; both are left out where they are
 * not needed.
 */
const things: Thing[] = [
  { label: 'Riviera Postcard', art: rivieraPostcard(), x: 252, y: 248, size: 62, turn: -4 },
  { label: 'Motor Scooter', art: object('motor-scooter'), x: 430, y: 474, size: 96 },
  { label: 'Pram', art: pram(), x: 612, y: 513, size: 104 },
  { label: 'Television', art: object('television'), x: 742, y: 493, size: 58 },
  { label: 'Amphora', art: object('amphora'), x: 758, y: 247, size: 54 },
  { label: 'String Bag', art: stringBag(), x: 129, y: 254, size: 60, pose: 'hangs' },
  { label: 'Rug Beater', art: rugBeater(), x: 51, y: 252, size: 70, pose: 'hangs' },
  { label: 'Dodo', art: object('dodo'), x: 796, y: 247, size: 38 },
  { label: 'Barber Pole', art: object('barber-pole'), x: 450, y: 220, size: 46, pose: 'leans' },
  { label: 'Hockey Stick', art: object('ice-hockey'), x: 872, y: 412, size: 76, pose: 'leans' },
  { label: 'Jeans', art: object('jeans'), x: 688, y: 262, size: 54, pose: 'hangs' },
  { label: 'Volleyball', art: object('volleyball'), x: 818, y: 464, size: 40 },
  { label: 'Milk Can', art: milkCan(), x: 344, y: 468, size: 52 },
  { label: 'Poodle', art: object('poodle'), x: 742, y: 364, size: 52 },
  { label: 'Lift Crank', art: liftCrank(), x: 792, y: 338, size: 54, pose: 'lies' },
  { label: 'Chair', art: object('chair'), x: 516, y: 424, size: 62, behind: ['cage'] },
  { label: 'Fire Engine', art: object('fire-engine'), x: 186, y: 491, size: 44 },
  { label: 'Beer Mug', art: object('beer-mug'), x: 310, y: 244, size: 40 },
  { label: 'Trolleybus', art: object('trolleybus'), x: 234, y: 467, size: 58 },
  { label: 'Coal Scuttle', art: coalScuttle(), x: 462, y: 404, size: 44 },
  { label: 'Sneaker', art: object('running-shoe'), x: 216, y: 514, size: 38 },
  { label: 'Hot Dog', art: object('hot-dog'), x: 290, y: 396, size: 34 },
  { label: 'Frisbee', art: object('flying-disc'), x: 424, y: 492, size: 36, pose: 'lies' },
  { label: 'Ping-Pong Bat', art: object('ping-pong'), x: 786, y: 392, size: 42, pose: 'lies' },
  { label: 'Boomerang', art: object('boomerang'), x: 282, y: 92, size: 36, pose: 'floats' },
  { label: 'Microscope', art: object('microscope'), x: 780, y: 320, size: 38 },
  { label: 'Deer', art: object('deer'), x: 540, y: 418, size: 52, behind: ['cage'] },
  { label: 'Traffic Light', art: object('vertical-traffic-light'), x: 604, y: 430, size: 54, behind: ['cage'] },
  { label: 'Water Pistol', art: object('water-pistol'), x: 726, y: 420, size: 38 },
  { label: 'Champagne', art: object('bottle-with-popping-cork'), x: 194, y: 250, size: 44 },
  { label: 'Kangaroo', art: object('kangaroo'), x: 786, y: 280, size: 38 },
  { label: 'Zebra', art: object('zebra'), x: 716, y: 339, size: 40 },
  { label: 'Dolphin', art: object('dolphin'), x: 322, y: 420, size: 42, behind: ['parcels'] },
  { label: 'Seal', art: object('seal'), x: 846, y: 502, size: 42 },
  { label: 'Crutch', art: object('crutch'), x: 930, y: 424, size: 88, pose: 'leans' },
  { label: 'Rugby Ball', art: object('rugby-football'), x: 270, y: 500, size: 36 },
  { label: 'French Fries', art: object('french-fries'), x: 742, y: 298, size: 28 },
  { label: 'Badger', art: object('badger'), x: 352, y: 510, size: 46 },
  { label: 'Plug', art: object('electric-plug'), x: 798, y: 491, size: 36, pose: 'lies' },
  { label: 'Scorpion', art: object('scorpion'), x: 146, y: 448, size: 34, pose: 'leans', turn: -30 },
  { label: 'Pea Pod', art: object('pea-pod'), x: 520, y: 470, size: 32, pose: 'lies' },
  { label: 'Mosquito', art: object('mosquito'), x: 238, y: 62, size: 34, pose: 'leans' },
  { label: 'Egg', art: object('egg'), x: 790, y: 166, size: 32 },
  { label: 'Blue Amulet', art: object('nazar-amulet'), x: 103, y: 256, size: 32, pose: 'hangs' },
  { label: 'Price Tag', art: object('label'), x: 702, y: 196, size: 32, pose: 'hangs' },
  { label: 'Clamp', art: object('clamp'), x: 640, y: 262, size: 38, pose: 'hangs' },
  { label: 'Razor', art: object('razor'), x: 712, y: 276, size: 32, pose: 'lies', turn: 30 },
  { label: 'Salt Shaker', art: object('salt'), x: 724, y: 166, size: 30 },
  { label: 'Ski Goggles', art: object('goggles'), x: 728, y: 261, size: 32 },
  { label: 'Chain', art: object('chains'), x: 520, y: 274, size: 48, pose: 'hangs' },
];

/**
 * Hands the three parts over together. The light is itself an ordered stack: the slanting shade
 * over the whole canvas first, then the beam and the window light, then the pools round single
 * places, and the vignette last, over all of them.
 */
export const scene: Scene = { name: 'staircase', scenery, light, things };
