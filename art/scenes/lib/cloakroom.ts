/*
 * Draws what stands and hangs in an entrance: a coat stand, parcels, a lamp and cleaning tools,
 * each as finished SVG. The functions work independently and stack their layers from back to
 * front. The standing pieces are measured upwards from the floor, the lamp downwards from the
 * ceiling. Parcels and sticks take their unevenness from a seeded generator.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, fill, line, oval, pen, times, wobblyBox } from './brush';
import { darker, lighter } from './colour';
import { board } from './materials';
import { metal } from './metal';
import { blend, solid } from './shading';

/** Coats, brooms and parcels: what stands and hangs about where people come and go. */
/** A bentwood stand with hooks; x is its pole, y the floor. */
export function coatStand({
  x,
  y,
  height,
  colour = palette.woodDark,
  coats = '',
}: {
  x: number;
  y: number;
  height: number;
  colour?: string;
  /**
   * Finished SVG in the coordinates of the scene; it is added last and so hangs in front of pole
   * and hooks.
   */
  coats?: string;
}): string {
  const top = y - height;
  // Each side gets a long arm that ends 25 out and 12 below the top, and a short one 13 out and 2
  // below it.
  const arms = [-1, 1]
    .map(
      (side) =>
        pen`M${x} ${top + 34}C${x + side * 8} ${top + 26} ${x + side * 22} ${top + 30} ${x + side * 25} ${top + 12}` +
        pen`M${x} ${top + 22}C${x + side * 5} ${top + 16} ${x + side * 12} ${top + 14} ${x + side * 13} ${top + 2}`,
    )
    .join('');
  // The feet leave the pole 34 above the floor. The pole itself ends at 28, so it covers the
  // joint.
  const feet = [-1, -0.35, 0.35, 1]
    .map((side) => pen`M${x} ${y - 34}C${x + side * 6} ${y - 14} ${x + side * 18} ${y - 20} ${x + side * 26} ${y - Math.abs(side) * 2}`)
    .join('');
  return (
    solid(line(feet, colour, 5)) +
    solid(
      metal(box({ x: x - 3.5, y: top + 6, width: 7, height: height - 34 }), colour, 'right') +
        fill(oval(x, top + 4, 11), lighter(colour, 0.2)),
    ) +
    solid(line(arms, colour, 4.4) + line(arms, lighter(colour, 0.35), 1.2, 0.6)) +
    coats
  );
}

/** Parcels in brown paper and string, piled up; y is the floor. */
export function parcels({
  x,
  y,
  width,
  height,
  colours = [palette.woodLight, palette.paperEdge, mix(palette.woodLight, palette.cream, 0.4)],
  seed = 1,
}: Area & { colours?: readonly string[]; seed?: number }): string {
  const chance = random(seed);
  // Draws one parcel from its lower left corner. The number of random draws depends on the width,
  // as only parcels wider than 30 get a label; crossing that limit also alters the parcels drawn
  // afterwards.
  const parcel = (left: number, foot: number, wide: number, tall: number) => {
    const tone = chance.pick(colours);
    const area = { x: left, y: foot - tall, width: wide, height: tall };
    const knotX = left + wide * chance.between(0.3, 0.6);
    const knotY = area.y + tall * chance.between(0.35, 0.6);
    // One string, painted twice: a broad dark line first, then a thin light one on top, which
    // leaves a dark rim.
    const string = pen`M${knotX} ${area.y}V${foot}M${left} ${knotY}H${left + wide}`;
    return solid(
      blend(wobblyBox(area.x, area.y, wide, tall, chance, 0.9), lighter(tone, 0.2), darker(tone, 0.2)) +
        fill(pen`M${left} ${area.y}h${wide}l-6 5h${12 - wide}Z`, lighter(tone, 0.35), 0.8) +
        line(string, darker(tone, 0.5), 2.2) +
        line(string, palette.cream, 0.9, 0.8) +
        line(pen`M${knotX} ${knotY}q-8 -7 -7 1q3 3 7 -1q8 -7 7 1q-3 3 -7 -1`, palette.ruby, 1.5) +
        (wide > 30
          ? fill(wobblyBox(left + wide * 0.68, area.y + tall * 0.16, wide * 0.2, Math.min(11, tall * 0.3), chance, 0.4), palette.ruby)
          : ''),
    );
  };
  // Height of the lower left parcel, on whose level the upper one stands. At height 100 and a draw
  // of 0.55 the upper one reaches from 55 to 85, so the pile stays below the given height.
  const lower = height * chance.between(0.5, 0.6);
  const split = width * chance.between(0.46, 0.58);
  return (
    parcel(x + width * 0.1, y - lower, width * 0.5, height * 0.3) +
    parcel(x, y, split, lower) +
    parcel(x + split + 1, y, width - split - 1, lower * chance.between(0.7, 0.95))
  );
}

/** A lamp of milk glass that hangs from the ceiling. */
export function globeLamp({ x, y, drop, size = 34 }: { x: number; y: number; drop: number; size?: number }): string {
  // The middle of the globe, not its lower edge, hangs at drop. The rod ends at the top of the
  // glass: with drop 80 and size 34 it is 63 long. drop has to be more than half the size.
  const middle = y + drop;
  return (
    solid(
      metal(box({ x: x - 1.6, y, width: 3.2, height: drop - size * 0.5 }), palette.goldDark, 'right') +
        metal(oval(x, y + 2, size * 0.6, 8)),
    ) +
    clipped(
      oval(x, middle, size),
      blend(oval(x, middle, size), '#fffdf0', '#ffe2a0') +
        line(pen`M${x - size / 2} ${middle + size * 0.1}h${size}`, palette.gold, 1.4, 0.6),
    ) +
    solid(
      metal(pen`M${x - size * 0.26} ${middle - size * 0.52}h${size * 0.52}v${size * 0.12}h${-size * 0.52}Z`) +
        fill(oval(x, middle + size * 0.53, 5), palette.goldDark),
    )
  );
}

/** A mop, a broom or a feather duster on its stick, leaning; x and y are its foot. */
export function cleaningStick({
  x,
  y,
  height,
  turn = 0,
  kind = 'broom',
}: {
  x: number;
  y: number;
  height: number;
  /**
   * In degrees; positive values tip the stick to the right.
   */
  turn?: number;
  kind?: 'broom' | 'mop';
}): string {
  const chance = random(x + height);
  // Drawn upwards from a foot at (0, 0), so that the turn at the end pivots there. The stick stops
  // 22 above the foot and the head begins at 34, which hides its end. The head keeps its size
  // whatever the height.
  const stick = board({ x: -2.5, y: -height, width: 5, height: height - 22 }, palette.woodLight, chance);
  const head =
    kind === 'broom'
      ? fill('M-7 -34H7L16 0H-16Z', palette.gold) +
        line(
          times(10, (index) => pen`M${-6 + index * 1.3} -30L${-14 + index * 3.1} -1`),
          darker(palette.goldDark, 0.2),
          1.1,
        ) +
        line('M-8 -28H8M-9 -23H9', palette.ruby, 2.4)
      : fill('M-8 -34H8V-26H-8Z', palette.tealDark) +
        times(16, (index) =>
          line(
            pen`M${-6 + index * 0.8} -27C${-16 + index * 2.1} -18 ${-22 + index * 2.9} -10 ${-19 + index * 2.5} ${chance.between(-3, 2)}`,
            index % 2 ? palette.cream : darker(palette.cream, 0.16),
            3.4,
          ),
        );
  return `<g transform="translate(${x} ${y}) rotate(${turn})">${solid(stick + head)}</g>`;
}
