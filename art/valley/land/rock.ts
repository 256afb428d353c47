import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { colours, shaded, sunlit } from '../lib/colour';
import { tuft } from '../lib/plants';
import type { Point } from '../lib/projection';
import { slope } from '../lib/projection';

/** A piece of scenery with the place of its foot; what stands lower on the map is drawn later. */
export interface Scenery {
  y: number;
  art: string;
}

interface Relief {
  from: Point;
  to: Point;
  heightAt: (x: number, y: number) => number;
  seed: number;
  size?: number; // side of one block of rock
}

const short = (value: number) => value.toFixed(1);
const rock = mix(palette.stone, palette.skyWarm, 0.22);
const turf = mix(palette.leaf, palette.leafLight, 0.5);

/**
 * Raised ground with cliffs: the land is cut into uneven blocks, and wherever a block stands higher
 * than its neighbour in front, the rock between them shows.
 */
export function cliffs({ from, to, heightAt, seed, size = 30 }: Relief): Scenery[] {
  const chance = random(seed);
  const corner = cornerField(size, seed);
  const scenery: Scenery[] = [];
  const [first, last] = [
    Math.floor((from.x + from.y / slope) / 2 / size - (to.x - from.x) / size),
    Math.ceil((to.x + to.y / slope) / 2 / size + 1),
  ];
  const level = (i: number, j: number) => {
    const middle = { x: (i - j) * size, y: (i + j + 1) * size * slope };
    return heightAt(middle.x, middle.y);
  };
  for (let i = first; i <= last; i += 1) {
    for (let j = -last; j <= last; j += 1) {
      const [x, y] = [(i - j) * size, (i + j + 1) * size * slope];
      if (x < from.x || x > to.x || y < from.y || y > to.y) continue;
      const height = level(i, j);
      if (height <= 0) continue;
      const [back, right, front, left] = [corner(i, j), corner(i + 1, j), corner(i + 1, j + 1), corner(i, j + 1)];
      const top = `<path d="M${[back, right, front, left].map((point) => `${short(point.x)} ${short(point.y - height)}`).join('L')}z" fill="${turf}" stroke="${turf}" stroke-width="1.2"/>`;
      const sunny = face(left, front, height, level(i, j + 1), true, chance);
      const shady = face(front, right, height, level(i + 1, j), false, chance);
      scenery.push({ y: y - size * 0.3, art: top + sunny + shady });
    }
  }
  return scenery;
}

/** The corners of the blocks, moved a little from their grid, and the same for every block that shares them. */
function cornerField(size: number, seed: number): (i: number, j: number) => Point {
  const known = new Map<string, Point>();
  return (i, j) => {
    const key = `${i},${j}`;
    const found = known.get(key);
    if (found) return found;
    const chance = random(seed + i * 7919 + j * 104729);
    const [a, b] = [(i + chance.between(-0.3, 0.3)) * size, (j + chance.between(-0.3, 0.3)) * size];
    const point = { x: a - b, y: (a + b) * slope };
    known.set(key, point);
    return point;
  };
}

/** Tones of rock that grow darker and earthier towards the foot; every cliff shares them. */
const shades = [
  ...[0.34, 0.24, 0.14, 0.04].map((share) => sunlit(rock, share)),
  ...[0.2, 0.27, 0.34, 0.42].map((share) => shaded(rock, share)),
];
export const rockPaints = shades
  .map(
    (colour, i) =>
      `<linearGradient id="rock${i}" x2="0" y2="1"><stop offset="0" stop-color="${sunlit(colour, 0.14)}"/><stop offset="0.55" stop-color="${colour}"/><stop offset="1" stop-color="${mix(shaded(colour, 0.22), colours.soil, 0.3)}"/></linearGradient>`,
  )
  .join('');

/** The rock between a block and its lower neighbour: split columns, each broken once or twice. */
function face(left: Point, right: Point, height: number, below: number, sunny: boolean, chance: Random): string {
  const drop = height - below;
  if (drop < 3) return '';
  const at = (share: number, down: number) =>
    `${short(left.x + (right.x - left.x) * share)} ${short(left.y + (right.y - left.y) * share - height + down)}`;
  const paint = () => `url(#rock${chance.whole(0, 3) + (sunny ? 0 : 4)})`;
  const split = chance.between(0.3, 0.7);
  const columns = [
    [0, split],
    [split, 1],
  ] as const;
  const parts = columns.map(([start, end]) => {
    let column = '';
    let top = 0;
    while (top < drop) {
      const length = chance.between(18, 60);
      const bottom = drop - top - length < 14 ? drop + 1 : top + length;
      const slant = chance.between(-5, 5);
      column += `<path d="M${at(start, top)}L${at(end, top)}L${at(end, bottom + (bottom > drop ? 0 : slant))}L${at(start, bottom)}z" fill="${paint()}"/>`;
      if (bottom < drop)
        column += `<path d="M${at(start, bottom)}L${at(end, bottom + slant)}" stroke="${sunlit(rock, sunny ? 0.6 : 0.2)}" stroke-width="1.3" stroke-opacity="0.8"/>`;
      top = bottom;
    }
    return `${column}<path d="M${at(end, 3)}L${at(end - 0.03, drop)}" stroke="${shaded(rock, 0.62)}" stroke-width="${short(chance.between(0.8, 2))}" stroke-opacity="0.55"/>`;
  });
  const foot = below <= 0 ? rubble(left, right, chance) : '';
  return parts.join('') + turfEdge(left, right, height, chance) + foot;
}

/** Stones and grass where a cliff meets the meadow. */
function rubble(left: Point, right: Point, chance: Random): string {
  const share = chance.next();
  const [x, y] = [left.x + (right.x - left.x) * share, left.y + (right.y - left.y) * share];
  const grassFoot = [0.2, 0.5, 0.8]
    .map((place) => tuft(left.x + (right.x - left.x) * place, left.y + (right.y - left.y) * place + 3, chance.between(6, 11), chance))
    .join('');
  return `${chance.chance(0.45) ? boulder(x, y + 5, chance.between(9, 22), chance) : ''}<path d="${grassFoot}" fill="${mix(palette.leafDark, palette.leaf, 0.5)}"/>`;
}

/** Turf that swells and hangs over the upper edge of a cliff in uneven cushions, so that the edge never runs straight. */
function turfEdge(left: Point, right: Point, height: number, chance: Random): string {
  const steps = Math.max(2, Math.round(Math.abs(right.x - left.x) / 7));
  let [fringe, cushions, lights] = ['', '', ''];
  for (let i = 0; i <= steps; i += 1) {
    const share = i / steps;
    const x = left.x + (right.x - left.x) * share + chance.between(-2, 2);
    const y = left.y + (right.y - left.y) * share - height + chance.between(-2, 2);
    const [wide, high, hang] = [chance.between(6, 10), chance.between(4, 7), chance.between(6, 15)];
    fringe += `M${short(x - wide * 0.8)} ${short(y)}q1 ${short(hang)} ${short(wide * 0.7)} ${short(hang)}q${short(wide * 0.8)} -2 ${short(wide)} ${short(-hang)}z`;
    cushions += `M${short(x - wide)} ${short(y)}a${short(wide)} ${short(high)} 0 1 0 ${short(wide * 2)} 0a${short(wide)} ${short(high)} 0 1 0 ${short(-wide * 2)} 0z`;
    lights += tuft(x - 2, y + 1, chance.between(5, 9), chance, 4);
  }
  return `<path d="${fringe}" fill="${shaded(turf, 0.24)}"/><path d="${cushions}" fill="${turf}"/><path d="${lights}" fill="${sunlit(turf, 0.2)}" fill-opacity="0.8"/>`;
}

/** A loose boulder: a lit top, a bright side and a dark side. */
export function boulder(x: number, y: number, size: number, chance: Random): string {
  const [w, h] = [size, size * chance.between(0.6, 0.85)];
  const lean = chance.between(-0.15, 0.15) * w;
  const middle = `${short(x + lean)} ${short(y - h * 0.45)}`;
  const [left, right, foot] = [
    `${short(x - w / 2)} ${short(y - h * 0.3)}`,
    `${short(x + w / 2)} ${short(y - h * 0.34)}`,
    `${short(x + lean * 0.5)} ${short(y + h * 0.12)}`,
  ];
  return `<ellipse cx="${short(x + w * 0.16)}" cy="${short(y)}" rx="${short(w * 0.62)}" ry="${short(h * 0.26)}" fill="#16282a" fill-opacity="0.28"/>
<path d="M${left}L${short(x - w * 0.28)} ${short(y - h * 0.88)}L${short(x + w * 0.2)} ${short(y - h)}L${right}L${middle}z" fill="${sunlit(rock, 0.35)}"/><path d="M${left}L${middle}L${foot}L${short(x - w * 0.4)} ${short(y)}z" fill="${sunlit(rock, 0.08)}"/><path d="M${middle}L${right}L${short(x + w * 0.4)} ${short(y)}L${foot}z" fill="${shaded(rock, 0.3)}"/>
<path d="${tuft(x - w * 0.34, y + 2, 7, chance, 4)}${tuft(x + w * 0.3, y + 2, 6, chance, 4)}" fill="${palette.leaf}"/>`;
}
