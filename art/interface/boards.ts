import { mix } from '../kit/colour';
import { area, down, line, slant } from '../kit/paint';
import { palette } from '../kit/palette';
import { clipped } from '../kit/svg';
import { leaf } from './flowers';
import { goldLine, planks, sunken } from './materials';
import { lifted, type Tone, tones, volume } from './paint';
import { box, circle } from './shapes';

/** The dark wooden boards along the screen's edges. */

export const darkWood: Tone = {
  light: mix(palette.wood, palette.woodDark, 0.35),
  base: palette.woodDark,
  dark: mix(palette.woodDark, palette.night, 0.4),
  edge: mix(palette.woodDark, palette.night, 0.75),
};

const nail = (x: number, y: number) =>
  area(circle(x, y, 4.5), tones.gold.edge) + area(circle(x, y, 3.4), slant(tones.gold.light, tones.gold.base, tones.gold.dark));

/** The column at the left screen edge that carries round buttons; its right edge is a golden moulding. */
export function column(width: number, height: number): string {
  const right = width - 12;
  const board = box(0, 0, right, height);
  const third = right / 3;
  const joints = [third, third * 2]
    .map((x) => line(`M${x},0V${height}`, darkWood.edge, 2.5) + line(`M${x + 2},0V${height}`, darkWood.light, 1, 'opacity="0.5"'))
    .join('');
  const beam = (y: number) => {
    const outline = box(-10, y, right + 10, 26);
    return (
      lifted(area(outline, darkWood.edge)) +
      planks(outline, 'right', tones.wood, 5) +
      volume(outline, tones.oak.light, tones.wood.edge, 4, 0.6) +
      nail(16, y + 13) +
      nail(right - 16, y + 13)
    );
  };
  return (
    lifted(area(board, darkWood.edge), 8) +
    planks(board, 'down', darkWood, 3) +
    joints +
    beam(0) +
    beam(height - 26) +
    goldLine(box(-20, -20, right + 20, height + 40), 5)
  );
}

/** The head and the foot of the same column, to lie over buttons that slide through the window between them. */
export function columnCover(width: number, height: number): string {
  const window = { top: 150, bottom: 500 };
  const right = width - 12;
  const shade = (y: number, ...strengths: [number, number]) =>
    area(box(0, y, right, 26), down(...strengths.map((strength) => `rgba(27,13,18,${strength})`)));
  return (
    clipped(box(0, 0, width, window.top) + box(0, window.bottom, width, height - window.bottom), column(width, height)) +
    shade(window.top, 0.6, 0) +
    shade(window.bottom - 26, 0, 0.5) +
    goldLine(`M-10,${window.top}H${right}M-10,${window.bottom}H${right}`, 5)
  );
}

/** The strip under a hidden-object scene: two names on each side, a flat rise in the middle for the dog. */
export function wordBar(width: number, height: number): string {
  const middle = width / 2;
  const top = 15;
  const rise = `M-10,${top}H${middle - 165}C${middle - 140},${top} ${middle - 130},4 ${middle - 95},4H${middle + 95}C${middle + 130},4 ${middle + 140},${top} ${middle + 165},${top}H${width + 10}`;
  const board = `${rise}V${height + 10}H-10Z`;
  const field = (x: number) => {
    const outline = box(x - 89, 22, 178, height - 25, 9);
    return area(outline, darkWood.edge, 'opacity="0.55"') + sunken(outline, 4, 0.8) + line(outline, tones.gold.dark, 1.4, 'opacity="0.8"');
  };
  const sprig = (x: number, way: 1 | -1) => {
    const out = way === 1 ? 0 : Math.PI;
    return [-0.45, 0, 0.45].map((turn) => leaf(x, 40, 24, out + turn * way, tones.gold)).join('');
  };
  return (
    planks(board, 'right', darkWood, 2) +
    [-401, -214, 214, 401].map((x) => field(middle + x)).join('') +
    sprig(middle - 505, -1) +
    sprig(middle + 505, 1) +
    goldLine(rise, 4)
  );
}

/** A dark board that hangs from the screen's upper edge. */
export function hangingBoard(width: number, height: number): string {
  const outline = box(5, -24, width - 10, height + 16, 16);
  return lifted(area(outline, darkWood.edge), 3) + planks(outline, 'right', darkWood, 4) + sunken(outline, 4, 0.7) + goldLine(outline, 3);
}

/** The way of the dog's rest: a flat arc over her head. */
function hintWay(width: number, height: number): string {
  const [x, y, radius] = [width / 2, height / 2 + 210, 232];
  const point = (angle: number) => `${x + Math.cos(angle) * radius},${y + Math.sin(angle) * radius}`;
  return `M${point(4.07)}A${radius},${radius} 0 0 1 ${point(5.37)}`;
}

/** The groove along which the dog's hint is charged: part of a circle around a point far below the picture. */
export function hintArc(width: number, height: number): string {
  const arc = hintWay(width, height);
  return (
    line(arc, tones.gold.edge, 16) +
    line(arc, tones.gold.base, 13.5) +
    line(arc, tones.gold.light, 13.5, 'stroke-dasharray="120 400" opacity="0.6"') +
    line(arc, darkWood.edge, 10) +
    line(arc, darkWood.base, 5, 'transform="translate(0 1.5)"')
  );
}

/** The two rivets that hold the ends of that groove. */
export const hintRivets = (width: number, height: number) =>
  [0, 1].map((end) => `<g transform="translate(${width / 2 + (end ? 138 : -137)} ${height / 2}) scale(1.5)">${nail(0, 0)}</g>`).join('');
