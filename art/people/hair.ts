import { mix } from '../kit/colour';
import { kept } from '../kit/kept';
import { numbers } from '../kit/random';
import { darker, sunlit } from './colour';
import { along, angleOf, at, between, distance, onCubic, type Point, points, tube, walk } from './geometry';
import { solid } from './paint';

export type Flow = readonly [Point, Point, Point, Point];

/** Four points "x y, x y, x y, x y": where a hair starts, how it bends, where it ends. */
export const flow = (text: string) => points(text) as unknown as Flow;

export interface Lock {
  /** the two edges of the lock, both from the root to the tip */
  edges: readonly [Flow, Flow];
  strands: number;
  /** where the light lies on it: from, to (0 root, 1 tip) */
  shine?: readonly [number, number];
  seed?: number;
}

const mixFlow = (a: Flow, b: Flow, t: number) => a.map((point, i) => between(point, b[i]!, t)) as unknown as Flow;

/** A brush stroke along a part of a hair's way (0 root, 1 tip), pointed at both ends. */
function strand(way: Flow, [from, to]: readonly [number, number], width: number, colour: string, opacity: number): string {
  const places = [0, 0.35, 0.7, 1].map((t) => onCubic(way, from + (to - from) * t));
  return `<path d="${tube(places, [0, width / 2, width / 2, 0])}" fill="${colour}" opacity="${opacity.toFixed(2)}"/>`;
}

/** One lock of hair: its strands follow the two edges, with a band of light across. */
export const lock = kept((colour: string, { edges: [a, b], strands, shine = [0.2, 0.55], seed = 1 }: Lock): string => {
  const roll = numbers(seed);
  const outline = `M${at(a[0])}C${at(a[1])} ${at(a[2])} ${at(a[3])}L${at(b[3])}C${at(b[2])} ${at(b[1])} ${at(b[0])}Z`;
  const ways = Array.from({ length: strands }, (_, i) => mixFlow(a, b, (i + 0.3 + roll() * 0.4) / strands));
  const layer = (tone: string, part: () => [number, number]) =>
    ways.map((way) => strand(way, part(), 1.5 + roll() * 2.7, tone, 0.28 + roll() * 0.32)).join('');
  return `<path d="${outline}" fill="${colour}" stroke="${darker(colour, 0.42)}" stroke-width="1.2" stroke-linejoin="round"/>
    ${layer(darker(colour, 0.5), () => [roll() * 0.15, 0.75 + roll() * 0.25])}
    ${layer(sunlit(colour, 0.4), () => [roll() * 0.3, 0.65 + roll() * 0.3])}
    ${layer(mix(sunlit(colour, 0.7), '#ffe9c8', 0.25), () => [shine[0] + roll() * 0.1, shine[1] - roll() * 0.15])}`;
});

/** Hair that hangs from a line of roots, in pointed locks that lie over one another. */
export function hanging(colour: string, roots: readonly Point[], count: number, fall: (share: number) => Point, seed = 1): string {
  const roll = numbers(seed);
  const places = walk(roots, count + 1);
  return places
    .slice(0, -1)
    .map((root, at) => {
      const next = places[Math.min(count, at + 2)]!;
      const [x, y] = fall(at / (count - 1));
      const tip: Point = [root[0] + x + (roll() - 0.5) * 12, root[1] + y * (0.88 + roll() * 0.2)];
      const edge = ([fromX, fromY]: Point, side: number): Flow => [
        [fromX, fromY],
        [fromX + x * 0.1 + (side * 0.13 + 0.1) * y, fromY + y * 0.32],
        [tip[0] + (side * 0.12 - 0.08) * y, tip[1] - y * 0.34],
        tip,
      ];
      return lock(colour, { edges: [edge(root, -0.6), edge(next, 0.8)], strands: 9, seed: at + 2, shine: [0.12, 0.5] });
    })
    .reverse()
    .join('');
}

/** A single hair that has come loose. */
export const wisp = (colour: string, way: Flow) => strand(way, [0, 1], 2, colour, 0.9);

/** A braid along a line: pointed lobes that cross from side to side, getting slimmer. */
export function braid(colour: string, way: readonly Point[], width: number, lobes: number): string {
  const spine = walk(way, lobes + 2);
  const lobe = (i: number) => {
    const side = i % 2 ? 1 : -1;
    const half = (width / 2) * (1 - (i / lobes) * 0.35);
    const [from, to] = [spine[i]!, spine[i + 2]!];
    const down = angleOf(from, to);
    const place = (forward: number, across: number): Point =>
      along(along(from, down, forward * distance(from, to)), down + Math.PI / 2, across * half * side);
    const [root, tip] = [place(-0.1, 0.1), place(0.95, -0.45)];
    const outer: Flow = [root, place(0, 1.25), place(0.7, 1.35), tip];
    const inner: Flow = [root, place(0.1, -0.5), place(0.5, -0.7), tip];
    return lock(colour, { strands: 5, seed: i + 3, shine: [0.25, 0.75], edges: [outer, inner] });
  };
  return solid('small', Array.from({ length: lobes }, (_, i) => lobe(i)).join(''));
}
