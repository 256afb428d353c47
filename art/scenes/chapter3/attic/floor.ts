/*
 * Draws a rug and a dog's basket as SVG strings in scene coordinates, each from an area given by
 * its upper left corner and size. The rug sends all its points through one small perspective
 * function, the basket bends its rows along the ellipse of its rim. In both, the order of painting
 * does the hiding.
 */
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, dab, fill, line, oval, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, blurred, softShadow, solid } from '../../lib/shading';
import { patches } from './bed';

/** What lies on the boards of the attic. */

/** A rug woven from strips of worn-out costumes, lying across the floor. */
export function ragRug({ x, y, width, height, lean = 0 }: Area & { lean?: number }): string {
  const chance = random(9);
  const rows = 17;
  const at = (across: number, down: number) => {
    const spread = 1 + down * 0.22;
    // Across and down run from 0 to 1. The front edge is 22 percent wider than the back, lean
    // shifts the two edges apart by that amount in all, and the power of 1.15 packs rows closer at
    // the back: half way down lies at 0.45 of the height.
    return pen`${x + width / 2 + (across - 0.5) * width * spread + (down - 0.5) * lean} ${y + down ** 1.15 * height}`;
  };
  const corners = `M${at(0, 0)}L${at(1, 0)}L${at(1, 1)}L${at(0, 1)}Z`;
  const stripes = times(Math.round(width / 11), (index) => {
    const [from, to] = [index / Math.round(width / 11), (index + 1) / Math.round(width / 11)];
    return fill(`M${at(from, 0)}L${at(to, 0)}L${at(to, 1)}L${at(from, 1)}Z`, darker(chance.pick(patches), chance.between(0, 0.16)));
  });
  const weave = times(rows, (row) => `M${at(0, row / rows)}L${at(1, row / rows)}`);
  const fringe = times(24, (index) => `M${at(0, index / 24)}l-9 2M${at(1, index / 24)}l9 2`);
  // The fringe starts on the edge and goes under the strips. The weave is drawn twice, a thin
  // light line on a wider dark one.
  return (
    blurred(fill(corners, '#2e1530', 0.4), 3) +
    line(fringe, palette.cream, 2) +
    solid(stripes + line(weave, '#3a2440', 1.6, 0.22) + line(weave, '#fff3cf', 0.7, 0.3))
  );
}

/** A cushion in a flat basket: somebody has thought of the dog, too. */
export function dogBasket({ x, y, width, height }: Area): string {
  const straw = palette.woodLight;
  const [middle, rim, deep] = [x + width / 2, y + height * 0.36, height * 0.64];
  // Sweep flag 1 brings the arc back through the bottom of the rim, so the front wall leaves the
  // cushion in view.
  const front = pen`M${x} ${rim}Q${x + 2} ${y + height} ${middle} ${y + height}Q${x + width - 2} ${y + height} ${x + width} ${rim}A${width / 2} ${deep / 2} 0 0 1 ${x} ${rim}Z`;
  const rows = 5;
  const weave = times(rows, (row) =>
    times(22, (index) => {
      // Odd rows shift by half a step like bricks; the largest share is 0.99, so no straw starts
      // beyond the side.
      const share = (index + (row % 2) * 0.5 + 0.3) / 22;
      const round = Math.sqrt(Math.max(0, 1 - (share * 2 - 1) ** 2));
      return dab(
        x + share * width,
        rim + 3 + round * (deep / 2 - 2) + (row * (height * 0.34)) / rows,
        (width / 22) * 1.3,
        (share - 0.5) * -0.9,
        0.4,
      );
    }),
  );
  const cushion = oval(middle, rim + 1, width * 0.84, deep * 0.74);
  const dots = times(24, (dot) => oval(x + width * (0.16 + (dot % 8) * 0.098), rim + deep * (-0.2 + Math.floor(dot / 8) * 0.2), 4, 2.8));
  // Inside, cushion, front wall, rim: each hides the edge of the one before.
  return (
    softShadow(middle + 4, y + height - 2, width * 1.04, height * 0.4, 0.5) +
    solid(fill(oval(middle, rim, width, deep), darker(straw, 0.35))) +
    solid(blend(cushion, '#d8696a', '#a8434f') + clipped(cushion, fill(dots, palette.cream, 0.85))) +
    solid(fill(front, darker(straw, 0.3)) + clipped(front, fill(weave, lighter(straw, 0.25)))) +
    solid(line(pen`M${x} ${rim}A${width / 2} ${deep / 2} 0 0 0 ${x + width} ${rim}`, lighter(straw, 0.16), 6)) +
    line(
      times(30, (index) => {
        const share = (index + 0.5) / 30;
        const round = Math.sqrt(Math.max(0, 1 - (share * 2 - 1) ** 2));
        return pen`M${x + share * width - 3} ${rim + (round * deep) / 2 + 3}l5 -6`;
      }),
      darker(straw, 0.3),
      1.5,
    )
  );
}
