/** Which building of the shop stands where on the map. */
type Place = readonly [item: string, x: number, y: number];
/** A row of path tiles that falls to the right, or to the left. */
type Road = readonly [surface: number, x: number, y: number, length: number, side?: 'left'];

/**
 * A valley in short form. botState unfolds it into a saved game, and the test checks that its
 * places fit.
 */
export interface BotValley {
  /**
   * Key of the rows in users and devices. Each valley needs a number of its own, since seeding
   * deletes the device rows of this user before it inserts the new one.
   */
  user: number;
  /**
   * Not part of the stored state; the test shows it in its title.
   */
  name: string;
  /**
   * Limits what may stand in places: no building there may need more stars than this.
   */
  stars: number;
  avatar: number;
  /** The map's cells, row by row: "." is open, "#" covered by bushes, "x" the same with a box inside. */
  bushland: readonly string[];
  /** Levels: the Home's from 0 to 3, those of the ranch from 1 to 3. */
  home: number;
  stable: number;
  hippodrome: number;
  /**
   * While this is false, the dock is saved as not built, with a timeLeft of 1 instead of 0.
   */
  isDockBuilt: boolean;
  isAirportBuilt: boolean;
  /** The ranch's places, each with the row of its horse in the horse shop. */
  horses: readonly number[];
  /**
   * All roads end up in one flat list of tiles, in this order.
   */
  roads: readonly Road[];
  /**
   * The digits at the end of an item become its id in the saved game. Places, obstacles and
   * thickets must not have corners inside one another.
   */
  places: readonly Place[];
}

/**
 * The prefix decides where the test looks a building up: items that begin with map_build in the
 * shop's group1, all others in group2.
 */
const large = (id: number) => `map_build_item${id}`;
const small = (id: number) => `map_shop_group2_item${id}`;
/**
 * Puts one item at several points: several(bench, [2260, 1010], [2010, 790]) gives two places,
 * both with map_shop_group2_item2.
 */
const several = (item: string, ...points: readonly (readonly [number, number])[]): Place[] => points.map(([x, y]) => [item, x, y]);

/**
 * Names and numbers pair up by position, so both lists must change together: fountain is item 1,
 * postOffice 11, bakery 40.
 */
const [fountain, bench, swings, well, lamp, cherry, postOffice, tree, clockTower, bakery] = [1, 2, 3, 6, 7, 9, 11, 13, 24, 40].map(small);
const [gazebo, pool, windmill] = [1, 2, 7].map(large);
/**
 * Has no digits at its end, so its id comes out as 0, and the test takes its data from entry 0 of
 * group1.
 */
const funHouse = 'map_build_funhouse';
/**
 * These numbers complete the names of path tiles: cobbles, 2, becomes map_shop_group3_item2.
 */
const [cobbles, yellowFlowers, whiteFlowers, blocks, paving, redFlowers] = [2, 4, 5, 6, 8, 10];

/**
 * Ten rows of 20 cells, each 200 by 200, so the grid spans 4000 by 2000. In the eighth row only
 * columns 11 and 12 are open, counted from 0: x from 2200 to 2600, y from 1400 to 1600.
 */
const wildWest = [
  '. . # # . . . . . . . . . . . . . . . .',
  '# # # # x # # . . . . . . . . . . . . .',
  '# # x # # # # # . . . . . . . . . . . .',
  'x # # # # x # # . . . . . . . . . . . .',
  '# x # x # # # # # . . . . . . . . . . .',
  '# # x # # x # # # . . . . . . . . . x #',
  '# x # x # # # # # # . . . . x # # # # #',
  'x # # # x # # # x # # . . # # # x # # #',
  '# # # x # x # x # # # # x # x # # x # x',
  '# # # # # # # # # # # x # # # # # x # #',
];
/**
 * Opens cells that wildWest covers. Dorian's tree at 1260, 560 needs that: it stands in the third
 * row, column 6, which is open here and bushes there.
 */
const halfCleared = [
  '. . # # . . . . . . . . . . . . . . . .',
  '# # # # x # . . . . . . . . . . . . . .',
  '# # x # # . . . . . . . . . . . . . . .',
  'x # # # # . . . . . . . . . . . . . . .',
  '# x # x # # . . . . . . . . . . . . . .',
  '# # x # # . . . . . . . . . . . . . x #',
  '# x # x # # . . . . . . . . . . # # # #',
  'x # # # x # # . . . . . . . # # x # # #',
  '# # # x # x # x # # # # x # x # # x # x',
  '# # # # # # # # # # # x # # # # # x # #',
];

/**
 * The most open of the three maps. Wren's tree at 2900, 1500 stands in the eighth row, column 14,
 * which halfCleared still covers.
 */
const lastThickets = [
  '. . # # . . . . . . . . . . . . . . . .',
  '# # # # . . . . . . . . . . . . . . . .',
  '# # x # . . . . . . . . . . . . . . . .',
  'x # # . . . . . . . . . . . . . . . . .',
  '# x # . . . . . . . . . . . . . . . . .',
  '# # x . . . . . . . . . . . . . . . x #',
  '# x # # . . . . . . . . . . . . . . # #',
  'x # # # . . . . . . . . . . . . . x # #',
  '# # # x # x . . . . . . . . . . x # # x',
  '# # # # # # # # # # . . # # # # # x # #',
];

/** Has only just begun: a clearing, a fountain and the first swings. */
const tilda: BotValley = {
  ...{ user: 14232, name: 'Tilda Merrow', stars: 36, avatar: 7 },
  ...{ home: 1, stable: 1, hippodrome: 1, isDockBuilt: false, isAirportBuilt: false, horses: [1] },
  bushland: wildWest,
  roads: [
    [cobbles, 2014, 667, 22],
    [cobbles, 2394, 851, 1],
    [whiteFlowers, 2280, 966, 4],
  ],
  places: [
    [fountain, 2130, 880],
    [swings, 2420, 1060],
    [well, 2700, 930],
    ...several(bench, [2260, 1010], [2010, 790]),
    ...several(lamp, [2180, 690], [2480, 890]),
    ...several(cherry, [2280, 1180], [2620, 1160]),
  ],
};

/** Lives for her garden: cherry trees, flower beds and a pool. */
const maude: BotValley = {
  ...{ user: 14237, name: 'Maude Fenwright', stars: 154, avatar: 8 },
  ...{ home: 2, stable: 2, hippodrome: 1, isDockBuilt: true, isAirportBuilt: false, horses: [2, 1] },
  bushland: halfCleared,
  roads: [
    [cobbles, 2014, 667, 22],
    [cobbles, 2394, 851, 1],
    [blocks, 1976, 690, 12, 'left'],
    [blocks, 2280, 874, 12, 'left'],
    [redFlowers, 1938, 759, 5],
    [yellowFlowers, 1900, 782, 5],
    [whiteFlowers, 1862, 805, 5],
    [redFlowers, 2432, 989, 5],
    [yellowFlowers, 2394, 1012, 5],
  ],
  places: [
    [gazebo, 2090, 870],
    [pool, 2400, 1240],
    [fountain, 1850, 960],
    ...several(cherry, [1690, 700], [1560, 780], [1480, 900], [1600, 1010], [1740, 1120], [1890, 1220], [2060, 1330], [2760, 1180]),
    ...several(tree, [1330, 620], [1420, 1080], [2660, 1330]),
    ...several(bench, [1750, 850], [2240, 1080], [2600, 960]),
    ...several(lamp, [1880, 640], [2300, 750], [2250, 1180]),
  ],
};

/** Keeps horses and grinds corn: more meadow than houses. */
const dorian: BotValley = {
  ...{ user: 13819, name: 'Dorian Pell', stars: 412, avatar: 2 },
  ...{ home: 2, stable: 3, hippodrome: 3, isDockBuilt: true, isAirportBuilt: false, horses: [4, 1, 3, 2] },
  bushland: halfCleared,
  roads: [
    [cobbles, 2014, 667, 22],
    [cobbles, 2394, 851, 1],
    [cobbles, 2242, 851, 20, 'left'],
    [yellowFlowers, 1710, 874, 6],
    [yellowFlowers, 1672, 897, 6],
    [yellowFlowers, 1634, 920, 6],
    [yellowFlowers, 1596, 943, 6],
  ],
  places: [
    [windmill, 1500, 760],
    [well, 2110, 1050],
    [postOffice, 2090, 800],
    [pool, 2560, 1220],
    [swings, 2420, 1010],
    ...several(tree, [1260, 560], [1350, 700], [1290, 900], [1420, 1020], [1540, 1140], [1650, 1240], [2330, 1330], [2760, 1180]),
    ...several(bench, [1750, 800], [2230, 1040]),
    ...several(lamp, [1880, 640], [2480, 890], [1970, 960]),
  ],
};

/** Has built a village with a square, where something is always going on. */
const wren: BotValley = {
  ...{ user: 13813, name: 'Wren Halloway Brisk', stars: 905, avatar: 6 },
  ...{ home: 3, stable: 3, hippodrome: 2, isDockBuilt: true, isAirportBuilt: true, horses: [2, 5, 4] },
  bushland: lastThickets,
  roads: [
    [cobbles, 2014, 667, 24],
    [cobbles, 2394, 851, 1],
    [cobbles, 1976, 690, 16, 'left'],
    [cobbles, 2318, 897, 18, 'left'],
    [cobbles, 1710, 897, 8],
    [paving, 1900, 851, 4],
    [paving, 1862, 874, 4],
    [paving, 1938, 828, 4],
    [redFlowers, 1786, 874, 3],
    [yellowFlowers, 2128, 851, 3, 'left'],
    [whiteFlowers, 2432, 966, 5],
    [redFlowers, 2394, 989, 5],
  ],
  places: [
    [funHouse, 1560, 690],
    [postOffice, 1830, 800],
    [bakery, 2190, 830],
    [clockTower, 2014, 700],
    [fountain, 1990, 856],
    [gazebo, 2600, 1100],
    [pool, 2230, 1110],
    [swings, 1850, 1090],
    ...several(bench, [2710, 1190], [2040, 1030]),
    ...several(cherry, [1740, 610], [1900, 985], [2430, 1160], [1440, 880], [1090, 560], [1180, 700], [1010, 760]),
    ...several(
      tree,
      [1490, 960],
      [1550, 1020],
      [2740, 1010],
      [1700, 1110],
      [2010, 1170],
      [1460, 590],
      [1050, 1160],
      [1170, 1290],
      [2560, 1420],
      [2900, 1500],
      [3060, 1360],
    ),
    ...several(lamp, [2110, 640], [2300, 750], [2480, 900], [1880, 640], [1700, 790], [2110, 950], [1600, 860]),
  ],
};

/**
 * Seeding and test both take their valleys from here, so one that is left out is neither stored
 * nor checked. Taking one out later leaves its rows in the database, since seeding touches only
 * the users in this list.
 */
export const botValleys = [wren, dorian, maude, tilda];
