import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { colours, foliage } from '../lib/colour';
import { walkway } from '../lib/garden';
import { type MapPicture, mapPicture } from '../lib/picture';
import { flowers, leafClump, leafyTree } from '../lib/plants';
import { onSunnyWall, type Plot, type Point, type Spot, stand, toPicture } from '../lib/projection';
import { bench } from '../lib/props';
import { flat } from '../lib/surfaces';

/** Hedges (#) and ways, from the back corner; one does get in. */
const maze = [
  '###############',
  '#.....#.......#',
  '#.###.#.#####.#',
  '#.#.........#.#',
  '#.#.###.###.#.#',
  '#.#.#.....#.#.#',
  '###.#.....#.###',
  '#...#.....#...#',
  '#.###.....###.#',
  '#.#.#.....#...#',
  '#.#.#######.#.#',
  '#.#.....#...#.#',
  '#.#####.#.###.#',
  '#.......#.....#',
  '#######.#######',
];
const [thick, way, height, margin] = [7, 13, 11, 2.5];

/** Where a column or row begins: hedges and ways take turns. */
const start = (index: number) => margin + Math.ceil(index / 2) * thick + Math.floor(index / 2) * way;
const isHedge = (row: number, column: number) => maze[row]?.[column] === '#';

/** A clipped face of leaves between a corner and its two neighbours; the first tone lies under the others. */
function clippedFace(corner: Spot, along: Spot, up: Spot, tones: readonly string[], chance: Random): string {
  const [from, right, top] = [corner, along, up].map((spot) => toPicture(spot)) as [Point, Point, Point];
  const at = (s: number, t: number) => {
    const [x, y] = [from.x + (right.x - from.x) * s + (top.x - from.x) * t, from.y + (right.y - from.y) * s + (top.y - from.y) * t];
    return `${x.toFixed(1)} ${y.toFixed(1)}`;
  };
  const size = Math.abs((right.x - from.x) * (top.y - from.y) - (right.y - from.y) * (top.x - from.x));
  const leaves = tones.slice(1).map((tone) => {
    const path = Array.from(
      { length: Math.round(size / 11) },
      () =>
        `M${at(chance.between(-0.06, 1.06), chance.between(-0.06, 1.06))}q${chance.between(0.5, 1.8).toFixed(1)} -1 ${chance.between(2, 3.2).toFixed(1)} 0.6q-1.6 1.4 -2.6 -0.6z`,
    );
    return `<path d="${path.join('')}" fill="${tone}"/>`;
  });
  return `<path d="M${at(0, 0)}L${at(1, 0)}L${at(1, 1)}L${at(0, 1)}z" fill="${tones[0]}" stroke="${tones[0]}" stroke-width="0.6"/>${leaves.join('')}`;
}

/** The hedges of some rows, from back to front. */
function hedges(from: number, to: number): string {
  const chance = random(from + 3);
  const [deep, dark, shade, middle] = foliage.wild as [string, string, string, string];
  const tops = [5, 4, 6].map((step) => mix(foliage.summer[step]!, foliage.wild[step]!, 0.35));
  const parts: string[] = [];
  for (let row = from; row < to; row += 1) {
    for (let column = 0; column < maze.length; column += 1) {
      if (!isHedge(row, column)) continue;
      const [a, b, toA, toB] = [start(column), start(row), start(column + 1), start(row + 1)];
      const front: Spot = { a: toA, b: toB, h: 0 };
      const above: Spot = { ...front, h: height };
      if (!isHedge(row + 1, column)) parts.push(clippedFace(front, { ...front, a }, above, [shade, dark, middle], chance));
      if (!isHedge(row, column + 1)) parts.push(clippedFace(front, { ...front, b }, above, [dark, deep, shade], chance));
      parts.push(clippedFace(above, { ...above, a }, { ...above, b }, tops, chance));
    }
  }
  return parts.join('');
}

/** A hedge end that is trimmed to a ball. */
function ballOfLeaves(row: number, column: number): string {
  const { x, y } = toPicture({ a: start(column) + thick / 2, b: start(row) + thick / 2, h: height + 8 });
  return leafClump({ x, y, rx: 9.5, ry: 9.5, leaf: 3.6, light: 0.06 }, random(row + column));
}

/** Roses climb over the way in. */
function roseArch(row: number, column: number): string {
  const chance = random(8);
  const clumps = Array.from({ length: 19 }, (_, i) => {
    const angle = ((i - 3) / 12) * Math.PI;
    const [side, up] = i < 3 ? [-1, i * 4] : i > 15 ? [1, (18 - i) * 4] : [-Math.cos(angle), 12 + 15 * Math.sin(angle)];
    return { x: way / 2 + 10.5 * side, y: -2 - up };
  });
  const leaves = clumps.map((spot) => leafClump({ ...spot, rx: 5, ry: 5, leaf: 3.4, light: 0.04 }, chance)).join('');
  const roses = clumps.flatMap(({ x, y }) => [0, 1].map(() => ({ x: x + chance.between(-4, 4), y: y + chance.between(-4, 4) })));
  const pink = mix(palette.ruby, palette.cream, 0.45);
  return onSunnyWall(
    { a: start(column), b: start(row + 1) },
    leaves +
      flowers(
        roses.filter((_, i) => i % 3),
        1.9,
        pink,
      ) +
      flowers(
        roses.filter((_, i) => i % 3 === 0),
        1.9,
        palette.ruby,
      ),
  );
}

function labyrinth({ w, d }: Plot): string {
  const middle = start(7) + way / 2;
  const [first, last] = [0, maze.length - 1];
  return [
    walkway({ a: 0, b: 0, w, d }, flat(mix(colours.sand, palette.paperEdge, 0.3)), 3),
    hedges(0, 10),
    ballOfLeaves(first, first),
    ballOfLeaves(first, last),
    bench({ a: middle - 14, b: middle - 24 }, 'sunny', 26, colours.white),
    stand({ a: middle, b: middle }, leafyTree({ height: 66, seed: 4, tones: foliage.blossom })),
    hedges(10, maze.length),
    ballOfLeaves(last, first),
    roseArch(last, 7),
    ballOfLeaves(last, last),
  ].join('');
}

export const labyrinths: Record<string, MapPicture> = {
  map_build_item4: mapPicture({ width: 330, height: 230, footprint: [-152, 27, 0, 111, 152, 27, 0, -57] }, labyrinth),
};
