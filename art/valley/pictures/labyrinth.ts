/*
 * Draws a hedge maze as markup from a text grid in which a # is a block of hedge and a dot is open
 * way. Grid indices become ground positions through start, and hedges, urns and rose arch are
 * placed with it, so they move together when a measure changes. The scene function joins its
 * strings in painting order, later pieces over earlier ones, which is why the hedges come in two
 * lots.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { colours, foliage } from '../lib/colour';
import { walkway } from '../lib/garden';
import { type MapPicture, mapPicture } from '../lib/picture';
import { flowers, leafClump, leafyTree } from '../lib/plants';
import { onSunnyWall, type Plot, stand } from '../lib/projection';
import { bench, pot } from '../lib/props';
import { flat } from '../lib/surfaces';
import { clippedHedge } from '../lib/topiary';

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
const pink = mix(palette.ruby, palette.cream, 0.45);
/**
 * An even index is a hedge 7 wide, an odd one a way 13 wide: start(2) is 2.5 + 7 + 13 = 22.5, and
 * start(15), just past the last hedge, is 149.5.
 */
const [thick, way, height, margin] = [7, 13, 11, 2.5];

/** Where a column or row begins: hedges and ways take turns. */
const start = (index: number) => margin + Math.ceil(index / 2) * thick + Math.floor(index / 2) * way;
/**
 * A cell outside the grid gives undefined and so counts as open, which sets both face flags along
 * the last row and column.
 */
const isHedge = (row: number, column: number) => maze[row]?.[column] === '#';

/** The hedges of some rows, from back to front. */
const hedges = (from: number, to: number) =>
  maze
    .slice(from, to)
    .flatMap((line, i) => {
      // The slice counts from 0 again, so the true row is restored for positions, neighbours and
      // seeds.
      const row = from + i;
      return [...line].map((_, column) => {
        if (!isHedge(row, column)) return '';
        const [a, b] = [start(column), start(row)];
        const block = { a, b, w: start(column + 1) - a, d: start(row + 1) - b, h: height };
        // The seed differs from cell to cell because the grid has as many columns as rows. A face
        // is flagged only where no hedge stands directly before it.
        return clippedHedge(block, row * maze.length + column, { sunny: !isHedge(row + 1, column), shady: !isHedge(row, column + 1) });
      });
    })
    .join('');

/** An urn of flowers on a corner of the outer hedge. */
const urn = (row: number, column: number) =>
  pot({ a: start(column) + thick / 2, b: start(row) + thick / 2, h: height }, 8, colours.white, foliage.summer, pink);

/** Roses climb over the way in. */
function roseArch(row: number, column: number): string {
  const chance = random(8);
  const clumps = Array.from({ length: 19 }, (_, i) => {
    const angle = ((i - 3) / 12) * Math.PI;
    // Three clumps climb the left side to 8, thirteen follow a half circle from 12 up to 27 and
    // back, and three come down the right side. At i = 9 the angle is a quarter turn, so side is
    // about 0 and up is 27.
    const [side, up] = i < 3 ? [-1, i * 4] : i > 15 ? [1, (18 - i) * 4] : [-Math.cos(angle), 12 + 15 * Math.sin(angle)];
    return { x: way / 2 + 10.5 * side, y: -2 - up };
  });
  const leaves = clumps.map((spot) => leafClump({ ...spot, rx: 5, ry: 5, leaf: 3.4, light: 0.04 }, chance)).join('');
  // Leaves and roses draw from one random sequence, so swapping these two steps would change the
  // picture.
  const roses = clumps.flatMap(({ x, y }) => [0, 1].map(() => ({ x: x + chance.between(-4, 4), y: y + chance.between(-4, 4) })));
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
  // Row 7, column 7 is the centre of the open chamber: 69.5 + 6.5 = 76. One number serves both
  // axes because the grid is square.
  const middle = start(7) + way / 2;
  const [first, last] = [0, maze.length - 1];
  // Row 10 is the hedge that closes the chamber in front, so it and the rows after it are painted
  // over the bench and the tree.
  return [
    walkway({ a: 0, b: 0, w, d }, flat(mix(colours.sand, palette.paperEdge, 0.3)), 3),
    hedges(0, 10),
    urn(first, first),
    urn(first, last),
    bench({ a: middle - 14, b: middle - 24 }, 'sunny', 26, colours.white),
    stand({ a: middle, b: middle }, leafyTree({ height: 66, seed: 4, tones: foliage.blossom })),
    hedges(10, maze.length),
    urn(last, first),
    roseArch(last, 7),
    urn(last, last),
  ].join('');
}

export const labyrinths: Record<string, MapPicture> = {
  map_build_item4: mapPicture({ width: 330, height: 230, footprint: [-152, 27, 0, 111, 152, 27, 0, -57] }, labyrinth),
};
