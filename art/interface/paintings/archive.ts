/*
 * Paints a library hall by night, 1024 by 576, as a string of SVG. The function readingRoom first
 * joins the furniture from the back wall to the dust in the air, then builds a separate layer of
 * light, and lit combines the two. The shelves are filled through a callback: files takes a seed
 * and returns the function that bookcase receives as its contents. Positions are fixed numbers
 * that depend on each other, so moving a lamp or the window means moving its light or the gap
 * between the cases too.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { shaft } from '../../scenes/lib/beams';
import { chandelier } from '../../scenes/lib/boardroom';
import { type Area, box, fill, line, oval, pen, times } from '../../scenes/lib/brush';
import { bookPile, books, boxes } from '../../scenes/lib/clutter';
import { lighter } from '../../scenes/lib/colour';
import { cardCabinet, paperStack } from '../../scenes/lib/cubicle';
import { table } from '../../scenes/lib/furniture';
import { bookcase } from '../../scenes/lib/interior';
import { bankersLamp } from '../../scenes/lib/metal';
import { floorboards } from '../../scenes/lib/room';
import { softShadow, solid } from '../../scenes/lib/shading';
import { libraryLadder, nightTown } from '../../scenes/lib/study';
import { lit, shine } from './lit';
import type { Painting } from './painting';

const size = { x: 0, y: 0, width: 1024, height: 576 };

/** Boxes of papers and long rows of files, no two shelves alike. */
const files = (seed: number) => (area: Area, index: number) => {
  // The y is the lower edge of the shelf's area, as the row stands on the board; 16% of the height
  // stays free above it.
  const row = { x: area.x + 2, y: area.y + area.height, width: area.width - 4, height: area.height * 0.84 };
  // The halves take 48% each, and the second starts at 52%. On a row 100 wide they fill 0 to 48
  // and 52 to 100, with a gap of 4 between books and boxes.
  const half = { ...row, width: row.width * 0.48 };
  const other = { ...half, x: row.x + row.width * 0.52 };
  // Gives each shelf a number of its own while index stays below 10: seed 3 with index 1 makes 31.
  const at = seed * 10 + index;
  // All three fillings are built and one is picked. Adding the seed shifts the pattern from case
  // to case: seed 3, index 1 gives 4 % 3 = 1, boxes on the left and books on the right.
  return [
    books({ ...row, seed: at }),
    boxes({ ...half, seed: at }) + books({ ...other, seed: at }),
    books({ ...half, seed: at }) + boxes({ ...other, seed: at }),
  ][(index + seed) % 3]!;
};

/** A tall window with a round top, the town's lights behind it. */
function archedWindow(x: number, y: number, width: number, height: number): string {
  // The sides are straight up to y plus half the width, and a half circle closes the top, so the
  // height must be at least half the width. For the window at y 36 and 164 wide the curve begins
  // at y 118.
  const way = pen`M${x} ${y + height}V${y + width / 2}A${width / 2} ${width / 2} 0 0 1 ${x + width} ${y + width / 2}V${y + height}Z`;
  const middle = x + width / 2;
  const bars = pen`M${middle} ${y}V${y + height}M${x} ${y + width / 2}h${width}M${x} ${y + height * 0.6}h${width}M${x} ${y + height * 0.8}h${width}`;
  const frame = lighter(palette.wood, 0.1);
  // The town is clipped to the window's shape. The bars are not, so the wide frame has to come
  // last to cover their ends.
  return clipped(way, nightTown({ x, y, width, height })) + line(bars, frame, 5) + solid(line(way, frame, 12));
}

function readingRoom(): string {
  // The gallery floor hides the seam between the two rows of cases: the upper ones end at y 240,
  // the lower ones begin at 252, and the floor covers 236 to 252.
  const gallery = { y: 236, height: 16 };
  const balusters = times(64, (at) => box({ x: 8 + at * 16, y: 196, width: 4, height: 42 }));
  // The cases stand 204 apart, and place 2 is skipped in both rows: it would span x 418 to 606,
  // where the window stands from 430 to 594. The dust at the end needs no random numbers, since
  // the remainders scatter it: speck 4 lands at x 380 + 268 % 260 = 388.
  const scenery =
    fill(box(size), mix(palette.woodDark, palette.night, 0.3)) +
    [0, 1, 3, 4].map((at) => bookcase({ x: 10 + at * 204, y: 14, width: 188, height: 226, shelves: 4, contents: files(at) })).join('') +
    [0, 1, 3, 4]
      .map((at) => bookcase({ x: 10 + at * 204, y: 252, width: 188, height: 216, shelves: 4, contents: files(at + 5) }))
      .join('') +
    archedWindow(430, 36, 164, 400) +
    solid(
      fill(box({ x: 0, ...gallery, width: 1024 }), palette.wood) +
        fill(box({ x: 0, y: 190, width: 1024, height: 8 }), palette.woodLight) +
        fill(balusters, palette.goldDark),
    ) +
    floorboards({ x: 0, y: 464, width: 1024, height: 112, colour: palette.wood }) +
    libraryLadder({ x: 648, y: 254, width: 44, height: 240 }) +
    softShadow(110, 520, 220, 18) +
    cardCabinet({ x: 20, y: 376, width: 170, height: 146, columns: 4, rows: 5, open: [6] }) +
    bookPile({ x: 50, y: 378, width: 54, count: 4, seed: 4 }) +
    softShadow(520, 552, 520, 24) +
    table({ x: 270, y: 440, width: 470, height: 120, depth: 28 }) +
    bankersLamp({ x: 350, y: 456, size: 84 }) +
    bankersLamp({ x: 660, y: 456, size: 84 }) +
    paperStack({ x: 410, y: 462, width: 60, count: 8, seed: 2 }) +
    boxes({ x: 500, y: 464, width: 96, height: 58, seed: 6 }) +
    bookPile({ x: 596, y: 462, width: 48, count: 3, seed: 8 }) +
    chandelier({ x: 512, y: 0, width: 210, drop: 96 }) +
    shaft([450, 120, 120], [330, 560, 300], '#a9b4ff', 0.1) +
    fill(
      times(40, (at) => oval(380 + ((at * 67) % 260), 150 + ((at * 43) % 300), 1.6 + (at % 3))),
      '#ffe9b0',
      0.5,
    );
  // One flat tone lies over the whole picture; on it come warm pools by the two lamps and the
  // chandelier, then violet ones in three corners.
  const light =
    fill(box(size), '#6f6884') +
    shine(size, 350, 430, 210, '#ffcf80', 0.5) +
    shine(size, 670, 430, 210, '#ffcf80', 0.5) +
    shine(size, 512, 110, 240, '#ffcf80', 0.45) +
    shine(size, 0, 0, 420, '#2c1c48', 0.5) +
    shine(size, 1024, 0, 420, '#2c1c48', 0.5) +
    shine(size, 1024, 576, 300, '#2c1c48', 0.5);
  return lit(size, scenery, light);
}

/** The archive of an old library at night: every secret ends up here. */
export const libraryArchive: Painting = { width: size.width, height: size.height, draw: readingRoom };
