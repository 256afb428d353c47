/*
 * Makes bunches and strings of flowers as SVG text. Both builders seed one random source, draw
 * leaves with it, and then hand the places and that same source to heads, which paints the
 * flowers. The sequence of draws is part of the result: an extra or moved draw changes everything
 * that follows for the same seed.
 */
import { type Random, random } from '../../kit/random';
import { foliage, shaded, sunlit } from './colour';
import { leafClump, type Tones } from './plants';
import type { Point } from './projection';

const short = (value: number) => Number(value.toFixed(1));

/** One large flower head, drawn round a point. */
type Head = (at: Point, size: number, colour: string) => string;

const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${short(radius)}" fill="${fill}"/>`;

/** A rose: petals wound round its heart. */
export const rose: Head = ({ x, y }, size, colour) => {
  // Angles are in radians and run clockwise on the screen. The path asks for the short arc, so a
  // span must stay below half a turn; the two used here are 2.4 and 2.8.
  const arc = (reach: number, from: number, to: number) => {
    const [start, end] = [from, to].map(
      (angle) => `${short(x + Math.cos(angle) * size * reach)} ${short(y + Math.sin(angle) * size * reach)}`,
    );
    return `M${start}A${short(size * reach)} ${short(size * reach)} 0 0 1 ${end}`;
  };
  // The dark circle is set to the lower right and the light one to the upper left, which makes the
  // flower look round. The line is at least 0.6 thick, so a rose of size 3 does not get 0.45.
  return `${circle(x + size * 0.12, y + size * 0.16, size, shaded(colour, 0.42))}${circle(x, y, size * 0.94, colour)}${circle(x - size * 0.16, y - size * 0.2, size * 0.66, sunlit(colour, 0.24))}${circle(x - size * 0.02, y - size * 0.06, size * 0.42, colour)}<path d="${arc(0.62, 0.2, 2.6)}${arc(0.36, 2.6, 5.4)}" fill="none" stroke="${shaded(colour, 0.42)}" stroke-width="${short(Math.max(0.6, size * 0.15))}" stroke-linecap="round"/>`;
};

/** A peony: a full ball of ruffled petals. */
export const peony: Head = ({ x, y }, size, colour) => {
  const ruffle = (reach: number, petals: number, radius: number, fill: string, turn: number) =>
    Array.from({ length: petals }, (_, i) => {
      // The turn is a share of one petal's step: with nine petals, 0.3 rotates the ring by 12
      // degrees.
      const angle = ((i + turn) / petals) * Math.PI * 2;
      return circle(x + Math.cos(angle) * size * reach, y + Math.sin(angle) * size * reach * 0.9, size * radius, fill);
    }).join('');
  // Works inwards, with a dark ring under each of the two larger light ones so that shade shows
  // between the petals.
  return [
    ruffle(0.66, 9, 0.4, shaded(colour, 0.36), 0.3),
    ruffle(0.62, 9, 0.34, sunlit(colour, 0.12), 0),
    ruffle(0.42, 7, 0.34, shaded(colour, 0.2), 0.5),
    ruffle(0.36, 7, 0.29, sunlit(colour, 0.3), 0.2),
    circle(x, y, size * 0.32, shaded(colour, 0.24)),
    ruffle(0.15, 4, 0.19, sunlit(colour, 0.5), 0.2),
  ].join('');
};

export interface Bouquet {
  x: number;
  y: number;
  rx: number;
  ry: number;
  size: number; // radius of a flower head
  colours: readonly string[];
  seed: number;
  head?: Head;
  tones?: Tones;
}

/** A dome of large flowers with leaves between them. */
export function bouquet({ x, y, rx, ry, size, colours, seed, head = rose, tones = foliage.summer }: Bouquet): string {
  const chance = random(seed);
  const places: Point[] = [];
  // The tries are limited, not the flowers: a place too near an earlier one is dropped, so the
  // count depends on room and seed.
  for (let tries = 0; tries < 400; tries += 1) {
    // The square root spreads places evenly over the area; without it they would crowd in the
    // middle. A draw of 0.25 gives half the reach.
    const [angle, reach] = [chance.between(0, Math.PI * 2), Math.sqrt(chance.next())];
    const place = { x: x + Math.cos(angle) * reach * rx * 0.87, y: y + Math.sin(angle) * reach * ry * 0.87 };
    // At size 10, centres stay more than 14.2 apart, less than two radii, so neighbours may
    // overlap.
    if (places.every((other) => Math.hypot(other.x - place.x, other.y - place.y) > size * 1.42)) places.push(place);
  }
  return (
    leafClump({ x, y, rx: rx * 1.12, ry: ry * 1.12, tones, leaf: Math.max(3.4, size * 1.2) }, chance) +
    heads(places, size, colours, chance, head)
  );
}

/** Flowers and leaves wound along a line of points. */
export function garland(line: readonly Point[], size: number, colours: readonly string[], seed: number, head: Head = rose): string {
  const chance = random(seed);
  const leaves = line.map(({ x, y }) => leafClump({ x, y, rx: size * 1.5, ry: size * 1.4, leaf: Math.max(3, size * 1.1) }, chance));
  const places = line.map(({ x, y }) => ({ x: x + chance.between(-0.7, 0.7) * size, y: y + chance.between(-0.7, 0.7) * size }));
  return leaves.join('') + heads(places, size, colours, chance, head);
}

function heads(places: readonly Point[], size: number, colours: readonly string[], chance: Random, head: Head): string {
  // Sorted by height on a copy, so that lower flowers overlap higher ones and the caller's list
  // keeps its order.
  return places
    .toSorted((one, other) => one.y - other.y)
    .map((place) => head(place, size * chance.between(0.82, 1.12), chance.pick(colours)))
    .join('');
}
