/*
 * Draws the parts of a hiding place below a staircase, from the stairs themselves to a bed and
 * paint tins, as strings of SVG markup. The functions do not call each other; a scene places each
 * by its own anchor, which may be a corner, a hook, a floor line or the middle of a drawing.
 * Inside a function the parts are joined from back to front, so their order decides what covers
 * what. Random draws come from one generator per call, and their order shapes the result as well.
 */
import { mix } from '../../kit/colour';
import { lettering } from '../../kit/lettering';
import { area, down, round } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, dab, fill, line, oval, type Point, pen, placed, smooth, times, wobblyBox } from './brush';
import { darker, lighter, shadowTone } from './colour';
import { board, planks } from './materials';
import { metal } from './metal';
import { blend, blurred, solid } from './shading';

/** A hiding place under the stairs, with everything that is kept and forgotten there. */
interface Piece extends Area {
  colour?: string;
  seed?: number;
}

/** The underside of a staircase that comes down from the upper left; everything above it is hidden. */
export function underStairs({ x, y, width, height, colour = palette.wood, steps = 9 }: Piece & { steps?: number }): string {
  // The seed is fixed, so the wood does not change with the caller.
  const chance = random(14);
  const [wide, tall] = [width / steps, height / steps];
  // Two points per step, the left and right end of its tread; joined by lines they form the
  // zigzag. With steps 20 wide and 10 high, the third runs from x + 40 to x + 60 at y + 20.
  const corners = Array.from({ length: steps }, (_, index): readonly Point[] => [
    [x + index * wide, y + index * tall],
    [x + (index + 1) * wide, y + index * tall],
  ]).flat();
  // Closes the zigzag 400 above y, so the dark fill hides what lies over the stairs up to that
  // height, but only between x and x + width.
  const outline = `M${corners.map(([left, top]) => pen`${left} ${top}`).join('L')}V${y - 400}H${x}Z`;
  const treads = times(steps, (index) =>
    board({ x: x + index * wide - 6, y: y + index * tall - 9, width: wide + 12, height: 12 }, lighter(colour, 0.05), chance),
  );
  // One fewer than the treads, because a riser joins two of them and nothing follows the last.
  const risers = times(steps - 1, (index) =>
    board({ x: x + (index + 1) * wide - 7, y: y + index * tall, width: 8, height: tall - 8 }, darker(colour, 0.22), chance),
  );
  const [slopeX, slopeY] = [width, height];
  const length = Math.hypot(slopeX, slopeY);
  // The board is made level at the origin and then turned to the slope; SVG wants degrees, hence
  // the conversion. For 400 by 300 the diagonal is 500 and the angle about 36.9 degrees. The extra
  // 60 lets the board stick out 20 at the upper end and 40 at the lower.
  const stringer = `<g transform="translate(${x} ${y - 14}) rotate(${(Math.atan2(slopeY, slopeX) * 180) / Math.PI})">${board({ x: -20, y: -26, width: length + 60, height: 22 }, darker(colour, 0.12), chance)}</g>`;
  // Treads are painted after the risers so that their front edges cover the joints.
  return (
    blurred(placed(fill(outline, shadowTone, 0.55), 4, 16), 6) +
    fill(outline, darker(colour, 0.7)) +
    clipped(outline, planks({ x, y: y - 60, width, height: height + 60, colour: darker(colour, 0.58), count: 22, seed: 8 })) +
    solid(stringer) +
    solid(risers + treads)
  );
}

/** What a child drew on the boards when it hid here, and how tall it was each year. */
export function chalkDrawings(x: number, y: number, size: number): string {
  const chalk = (path: string, colour = '#fff4dc', width = 2.2) => line(path, colour, width, 0.82);
  // Only the x values carry the sign, so -1 and 1 give mirrored wings that meet at the origin.
  const wing = (side: number) =>
    pen`M0 0C${side * 10} -34 ${side * 48} -36 ${side * 44} -8C${side * 42} 6 ${side * 16} 6 0 2C${side * 14} 8 ${side * 36} 12 ${side * 30} 28C${side * 22} 40 ${side * 6} 24 0 8`;
  // Marks stand 15 apart going up, and every second one is shorter, 10 instead of 16.
  const marks = times(6, (index) => pen`M0 ${-index * 15}h${index % 2 ? 10 : 16}`);
  const house = 'M0 0V-24H34V0ZM-5 -22L17 -42L39 -22M13 0V-13H21V0M25 -8V-17H30V-8Z';
  const dog = 'M0 0V-12H24V0M0 -12L-9 -22L-13 -15M-3 -19L-4 -27L2 -20M24 -12L32 -22M5 0V-6M19 0V-6';
  // The figures are laid out for a size of 100 and scaled as a group, strokes included: at size 50
  // a line of 2.2 becomes 1.1. The anchor is the middle of the butterfly, and the other drawings
  // are offset from it in the same units.
  return `<g transform="translate(${x} ${y}) scale(${size / 100})">${
    chalk(wing(-1), '#ffc9b8') +
    chalk(wing(1), '#ffc9b8') +
    chalk('M0 -6V18M0 -6L-7 -18M0 -6L7 -18') +
    chalk(oval(-24, -12, 9) + oval(24, -12, 9), '#bfe6dc') +
    placed(chalk(house, '#ffe7a8') + chalk('M46 -30q4 -8 8 0M58 -38q4 -8 8 0'), 74, 34) +
    placed(chalk(dog), -104, 30) +
    placed(
      chalk(`${oval(0, 0, 22)}M0 -18V-25M0 18V25M-18 0H-25M18 0H25M-13 -13L-18 -18M13 13L18 18M-13 13L-18 18M13 -13L18 -18`, '#ffe7a8'),
      -70,
      -54,
    ) +
    placed(chalk(`M0 8V-86${marks}`), 160, 44) +
    lettering('Orvia', { x: 20, y: 58, size: 20, font: 'hand', colour: '#ffc9b8' })
  }</g>`;
}

/** A bare bulb on its cord; x and y are the hook, the bulb glows at the end. */
export function bareBulb({ x, y, drop }: { x: number; y: number; drop: number }): string {
  const end = y + drop;
  // The drop is measured to the middle of the glow, and the glass reaches 15 further down. The
  // cord ends inside the socket, which is painted later and hides its end, and the glow lies
  // behind the glass.
  return (
    line(pen`M${x} ${y}Q${x - 3} ${y + drop * 0.5} ${x} ${end - 22}`, darker(palette.woodDark, 0.4), 2.6) +
    blurred(fill(oval(x, end, 76), '#ffe9a0', 0.55), 6) +
    solid(metal(box({ x: x - 6, y: end - 26, width: 12, height: 13 }), palette.goldDark, 'right')) +
    area(
      pen`M${x - 6} ${end - 14}C${x - 18} ${end - 2} ${x - 13} ${end + 15} ${x} ${end + 15}C${x + 13} ${end + 15} ${x + 18} ${end - 2} ${x + 6} ${end - 14}Z`,
      round('#ffffff', '#fff6c0', '#ffd878'),
    ) +
    line(pen`M${x - 4} ${end - 10}l2 11l2 -5l2 5l2 -11`, '#e8862e', 1.3) +
    line(pen`M${x + 9} ${end - 20}q5 30 2 62`, palette.goldLight, 1.2, 0.9) +
    fill(oval(x + 11, end + 45, 6), palette.gold)
  );
}

/** Towels and sheets, folded and piled; they stand on the line y. */
export function linens({
  x,
  y,
  width,
  height,
  colours = [palette.cream, '#c9dcd6', '#f0c4b0', '#d8c8e4'],
  seed = 1,
}: Area & { colours?: readonly string[]; seed?: number }): string {
  const chance = random(seed);
  let drawing = '';
  // Stops when 24 or less remains, so no pile becomes a narrow strip.
  for (let left = x; left < x + width - 24; ) {
    const wide = Math.min(chance.between(0.9, 1.3) * height, x + width - left);
    // One folded piece takes 9 of the height. At a height of 60 and a share of 0.8 this gives 5
    // pieces; very low shelves still get 2.
    const count = Math.max(2, Math.round((height * chance.between(0.6, 1)) / 9));
    drawing += times(count, (index) => {
      const colour = chance.pick(colours);
      const top = y - (index + 1) * 9;
      const shift = chance.between(-2, 2);
      // Each piece is 8.6 high on a step of 9, which leaves a fine gap. The left edge bulges like
      // a fold, and the dark line marks the layers of cloth.
      return (
        blend(
          pen`M${left + 4 + shift} ${top}H${left + wide + shift}V${top + 8.6}H${left + 4 + shift}Q${left - 2 + shift} ${top + 4.3} ${left + 4 + shift} ${top}Z`,
          lighter(colour, 0.2),
          darker(colour, 0.2),
        ) + line(pen`M${left + 5 + shift} ${top + 4.4}H${left + wide - 2 + shift}`, darker(colour, 0.3), 0.9, 0.6)
      );
    });
    left += wide + chance.between(3, 7);
  }
  return solid(drawing);
}

/** A bed made of old curtains, with a patchwork blanket and a mop for a pillow; y is its upper edge. */
export function makeshiftBed({ x, y, width, height, colour = palette.rubyDark, seed = 1 }: Piece): string {
  const chance = random(seed);
  const foot = y + height;
  const layers = [0, 1, 2].map((index) => {
    // Layers begin at 42, 60 and 78 % of the height and are a little thicker than the step between
    // them, so they overlap.
    const top = y + height * (0.42 + index * 0.18);
    const tone = [darker(colour, 0.05), mix(colour, palette.goldDark, 0.6), darker(palette.tealDark, 0.1)][index]!;
    return solid(
      blend(
        smooth([
          [x + 4, top],
          [x + width * 0.5, top - 3],
          [x + width - 4, top],
          [x + width + 6, top + height * 0.1],
          [x + width - 2, top + height * 0.2],
          [x + width * 0.5, top + height * 0.22],
          [x + 2, top + height * 0.2],
          [x - 6, top + height * 0.1],
        ]),
        lighter(tone, 0.2),
        darker(tone, 0.28),
      ),
    );
  });
  // This outline serves three times: to clip the patches, to shade them towards the bottom and to
  // draw the hem.
  const blanket = pen`M${x + width * 0.26} ${y + height * 0.2}C${x + width * 0.4} ${y - height * 0.06} ${x + width * 0.56} ${y + height * 0.06} ${x + width * 0.7} ${y + height * 0.02}C${x + width * 0.86} ${y - height * 0.04} ${x + width * 1.02} ${y + height * 0.14} ${x + width * 1.02} ${y + height * 0.34}L${x + width * 0.98} ${y + height * 0.84}Q${x + width * 0.84} ${y + height * 0.78} ${x + width * 0.72} ${y + height * 0.86}T${x + width * 0.46} ${y + height * 0.84}T${x + width * 0.24} ${y + height * 0.82}Z`;
  const size = height * 0.25;
  const patches = times(70, (index) => {
    // Five rows of 14 patches, each row 5 further right. They start outside the blanket and are
    // clipped to it. The columns span 3.5 heights, so they reach its right end only while the bed
    // is no wider than about 4.2 times its height.
    const [left, top] = [
      x + width * 0.2 + (index % 14) * size + Math.floor(index / 14) * 5,
      y - height * 0.08 + Math.floor(index / 14) * size,
    ];
    const tone = chance.pick([palette.ruby, palette.teal, palette.gold, palette.cream, '#7a6aa8', palette.leaf, '#e89a7a']);
    const cloth = wobblyBox(left, top, size, size, chance, 1);
    const figure = chance.chance(0.5)
      ? oval(left + size / 2, top + size / 2, size * 0.4)
      : pen`M${left} ${top}L${left + size} ${top + size}M${left + size * 0.5} ${top}L${left + size} ${top + size * 0.5}M${left} ${top + size * 0.5}L${left + size * 0.5} ${top + size}`;
    // The seam reuses the path of the cloth, so the stitches follow its uneven edge.
    return (
      fill(cloth, mix(tone, palette.paperEdge, 0.25)) +
      line(figure, lighter(tone, 0.5), 1.6, 0.7) +
      `<path d="${cloth}" fill="none" stroke="${palette.cream}" stroke-width="0.9" stroke-dasharray="2.4 2" stroke-opacity="0.8"/>`
    );
  });
  const folds = times(8, () =>
    dab(
      x + width * chance.between(0.32, 0.96),
      y + height * chance.between(0.2, 0.7),
      chance.between(30, 80),
      chance.between(0.6, 1.5),
      0.1,
    ),
  );
  const strands = times(30, (index) => {
    const tone = index % 3 ? palette.cream : darker(palette.cream, 0.16);
    const [startX, startY] = [x + width * 0.03, y + height * 0.24];
    // The strands share one starting point, and each ends 1.5 lower than the one before, which
    // spreads them like a fan. The random part varies their length.
    return line(
      pen`M${startX} ${startY}C${startX + width * 0.05} ${startY - height * 0.2 + index * 0.8} ${startX + width * 0.13} ${startY - height * 0.16 + index * 1.3} ${startX + width * (0.2 + chance.between(0, 0.05))} ${startY - height * 0.12 + index * 1.5}`,
      tone,
      4.6,
    );
  });
  // Drawn mostly to the left of the origin, so the turn by 16 degrees raises the far end and keeps
  // the near end at the root of the strands.
  const stick = placed(
    board({ x: -width * 0.3, y: -3, width: width * 0.32, height: 6 }, palette.woodLight, chance),
    x + width * 0.03,
    y + height * 0.25,
    16,
  );
  // The layers were built from the top down and are reversed so that the upper ones cover the
  // lower. The blanket comes after the mop and hides the ends of any strands that reach under it.
  return (
    blurred(fill(oval(x + width / 2, foot - 4, width * 1.08, height * 0.36), shadowTone, 0.55), 6) +
    layers.reverse().join('') +
    solid(stick) +
    solid(strands + fill(wobblyBox(x + width * 0.005, y + height * 0.17, 15, 17, chance, 1), palette.tealDark)) +
    solid(clipped(blanket, patches + fill(folds, shadowTone, 0.2) + area(blanket, down('#ffffff00', '#2e153000')))) +
    line(blanket, darker(palette.ruby, 0.2), 2.4, 0.7)
  );
}

/** Paint tins with dried drips; y is the floor. */
export function paintTins({
  x,
  y,
  size,
  colours = [palette.teal, palette.ruby, palette.gold],
}: {
  x: number;
  y: number;
  size: number;
  colours?: readonly string[];
}): string {
  // The position is the seed, so tins at another x get other drips.
  const chance = random(x);
  return colours
    .map((colour, index) => {
      // The first two tins stand side by side, and a third goes on top between them. Any further
      // colour would land on that same spot, so the arrangement holds three.
      const [left, foot] = index < 2 ? [x + index * size * 1.04, y] : [x + size * 0.5, y - size * 0.92];
      const top = foot - size * 0.86;
      // Drips start at 0.12, 0.32, 0.52 and 0.72 of the width and are 0.14 wide, so they stay
      // apart and within the tin.
      const drips = times(
        4,
        (drip) =>
          pen`M${left + size * (0.12 + drip * 0.2)} ${top}h${size * 0.14}v${size * chance.between(0.14, 0.5)}q${-size * 0.07} ${size * 0.1} ${-size * 0.14} 0Z`,
      );
      // The drips come after the label to run over it, and the paint and rim come last to cover
      // where they begin.
      return solid(
        metal(box({ x: left, y: top, width: size, height: size * 0.86 }), palette.stone, 'right') +
          fill(box({ x: left, y: top + size * 0.34, width: size, height: size * 0.34 }), palette.cream) +
          fill(oval(left + size / 2, top + size * 0.51, size * 0.24), colour) +
          fill(drips, colour) +
          fill(oval(left + size / 2, top, size, size * 0.24), lighter(colour, 0.1)) +
          line(oval(left + size / 2, top, size * 0.96, size * 0.22), palette.stone, 2.2),
      );
    })
    .join('');
}
