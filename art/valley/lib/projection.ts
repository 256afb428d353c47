/** Every line on the ground falls 23 px per 38 px across. */
export const slope = 23 / 38;

/** A place in the valley, in map units: `a` runs to the lower right, `b` to the lower left, `h` straight up. */
export interface Spot {
  a: number;
  b: number;
  h?: number;
}

export interface Point {
  x: number;
  y: number;
}

const short = (value: number) => Number(value.toFixed(3));

export const toPicture = ({ a, b, h = 0 }: Spot): Point => ({ x: short(a - b), y: short((a + b) * slope - h) });

export const pathThrough = (spots: readonly Spot[]) =>
  `M${spots
    .map((spot) => toPicture(spot))
    .map(({ x, y }) => `${x} ${y}`)
    .join('L')}z`;

/** Puts a drawing with its foot at 0, 0 on a place of the ground. */
export function stand(spot: Spot, art: string): string {
  const { x, y } = toPicture(spot);
  return `<g transform="translate(${x} ${y})">${art}</g>`;
}

/**
 * The wall that runs along `a` and so faces the sun (lower left).
 * Art on it is drawn as seen from the front: x from its left end, the floor at y = 0, upwards negative.
 */
export function onSunnyWall(leftEnd: Spot, art: string): string {
  const { x, y } = toPicture(leftEnd);
  return `<g transform="matrix(1 ${short(slope)} 0 1 ${x} ${y})">${art}</g>`;
}

/** The wall that runs along `b` and faces away from the sun (lower right). Its left end is the front corner. */
export function onShadyWall(leftEnd: Spot, art: string): string {
  const { x, y } = toPicture(leftEnd);
  return `<g transform="matrix(1 ${short(-slope)} 0 1 ${x} ${y})">${art}</g>`;
}

/** Art seen from straight above, laid on the ground: x runs along `a`, y along `b`. */
export function onGround(corner: Spot, art: string): string {
  const { x, y } = toPicture(corner);
  return `<g transform="matrix(1 ${short(slope)} -1 ${short(slope)} ${x} ${y})">${art}</g>`;
}

/** A circle on the ground or at a height looks like this ellipse. */
export const roundness = (radius: number) => ({ rx: short(radius * Math.SQRT2), ry: short(radius * Math.SQRT2 * slope) });

/** The building ground of a picture: a rectangle that runs from its back corner (0, 0) to its front corner (w, d). */
export interface Plot {
  w: number; // along a
  d: number; // along b
}

/**
 * Reads the plot from a footprint, a flat list of x, y pairs round the middle of the picture.
 * The front corner is the lowest point; where the lowest side lies flat, it is the middle of that side.
 */
export function plotOf(footprint: readonly number[]): { plot: Plot; front: Point } {
  const points = footprint.flatMap((x, i) => (i % 2 ? [] : [{ x, y: footprint[i + 1]! }]));
  const [left, right] = [Math.min(...points.map(({ x }) => x)), Math.max(...points.map(({ x }) => x))];
  const bottom = Math.max(...points.map(({ y }) => y));
  const lowest = points.filter(({ y }) => y > bottom - 4);
  const front = { x: lowest.reduce((sum, { x }) => sum + x, 0) / lowest.length, y: bottom };
  return { plot: { w: front.x - left, d: right - front.x }, front };
}
