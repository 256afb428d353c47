/*
 * Builds shelf fillers and small piles as strings of SVG markup. The shelf functions walk from the
 * left edge to the right, give each item a random size and colour, and cut the last one to the
 * space that remains. Piles and blocks are laid out from a starting point instead. One generator
 * is made per call and handed down to the helpers, so the order of the random draws decides the
 * picture: an added or moved draw changes everything after it.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { fill, line, pen, placed, short, wobblyBox } from './brush';
import { darker, lighter } from './colour';
import { blend, solid } from './shading';

/** Things that fill shelves and belong to the painting; nobody has to find them. All stand on the line y. */
interface Row {
  x: number;
  y: number;
  width: number;
  /**
   * An upper limit, not a fixed size: items take a random share of it, for example 0.55 to 1 for
   * vessels and 0.6 to 1 for boxes.
   */
  height: number;
  colours?: readonly string[];
  seed?: number;
}

/** Half outlines of turned vessels, from the foot up: [share of the half width, share of the height]. */
const profiles = {
  jar: [
    [0.8, 0],
    [0.95, 0.1],
    [0.95, 0.7],
    [0.7, 0.82],
    [0.72, 1],
  ],
  bottle: [
    [0.7, 0],
    [0.8, 0.08],
    [0.8, 0.55],
    [0.3, 0.72],
    [0.28, 1],
  ],
  vase: [
    [0.45, 0],
    [0.5, 0.06],
    [1, 0.45],
    [0.8, 0.72],
    [0.38, 0.86],
    [0.62, 1],
  ],
  urn: [
    [0.4, 0],
    [0.35, 0.08],
    [1, 0.55],
    [0.9, 0.8],
    [0.5, 0.9],
    [0.7, 1],
  ],
  tin: [
    [0.95, 0],
    [0.95, 0.88],
    [1, 0.9],
    [1, 1],
  ],
} as const;
/**
 * The names come from the table, so a new entry there is at once allowed as a kind. Its points
 * must run from foot to rim, because the outline takes the first as the base and the last as the
 * top.
 */
export type Profile = keyof typeof profiles;

/** A vessel made on the wheel or blown of glass. */
export function vessel({
  x,
  y,
  width,
  height,
  profile = 'vase',
  colour = palette.teal,
  band,
}: {
  /**
   * The middle of the vessel, not its left edge as in a row.
   */
  x: number;
  y: number;
  width: number;
  height: number;
  profile?: Profile;
  colour?: string;
  band?: string;
}): string {
  // SVG's y grows downwards, so heights are subtracted. A vase 40 wide and 60 high at y = 100 has
  // its widest point [1, 0.45] at 20 from the middle and at level 73.
  const points = profiles[profile].map(([side, up]) => [(side * width) / 2, y - up * height] as const);
  // Each profile point only pulls the curve, which ends halfway to the next point. Neighbouring
  // pieces therefore meet without a corner. The sign chooses the left (-1) or right (1) side.
  const curve = (list: readonly (readonly [number, number])[], sign: number) =>
    list
      .map(([side, level], index) => {
        // The last point is its own neighbour, so the halfway point falls on it and the side ends
        // exactly at the rim or foot.
        const [nextSide, nextLevel] = list[Math.min(index + 1, list.length - 1)]!;
        return pen`Q${x + sign * side} ${level} ${x + (sign * (side + nextSide)) / 2} ${(level + nextLevel) / 2}`;
      })
      .join('');
  const [footSide] = points[0]!;
  // Goes up the left side, across the rim and down the right. The list is copied before it is
  // reversed, as reverse would turn the original round in place.
  const outline = pen`M${x - footSide} ${y}${curve(points, -1)}H${x + points.at(-1)![0]}${curve([...points].reverse(), 1)}L${x + footSide} ${y}Z`;
  const stripe = band
    ? fill(pen`M${x - width * 0.4} ${y - height * 0.52}h${width * 0.8}v${height * 0.2}h${-width * 0.8}Z`, band, 0.85)
    : '';
  return (
    solid(blend(outline, lighter(colour, 0.35), darker(colour, 0.35), 'right') + stripe) +
    line(pen`M${x - width * 0.24} ${y - height * 0.55}v${height * 0.3}`, '#fff8e8', Math.max(1, width * 0.09), 0.5)
  );
}

/** Jars, bottles and tins of different sizes side by side. */
export function vessels({
  x,
  y,
  width,
  height,
  colours = [palette.teal, palette.stone, palette.woodLight, palette.goldDark],
  seed = 1,
  kinds = ['jar', 'bottle', 'tin', 'vase'],
}: Row & { kinds?: readonly Profile[] }): string {
  const chance = random(seed);
  let drawing = '';
  // A remainder of 8 or less stays empty rather than holding a sliver. A row no wider than that
  // gives an empty string.
  for (let left = x; left < x + width - 8; ) {
    const profile = chance.pick(kinds);
    const tall = height * chance.between(0.55, 1);
    // Width follows height, so proportions hold: 40 high gives a bottle 16.8 wide, other kinds
    // 28.8. With only 20 left, the latter shrinks to 20.
    const wide = Math.min(tall * (profile === 'bottle' ? 0.42 : 0.72), x + width - left);
    const colour = chance.pick(colours);
    drawing += vessel({
      x: left + wide / 2,
      y,
      width: wide,
      height: tall,
      profile,
      colour,
      band: chance.chance(0.4) ? mix(colour, palette.cream, 0.7) : undefined,
    });
    left += wide + chance.between(1, 5);
  }
  return drawing;
}

/** The back of one book with its bands and title. */
function book(x: number, y: number, width: number, height: number, colour: string, chance: Random): string {
  const gold = chance.pick([palette.gold, palette.goldLight, palette.cream]);
  const bands = [0.12, 0.17, 0.84].map((share) => pen`M${x + 1} ${y - height * share}h${width - 2}`).join('');
  const title = chance.chance(0.6)
    ? fill(wobblyBox(x + width * 0.25, y - height * 0.72, width * 0.5, height * 0.32, chance, 0.3), gold, 0.75)
    : '';
  return (
    blend(wobblyBox(x, y - height, width, height, chance, 0.5), lighter(colour, 0.22), darker(colour, 0.25), 'right') +
    line(bands, gold, 1, 0.8) +
    title +
    line(pen`M${x + width} ${y - height}V${y}`, darker(colour, 0.65), 0.9, 0.8)
  );
}

/** A row of books, some leaning, some lying in a pile. */
export function books({
  x,
  y,
  width,
  height,
  colours = [palette.rubyDark, palette.tealDark, palette.wood, palette.goldDark, palette.leafDark, '#5b4a78', palette.paperEdge],
  seed = 1,
}: Row): string {
  const chance = random(seed);
  let drawing = '';
  for (let left = x; left < x + width - 5; ) {
    const room = x + width - left;
    // Lying books are at most 0.9 of the height long, so they need this much room. The draw
    // happens only when the room is there.
    if (room > height * 0.95 && chance.chance(0.12)) {
      const long = height * chance.between(0.75, 0.9);
      for (let level = 0, top = y; level < 4; level += 1) {
        const thick = chance.between(5, 8);
        const shift = chance.between(0, 5);
        // The book is drawn left of the origin and turned a quarter, which lays it to the right on
        // the line top. Taking the shift off its length keeps the right ends flush.
        drawing += placed(book(-thick, 0, thick, long - shift, chance.pick(colours), chance), left + shift, top, 90);
        top -= thick;
      }
      left += long + 2;
      continue;
    }
    const thick = Math.min(chance.between(5.5, 11), room);
    const tall = height * chance.between(0.68, 0.98);
    const one = book(left, y, thick, tall, chance.pick(colours), chance);
    const leans = chance.chance(0.1) && room > thick + 12;
    // Leans to the right about the right corner of its foot.
    drawing += leans ? `<g transform="rotate(9 ${short(left + thick)} ${y}) translate(3 0)">${one}</g>` : one;
    // The sine of 9 degrees is about 0.156, so a leaning top reaches that share of its height
    // further right. A book 40 high moves the next one on by 6.4 besides its thickness.
    left += thick + (leans ? tall * 0.16 : 0.3);
  }
  return solid(drawing);
}

/** Cardboard boxes, parcels or files. */
export function boxes({ x, y, width, height, colours = [palette.paperEdge, palette.woodLight, palette.stone], seed = 1 }: Row): string {
  const chance = random(seed);
  let drawing = '';
  for (let left = x; left < x + width - 12; ) {
    const wide = Math.min(height * chance.between(0.8, 1.4), x + width - left);
    const tall = height * chance.between(0.6, 1);
    const colour = chance.pick(colours);
    drawing += solid(
      blend(wobblyBox(left, y - tall, wide, tall, chance, 0.7), lighter(colour, 0.18), darker(colour, 0.22)) +
        fill(pen`M${left} ${y - tall}h${wide}v${tall * 0.2}h${-wide}Z`, lighter(colour, 0.2)) +
        fill(wobblyBox(left + wide * 0.3, y - tall * 0.6, wide * 0.4, tall * 0.28, chance, 0.4), palette.cream, 0.8),
    );
    left += wide + chance.between(1, 4);
  }
  return drawing;
}

/** Books lying on each other; y is the table under them. */
export function bookPile({
  x,
  y,
  width,
  count = 4,
  colours = [palette.rubyDark, palette.tealDark, palette.goldDark, '#5b4a78'],
  seed = 1,
}: {
  x: number;
  y: number;
  width: number;
  count?: number;
  colours?: readonly string[];
  seed?: number;
}): string {
  const chance = random(seed);
  let top = y;
  let pile = '';
  for (let index = 0; index < count; index += 1) {
    const [thick, long, shift] = [chance.between(6, 10), width * chance.between(0.8, 1), chance.between(0, width * 0.14)];
    top -= thick;
    // Adding the thickness back gives the line this book lies on. From y = 200, a book 8 thick is
    // placed at 200 and fills 192 to 200, and the next one lies on 192.
    pile += placed(book(-thick, 0, thick, long, chance.pick(colours), chance), x + shift, top + thick, 90);
  }
  return solid(pile);
}

/** Wooden building blocks, as a child leaves them; y is the floor. */
export function toyBlocks({
  x,
  y,
  size = 13,
  colours = [palette.ruby, palette.gold, palette.teal, palette.leaf],
  seed = 1,
}: {
  x: number;
  y: number;
  size?: number;
  colours?: readonly string[];
  seed?: number;
}): string {
  const chance = random(seed);
  const block = (left: number, foot: number, turn: number) => {
    const colour = chance.pick(colours);
    // How far the top and side faces recede, up and to the right.
    const lift = size * 0.3;
    const front =
      fill(wobblyBox(0, -size, size, size, chance, 0.4), colour) +
      fill(wobblyBox(size * 0.28, -size * 0.72, size * 0.44, size * 0.44, chance, 0.3), lighter(colour, 0.55), 0.8);
    const top = fill(`M0 ${-size}l${lift} ${-lift}h${size}l${-lift} ${lift}Z`, lighter(colour, 0.35));
    const side = fill(`M${size} ${-size}l${lift} ${-lift}v${size}l${-lift} ${lift}Z`, darker(colour, 0.3));
    return placed(front + top + side, left, foot, turn);
  };
  // The third block bridges the first two, which start 1.3 sizes apart. Later blocks are painted
  // over earlier ones.
  return solid(
    block(x, y, 0) +
      block(x + size * 1.3, y + 2, 0) +
      block(x + size * 0.6, y - size, 0) +
      block(x + size * 3, y + 3, 14) +
      block(x - size * 1.9, y + 4, -10),
  );
}
