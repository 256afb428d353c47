import type { Point } from '../lib/projection';

/* Where everything lies in the valley, in map units. Buildings, ships and animations count on these places. */

export const valley = { width: 6000, height: 2000 } as const;

const points = (...flat: readonly number[]): Point[] => flat.flatMap((x, i) => (i % 2 ? [] : [{ x, y: flat[i + 1]! }]));

/** Hills, forest and water along the top: nobody builds here. */
export const wildLand = [
  points(
    0,
    -200,
    0,
    483,
    130,
    480,
    557,
    305,
    968,
    238,
    1250,
    250,
    1484,
    397,
    1622,
    526,
    2007,
    580,
    2197,
    633,
    2321,
    576,
    2613,
    584,
    2865,
    700,
    3136,
    684,
    4000,
    1029,
    4000,
    -200,
  ),
  points(4000, 926, 4543, 670, 4766, 689, 4988, 657, 4735, 593, 4687, 534, 5414, 3, 5560, -200, 4000, -200),
];

/** The rough strip along the bottom. */
export const roughEdge = [
  points(0, 1714, 0, 2300, 2000, 2300, 1400, 2000),
  points(1400, 2000, 2000, 1996, 3465, 1924, 4000, 1912, 5262, 1876, 5738, 1717, 6000, 1725, 6000, 2300, 1400, 2300),
];

/** The stream from the small waterfall past the bridge and the fishing bank into the lake. */
export const stream = {
  middle: points(2906, 284, 2930, 308, 2978, 328, 3034, 356, 3050, 402, 2990, 450, 2900, 480, 2800, 486, 2700, 474, 2620, 446),
  width: 62,
};

/** The lake and its stream are one sheet of water. */
export const lake = [
  ...points(1462, 262, 1500, 196, 1610, 152, 1790, 138, 1980, 148, 2140, 130, 2320, 150, 2470, 188, 2580, 262, 2640, 350),
  ...bank(stream, 1).reverse(),
  ...bank(stream, -1),
  ...points(2560, 506, 2420, 522, 2300, 540, 2190, 572, 2090, 556, 1980, 540, 1850, 522, 1730, 500, 1640, 452, 1560, 392, 1490, 328),
];

/** One side of a stream: 1 is the side to the right of the current, -1 the left. */
export function bank({ middle, width }: typeof stream, side: 1 | -1): Point[] {
  return middle.map((point, i) => {
    const [from, to] = [middle[Math.max(0, i - 1)]!, middle[Math.min(middle.length - 1, i + 1)]!];
    const long = Math.hypot(to.x - from.x, to.y - from.y);
    return { x: point.x - ((to.y - from.y) / long) * side * width * 0.5, y: point.y + ((to.x - from.x) / long) * side * width * 0.42 };
  });
}

/** The river of the east, from the pool under the great waterfall to the right edge of the map. */
export const river = points(
  4330,
  470,
  4440,
  452,
  4560,
  478,
  4660,
  545,
  4740,
  604,
  4860,
  634,
  4985,
  666,
  5080,
  706,
  5170,
  744,
  5300,
  764,
  5430,
  780,
  5600,
  790,
  5800,
  800,
  6060,
  806,
  6060,
  886,
  5800,
  890,
  5600,
  892,
  5410,
  889,
  5300,
  890,
  5180,
  884,
  5060,
  846,
  4940,
  804,
  4850,
  742,
  4760,
  680,
  4660,
  652,
  4540,
  632,
  4420,
  592,
  4330,
  540,
);

/** Ways that people have trodden: between the Home, the lake, the ranch and the falls, and out into the meadow. */
export const trails = [
  points(2420, 842, 2360, 786, 2262, 742, 2190, 690, 2120, 640, 2056, 604), // from the Home to the lake
  points(2420, 842, 2520, 892, 2650, 908, 2790, 884, 2930, 838, 3060, 808), // to the ranch
  points(2790, 884, 2812, 790, 2850, 700, 2884, 600, 2960, 540, 3060, 492, 3110, 430, 3070, 350), // to the fishing bank and the bridge
  points(3060, 808, 3220, 690, 3330, 560, 3400, 470), // to the airfield
  points(2056, 604, 1900, 622, 1720, 600, 1540, 566, 1330, 470, 1150, 400, 930, 372, 700, 400), // along the lake to the western hills
  points(2520, 892, 2470, 1010, 2380, 1130, 2210, 1260, 2090, 1420, 2020, 1600, 1940, 1800), // into the south
  points(3060, 808, 3230, 900, 3420, 1010, 3680, 1130, 3960, 1180, 4260, 1120, 4520, 1000, 4740, 860, 4880, 800), // to the river
  points(3960, 1180, 4260, 1290, 4640, 1330, 5050, 1270, 5420, 1320, 5800, 1290), // to the east
  points(2210, 1260, 1900, 1230, 1560, 1290, 1200, 1210, 800, 1240, 420, 1160, -20, 1200), // to the west
];

/** Rocky hills in the western forest: middle, reach and height. */
export const hills = [
  { x: 600, y: 130, rx: 190, ry: 84, height: 74 },
  { x: 1110, y: 84, rx: 170, ry: 70, height: 60 },
  { x: 180, y: 210, rx: 150, ry: 60, height: 52 },
] as const;

/** A wooded islet in the west of the lake, out of the way of ships. */
export const islet = { x: 1612, y: 318, rx: 62, ry: 27 } as const;

/** Where water lilies float. */
export const lilies = points(
  1540,
  300,
  1700,
  470,
  1760,
  176,
  2380,
  500,
  2440,
  486,
  2560,
  330,
  2530,
  240,
  2330,
  170,
  1905,
  505,
) as readonly Point[];

export const smallFall = { x: 2906, foot: 298, width: 70, height: 90 } as const;
export const greatFall = { x: 4395, foot: 486, width: 118, height: 396 } as const;

/** Flat places in the wild land that must stay free of trees: middle and reach. */
export const glades = [
  { x: 3500, y: 440, rx: 350, ry: 240 }, // airfield
  { x: 3180, y: 330, rx: 120, ry: 70 }, // where planes come in
  { x: 2000, y: 560, rx: 230, ry: 110 }, // lake dock
  { x: 2880, y: 590, rx: 150, ry: 130 }, // balloon and fishing bank
  { x: 2790, y: 440, rx: 70, ry: 50 }, // fishing from the other side
  { x: 2945, y: 350, rx: 155, ry: 120 }, // bridge
  { x: 2836, y: 296, rx: 72, ry: 62 }, // view of the small waterfall
  { x: 3186, y: 760, rx: 400, ry: 170 }, // ranch
  { x: 620, y: 250, rx: 150, ry: 52 }, // below the crags of the western hills
  { x: 1120, y: 190, rx: 130, ry: 48 },
] as const;

export function isInside({ x, y }: Point, polygon: readonly Point[]): boolean {
  let inside = false;
  polygon.forEach((point, i) => {
    const before = polygon[(i + polygon.length - 1) % polygon.length]!;
    if (point.y > y !== before.y > y && x < ((before.x - point.x) * (y - point.y)) / (before.y - point.y) + point.x) inside = !inside;
  });
  return inside;
}

/** How far a place lies from a line of points. */
export function distanceTo({ x, y }: Point, line: readonly Point[], closed = true): number {
  let nearest = Infinity; // squared, because the root takes long
  for (let i = closed ? 0 : 1; i < line.length; i += 1) {
    const from = line[(i || line.length) - 1]!;
    const [toX, toY] = [line[i]!.x - from.x, line[i]!.y - from.y];
    const share = Math.min(1, Math.max(0, ((x - from.x) * toX + (y - from.y) * toY) / (toX * toX + toY * toY)));
    nearest = Math.min(nearest, (x - from.x - toX * share) ** 2 + (y - from.y - toY * share) ** 2);
  }
  return Math.sqrt(nearest);
}
