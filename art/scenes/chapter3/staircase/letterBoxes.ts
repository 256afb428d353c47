/*
 * Draws a case of numbered brass letter boxes and the low bench, both as blocks set in the
 * perspective of `house`. `block` is given one drawing function for each visible face, and each of
 * these fills the flat area it receives. The long face of both pieces is the `side`, because they
 * are deeper than they are wide. The case divides that face into a grid and lets each box draw
 * itself from its number.
 */
import { mix } from '../../../kit/colour';
import { lettering } from '../../../kit/lettering';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { type Area, box, fill, line, pen, times, wobblyBox } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { board, planks } from '../../lib/materials';
import { metal } from '../../lib/metal';
import { block } from '../../lib/perspective';
import { shadeRight, solid } from '../../lib/shading';
import { house } from './view';

/** Twenty brass letter boxes in a case of oak, and the bench under them. */
const oak = mix(palette.wood, palette.woodDark, 0.3);
const brass = mix(palette.goldDark, palette.gold, 0.35);

/**
 * The number is both the label and the seed, so renumbering a box also changes its letter, its
 * scribbled name and its shade of brass.
 */
function letterBox({ x, y, width, height }: Area, number: number): string {
  const chance = random(number);
  // About a third of the boxes hold a letter. It is painted after the slot and covers its upper
  // part, so that it seems to stick out.
  const letter = chance.chance(0.35)
    ? solid(fill(wobblyBox(x + 7, y - 1, width - 15, 6.4, chance, 0.8), chance.pick([palette.cream, '#dfe7ea', '#f0c9b8'])))
    : '';
  // Five small waves, each starting where the last one ended; they need the `M` in front of them
  // to have a place. Together they are 10.4 units long and begin 1.5 inside the name plate, so a
  // box narrower than about 32 units would let the writing run off it.
  const name = times(5, (index) => pen`q1.500 ${chance.between(-2.4, -1)} ${1.8 + (index % 2) * 0.7} 0`);
  // Number 27 is singled out with a brighter brass. The others are plain or slightly darker by an
  // even draw.
  return (
    solid(metal(box({ x, y, width, height }), number === 27 ? lighter(brass, 0.3) : chance.chance(0.5) ? brass : darker(brass, 0.1))) +
    line(box({ x: x + 2.5, y: y + 2.5, width: width - 5, height: height - 5 }), darker(brass, 0.4), 0.9, 0.7) +
    fill(box({ x: x + 5, y: y + 4, width: width - 10, height: 3.2 }), '#3a2430') +
    letter +
    lettering(String(number), { x: x + 9.5, y: y + height * 0.64, size: 8.6, colour: '#4a2618' }) +
    fill(box({ x: x + 16, y: y + height * 0.46, width: width - 20, height: 6.6 }), palette.cream) +
    line(pen`M${x + 17.5} ${y + height * 0.46 + 4.2}${name}`, palette.ink, 0.7, 0.8)
  );
}

function front({ x, y, width, height }: Area): string {
  const [columns, rows] = [5, 4];
  // The opening inside the frame: 7 units free on each side and at the bottom, 10 at the top,
  // where the lighter board of 8 units is laid last.
  const inner = { x: x + 7, y: y + 10, width: width - 14, height: height - 17 };
  const [wide, tall] = [inner.width / columns, inner.height / rows];
  // Boxes fill row by row and are numbered 11 to 30. Index 16 lands in column 1 of row 3, so the
  // bright number 27 is the second box of the bottom row. One unit taken off all round lets the
  // dark back show between them.
  return (
    solid(board({ x, y, width, height }, oak, random(2))) +
    fill(box(inner), darker(oak, 0.6)) +
    times(columns * rows, (index) =>
      letterBox(
        {
          x: inner.x + (index % columns) * wide + 1,
          y: inner.y + Math.floor(index / columns) * tall + 1,
          width: wide - 2,
          height: tall - 2,
        },
        11 + index,
      ),
    ) +
    solid(board({ x, y, width, height: 8 }, lighter(oak, 0.15), random(3)))
  );
}

export const letterBoxes = () =>
  block(
    house,
    { x: 0, y: 98, z: 450, width: 26, height: 98, depth: 185 },
    {
      side: front,
      front: (area) => planks({ ...area, colour: oak, count: 1, seed: 5 }),
      top: (area) => planks({ ...area, colour: lighter(oak, 0.2), count: 2, seed: 6 }),
    },
  );

/**
 * Serves both upright faces of the bench. The gloom underneath comes first, then a leg at either
 * end, and the seat board last, so that it covers the tops of the legs.
 */
const legs = (area: Area) =>
  fill(box({ ...area, y: area.y + 7, height: area.height - 7 }), '#3c3150', 0.55) +
  solid(
    [area.x, area.x + area.width - 9].map((x) => board({ x, y: area.y + 4, width: 9, height: area.height - 4 }, oak, random(4))).join('') +
      board({ ...area, height: 9 }, lighter(oak, 0.1), random(4)),
  );

/** A low bench; parcels are left on it. */
export const parcelBench = () =>
  block(
    house,
    { x: 0, z: 440, width: 42, height: 46, depth: 200 },
    {
      side: legs,
      front: legs,
      // The shade lies on a strip ten units wide at the start of the seat, over the planks.
      top: (area) => planks({ ...area, colour: lighter(oak, 0.25), count: 3, seed: 8 }) + shadeRight({ ...area, width: 10 }, 0.4),
    },
  );
