/*
 * Paints surfaces of wood, brick, tile and stone as SVG strings. Most start from a dark ground and
 * lay lighter pieces on it with small gaps, so that the ground shows as joint or mortar. Planks
 * are made of single boards, which in turn draw their own grain. The generator is passed down
 * through these calls, so pieces differ from each other while the sequence of draws fixes the
 * whole picture.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { type Area, box, dab, fill, line, oval, pen, placed, smooth, times, wobblyBox } from './brush';
import { darker, lighter, shadowTone, tones } from './colour';
import { blend } from './shading';

interface Surface extends Area {
  /**
   * Base colour; the single pieces vary around it.
   */
  colour?: string;
  /**
   * Starts the generator that a surface shares among all its pieces.
   */
  seed?: number;
}

/** Slightly wavy lines along a board. */
function grainLines({ x, y, width, height }: Area, upright: boolean, random: Random): string {
  // Swaps the axes, so that the same arithmetic serves upright and lying boards; the helper below
  // turns the result back into x and y.
  const [long, across] = upright ? [height, width] : [width, height];
  const count = Math.max(2, Math.round(across / 4));
  return times(count, () => {
    const side = random.between(0.08, 0.92) * across;
    const start = random.between(0, 0.6) * long;
    const length = random.between(0.2, 0.6) * long;
    const wave = random.between(-1.4, 1.4);
    // Start and length can add up to 1.2 times the board, so the end is held at 98%: on a board of
    // 100, a start at 55 with length 60 stops at 98.
    const end = Math.min(long * 0.98, start + length);
    const at = (along: number, off: number) => (upright ? pen`${x + side + off} ${y + along}` : pen`${x + along} ${y + side + off}`);
    // The middle is pushed aside by the full wave and the end by a third of it, which gives a
    // slight bow.
    return `M${at(start, 0)}Q${at((start + end) / 2, wave)} ${at(end, wave / 3)}`;
  });
}

/** One wooden board with grain, a lit edge and now and then a knot. */
export function board(area: Area, colour: string, random: Random): string {
  const { x, y, width, height } = area;
  // A square board counts as lying.
  const upright = height > width;
  const tone = random.chance(0.5) ? lighter(colour, random.between(0, 0.16)) : darker(colour, random.between(0, 0.16));
  const litEdge = upright ? `M${x + 0.8} ${y + 1}V${y + height - 1}` : `M${x + 1} ${y + 0.8}H${x + width - 1}`;
  // The knot's place is drawn even when no knot follows, so the draws before the grain do not
  // depend on that chance.
  const knotX = x + width * random.between(0.3, 0.7);
  const knotY = y + height * random.between(0.2, 0.8);
  const knot = random.chance(0.25)
    ? fill(oval(knotX, knotY, (upright ? 1.6 : 3) * 2, (upright ? 3 : 1.6) * 2), darker(tone, 0.4), 0.6)
    : '';
  return (
    blend(wobblyBox(x, y, width, height, random, 0.5), lighter(tone, 0.14), darker(tone, 0.14), upright ? 'right' : 'down') +
    line(grainLines(area, upright, random), darker(tone, 0.45), 0.8, 0.4) +
    line(grainLines(area, upright, random), lighter(tone, 0.4), 0.8, 0.35) +
    line(litEdge, lighter(tone, 0.5), 0.9, 0.6) +
    knot
  );
}

/** Boards side by side: a floor, a shed wall, a table top. */
export function planks({
  x,
  y,
  width,
  height,
  colour = palette.wood,
  seed = 1,
  count = 6,
  upright = true,
}: Surface & { count?: number; upright?: boolean }): string {
  const chance = random(seed);
  // The boards share the space evenly, less 0.6 on each side: a width of 180 with 6 boards gives
  // steps of 30 and boards of 28.8. A step must stay above 1.2.
  const step = (upright ? width : height) / count;
  const boards = Array.from({ length: count }, (_, index) =>
    board(
      upright ? { x: x + index * step + 0.6, y, width: step - 1.2, height } : { x, y: y + index * step + 0.6, width, height: step - 1.2 },
      colour,
      chance,
    ),
  );
  return fill(box({ x, y, width, height }), darker(colour, 0.6)) + boards.join('');
}

/** Painted boards that overlap like those of a country house, each with its own shadow line. */
export function siding({ x, y, width, height, colour = palette.cream, seed = 1, step = 13 }: Surface & { step?: number }): string {
  const chance = random(seed);
  const count = Math.ceil(height / step);
  const boards = Array.from({ length: count }, (_, index) => {
    const top = y + index * step;
    // Cuts the last board at the lower edge: height 30 with step 13 gives boards of 13, 13 and 4.
    const visible = Math.min(step, y + height - top);
    return (
      blend(pen`M${x} ${top}h${width}v${visible}h${-width}Z`, lighter(colour, 0.2), darker(colour, 0.1)) +
      line(pen`M${x} ${top + 0.7}q${width / 2} ${chance.between(-0.8, 0.8)} ${width} 0`, darker(colour, 0.42), 1.5, 0.75)
    );
  });
  // One faint smear for every 900 square units, so large walls look as worn as small ones.
  const wear = Array.from({ length: Math.round((width * height) / 900) }, () =>
    dab(x + chance.between(0, width), y + chance.between(0, height), chance.between(8, 26), chance.between(-0.06, 0.06), 0.09),
  );
  return boards.join('') + fill(wear.join(''), darker(colour, 0.3), 0.28);
}

/** Rows of rounded roof tiles, seen from the front. */
export function roofTiles({ x, y, width, height, colour = palette.ruby, seed = 1, tile = 17 }: Surface & { tile?: number }): string {
  const chance = random(seed);
  // Rounding up squeezes the rows to fit: tiles of 17 ask for 12.24 a row, so a height of 60 gets
  // 5 rows of 12.
  const rows = Math.ceil(height / (tile * 0.72));
  const rowStep = height / rows;
  let drawing = fill(box({ x, y, width, height }), darker(colour, 0.55));
  for (let row = 0; row < rows; row += 1) {
    const top = y + row * rowStep;
    const shift = row % 2 ? tile / 2 : 0;
    // Odd rows begin half a tile further left, and the limits below trim both ends to the roof.
    for (let left = x - shift; left < x + width; left += tile) {
      const from = Math.max(x, left) + 0.5;
      const to = Math.min(x + width, left + tile) - 0.5;
      // Slivers under 2 are left as dark ground; they are skipped before a tone is picked and so
      // use up no draw.
      if (to - from < 2) continue;
      const tone = chance.pick(tones(colour, 6, 0.2));
      // Tips reach 0.13 of a row too far. The next row is painted over them, but the last row
      // hangs below the area by that much.
      const [waist, tip] = [top + rowStep * 0.75, top + rowStep * 1.13];
      const shape = pen`M${from} ${top}H${to}V${waist}Q${to} ${tip} ${(from + to) / 2} ${tip}Q${from} ${tip} ${from} ${waist}Z`;
      drawing += fill(shape, tone) + line(pen`M${from + 1.2} ${top + 3}V${top + rowStep * 0.8}`, lighter(tone, 0.5), 1.1, 0.5);
    }
    // Comes after the row's tiles, to lay the shadow of the row above on their upper ends.
    drawing += fill(pen`M${x} ${top}h${width}v${rowStep * 0.26}h${-width}Z`, shadowTone, 0.28);
  }
  return drawing;
}

/** Bricks or cut stones in mortar. */
export function bricks({
  x,
  y,
  width,
  height,
  colour = mix(palette.ruby, palette.wood, 0.6),
  seed = 1,
  brick = 24,
  course = 11,
}: Surface & { brick?: number; course?: number }): string {
  const chance = random(seed);
  // Rows stretch or shrink to fill the height: 100 at a course of 11 gives 9 rows of about 11.1.
  const rows = Math.round(height / course);
  const rowHeight = height / rows;
  let drawing = fill(box({ x, y, width, height }), darker(mix(colour, palette.stone, 0.5), 0.35));
  for (let row = 0; row < rows; row += 1) {
    const top = y + row * rowHeight;
    for (let left = x - (row % 2 ? brick / 2 : 0); left < x + width; left += brick) {
      // Trims the brick to the wall and keeps 0.8 free at each end, so that neighbours leave 1.6
      // of mortar.
      const from = Math.max(x, left) + 0.8;
      const to = Math.min(x + width, left + brick) - 0.8;
      if (to - from < 3) continue;
      const tone = chance.pick(tones(colour, 7, 0.24));
      drawing +=
        fill(wobblyBox(from, top + 0.8, to - from, rowHeight - 1.6, chance, 0.6), tone) +
        line(pen`M${from + 1} ${top + 1.6}H${to - 1}`, lighter(tone, 0.5), 1, 0.5) +
        line(pen`M${from + 1} ${top + rowHeight - 1.6}H${to - 1}`, darker(tone, 0.5), 1, 0.4);
    }
  }
  return drawing;
}

/** A field stone for a wall, a hearth or a path; squareness 0 is round, 1 a rough slab. */
export function stone(x: number, y: number, width: number, height: number, colour: string, chance: Random, squareness = 0): string {
  // Here x and y are the centre of the stone, not its upper left corner.
  const tone = chance.pick(tones(colour, 7, 0.22));
  const outline = smooth(
    Array.from({ length: 16 }, (_, corner) => {
      const angle = (corner / 16) * Math.PI * 2;
      // Zero along the axes and about 0.41 on the diagonals, just what it takes to stretch a
      // circle to the corners of its square. Squareness scales this, and a wobble of up to 5%
      // roughens the outline, which may therefore slightly exceed the given size.
      const towardsCorner = 1 / Math.max(Math.abs(Math.cos(angle)), Math.abs(Math.sin(angle))) - 1;
      const reach = (1 + squareness * towardsCorner) * (1 + chance.between(-0.05, 0.05));
      return [x + Math.cos(angle) * (width / 2) * reach, y + Math.sin(angle) * (height / 2) * reach] as const;
    }),
  );
  const speckles = Array.from({ length: Math.round(width / 5) }, () =>
    dab(
      x + chance.between(-0.35, 0.35) * width,
      y + chance.between(-0.3, 0.3) * height,
      chance.between(2, 6),
      chance.between(-0.5, 0.5),
      0.3,
    ),
  );
  return (
    placed(fill(outline, darker(tone, 0.65), 0.6), 1, 2) +
    blend(outline, lighter(tone, 0.3), darker(tone, 0.22)) +
    line(outline, lighter(tone, 0.35), 0.8, 0.5) +
    fill(speckles.join(''), darker(tone, 0.4), 0.35)
  );
}
