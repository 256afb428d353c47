/*
 * Decides how high the ground stands and how thickly it is grown, then paints the whole valley
 * from that. The same heightAt shapes the cliffs and is handed to the wood, so rock and trees
 * agree about the ground. Cliffs, falls, boulders and trees become scenery that inOrder sorts by
 * foot, while meadow, pebbles, runway and water are flat layers underneath. The result is turned
 * into pixels once, and paintValley returns a function that cuts strips from them.
 */
import sharp, { type Sharp } from 'sharp';
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { raster } from '../../kit/render';
import { colours } from '../lib/colour';
import { painted } from '../lib/picture';
import {
  bank,
  distanceTo,
  glades,
  greatFall,
  hills,
  isInside,
  islet,
  lake,
  lilies,
  river,
  roughEdge,
  smallFall,
  stream,
  valley,
  wildLand,
} from './chart';
import { drift } from './drift';
import { forestPaints, plant, wood } from './forest';
import { meadow } from './meadow';
import { boulder, cliffs, rockPaints, type Scenery } from './rock';
import { current, type Fall, lilyPads, pool, shades, waterfall } from './water';

/**
 * One field serves both heights and growth; growthAt reads it 900 further east, so that thickets
 * do not trace the cliffs.
 */
const waver = drift(31, 90);

/** Height of the ground: crags in the west, the hill above the small waterfall, the terraces of the eastern mountain. */
function heightAt(x: number, y: number): number {
  // Shifts y before the tests below, which frays the edges of the high ground. A waver of 0.6
  // moves it by 6.
  const jag = (waver(x, y) - 0.5) * 60;
  // The eastern test has to come first, since everything beyond 3820 is also beyond 2600.
  if (x > 3820) return mountain(x, y + jag);
  if (x > 2600) return fallHill(x, y + jag * 0.5);
  const hill = hills.find((place) => Math.hypot((x - place.x) / place.rx, (y + jag * 0.4 - place.y) / place.ry) < 1);
  return hill ? hill.height : 0;
}

function fallHill(x: number, y: number): number {
  const away = Math.abs(x - smallFall.x);
  // The cliff runs level for 60 units on both sides of the fall, then draws back, faster in the
  // west: 160 units away its foot is 50 higher there, but 24 in the east.
  const foot = smallFall.foot - 4 - Math.max(0, away - 60) * (x < smallFall.x ? 0.5 : 0.24);
  return y < foot && x < 3340 ? smallFall.height : 0;
}

function mountain(x: number, y: number): number {
  const { x: middle, foot, height } = greatFall;
  // Around the great fall the rock has no terraces, so the water drops in one piece.
  if (Math.abs(x - middle) < 72) return y < foot - 8 ? height : 0;
  const base = x < middle ? foot + 10 - Math.max(0, middle - 260 - x) * 0.9 : foot + 30 - Math.max(0, x - middle - 200) * 0.62;
  const terraces = [height, 300, 205, 110];
  // The highest terrace is tried first, because a place far enough back for it passes the lower
  // tests too. The steps begin 138, 92, 46 and 0 behind the base: a place 100 behind it misses the
  // first and gets 300.
  const step = terraces.findIndex((_, i) => y < base - (terraces.length - 1 - i) * 46);
  return step < 0 ? 0 : terraces[step]! + (waver(x * 2.3, y * 2.3) - 0.5) * 34;
}

const waters = [lake, river];

/** How thickly the wild land is grown: less near water, glades and the edge of the meadow. */
function growthAt(x: number, y: number): number {
  const place = { x, y };
  const home = wildLand.find((polygon) => isInside(place, polygon));
  if (!home || waters.some((water) => isInside(place, water) || distanceTo(place, water) < 26)) return 0;
  // Distance measured in glades: 1 is the rim, and anything less lies inside and stays bare.
  const clear = Math.min(...glades.map((glade) => Math.hypot((x - glade.x) / glade.rx, (y - glade.y) / glade.ry)));
  if (clear < 1) return 0;
  // Nine places where the crown of a tall tree would be. If one covers water, growth on level
  // ground is held to 0.27; raised ground is exempt.
  const crown = [50, 100, 140].flatMap((up) => [-42, 0, 42].map((side) => ({ x: x + side, y: y - up })));
  const hidesWater = heightAt(x, y) === 0 && crown.some((leaf) => waters.some((water) => isInside(leaf, water)));
  // Growth thins out towards the borders: it is full 70 units inside the wild land and from 1.25
  // glade radii outwards. At 35 units in, it is at most half.
  const edge = Math.min(distanceTo(place, home) / 70, (clear - 1) * 4);
  return Math.min(hidesWater ? 0.27 : 1, edge) * (0.72 + waver(x + 900, y) * 0.5);
}

/** Trees along the bottom stand so low that their tops stay off the ground where people build. */
function edgeGrowthAt(x: number, y: number): number {
  // Looks for the rough edge higher up on the map. A place 150 deep gets tall growth, one 36 deep
  // low growth, and the strip above that none.
  const inside = (drop: number) => roughEdge.some((polygon) => isInside({ x, y: y - drop }, polygon));
  return inside(150) ? 0.9 : inside(36) ? 0.3 : 0;
}

function boulders(): Scenery[] {
  const chance = random(61);
  return Array.from({ length: 900 }, () => ({ x: chance.between(0, valley.width), y: chance.between(0, valley.height) }))
    .filter(
      ({ x, y }) => roughEdge.some((polygon) => isInside({ x, y: y - 30 }, polygon)) || (growthAt(x, y) > 0.05 && growthAt(x, y) < 0.5),
    )
    .map(({ x, y }) => ({ y, art: boulder(x, y, chance.between(12, 34), chance) }));
}

/** Small stones in the open meadow. They lie flat, so that nothing is in the way of a building. */
function pebbles(): string {
  const chance = random(62);
  // Strewn without regard to water or woods, as those are painted later and cover them.
  return Array.from({ length: 260 }, () =>
    boulder(chance.between(0, valley.width), chance.between(0, valley.height), chance.between(5, 11), chance),
  ).join('');
}

function isletScenery(): Scenery[] {
  const { x, y, rx, ry } = islet;
  // From the largest to the smallest, each covering the middle of the last: a ring of shallow
  // water, then sand, then grass.
  const beach = [
    [10, 8, shades.shallow, 0.5],
    [5, 4, colours.sand, 1],
    [-3, -3, mix(palette.leaf, palette.leafLight, 0.5), 1],
  ] as const;
  const ground = beach
    .map(
      ([wide, deep, fill, opacity]) =>
        `<ellipse cx="${x}" cy="${y}" rx="${rx + wide}" ry="${ry + deep}" fill="${fill}" fill-opacity="${opacity}"/>`,
    )
    .join('');
  return [
    { y: y - ry, art: ground },
    plant('fir', 3, x - 18, y - 8),
    plant('leafy', 3, x + 14, y - 2),
    plant('low', 0, x - 34, y + 8),
    plant('low', 3, x + 38, y + 7),
  ];
}

/** The runway: a strip of worn grass, lightest where most planes have rolled. */
function airfield(): string {
  // All strips share one middle line, so their coats add up: the rim has a single one of 0.3, the
  // middle five, which cover about 83 percent.
  const strip = (width: number) =>
    `<path d="M3120 258L3440 452" stroke="${mix(colours.sand, palette.leafLight, 0.3)}" stroke-width="${width}" stroke-linecap="round" stroke-opacity="0.3"/>`;
  // Ten pairs of stones, one on each side. Their step of 35 by 21.2 has the same slope as the
  // strip and keeps the rows parallel to it.
  const stones = Array.from({ length: 10 }, (_, i) => {
    const [x, y] = [3122 + i * 35, 226 + i * 21.2];
    return [
      { x, y },
      { x: x - 62, y: y + 46 },
    ];
  }).flat();
  const marks = stones.map(
    ({ x, y }) =>
      `<ellipse cx="${x + 2}" cy="${y + 2}" rx="6" ry="3" fill="#16282a" fill-opacity="0.3"/><ellipse cx="${x}" cy="${y}" rx="5" ry="3.4" fill="${palette.cream}"/>`,
  );
  return `<radialGradient id="mown"><stop offset="0.5" stop-color="${palette.leafLight}" stop-opacity="0.45"/><stop offset="1" stop-color="${palette.leafLight}" stop-opacity="0"/></radialGradient><ellipse cx="3490" cy="425" rx="400" ry="230" fill="url(#mown)"/>${[78, 66, 54, 40, 24].map(strip).join('')}${marks.join('')}`;
}

/** The upper course of a river comes over the hill from outside the picture. */
function upperCourse({ x, foot, width, height }: Fall, lean: number): string {
  const lip = foot - height;
  // Ends 4 below the lip, so that no gap opens between the river and its fall.
  const course = {
    middle: [
      { x: x + lean * 1.2, y: lip - 260 },
      { x: x + lean, y: lip - 150 },
      { x: x + lean * 0.4, y: lip - 60 },
      { x, y: lip + 4 },
    ],
    width,
  };
  // The second bank is reversed so that the outline runs up one side and back along the other
  // without crossing itself.
  return pool([...bank(course, 1), ...bank(course, -1).reverse()], 5, 50);
}

/**
 * Sorts a copy and leaves the list of the caller as it was. Equal feet keep their order in the
 * list.
 */
const inOrder = (scenery: readonly Scenery[]) =>
  [...scenery]
    .sort((one, other) => one.y - other.y)
    .map(({ art }) => art)
    .join('');

function wildScenery(): string {
  return inOrder([
    ...cliffs({ from: { x: -60, y: 0 }, to: { x: 1400, y: 340 }, heightAt, seed: 4 }),
    ...cliffs({ from: { x: 2600, y: 0 }, to: { x: 3380, y: 330 }, heightAt, seed: 5 }),
    ...cliffs({ from: { x: 3820, y: 0 }, to: { x: 5500, y: 640 }, heightAt, seed: 6 }),
    { y: smallFall.foot, art: upperCourse(smallFall, 60) },
    { y: smallFall.foot + 2, art: waterfall(smallFall, 3) },
    { y: greatFall.foot, art: upperCourse(greatFall, -40) },
    { y: greatFall.foot + 2, art: waterfall(greatFall, 4) },
    ...boulders(),
    ...isletScenery(),
    ...wood({ from: { x: -60, y: 0 }, to: { x: 6060, y: 1040 }, seed: 2, growthAt, liftAt: heightAt }),
  ]);
}

const edgeScenery = () => inOrder(wood({ from: { x: -60, y: 1700 }, to: { x: 6060, y: 2160 }, seed: 3, growthAt: edgeGrowthAt }));

/** Paints the whole valley in one picture, out of which both map files are cut, so that they join without a seam. */
export async function paintValley(): Promise<(left: number, width: number) => Sharp> {
  const { width, height } = valley;
  const margin = 8; // the wavering edge of the painted layers stays outside the picture
  const water = `${pool(lake, 2, 170)}${current(stream.middle, stream.width, 3)}${pool(river, 4, 90)}${lilies.map((place, i) => lilyPads(place, i + 3)).join('')}`;
  // Order is depth here: water covers pebbles, and scenery covers water. The two painted layers
  // span only the bands that hold scenery.
  const layers = `<defs>${rockPaints}${forestPaints}</defs>${await meadow(valley)}${pebbles()}${airfield()}${water}${painted(wildScenery(), { x: -margin, y: -margin, width: width + margin * 2, height: 1100 })}${painted(edgeScenery(), { x: -margin, y: 1660, width: width + margin * 2, height: 400 })}`;
  const body = `<g transform="translate(${margin} ${margin})">${layers}</g>`;
  const picture = raster({ width: width + margin * 2, height: height + margin * 2, body });
  const raw = { width: picture.width, height: picture.height, channels: 4 } as const;
  // Read once, so that all cuts share one set of pixels.
  const { pixels } = picture; // a copy each time
  // Both values are in map units, and the margin is added here: a cut from 3000 starts at pixel
  // 3008.
  return (left, width) =>
    sharp(pixels, { raw })
      .removeAlpha()
      .extract({ left: margin + left, top: margin, width, height });
}
