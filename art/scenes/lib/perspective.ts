import { type Area, box, fill, oval, type Point, pen, placed, short } from './brush';
import { shadowTone } from './colour';
import { canvas } from './scene';
import { blurred } from './shading';

/**
 * Rooms seen at an angle. Walls, floors and the sides of furniture are drawn flat, with all that the library has, and then
 * laid into the room. Its far corner on the floor is (0, 0, 0); x runs along the back wall, y up, z towards the viewer.
 */
export interface Room {
  at(x: number, y: number, z: number): Point;
  /** How large one unit is there. */
  scale(x: number, z: number): number;
  /** A wall that faces the viewer, so far in front of the back wall. Flat drawings stand on y = 0 and rise to negative y. */
  front(z?: number): Plane;
  /** A wall along the room, so far from the corner. Flat x counts the way into the room, from negative numbers up to 0. */
  side(x?: number): Plane;
  /** A floor, a table top or a ceiling, at that height, drawn as seen from above. */
  level(y?: number): Plane;
  /** Where the viewer stands. */
  viewer: { x: number; z: number };
}

/** Where a point of a flat drawing lies in the scene. */
export type Plane = (x: number, y: number) => Point;

interface View {
  /** Where the far corner of the floor is seen. */
  corner: Point;
  /** The height of the viewer's eye in the picture, and in the room. */
  horizon: number;
  eye: number;
  /** How far the viewer looks to the left of the back wall, in degrees. */
  turn?: number;
  /** The smaller, the wider the view. */
  focal?: number;
}

export function room({ corner, horizon, eye, turn = 0, focal = 700 }: View): Room {
  const [sine, cosine] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  const middle = canvas.width / 2;
  const far = (focal * eye) / (corner[1] - horizon);
  const aside = ((corner[0] - middle) / focal) * far;
  const depth = (x: number, z: number) => far - x * sine - z * cosine;
  const at = (x: number, y: number, z: number): Point => {
    const scale = focal / depth(x, z);
    return [middle + (aside + x * cosine - z * sine) * scale, horizon + (eye - y) * scale];
  };
  return {
    at,
    viewer: { x: far * sine - aside * cosine, z: far * cosine + aside * sine },
    scale: (x, z) => focal / depth(x, z),
    front:
      (z = 0) =>
      (x, y) =>
        at(x, -y, z),
    side:
      (x = 0) =>
      (along, y) =>
        at(x, -y, -along),
    level:
      (y = 0) =>
      (x, z) =>
        at(x, y, z),
  };
}

type Matrix = readonly [number, number, number, number, number, number];

const times = ([a, b, c, d, e, f]: Matrix, [g, h, i, j, k, l]: Matrix): Matrix => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];

/** One step of a transform attribute, such as "rotate(20 64 64)". */
function step(name: string, values: readonly number[]): Matrix {
  const [first = 0, second, third] = values;
  if (name === 'translate') return [1, 0, 0, 1, first, second ?? 0];
  if (name === 'scale') return [first, 0, 0, second ?? first, 0, 0];
  if (name === 'matrix') return values as unknown as Matrix;
  const [sine, cosine] = [Math.sin((first * Math.PI) / 180), Math.cos((first * Math.PI) / 180)];
  const [x, y] = [second ?? 0, third ?? 0];
  return [cosine, sine, -sine, cosine, x - cosine * x + sine * y, y - sine * x - cosine * y];
}

const numbersIn = (text: string) => (text.match(/-?(?:\d+\.?\d*|\.\d+)(?:e-?\d+)?/g) ?? []).map(Number);

const transformIn = (attributes: string): Matrix =>
  [...(/ transform="([^"]*)"/.exec(attributes)?.[1]?.matchAll(/(\w+)\(([^)]*)\)/g) ?? [])].reduce<Matrix>(
    (sum, [, name, values]) => times(sum, step(name!, numbersIn(values!))),
    [1, 0, 0, 1, 0, 0],
  );

/** The control points of the curves that make up an arc of an ellipse, the end of each with them. */
function arc(from: Point, [across, up, , large, sweep]: readonly number[], to: Point): Point[] {
  const half = [(from[0] - to[0]) / 2, (from[1] - to[1]) / 2] as const;
  const reach = Math.hypot(half[0] / across!, half[1] / up!);
  const grown = Math.max(1, reach);
  const [wide, tall] = [across! * grown, up! * grown];
  const aside = (large === sweep ? -1 : 1) * Math.sqrt(Math.max(0, 1 / Math.min(1, reach) ** 2 - 1));
  const middle = [
    (from[0] + to[0]) / 2 + (aside * half[1] * wide) / tall,
    (from[1] + to[1]) / 2 - (aside * half[0] * tall) / wide,
  ] as const;
  const angleOf = ([x, y]: Point) => Math.atan2((y - middle[1]) / tall, (x - middle[0]) / wide);
  const start = angleOf(from);
  let turn = angleOf(to) - start;
  if (sweep && turn <= 0) turn += Math.PI * 2;
  if (!sweep && turn >= 0) turn -= Math.PI * 2;
  const count = Math.ceil(Math.abs(turn) / 1.6);
  const pull = (4 / 3) * Math.tan(turn / count / 4);
  const on = (angle: number, off = 0): Point => [
    middle[0] + wide * (Math.cos(angle) - off * Math.sin(angle)),
    middle[1] + tall * (Math.sin(angle) + off * Math.cos(angle)),
  ];
  return Array.from({ length: count }, (_, index) => {
    const [first, last] = [start + (turn * index) / count, start + (turn * (index + 1)) / count];
    return [on(first, pull), on(last, -pull), on(last)];
  }).flat();
}

/** How many numbers each command of a path takes. */
const needs: Record<string, number> = { M: 2, L: 2, T: 2, H: 1, V: 1, Q: 4, S: 4, C: 6, A: 7, Z: 0 };

/** Path data with every point moved to its place. */
function moved(path: string, to: Plane): string {
  let drawing = '';
  let here: Point = [0, 0];
  let start = here;
  let control = here;
  const write = (letter: string, points: readonly Point[]) => {
    drawing += letter + points.map((point) => pen`${to(...point)[0]} ${to(...point)[1]}`).join(' ');
  };
  for (const [, letter, values] of path.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const kind = letter!.toUpperCase();
    const relative = letter !== kind;
    const all = numbersIn(values!);
    if (kind === 'Z') {
      drawing += 'Z';
      here = start;
    }
    for (let at = 0; at < all.length; at += needs[kind]!) {
      const part = all.slice(at, at + needs[kind]!);
      const [x, y] = relative ? here : [0, 0];
      const points: Point[] = [];
      if (kind === 'H') points.push([part[0]! + x, here[1]]);
      else if (kind === 'V') points.push([here[0], part[0]! + y]);
      else for (let pair = kind === 'A' ? 5 : 0; pair < part.length; pair += 2) points.push([part[pair]! + x, part[pair + 1]! + y]);
      const end = points.at(-1)!;
      if (kind === 'T' || kind === 'S') points.unshift([here[0] * 2 - control[0], here[1] * 2 - control[1]]);
      if (kind === 'M' && at === 0) start = end;
      if (kind === 'A') write('C', arc(here, part, end));
      else write(points.length === 3 ? 'C' : points.length === 2 ? 'Q' : kind === 'M' && at === 0 ? 'M' : 'L', points);
      control = points.length > 1 ? points.at(-2)! : end;
      here = end;
    }
  }
  return drawing;
}

/** What an area of a flat drawing covers in the scene. */
function covered({ x, y, width, height }: Area, to: Plane): Area {
  const corners = [to(x, y), to(x + width, y), to(x, y + height), to(x + width, y + height)];
  const [across, down] = [corners.map(([left]) => left), corners.map(([, top]) => top)];
  const [left, top] = [Math.min(...across), Math.min(...down)];
  return { x: left, y: top, width: Math.max(...across) - left, height: Math.max(...down) - top };
}

const changed = (attributes: string, name: string, change: (value: string) => string) =>
  attributes.replace(new RegExp(`( ${name}=")([^"]*)`), (_, before: string, value: string) => before + change(value));

/** Lays a flat drawing of paths into the room. Objects of the Noto set have other shapes: they stand in a scene, not on a wall. */
export function laid(drawing: string, plane: Plane): string {
  const places: Matrix[] = [[1, 0, 0, 1, 0, 0]];
  const toPlane =
    ([a, b, c, d, e, f]: Matrix): Plane =>
    (x, y) =>
      plane(a * x + c * y + e, b * x + d * y + f);
  return drawing.replace(/<(\/?)(\w+)([^>]*)>/g, (whole, closing: string, name: string, attributes: string) => {
    if (name === 'g') {
      if (closing) places.pop();
      else places.push(times(places.at(-1)!, transformIn(attributes)));
      return whole.replace(/ transform="[^"]*"/, '');
    }
    const to = toPlane(places.at(-1)!);
    if (name === 'path') {
      const path = / d="([^"]*)"/.exec(attributes)![1]!;
      const [x = 0, y = 0] = numbersIn(path.slice(0, 40));
      const [here, across, down] = [to(x, y), to(x + 1, y), to(x, y + 1)];
      const size = Math.sqrt(Math.abs((across[0] - here[0]) * (down[1] - here[1]) - (across[1] - here[1]) * (down[0] - here[0])));
      return `<path${changed(
        changed(attributes, 'd', (value) => moved(value, to)),
        'stroke-width',
        (width) => (Number(width) * size).toFixed(2),
      )}>`;
    }
    if (name === 'filter' && attributes.includes('userSpaceOnUse')) {
      const [x, y, width, height] = ['x', 'y', 'width', 'height'].map((side) =>
        Number(new RegExp(` ${side}="([^"]*)"`).exec(attributes)![1]),
      );
      const area = covered({ x: x!, y: y!, width: width!, height: height! }, to);
      return `<filter${(['x', 'y', 'width', 'height'] as const).reduce((all, side) => changed(all, side, () => short(area[side])), attributes)}>`;
    }
    return whole;
  });
}

/** A box in the room, its back so far in front of the back wall. */
export interface Block {
  x: number;
  z: number;
  width: number;
  height: number;
  depth: number;
  /** The height of its foot. */
  y?: number;
}

type Face = (area: Area) => string;

/** A piece of furniture with straight sides: its front, its top and the side that is seen, each drawn flat. */
export function block(
  { front, side, level, viewer }: Room,
  { x, z, width, height, depth, y = 0 }: Block,
  faces: { front: Face; side: Face; top: Face },
): string {
  const top = -y - height;
  const flank = viewer.x > x + width ? x + width : viewer.x < x ? x : undefined;
  return (
    (flank === undefined ? '' : laid(faces.side({ x: -z - depth, y: top, width: depth, height }), side(flank))) +
    laid(faces.front({ x, y: top, width, height }), front(z + depth)) +
    laid(faces.top({ x, y: z, width, height: depth }), level(y + height))
  );
}

/**
 * Lets a drawing stand upright in the room, its foot at (0, 0) of the drawing and `y` above the floor.
 * Its shadow lies round its foot, as wide as it is said to be.
 */
export function upright(
  { front, level }: Room,
  [x, z, y = 0]: readonly [x: number, z: number, y?: number],
  drawing: string,
  shadow = 0,
): string {
  const patch = shadow && laid(blurred(fill(oval(x + shadow * 0.24, z + 3, shadow * 1.5, shadow * 0.62), shadowTone, 0.45), 3), level(y));
  return (patch || '') + laid(placed(drawing, x, -y), front(z));
}

/** The soft shade of furniture on the floor that it stands on. */
export const floorShade = ({ level }: Room, area: Area, y = 0): string => laid(blurred(fill(box(area), shadowTone, 0.45), 4), level(y));
