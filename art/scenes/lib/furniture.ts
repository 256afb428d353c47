/*
 * Turns a position and size into SVG markup for indoor and garden furniture, as one string built
 * up from back to front. Later strings paint over earlier ones, so the order in the sums decides
 * what hides what. One base colour gives the tones of a piece through darker and lighter, and
 * solid wraps the parts that belong together. Slab makes the tops of shelf, table and bench; where
 * a wobble is needed, the generator is seeded from the position rather than from a parameter.
 */
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, short, smooth, times, wobbly, wobblyBox } from './brush';
import { darker, lighter, shadowTone } from './colour';
import { board, planks } from './materials';
import { blend, blurred, solid } from './shading';

/** A flat top seen a little from above, narrower at the back: things stand anywhere on it. */
export function slab({ x, y, width, height: depth }: Area, colour: string, thickness = 7, inset = 8): string {
  // The seed comes from the position, so moving a slab may also change its wobble and grain.
  const chance = random(x + y);
  // Two grain lines whose ends follow the slanted sides: the indent shrinks as the line comes
  // nearer. With inset 8, the line at share 0.35 starts 5.2 in from x, the one at 0.68 only 2.56.
  const lines = [0.35, 0.68]
    .map((share) => pen`M${x + inset * (1 - share)} ${y + depth * share}H${x + width - inset * (1 - share)}`)
    .join('');
  // The top face fills the given height and the front board hangs below it, so the whole slab
  // reaches down to y + depth + thickness. The bright edge comes last because it lies on the seam
  // between the two.
  return (
    blend(
      wobbly(
        [
          [x + inset, y],
          [x + width - inset, y],
          [x + width, y + depth],
          [x, y + depth],
        ],
        chance,
        0.4,
      ),
      darker(colour, 0.08),
      lighter(colour, 0.32),
    ) +
    line(lines, darker(colour, 0.45), 0.9, 0.5) +
    board({ x, y: y + depth, width, height: thickness }, darker(colour, 0.12), chance) +
    line(`M${x + 1} ${y + depth}H${x + width - 1}`, lighter(colour, 0.6), 1.2, 0.8)
  );
}

/** A shelf on brackets. Things stand at y + depth - 2. */
export function shelf({
  x,
  y,
  width,
  depth = 7,
  colour = palette.wood,
}: {
  x: number;
  y: number;
  width: number;
  /**
   * Height of the visible top face; the front board adds 6 more below it.
   */
  depth?: number;
  colour?: string;
}): string {
  // Starts at depth + 6, just where the front board of the slab ends; the 6 must match the
  // thickness given to slab below.
  const bracket = (left: number) => `M${left} ${y + depth + 6}h6v14q-1 -9 -6 -14Z`;
  // The shadow goes first, shifted 8 to the right, so that brackets and board cover its upper left
  // part.
  return (
    blurred(fill(box({ x: x + 8, y: y + depth + 6, width, height: 9 }), shadowTone, 0.4)) +
    solid(fill(bracket(x + width * 0.12) + bracket(x + width * 0.84), darker(colour, 0.25))) +
    solid(slab({ x, y, width, height: depth }, colour, 6, 5))
  );
}

/** A table or bench: a top, legs, and if wished a second board near the floor. */
export function table({
  x,
  y,
  width,
  height,
  depth = 16,
  colour = palette.wood,
  leg = 9,
  lower,
}: Area & { depth?: number; colour?: string; leg?: number; lower?: number }): string {
  const chance = random(x);
  // The foot is measured from y, not from the top of the leg: with height 80 and depth 16, a front
  // leg starts at y + 20, is 60 long and ends at y + 80.
  const legs = (inset: number, foot: number, tone: string) =>
    [x + inset, x + width - inset - leg]
      .map((left) => board({ x: left, y: y + depth + 4, width: leg, height: foot - depth - 4 }, tone, chance))
      .join('');
  // Painted from back to front: far legs, lower board, near legs, the rail under the top, then the
  // top. The far legs stand further in and end depth * 0.7 higher, which makes them look more
  // distant. Lower is a share of the height, and 0 or nothing leaves the board out. The top comes
  // last because its front edge hides the upper 3 pixels of the legs.
  return (
    solid(legs(14, height - depth * 0.7, darker(colour, 0.42))) +
    (lower ? solid(slab({ x: x + 7, y: y + height * lower, width: width - 14, height: depth * 0.7 }, darker(colour, 0.12), 6, 6)) : '') +
    solid(legs(4, height, colour)) +
    fill(`M${x + 5} ${y + depth + 7}H${x + width - 5}v8H${x + 5}Z`, darker(colour, 0.35)) +
    solid(slab({ x, y, width, height: depth }, colour))
  );
}

/** A slatted garden bench with arm rests. */
export function bench({ x, y, width, height, colour = palette.woodLight }: Area & { colour?: string }): string {
  const chance = random(x);
  const seat = y + height * 0.56;
  // One slat for every full 13 pixels: a width of 100 gives 7, the last from x + 86 to x + 93. At
  // height 100 they end at y + 58, behind the seat that starts at y + 56.
  const slats = times(Math.floor(width / 13), (index) =>
    board({ x: x + 8 + index * 13, y: y + 8, width: 7, height: height * 0.5 }, colour, chance),
  );
  const legs = [x + 2, x + width - 10]
    .map((left) => board({ x: left, y: y + height * 0.3, width: 8, height: height * 0.7 }, darker(colour, 0.1), chance))
    .join('');
  // The back rest must come before the seat, which covers the slat ends, and the legs with their
  // arm rests come last as the nearest parts.
  return (
    solid(slats + board({ x: x + 2, y, width: width - 4, height: 9 }, colour, chance)) +
    solid(slab({ x: x - 2, y: seat, width: width + 4, height: 12 }, colour, 7, 8)) +
    solid(
      legs +
        fill(
          wobblyBox(x - 3, y + height * 0.28, 16, 6, chance, 0.5) + wobblyBox(x + width - 13, y + height * 0.28, 16, 6, chance, 0.5),
          lighter(colour, 0.1),
        ),
    )
  );
}

/** A dark recess with boards across, as in an open cupboard. */
export const recess = ({ x, y, width, height }: Area, colour: string) =>
  planks({ x, y, width, height, colour: darker(colour, 0.55), count: Math.max(2, Math.round(width / 18)), seed: x });

/** A woven basket, open at the top; what lies in it is drawn before it. */
export function wicker({ x, y, width, height, colour = palette.woodLight }: Area & { colour?: string }): string {
  const body = `M${x} ${y}H${x + width}L${x + width * 0.9} ${y + height * 0.92}Q${x + width / 2} ${y + height * 1.04} ${x + width * 0.1} ${y + height * 0.92}Z`;
  const [wide, tall] = [9, 6];
  // A chequerboard of cells 9 by 6: odd cells get a lying strand, even ones an upright strand. A
  // basket of 40 by 30 has 5 columns and 5 rows, so 12 lying and 13 upright. Strands are longer
  // than their cells (11.25 and 7.8) so that the weave closes.
  const strands = (odd: boolean) =>
    times(Math.ceil(width / wide) * Math.ceil(height / tall), (index) => {
      const column = index % Math.ceil(width / wide);
      const row = Math.floor(index / Math.ceil(width / wide));
      return (row + column) % 2 === Number(odd)
        ? dab(x + (column + 0.5) * wide, y + (row + 0.5) * tall, odd ? wide * 1.25 : tall * 1.3, odd ? 0 : Math.PI / 2, 0.4)
        : '';
    });
  // The grid is a full rectangle while the body narrows to 80% of its width at the foot, so the
  // strands have to be clipped. The rim follows outside the clip, as it sticks out over both
  // sides.
  return (
    solid(
      fill(body, darker(colour, 0.4)) +
        clipped(body, fill(strands(true), lighter(colour, 0.22)) + fill(strands(false), darker(colour, 0.08))),
    ) +
    solid(
      line(`M${x - 1} ${y + 1}H${x + width + 1}`, lighter(colour, 0.1), 6) +
        line(
          times(Math.floor(width / 7), (index) => pen`M${x + index * 7} ${y + 4}l5 -6`),
          darker(colour, 0.35),
          1.4,
        ),
    )
  );
}

/** A round table under a cloth that falls in folds; things stand at y + 10. */
export function clothTable({
  x,
  y,
  width,
  height,
  colour = palette.cream,
  hem = palette.ruby,
}: Area & { colour?: string; hem?: string }): string {
  const folds = 9;
  const top = height * 0.11;
  const middle = x + width / 2;
  // A point of the hem, from share 0 at the left to 1 at the right. The hem hangs lowest in the
  // middle, and steps of a half fold go 3 down or 3 up in turn. At height 100 the ends lie at y +
  // 92 and the middle at y + 103.
  const edge = (share: number) =>
    [
      x - 3 + share * (width + 6),
      y + height - Math.abs(share - 0.5) * height * 0.1 + (Math.round(share * folds * 2) % 2 ? 3 : -3),
    ] as const;
  // Runs from right to left, because the skirt outline arrives at the hem from its upper right
  // corner.
  const hemLine = Array.from({ length: folds * 2 + 1 }, (_, index) =>
    edge(1 - index / (folds * 2))
      .map(short)
      .join(' '),
  );
  // The control point at top * 3 brings the middle of this curve to y + top * 2, the lowest point
  // of the oval top, so the two edges meet there.
  const skirt = `M${x} ${y + top}Q${middle} ${y + top * 3} ${x + width} ${y + top}L${hemLine.join('L')}Z`;
  // The middle of a fold is where edge steps down, so the shades fall on the low points of the
  // hem. They lean outwards slightly towards the sides.
  const shades = times(folds, (index) => {
    const share = (index + 0.5) / folds;
    const bottom = edge(share);
    return dab(x + share * width, (y + top * 2 + bottom[1]) / 2, height * 0.9, Math.PI / 2 + (0.5 - share) * 0.16, 0.045);
  });
  return (
    solid(
      blend(skirt, lighter(colour, 0.2), darker(colour, 0.22)) +
        fill(shades, darker(colour, 0.55), 0.4) +
        line(`M${hemLine.join('L')}`, hem, 4),
    ) + solid(fill(oval(middle, y + top, width, top * 2), lighter(colour, 0.15)))
  );
}

/** A round padded stool. */
export function pouf({ x, y, width, height, colour = palette.teal }: Area & { colour?: string }): string {
  // The sides bulge 2% of the width beyond the area at three quarters of the height.
  const shape = smooth([
    [x, y + height * 0.25],
    [x + width * 0.2, y],
    [x + width * 0.8, y],
    [x + width, y + height * 0.25],
    [x + width * 1.02, y + height * 0.75],
    [x + width * 0.8, y + height],
    [x + width * 0.2, y + height],
    [x - width * 0.02, y + height * 0.75],
  ]);
  // The seams fan out from the point where the button is painted last, which hides their common
  // start.
  const seams = [0.16, 0.38, 0.62, 0.84]
    .map(
      (share) =>
        pen`M${x + width / 2} ${y + height * 0.2}Q${x + share * width} ${y + height * 0.3} ${x + share * width} ${y + height * 0.97}`,
    )
    .join('');
  return solid(
    blend(shape, lighter(colour, 0.22), darker(colour, 0.3)) +
      clipped(shape, line(seams, darker(colour, 0.5), 1.6, 0.7)) +
      fill(oval(x + width / 2, y + height * 0.2, 10, 6), palette.gold),
  );
}
