/*
 * Gives the costumes a common set of sewing pieces, each returning either a finished drawing or a
 * bare path. The folds from falling are such a path, fit to be passed to cloth, which shades them
 * and cuts them to the garment.
 */
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, solid } from '../../lib/shading';

/** Cloth, folds, frills and bows: what every costume is sewn of. */
export const lace = '#f7ecdc';

export const hanger = line('M0 10V3C0 -6 9 -5 8 -11C7 -16 -1 -16 -3 -11', '#8d8794', 2.2) + line('M-24 17Q0 4 24 17', palette.woodLight, 4);

/**
 * Each fold is stroked twice, a broad dark line with a thin light one on top, which makes a crease
 * with a lit ridge. The clip lets folds run past the outline without showing.
 */
export const cloth = (path: string, colour: string, folds = '') =>
  solid(
    blend(path, lighter(colour, 0.2), darker(colour, 0.22), 'right') +
      clipped(path, line(folds, darker(colour, 0.55), 2.6, 0.42) + line(folds, lighter(colour, 0.5), 0.9, 0.4)),
  );

/** Folds that fall from the waist to the hem, wider below. */
export const falling = (from: number, to: number, narrow: number, wide: number, count: number) =>
  times(count, (index) => {
    // Shares lie evenly about 0 and stop half a step short of the edges: four folds get -0.375,
    // -0.125, 0.125 and 0.375.
    const share = (index + 0.5) / count - 0.5;
    // Both widths are counted from the middle to one side. With narrow 20 and wide 60 the share
    // 0.375 gives x 15 at the waist, 30 halfway and 45 at the hem, so the fold falls straight.
    return pen`M${share * narrow * 2} ${from}Q${share * (narrow + wide)} ${(from + to) / 2} ${share * wide * 2} ${to}`;
  });

/** A frill along a level curve. */
export const frill = (left: number, right: number, y: number, sag: number, size: number, colour = lace) => {
  // Rounded to whole tufts: a span of 96 with size 10 gives 10 of them, 9.6 apart. At 1.35 sizes
  // wide they overlap and leave no gaps.
  const count = Math.round((right - left) / size);
  return solid(
    fill(
      times(count, (index) => {
        const share = (index + 0.5) / count;
        // The sine is largest in the middle, so the frill hangs lowest there, by sag, and hardly
        // at all at its ends.
        return oval(left + share * (right - left), y + Math.sin(share * Math.PI) * sag, size * 1.35, size * 1.5);
      }),
      colour,
    ),
  );
};

/**
 * The knot sits at (x, y) and the tails hang one size below it. Each T mirrors the control point
 * before it, which turns the upper curve of a loop into its lower one. The knot comes last to hide
 * where loops and tails meet.
 */
export const bow = (x: number, y: number, size: number, colour: string) =>
  solid(
    fill(
      pen`M${x} ${y}Q${x - size} ${y - size * 0.8} ${x - size} ${y}T${x} ${y}Q${x + size} ${y - size * 0.8} ${x + size} ${y}T${x} ${y}M${x} ${y}l${-size * 0.6} ${size}h${size * 0.35}L${x} ${y}l${size * 0.6} ${size}h${-size * 0.35}Z`,
      colour,
    ) + fill(oval(x, y, size * 0.5), lighter(colour, 0.3)),
  );
