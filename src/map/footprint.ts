import type { PointData } from 'pixi.js';

/** The corners of a piece of ground: x, y, x, y ... */
export type Footprint = readonly number[];

/** A piece of ground that something takes up, in map units. */
export interface Ground {
  readonly footprint: Footprint;
  /** The point on which a building stands. Where both have one, it tells of overlaps that the corners miss. */
  readonly centre?: PointData;
}

export const moved = (footprint: Footprint, { x, y }: PointData): Footprint => footprint.map((value, at) => value + (at % 2 ? y : x));

/** A point on a left or upper edge lies inside, one on a right or lower edge outside. */
export function contains(footprint: Footprint, { x, y }: PointData): boolean {
  let isInside = false;
  for (let at = 0, before = footprint.length - 2; at < footprint.length; before = at, at += 2) {
    const [toX, toY, fromX, fromY] = [footprint[at], footprint[at + 1], footprint[before], footprint[before + 1]];
    const isLevel = (toY <= y && y < fromY) || (fromY <= y && y < toY);
    if (isLevel && x < ((fromX - toX) * (y - toY)) / (fromY - toY) + toX) isInside = !isInside;
  }
  return isInside;
}

/** Whether a corner or the centre of one lies on the other. Edges that cross without that are no overlap: buildings may stand close. */
export function overlap(one: Ground, other: Ground): boolean {
  if (hasCornerOn(one, other) || hasCornerOn(other, one)) return true;
  if (!one.centre || !other.centre) return false;
  return contains(other.footprint, one.centre) || contains(one.footprint, other.centre);
}

function hasCornerOn({ footprint }: Ground, other: Ground): boolean {
  for (let at = 0; at < footprint.length; at += 2) {
    if (contains(other.footprint, { x: footprint[at], y: footprint[at + 1] })) return true;
  }
  return false;
}
