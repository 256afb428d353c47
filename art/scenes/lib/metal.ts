/*
 * Builds strings of vector art for shiny metal things. One base colour becomes four stops in
 * metal, and rod and bankersLamp work out their geometry from a few measures before handing paths
 * to it. Pieces are joined in painting order, so whatever comes later covers what came before.
 */
import { across, area, down } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { type Area, box, fill, line, oval, type Point, pen } from './brush';
import { darker, lighter } from './colour';
import { solid } from './shading';

/** Polished metal: a bright streak between two dark edges; it runs "down" a level bar and "right" across an upright one. */
export const metal = (path: string, colour: string = palette.goldDark, direction: 'down' | 'right' = 'down') =>
  area(path, (direction === 'down' ? down : across)(darker(colour, 0.2), lighter(colour, 0.55), colour, darker(colour, 0.35)));

/** A level or upright rod with a knob on each end. */
export function rod({ x, y, width, height }: Area, colour: string = palette.goldDark): string {
  // A square box counts as upright, because only a strictly greater width makes the rod level.
  const level = width > height;
  const thick = Math.min(width, height);
  // The knobs are centred on the ends of the box, so they reach beyond it: a rod of 100 by 8 gets
  // knobs 14.4 across.
  const ends: Point[] = level
    ? [
        [x, y + height / 2],
        [x + width, y + height / 2],
      ]
    : [
        [x + width / 2, y],
        [x + width / 2, y + height],
      ];
  return solid(
    metal(box({ x, y, width, height }), colour, level ? 'down' : 'right') +
      ends.map(([knobX, knobY]) => metal(oval(knobX, knobY, thick * 1.8), colour)).join(''),
  );
}

/** A banker's lamp: green glass over a brass foot; y is the table it stands on. */
export function bankersLamp({ x, y, size, glass = palette.leafDark }: { x: number; y: number; size: number; glass?: string }): string {
  const top = y - size * 0.92;
  // With size 100 and y 200, top is 108 and hem 142. The stem is then 55 high and stops 3 above
  // the table; a size below about 5.2 would make that height negative.
  const [left, right, hem] = [x - size * 0.52, x + size * 0.52, top + size * 0.34];
  const shade = pen`M${left} ${hem}C${left} ${top + size * 0.02} ${x - size * 0.3} ${top} ${x} ${top}C${x + size * 0.3} ${top} ${right} ${top + size * 0.02} ${right} ${hem}Z`;
  // The curve dips only half as far as its control point, so at size 100 the light hangs 6 below
  // the hem.
  const glow = pen`M${left + 2} ${hem}Q${x} ${hem + size * 0.12} ${right - 2} ${hem}Z`;
  return (
    solid(
      metal(box({ x: x - size * 0.035, y: hem, width: size * 0.07, height: y - hem - 3 }), palette.goldDark, 'right') +
        metal(oval(x, y - size * 0.05, size * 0.5, size * 0.13)) +
        metal(oval(x, y - size * 0.12, size * 0.24, size * 0.08)),
    ) +
    fill(glow, '#fff6c8') +
    solid(area(shade, down(lighter(glass, 0.55), glass, lighter(glass, 0.25)))) +
    line(
      pen`M${left + size * 0.1} ${hem - size * 0.08}C${left + size * 0.12} ${top + size * 0.1} ${x - size * 0.26} ${top + size * 0.06} ${x - size * 0.08} ${top + size * 0.05}`,
      '#ffffff',
      size * 0.035,
      0.7,
    ) +
    line(pen`M${left} ${hem}H${right}`, palette.gold, size * 0.04) +
    line(pen`M${x + size * 0.2} ${hem + 2}v${size * 0.2}`, palette.gold, 1.4) +
    solid(fill(oval(x, top, size * 0.1), palette.gold) + fill(oval(x + size * 0.2, hem + size * 0.22, size * 0.06), palette.gold))
  );
}
