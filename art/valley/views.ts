import sharp, { type Sharp } from 'sharp';
import { random } from '../kit/random';
import type { Picture } from '../kit/svg';
import { bake } from './lib/picture';
import { buildings, bushland, pathTiles } from './pictures';

/* Looks at the composed valley as the game shows it, at 0.8 of the size of the map. */

const frame = { width: 1138, height: 640, scale: 0.8 } as const;

type Place = readonly [key: string, x: number, y: number];
type Tile = readonly [surface: number, x: number, y: number];
type Cell = readonly [column: number, row: number];

export interface View {
  middle: { x: number; y: number };
  tiles: readonly Tile[];
  thickets: readonly Cell[];
  places: readonly Place[];
}

const pixels = new Map<Picture, Promise<Buffer>>();
function baked(picture: Picture): Promise<Buffer> {
  const known = pixels.get(picture) ?? bake(picture).png().toBuffer();
  pixels.set(picture, known);
  return known;
}

/** The building that stands lowest on the map comes last, in front of the others. */
function depth([key, , y]: Place): number {
  const heights = buildings[key]!.footprint.filter((_, i) => i % 2);
  return y + (Math.min(...heights) + Math.max(...heights)) / 2;
}

export async function drawView(map: string, { middle, tiles, thickets, places }: View): Promise<Sharp> {
  const margin = 420; // pictures may reach over the edge of the view
  const [width, height] = [Math.round(frame.width / frame.scale), Math.round(frame.height / frame.scale)];
  const corner = { x: Math.round(middle.x - width / 2), y: Math.round(middle.y - height / 2) };
  const put = async (picture: Picture, x: number, y: number) => ({
    input: await baked(picture),
    left: Math.round(x - corner.x + margin),
    top: Math.round(y - corner.y + margin),
  });
  const centred = (picture: Picture, x: number, y: number) => put(picture, x - picture.width / 2, y - picture.height / 2);
  const bushes = Object.values(bushland);
  const layers = await Promise.all([
    ...tiles.map(([surface, x, y]) => centred(pathTiles[`map_shop_group3_item${surface}`]!, x, y)),
    ...thickets.map(([column, row]) => put(bushes[random(column * 31 + row * 57).whole(0, 2)]!, column * 200, row * 200)),
    ...[...places].sort((one, other) => depth(one) - depth(other)).map(([key, x, y]) => centred(buildings[key]!, x, y)),
  ]);
  const ground = await sharp(map)
    .extract({ left: corner.x, top: corner.y, width, height })
    .extend({ top: margin, bottom: margin, left: margin, right: margin })
    .png()
    .toBuffer();
  const composed = await sharp(ground).composite(layers).png().toBuffer();
  return sharp(composed).extract({ left: margin, top: margin, width, height }).resize(frame.width, frame.height);
}

/** A row of path tiles along a ground line: `turn` 1 runs to the lower right, -1 to the lower left. */
const road = (surface: number, x: number, y: number, count: number, turn: 1 | -1 = 1): Tile[] =>
  Array.from({ length: count }, (_, i) => [surface, x + i * 38 * turn, y + i * 23]);

/** All covered cells of a row, from one column to another. */
const covered = (row: number, from: number, to: number): Cell[] => Array.from({ length: to - from + 1 }, (_, i) => [from + i, row]);

/** The clearing of the Home with wild growth all round. */
const firstVisit: View = {
  middle: { x: 2490, y: 850 },
  tiles: [...road(2, 2242, 805, 15), [2, 2394, 851]],
  thickets: [
    ...covered(2, 15, 16),
    ...covered(3, 7, 9),
    ...covered(3, 14, 16),
    ...covered(4, 7, 9),
    ...covered(4, 14, 16),
    ...covered(5, 7, 16),
    ...covered(6, 7, 16),
  ],
  places: [['home_building_more_levels_0', 2525, 740]],
};

/** Exactly what a new player sees when the valley opens; the ranch and the balloon are still to be drawn. */
const opening: View = {
  middle: { x: 2499, y: 675 },
  tiles: [...road(2, 2014, 667, 22), [2, 2394, 851], [2, 2850, 1127]],
  thickets: [...covered(3, 7, 7), ...covered(4, 7, 8), ...covered(5, 7, 9), ...covered(6, 7, 16)],
  places: [
    ['special_building_1', 2000, 537],
    ['map_build_extra_building1_level1', 1882, 631],
    ['home_building_more_levels_0', 2525, 740],
  ],
};

const small = (number: number) => `map_shop_group2_item${number}`;
const [fountain, picnic, swings, lamp, cherry, postOffice, tree, clockTower, bakery] = [
  small(1),
  small(2),
  small(3),
  small(7),
  small(9),
  small(11),
  small(13),
  small(24),
  small(40),
];
const [gazebo, pool] = ['map_build_item1', 'map_build_item2'];

/** The same picture at several places. */
const several = (key: string, ...places: readonly (readonly [number, number])[]) => places.map(([x, y]): Place => [key, x, y]);

const lateValley: View = {
  middle: { x: 2110, y: 838 },
  tiles: [
    ...road(2, 2014, 667, 24),
    [2, 2394, 851], // the main road, with the way to the Home
    ...road(2, 1976, 690, 16, -1),
    ...road(2, 2318, 897, 18, -1),
    ...road(2, 1710, 897, 8),
    ...road(8, 1900, 851, 4),
    ...road(8, 1862, 874, 4),
    ...road(8, 1938, 828, 4), // the square
    ...road(10, 1786, 874, 3),
    ...road(4, 2128, 851, 3, -1),
    ...road(5, 2432, 966, 5),
    ...road(10, 2394, 989, 5),
  ],
  thickets: [],
  places: [
    ['special_building_1_completed', 2000, 537],
    ['home_building_more_levels_3', 2525, 740],
    ['map_build_funhouse', 1560, 690],
    ['map_build_extra_building1_level3', 2230, 560],
    [postOffice, 1830, 800],
    [bakery, 2190, 830],
    [clockTower, 2014, 700],
    [fountain, 1990, 856],
    [gazebo, 2600, 1100],
    [pool, 2230, 1110],
    [swings, 1850, 1090],
    ...several(picnic, [2710, 1190], [2060, 1000]),
    ...several(cherry, [1740, 610], [1900, 985], [2430, 1160], [1440, 880]),
    ...several(tree, [1490, 960], [1550, 1020], [2740, 1010], [1700, 1110], [2010, 1170], [2340, 640], [1460, 590]),
    ...several(lamp, [2110, 640], [2300, 750], [2480, 900], [1880, 640], [1700, 790], [2110, 950], [1600, 860]),
  ],
};

export const views: Record<string, View> = { 'view-first-visit': firstVisit, 'view-late-valley': lateValley, 'view-opening': opening };
