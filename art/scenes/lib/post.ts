/*
 * Draws the fittings of a mail room as SVG strings: pipes with rings, a capsule, a rack of
 * compartments and a cart. Each function works out its measures first and then joins its layers
 * from back to front, so shadows come first and frames, rings or rails last. The rack and the cart
 * each pass one random generator through all their parts, which makes the order of the calls part
 * of the picture.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, fill, line, oval, type Point, pen, placed, times, wobblyBox } from './brush';
import { darker, lighter, shadowTone } from './colour';
import { board } from './materials';
import { metal, rod } from './metal';
import { blurred, shadeDown, solid } from './shading';

/** The mail of a large house: pipes, pigeonholes and the trolley. */
interface Piece extends Area {
  colour?: string;
  seed?: number;
}

/** A pipe of the pneumatic post, of glass or brass, held by rings; it runs through the points with rounded corners. */
export function postTube(
  points: readonly Point[],
  { size = 15, rings = 70, glass = true }: { size?: number; rings?: number; glass?: boolean } = {},
): string {
  const corner = size * 1.5;
  // Each inner point becomes the control point of a curve that starts and ends one corner length
  // away from it. With size 15 the corner is 22.5, so (0,0), (100,0), (100,100) runs straight to
  // (77.5,0), bends to (100,22.5) and goes on down. Neighbouring points must differ, as the
  // distance between them is a divisor.
  const path = points
    .map(([x, y], index) => {
      const [beforeX, beforeY] = points[index - 1] ?? [x, y];
      const after = points[index + 1];
      if (index === 0) return pen`M${x} ${y}`;
      if (!after) return pen`L${x} ${y}`;
      const towards = (toX: number, toY: number) => {
        const length = Math.hypot(toX - x, toY - y);
        return [x + ((toX - x) / length) * corner, y + ((toY - y) / length) * corner] as const;
      };
      const [inX, inY] = towards(beforeX, beforeY);
      const [outX, outY] = towards(after[0], after[1]);
      return pen`L${inX} ${inY}Q${x} ${y} ${outX} ${outY}`;
    })
    .join('');
  const collars = points.slice(1).map(([x, y], index) => {
    const [fromX, fromY] = points[index]!;
    const length = Math.hypot(x - fromX, y - fromY);
    const level = Math.abs(x - fromX) > Math.abs(y - fromY);
    // Rings sit on the straight part between the bends, one at either end and the rest evenly
    // between. A leg of 185 with size 15 leaves 140, so spacing 70 gives two gaps and rings at
    // 22.5, 92.5 and 162.5.
    const count = Math.max(1, Math.round((length - corner * 2) / rings));
    return times(count + 1, (ring) => {
      const share = (corner + ((length - corner * 2) * ring) / count) / length;
      const [ringX, ringY] = [fromX + (x - fromX) * share, fromY + (y - fromY) * share];
      // A ring is thin along the pipe and stands out across it, so its sides swap between level
      // and upright legs. A slanting leg counts as the one it is closer to.
      const [wide, tall] = level ? [size * 0.45, size * 1.35] : [size * 1.35, size * 0.45];
      return metal(
        box({ x: ringX - wide / 2, y: ringY - tall / 2, width: wide, height: tall }),
        palette.goldDark,
        level ? 'down' : 'right',
      );
    });
  });
  const shift = size * 0.2;
  const [edge, wall, shade, shine] = glass
    ? [darker(palette.tealDark, 0.2), '#bfe0d8', darker(palette.teal, 0.2), '#ffffff']
    : [darker(palette.goldDark, 0.45), mix(palette.goldDark, palette.woodLight, 0.4), darker(palette.goldDark, 0.35), palette.goldLight];
  // All strokes follow the same path. The wall is narrower than the edge beneath it, which leaves
  // a rim on both sides; shade moves to the lower right and shine to the upper left. Glass is
  // partly transparent, so things painted earlier show through.
  return (
    placed(line(path, shadowTone, size, 0.3), 3, 6) +
    line(path, edge, size, glass ? 0.75 : 1) +
    line(path, wall, size * 0.78, glass ? 0.8 : 1) +
    placed(line(path, shade, size * 0.24, 0.5), shift, shift) +
    placed(line(path, shine, size * 0.2, 0.85), -shift, -shift) +
    solid(collars.join(''))
  );
}

/** A brass capsule with somebody's urgent letter in it, seen through the glass of a level pipe; x and y are its middle. */
export function capsule(x: number, y: number, colour: string = palette.ruby): string {
  const [long, thick] = [36, 10];
  // The ends are rounded by two curves of 4 across, so the straight part is 28 of the 36.
  return (
    metal(
      pen`M${x - long / 2 + 4} ${y - thick / 2}h${long - 8}q4 0 4 ${thick / 2}t-4 ${thick / 2}h${8 - long}q-4 0 -4 ${-thick / 2}t4 ${-thick / 2}Z`,
      palette.gold,
    ) +
    fill(box({ x: x - 10, y: y - thick / 2, width: 20, height: thick }), palette.cream) +
    fill(box({ x: x - 3, y: y - thick / 2, width: 6, height: thick }), colour) +
    line(pen`M${x - long / 2 + 4} ${y - 2.6}h${long - 8}`, '#ffffff', 1.8, 0.8)
  );
}

/** Open boxes for the letters of a whole house; the compartments stay free that the caller asks for. */
export function pigeonholes({
  x,
  y,
  width,
  height,
  columns = 7,
  rows = 4,
  colour = palette.wood,
  empty = [],
  seed = 1,
}: Piece & { columns?: number; rows?: number; empty?: readonly number[] }): string {
  const chance = random(seed);
  const edge = 8;
  const [wide, tall] = [(width - edge * 2) / columns, (height - edge * 2) / rows];
  const paper = [palette.cream, palette.paper, palette.paperEdge, '#f0c9b8', '#cfe0d4'];
  const letters = (left: number, foot: number) => {
    const kind = chance.between(0, 1);
    // One draw picks the filling: below 0.28 a flat pile, below 0.55 letters standing upright,
    // otherwise three rolls with the middle one raised.
    if (kind < 0.28) {
      return times(4, (index) =>
        fill(wobblyBox(left + 4, foot - 4 - index * 3.6, wide - 13 - chance.between(0, 8), 3, chance, 0.4), chance.pick(paper)),
      );
    }
    if (kind < 0.55) {
      return times(3, (index) =>
        placed(
          fill(wobblyBox(-2.2, -tall * 0.66, 5, tall * 0.64, chance, 0.5), chance.pick(paper)),
          left + 9 + index * 7,
          foot,
          chance.between(-6, 12),
        ),
      );
    }
    return times(3, (index) => {
      const [rollX, rollY] = [left + 9 + index * 9, foot - 5 - (index === 1 ? 7 : 0)];
      const tone = chance.pick(paper);
      return fill(oval(rollX, rollY, 9.5), tone) + line(oval(rollX, rollY, 5), darker(tone, 0.4), 1);
    });
  };
  // Compartments count from 0, row by row: with 7 columns, index 9 is the third in the second row.
  // An empty one makes no draws, so emptying it also changes the letters in those after it. The
  // clip keeps letters inside however narrow the hole is.
  const holes = times(columns * rows, (index) => {
    const [left, top] = [x + edge + (index % columns) * wide, y + edge + Math.floor(index / columns) * tall];
    const hole = { x: left + 2, y: top + 2, width: wide - 4, height: tall - 4 };
    return (
      fill(box(hole), darker(colour, 0.68)) +
      (empty.includes(index) ? '' : clipped(box(hole), letters(left, top + tall - 3))) +
      shadeDown({ ...hole, height: tall * 0.5 }, 0.55) +
      metal(box({ x: left + wide / 2 - 7, y: top + tall - 3, width: 14, height: 5 }), palette.gold)
    );
  });
  // Each hole is inset by 2 on every side, which leaves a strip of 4 for the boards. They are
  // painted before the holes but drawn from the generator after them.
  const dividers =
    times(columns - 1, (index) =>
      board({ x: x + edge + (index + 1) * wide - 2, y: y + edge, width: 4, height: height - edge * 2 }, lighter(colour, 0.1), chance),
    ) +
    times(rows - 1, (index) =>
      board({ x: x + edge, y: y + edge + (index + 1) * tall - 2, width: width - edge * 2, height: 5 }, lighter(colour, 0.14), chance),
    );
  // The inner rectangle runs down first, then right and up. Against an outer box that runs the
  // other way round, the default fill rule leaves the middle open, so the frame can be painted
  // over the finished compartments.
  const ring = `${box({ x, y, width, height })}M${x + edge} ${y + edge}v${height - edge * 2}h${width - edge * 2}v${edge * 2 - height}Z`;
  return (
    blurred(fill(box({ x: x + 5, y: y + 8, width, height }), shadowTone, 0.4), 6) +
    fill(box({ x, y, width, height }), darker(colour, 0.5)) +
    dividers +
    holes +
    solid(fill(ring, colour) + line(pen`M${x + 3} ${y + 3}h${width - 6}v${height - 6}h${6 - width}Z`, lighter(colour, 0.3), 1.2, 0.6)) +
    solid(board({ x: x - 6, y: y - 8, width: width + 12, height: 11 }, lighter(colour, 0.1), chance))
  );
}

/** A trolley with two baskets of mail. The upper load stands at y + 40 % of the height, the lower one at 78 %. */
export function mailCart({ x, y, width, height, colour = palette.tealDark, load = '' }: Piece & { load?: string }): string {
  const chance = random(x);
  const [right, foot] = [x + width, y + height];
  const tray = (level: number, tall: number) => {
    const top = y + height * level;
    // The last wire stays at least 2 inside the right edge: a width of 90 gives ten, from x + 7 to
    // x + 88.
    const wires = times(Math.floor(width / 9), (index) => pen`M${x + 7 + index * 9} ${top}v${tall}`);
    return (
      solid(fill(box({ x: x + 4, y: top + tall - 3, width: width - 8, height: 7 }), darker(colour, 0.1))) +
      line(wires, darker(palette.goldDark, 0.3), 2) +
      line(wires, palette.goldLight, 0.8, 0.8) +
      rod({ x: x + 2, y: top, width: width - 4, height: 4 })
    );
  };
  const wheel = (middle: number) =>
    solid(fill(oval(middle, foot - 8, 19), darker(palette.woodDark, 0.4))) +
    metal(oval(middle, foot - 8, 11)) +
    fill(oval(middle, foot - 8, 4), palette.woodDark);
  const post = (left: number) => board({ x: left, y: y + height * 0.1, width: 6, height: height * 0.78 }, colour, chance);
  // The order gives the depth: the inner posts and wheels lie behind the load, the wires of the
  // trays run in front of it, and the outer posts cover the ends of the trays.
  return (
    solid(post(x + 8) + post(right - 14)) +
    wheel(x + 14) +
    wheel(right - 14) +
    load +
    tray(0.3, height * 0.14) +
    tray(0.66, height * 0.14) +
    solid(post(x) + post(right - 6)) +
    rod({ x: x - 12, y: y + height * 0.08, width: 24, height: 5 })
  );
}
