/*
 * Puts the whole parlor together while the module loads: furniture, small things and light are
 * turned into markup once and handed over as a single scene object. Places are given in room
 * coordinates, as x, height and z, and parlor.at turns them into points of the picture. Flat
 * drawings are laid on a wall, standing ones are set upright on a spot, and the rest get a
 * projected point and a size. Points needed more than once, for the lamp and the clock, are worked
 * out first, so that everything tied to them moves together.
 */
import { palette } from '../../../kit/palette';
import { driedBunch } from '../../lib/attic';
import type { Area } from '../../lib/brush';
import { vessel } from '../../lib/clutter';
import { wicker } from '../../lib/furniture';
import { woodpile } from '../../lib/garden';
import { framed } from '../../lib/interior';
import { cast, pool, slantedLight, vignette } from '../../lib/light';
import { living } from '../../lib/living';
import { hours, oldTown } from '../../lib/oldTown';
import { laid, upright } from '../../lib/perspective';
import { canvas, type Scene } from '../../lib/scene';
import { braidedRug, geranium, plumBasket, ragRunner, sleepingCat } from './comforts';
import { cuckooClock } from './cuckoo';
import { parlor, shell } from './house';
import { bridesChest, plateDresser, sampler } from './painted';
import { bentChair, jugShelf, spinningWheel, stripedBench, wallShelf } from './seats';
import { tiledStove } from './stove';
import { laidTable, pullLamp, table } from './table';
import { onionCup, plumCake, samovar } from './tea';
import { things } from './things';

/** The hills on a Sunday, painted behind glass. */
const sunday = (area: Area) => oldTown({ ...area, hour: hours.honey, castle: 0.5, towers: [0.2], seed: 12 });

/**
 * Stands a jug in the middle of the shelf board, which is 24 deep and ends at x 650, hence 638.
 * The 6 added to the height matches the level at which jugShelf lays the board's upper face, so
 * change both together.
 */
const jugPlace = (z: number) => {
  const [x, y] = parlor.at(638, wallShelf.height + 6, z);
  return { x, y };
};
/**
 * Takes offsets from the middle of the table top. They have to stay within its radius of 86; the
 * farthest one used, (56, -42), lies 70 out.
 */
const onTable = (x: number, z: number) => parlor.at(table.x + x, table.top, table.z + z);
/**
 * Also the centre for two pools of light below, which sit 40 and 16 lower in the picture, so the
 * glow follows the lamp when it is moved.
 */
const [lampX, lampY] = parlor.at(table.x - 14, 204, table.z);
const [clockX, clockY] = parlor.at(436, 190, 0);
/**
 * The fixed tuple lets the values be spread as arguments, and gives the still clock and the moving
 * one the same place and size.
 */
const clock = [clockX, clockY, 116] as const;

/** The clock keeps calling, whatever the hour. */
export const clockwork = living(570, 196, '#c18c72', 48, (time) => cuckooClock(...clock, time));

/**
 * The cat's third number, 50, is the height of the bench she lies on. That measure is private to
 * the seats, so it has to be kept in step by hand. Of the two jugs only the one at z 242 passes
 * the test for teal.
 */
const scenery = {
  ...shell,
  geraniums: geranium(...parlor.at(190, 78, -10), 44) + geranium(...parlor.at(372, 78, -10), 42, '#f2a0a8'),
  sampler: laid(sampler({ x: -296, y: -170, width: 132, height: 74 }), parlor.side()),
  pictures: laid(framed({ x: -142, y: -222, width: 84, height: 70, view: sunday }), parlor.side()),
  clock: cuckooClock(...clock),
  dresser: plateDresser(),
  shelf: jugShelf(),
  jugs: [154, 242]
    .map((z) =>
      vessel({
        ...jugPlace(z),
        width: 30,
        height: 36,
        profile: 'jar',
        colour: z > 200 ? palette.tealDark : '#b9683f',
        band: palette.cream,
      }),
    )
    .join(''),
  stove: tiledStove(),
  rug: braidedRug(432, 292, 176),
  logs: upright(
    parlor,
    [424, 152],
    woodpile({ x: -26, y: -44, width: 52, height: 30, log: 13 }) + wicker({ x: -30, y: -26, width: 60, height: 26 }),
    50,
  ),
  runner: ragRunner({ x: 96, y: 398, width: 420, height: 66 }),
  chest: bridesChest(),
  bench: stripedBench(),
  cat: upright(parlor, [622, 396, 50], sleepingCat(), 40),
  wheel: upright(parlor, [560, 286], spinningWheel(), 84),
  chair: bentChair(346, 232),
  table: laidTable(),
  samovar: samovar(...onTable(-40, -30), 108),
  cake: plumCake(...onTable(20, 16), 108),
  cups: onionCup(...onTable(-40, 40), 34) + onionCup(...onTable(56, -42), 29),
  bunches:
    driedBunch(...parlor.at(504, 270, 330), 54) +
    driedBunch(...parlor.at(586, 270, 296), 60, ['#c9a04a', '#a9b06a', '#e0c98a'], 4) +
    driedBunch(...parlor.at(586, 270, 344), 56, ['#b8574a', '#8d9a62'], 6),
  plums: upright(parlor, [52, 404], plumBasket(), 70),
  lamp: pullLamp(lampX, lampY, 96, 90),
};

/** Rain and blue dusk before the window; inside everything gathers round the lamp and the stove. */
const light =
  slantedLight(canvas, '#4c5290', '#3a3868', '#464880') +
  pool(436, 230, 260, '#7c92ec', 0.6) +
  pool(lampX, lampY + 40, 370, '#ffc878', 0.9, 0.92) +
  pool(lampX, lampY + 16, 110, '#fff0c0', 0.6) +
  pool(706, 290, 350, '#ff9c4c', 0.95) +
  pool(716, 296, 100, '#ffdc98', 0.6) +
  cast('M660 380L760 380L880 560H600Z', '#f09850', 0.28, 20) +
  vignette(canvas, '#161038', 0.75);

export const scene: Scene = { name: 'parlor', scenery, light, things };
