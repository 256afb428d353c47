/*
 * Draws a laid table, a cake, a cut slice and a chair as strings of SVG markup, placed directly in
 * the coordinates of the scene. The functions share no state and do not call each other. A caller
 * joins their strings, and whatever comes later is painted over what came before. The same holds
 * inside each function, so the order of the joined pieces decides what hides what. Outlines grow
 * with the sizes passed in, while stroke widths and small marks such as the plums keep a fixed
 * size.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { type Area, dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, softShadow, solid } from '../../lib/shading';

/** The table at which Adele cuts her cake, always for one more than there are guests. */

/** The breakfast table with its embroidered cloth. Things stand on it between y + 12 and y + depth. */
export function breakfastTable({ x, y, width, height, depth }: Area & { depth: number }): string {
  const [cloth, red] = [mix(palette.cream, '#ffffff', 0.4), '#c8443f'];
  const middle = x + width / 2;
  const folds = 13;
  // The 27 points run from right to left, share falling from 1 to 0, because the skirt's path
  // reaches the hem at its right end. Counted the other way, the outline would cross itself.
  const hem = Array.from({ length: folds * 2 + 1 }, (_, index) => {
    const share = 1 - index / (folds * 2);
    // Height of a half circle over the share: 0 at both ends, 1 in the middle, 0.87 at a quarter.
    // It bends straight rows to the curve of the round table, and the max keeps a rounding error
    // from putting NaN into the path.
    const round = Math.sqrt(Math.max(0, 1 - (share * 2 - 1) ** 2));
    // The hem flares 7 beyond the table on each side. Odd points hang 3 lower and even ones 3
    // higher, which makes the folds; both ends are even, so the two sides match.
    return pen`${x - 7 + share * (width + 14)} ${y + height - depth * 0.5 + round * depth * 0.5 + (index % 2 ? 3 : -3)}`;
  });
  // With sweep flag 0 the arc from left to right passes through the bottom of the ellipse, so the
  // skirt begins at the front edge of the table top.
  const skirt = `M${pen`${x} ${y + depth / 2}`}A${width / 2} ${depth / 2} 0 0 0 ${x + width} ${y + depth / 2}L${hem.join('L')}Z`;
  const shades = times(folds, (index) => {
    const share = (index + 0.5) / folds;
    const round = Math.sqrt(Math.max(0, 1 - (share * 2 - 1) ** 2));
    // Each shade is centred halfway between the front edge and the hem, which lie height - depth
    // apart all along the curve. The middle one is upright, the outermost tilt by about 0.065
    // radians.
    return dab(
      x + share * width,
      y + depth * (0.5 + round * 0.5) + (height - depth) * 0.5,
      (height - depth) * 0.96,
      Math.PI / 2 + (0.5 - share) * 0.14,
      0.06,
    );
  });
  // A row of red birds and hearts, stitched along the hem.
  const stitches = times(26, (index) => {
    const share = (index + 0.5) / 26;
    const round = Math.sqrt(Math.max(0, 1 - (share * 2 - 1) ** 2));
    // Follows the same curve as the hem, 14 higher, so a change to the hem's formula has to be
    // made here too.
    const [left, top] = [x - 4 + share * (width + 8), y + height - depth * 0.5 + round * depth * 0.5 - 14];
    return index % 2
      ? dab(left, top, 9, 0.9, 0.5) + dab(left, top, 9, -0.9, 0.5)
      : dab(left, top, 8, 0, 0.4) + dab(left, top, 8, 1.57, 0.4);
  });
  const runner = oval(middle, y + depth / 2, width * 0.86, depth * 0.8);
  // The shades and stitches are clipped to the skirt, and the table top comes after it to cover
  // the seam along the front edge.
  return (
    softShadow(middle + 6, y + height, width * 1.1, depth * 0.7, 0.5) +
    solid(blend(skirt, cloth, darker(cloth, 0.3)) + clipped(skirt, fill(shades, darker(cloth, 0.5), 0.4) + fill(stitches, red))) +
    solid(fill(oval(middle, y + depth / 2, width, depth), cloth)) +
    line(runner, red, 1.6, 0.8) +
    fill(
      times(40, (index) => {
        const angle = (index / 40) * Math.PI * 2;
        // The ring of marks runs between the red line and the edge: for a width of 200 the line
        // lies 86 from the middle, the marks 92 and the edge 100.
        return dab(middle + Math.cos(angle) * width * 0.46, y + depth / 2 + Math.sin(angle) * depth * 0.44, 5, angle * 1.5, 0.4);
      }),
      red,
      0.9,
    )
  );
}

/** A ring cake under sugar, with one slice cut more than there are guests; (x, y) is the middle of the foot of its stand. */
export function ringCake(x: number, y: number, size: number): string {
  const crust = '#b06a35';
  const [top, wide] = [y - size * 0.56, size * 0.92];
  const body = pen`M${x - wide / 2} ${y - size * 0.2}Q${x - wide * 0.5} ${top} ${x - wide * 0.24} ${top - 2}H${x + wide * 0.24}Q${x + wide * 0.5} ${top} ${x + wide / 2} ${y - size * 0.2}Q${x} ${y - size * 0.06} ${x - wide / 2} ${y - size * 0.2}Z`;
  // The ribs spread towards the foot but stay inside the body: at size 100 the last one goes from
  // 20 to 39 right of the middle, where the body reaches 46.
  const ribs = [-0.36, -0.22, -0.07, 0.08, 0.23, 0.37].map(
    (share) =>
      pen`M${x + share * wide * 0.6} ${top}Q${x + share * wide * 1.1} ${y - size * 0.4} ${x + share * wide * 1.15} ${y - size * 0.16}`,
  );
  // The upper edge is absolute, the five drips are relative steps to the left. They add up to
  // -0.62 of wide, from 0.38 to -0.24, and Z closes the rest. Changing one drip moves all that
  // follow it.
  const sugar = pen`M${x - wide * 0.36} ${top + size * 0.1}Q${x - wide * 0.2} ${top - size * 0.1} ${x} ${top - size * 0.04}Q${x + wide * 0.24} ${top - size * 0.1} ${x + wide * 0.38} ${top + size * 0.12}q${-wide * 0.06} ${size * 0.14} ${-wide * 0.11} ${-size * 0.02}q${-wide * 0.07} ${size * 0.18} ${-wide * 0.13} 0q${-wide * 0.07} ${size * 0.13} ${-wide * 0.14} ${-size * 0.01}q${-wide * 0.06} ${size * 0.18} ${-wide * 0.14} ${size * 0.02}q${-wide * 0.07} ${size * 0.1} ${-wide * 0.1} ${-size * 0.06}Z`;
  const slice = pen`M${x + wide * 0.06} ${top + size * 0.02}L${x + wide * 0.02} ${y - size * 0.12}L${x + wide * 0.3} ${y - size * 0.15}Q${x + wide * 0.32} ${top + size * 0.16} ${x + wide * 0.2} ${top}Z`;
  // The cut is painted over the sugar, then plums in rows of three, the seventh alone on top, and
  // its outline last.
  return (
    solid(
      fill(pen`M${x - size * 0.1} ${y - size * 0.1}h${size * 0.2}l${size * 0.14} ${size * 0.14}h${-size * 0.48}Z`, '#dfe6ea') +
        fill(oval(x, y - size * 0.13, size * 1.24, size * 0.24), '#eef2f4'),
    ) +
    solid(blend(body, lighter(crust, 0.24), darker(crust, 0.25), 'right') + line(ribs.join(''), darker(crust, 0.4), 2, 0.6)) +
    fill(sugar, '#fffaf0', 0.95) +
    fill(slice, '#f4d58c') +
    fill(
      times(7, (crumb) => oval(x + wide * (0.08 + (crumb % 3) * 0.07), y - size * (0.2 + Math.floor(crumb / 3) * 0.1), 2.6)),
      '#6a4a7a',
    ) +
    line(slice, darker(crust, 0.2), 1.4, 0.7)
  );
}

/** A slice of that cake on a plate of its own. */
export function servedSlice(x: number, y: number, size = 34): string {
  // The cut side, crust and sugar below share corners built from these three values, so an offset
  // changed in one shape must change in its neighbour or a gap opens.
  const [left, right, top] = [x - size * 0.32, x + size * 0.3, y - size * 0.36];
  return (
    solid(fill(oval(x, y, size, size * 0.42), '#f6f8fa')) +
    line(oval(x, y, size * 0.82, size * 0.32), '#3a62a8', 1, 0.8) +
    solid(
      // The cut side is yellow with plums in it, the back is crust, the top is sugar.
      fill(pen`M${left} ${y - size * 0.04}L${right} ${y + size * 0.05}V${top + size * 0.1}L${left} ${top + size * 0.06}Z`, '#f4d58c') +
        fill(pen`M${right} ${y + size * 0.05}l${size * 0.1} ${-size * 0.12}V${top}L${right} ${top + size * 0.1}Z`, '#b06a35') +
        fill(
          pen`M${left} ${top + size * 0.06}L${x + size * 0.14} ${top - size * 0.1}Q${right + size * 0.1} ${top - size * 0.1} ${right + size * 0.1} ${top}L${right} ${top + size * 0.1}Z`,
          '#fffaf0',
        ),
    ) +
    fill(
      oval(x - size * 0.08, y - size * 0.1, 3) + oval(x + size * 0.13, y - size * 0.13, 3) + oval(x + size * 0.03, y - size * 0.2, 2.6),
      '#6a4a7a',
    )
  );
}

/** A chair of bent wood, turned to the table on its left; things lie on its seat at y + height * 0.56. */
export function bentChair({ x, y, width, height }: Area): string {
  const wood = mix(palette.woodDark, palette.rubyDark, 0.2);
  const [seat, foot] = [y + height * 0.56, y + height];
  const back = pen`M${x + width * 0.78} ${seat}Q${x + width * 1.02} ${y + height * 0.2} ${x + width * 0.86} ${y + 3}Q${x + width * 0.62} ${y - 6} ${x + width * 0.5} ${y + 8}Q${x + width * 0.38} ${y + height * 0.24} ${x + width * 0.46} ${seat - 6}`;
  const loop = pen`M${x + width * 0.7} ${seat - 4}Q${x + width * 0.86} ${y + height * 0.24} ${x + width * 0.74} ${y + height * 0.14}Q${x + width * 0.58} ${y + height * 0.12} ${x + width * 0.54} ${seat - 8}`;
  // The legs start a little under the seat line, and the seat is painted after them and the back,
  // which hides the joints.
  const legs = pen`M${x + width * 0.14} ${seat + 4}Q${x + width * 0.1} ${seat + height * 0.2} ${x} ${foot - 5}M${x + width * 0.8} ${seat + 4}Q${x + width * 0.9} ${seat + height * 0.2} ${x + width} ${foot - 8}M${x + width * 0.44} ${seat + 8}Q${x + width * 0.44} ${seat + height * 0.2} ${x + width * 0.4} ${foot}`;
  const cane = oval(x + width * 0.46, seat, width * 0.66, height * 0.1);
  // The cane's weave has fixed steps of 5 and is clipped to the cane. Its 16 crossings fill a
  // chair up to about 91 wide and 240 high.
  return (
    softShadow(x + width / 2 + 5, foot - 3, width * 1.1, 14) +
    solid(line(legs, wood, 5) + line(oval(x + width * 0.46, seat + height * 0.2, width * 0.7, height * 0.08), wood, 2.6)) +
    solid(line(back, wood, 5.4) + line(loop, wood, 3.4)) +
    solid(fill(oval(x + width * 0.46, seat + 1, width * 0.86, height * 0.17), wood)) +
    fill(cane, '#d9b67c') +
    clipped(
      cane,
      line(
        times(16, (index) => pen`M${x + index * 5 - 14} ${seat - 12}l22 24M${x + index * 5 + 8} ${seat - 12}l-22 24`),
        darker('#d9b67c', 0.4),
        0.9,
        0.7,
      ),
    )
  );
}
