import { tenths } from '../../kit/digits';
import type { Random } from '../../kit/random';

/** The strokes everything is painted with. All functions here return path data or finished SVG. */
export type Point = readonly [number, number];

/** A rectangle of the scene, x and y at its upper left corner. */
export interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The same drawing so many times, each knowing its number. */
export const times = (count: number, one: (index: number) => string) => Array.from({ length: count }, (_, index) => one(index)).join('');

export const short = tenths;

/** Path data, written as in pen`M${x} ${y}h${width}`; it rounds the numbers. */
export function pen(text: TemplateStringsArray, ...values: (number | string)[]): string {
  let path = text[0]!;
  for (const [at, value] of values.entries()) path += (typeof value === 'number' ? short(value) : value) + text[at + 1]!;
  return path;
}

export const box = ({ x, y, width, height }: Area) => pen`M${x} ${y}h${width}v${height}h${-width}Z`;

/** An oval around its middle; a circle if only its width is given. */
export function oval(x: number, y: number, width: number, height = width): string {
  const [across, up] = [short(width / 2), short(height / 2)];
  return pen`M${x - width / 2} ${y}a${across} ${up} 0 1 0 ${width} 0a${across} ${up} 0 1 0 ${-width} 0Z`;
}

/** Moves a drawing made around (0, 0) to its place and turns it there. */
export const placed = (body: string, x: number, y: number, turn = 0) =>
  `<g transform="translate(${short(x)} ${short(y)}) rotate(${short(turn)})">${body}</g>`;

/** Moves a drawing made around (0, 0) to its place, larger or smaller. */
export const scaled = (body: string, x: number, y: number, wide: number, tall = wide) =>
  `<g transform="translate(${short(x)} ${short(y)}) scale(${wide.toFixed(3)} ${tall.toFixed(3)})">${body}</g>`;

/** One leaf-shaped touch of the brush. */
export function dab(x: number, y: number, length: number, angle: number, width = 0.45): string {
  const alongX = (Math.cos(angle) * length) / 2;
  const alongY = (Math.sin(angle) * length) / 2;
  const sideX = -alongY * 2 * width;
  const sideY = alongX * 2 * width;
  return (
    pen`M${x - alongX} ${y - alongY}Q${x + sideX} ${y + sideY} ${x + alongX} ${y + alongY}` +
    pen`Q${x - sideX} ${y - sideY} ${x - alongX} ${y - alongY}Z`
  );
}

/** A closed shape whose corners and sides are slightly off, as a hand would draw them. */
export function wobbly(points: readonly Point[], random: Random, amount = 1): string {
  const off = () => random.between(-amount, amount);
  const corners = points.map(([x, y]) => [x + off(), y + off()] as const);
  const sides = corners.map(([x, y], index) => {
    const [nextX, nextY] = corners[(index + 1) % corners.length]!;
    return pen`Q${(x + nextX) / 2 + off()} ${(y + nextY) / 2 + off()} ${nextX} ${nextY}`;
  });
  return pen`M${corners[0]![0]} ${corners[0]![1]}${sides.join('')}Z`;
}

export function wobblyBox(x: number, y: number, width: number, height: number, random: Random, amount = 1): string {
  return wobbly(
    [
      [x, y],
      [x + width, y],
      [x + width, y + height],
      [x, y + height],
    ],
    random,
    amount,
  );
}

/** A smooth closed curve through the points. */
export function smooth(points: readonly Point[]): string {
  const middle = (index: number): Point => {
    const [x, y] = points[index % points.length]!;
    const [nextX, nextY] = points[(index + 1) % points.length]!;
    return [(x + nextX) / 2, (y + nextY) / 2];
  };
  const start = middle(points.length - 1);
  const curves = points.map(([x, y], index) => {
    const [endX, endY] = middle(index);
    return pen`Q${x} ${y} ${endX} ${endY}`;
  });
  return pen`M${start[0]} ${start[1]}${curves.join('')}Z`;
}

/** A roundish stone, cloud or puddle. */
export function blob(x: number, y: number, width: number, height: number, random: Random, unevenness = 0.15, corners = 9): string {
  return smooth(
    Array.from({ length: corners }, (_, corner) => {
      const angle = (corner / corners) * Math.PI * 2;
      const reach = 1 + random.between(-unevenness, unevenness);
      return [x + Math.cos(angle) * (width / 2) * reach, y + Math.sin(angle) * (height / 2) * reach] as const;
    }),
  );
}

export const fill = (path: string, colour: string, opacity = 1) =>
  `<path d="${path}" fill="${colour}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}/>`;

export const line = (path: string, colour: string, width = 1, opacity = 1) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${opacity < 1 ? ` stroke-opacity="${opacity}"` : ''}/>`;
