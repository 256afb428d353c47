import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { blend, shadeDown } from '../../lib/shading';

export const high = 400;

export const plaster = '#a3bfa4';

export const stucco = '#f9ecd2';

const stuccoShade = mix(stucco, palette.woodLight, 0.42);

export const gilt = mix(palette.gold, palette.goldDark, 0.35);

/** A raised moulding: the light lies on its upper left, a warm shade on its lower right. */
export const moulding = (path: string, width: number, colour = stucco) =>
  placed(line(path, mix(colour, palette.woodDark, 0.5), width, 0.55), width * 0.22, width * 0.3) +
  line(path, mix(colour, palette.woodLight, 0.22), width) +
  placed(line(path, lighter(colour, 0.4), width * 0.5), -width * 0.12, -width * 0.14);

/** A raised ornament: its shade on the wall, the plaster itself, and the light on its upper edge. */
export const relief = (path: string, colour = stucco) =>
  placed(fill(path, mix(colour, palette.woodDark, 0.62), 0.6), 1.3, 1.8) +
  fill(path, mix(colour, palette.woodLight, 0.16)) +
  placed(fill(path, lighter(colour, 0.5), 0.75), -0.5, -0.7);

/** A shell between two curling leaves, as it crowns panels, doors and mirrors. */
export function crest(x: number, y: number, size: number): string {
  const shell = times(7, (index) => dab(0, -size * 0.26, size * 0.56, -Math.PI / 2 + (index - 3) * 0.34, 0.15));
  const leaves = [
    [0.34, 0.02, 0.62, 0.12],
    [0.78, -0.1, 0.5, -0.5],
    [0.98, -0.34, 0.4, -1.3],
    [0.5, -0.2, 0.36, -0.9],
    [0.72, 0.12, 0.34, 0.7],
  ] as const;
  const sides = [-1, 1].map((side) =>
    leaves
      .map(([left, top, length, turn]) => dab(side * left * size, top * size, length * size, side === 1 ? turn : Math.PI - turn, 0.32))
      .join(''),
  );
  return placed(relief(sides.join('')) + relief(shell) + fill(oval(0, 0, size * 0.3, size * 0.2), gilt), x, y);
}

/** A raised frame with hollowed corners; what it frames is painted a little lighter than the wall. */
export function panel({ x, y, width, height }: Area, crowned = true): string {
  const notch = Math.min(22, width * 0.16);
  const outline = (inset: number) => {
    const [left, top, right, foot, bite] = [x + inset, y + inset, x + width - inset, y + height - inset, notch];
    return pen`M${left + bite} ${top}H${right - bite}Q${right - bite} ${top + bite} ${right} ${top + bite}V${foot - bite}Q${right - bite} ${foot - bite} ${right - bite} ${foot}H${left + bite}Q${left + bite} ${foot - bite} ${left} ${foot - bite}V${top + bite}Q${left + bite} ${top + bite} ${left + bite} ${top}Z`;
  };
  return (
    blend(outline(0), lighter(plaster, 0.3), lighter(plaster, 0.1)) +
    moulding(outline(0), 7) +
    line(outline(9), gilt, 2, 0.9) +
    (crowned ? crest(x + width / 2, y + 5, Math.min(34, width * 0.24)) : '')
  );
}

/** Old lime paint: the brush of the painter and what time has done since. */
export function limewash({ x, y, width, height }: Area, seed: number): string {
  const chance = random(seed);
  const strokes = (count: number) =>
    times(count, () => dab(x + chance.next() * width, y + chance.next() * height, chance.between(20, 70), chance.between(1.1, 2), 0.24));
  const area = box({ x, y, width, height });
  const count = Math.round((width * height) / 900);
  return clipped(
    area,
    blend(area, lighter(plaster, 0.1), darker(plaster, 0.08)) +
      fill(strokes(count), darker(plaster, 0.22), 0.13) +
      fill(strokes(count), lighter(plaster, 0.5), 0.12),
  );
}

/** Below, a white dado; above, a moulding of leaves and a cove that leads into the ceiling. */
export function trim(x: number, width: number): string {
  const fields = Math.round(width / 110);
  const leaves = times(Math.round(width / 11), (index) => dab(x + (index + 0.5) * 11, -high + 45, 15, Math.PI / 2, 0.34));
  const beads = times(Math.round(width / 7), (index) => oval(x + (index + 0.5) * 7, -high + 60, 4.4));
  return (
    blend(box({ x, y: -92, width, height: 92 }), lighter(stucco, 0.2), darker(stucco, 0.12)) +
    times(fields, (index) => {
      const area = { x: x + ((index + 0.12) * width) / fields, y: -76, width: (width / fields) * 0.76, height: 48 };
      return line(box(area), stuccoShade, 3) + line(box({ ...area, x: area.x + 2, y: area.y + 2 }), gilt, 1.6, 0.8);
    }) +
    blend(box({ x, y: -97, width, height: 10 }), lighter(stucco, 0.5), stuccoShade) +
    line(pen`M${x} -86h${width}`, gilt, 1.8) +
    blend(box({ x, y: -18, width, height: 18 }), lighter(stucco, 0.4), stuccoShade) +
    blend(box({ x, y: -high, width, height: 66 }), lighter(stucco, 0.3), darker(stucco, 0.16)) +
    fill(box({ x, y: -high + 36, width, height: 19 }), stuccoShade) +
    fill(leaves, lighter(stucco, 0.3)) +
    fill(beads, gilt) +
    blend(box({ x, y: -high + 64, width, height: 6 }), lighter(stucco, 0.5), stuccoShade) +
    shadeDown({ x, y: -high + 70, width, height: 34 }, 0.3)
  );
}
