import type { Bounds, PointData } from 'pixi.js';

type Edges = Pick<Bounds, 'left' | 'right' | 'top' | 'bottom'>;

/** How far beside a thing, on its left and above it, a finger may come down. */
const margin = 50;

/** Which of these things a finger finds, by what they cover of the screen: the first that it touches, or else the first beside it. */
export function findTouched<Thing>(things: readonly Thing[], cover: (thing: Thing) => Edges, { x, y }: PointData): Thing | undefined {
  const within = (slack: number) =>
    things.find((thing) => {
      const { left, right, top, bottom } = cover(thing);
      return x >= left - slack && x <= right && y >= top - slack && y <= bottom;
    });
  return within(0) ?? within(margin);
}
