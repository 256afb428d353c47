/** The distance between two points, in whole pixels. */
export const returnDistance = (x1: number, y1: number, x2: number, y2: number): number => Math.floor(Math.hypot(x2 - x1, y2 - y1));

/** Whether the second point lies within a circle around the first. */
export const circularOverlap = (x1: number, y1: number, x2: number, y2: number, radius = 500): boolean =>
  Math.hypot(x2 - x1, y2 - y1) <= radius;

/** Whether the second point lies within a box around the first. */
export const rectangularOverlap = (x1: number, y1: number, x2: number, y2: number, halfWidth = 500, halfHeight = 500): boolean =>
  Math.abs(x2 - x1) <= halfWidth && Math.abs(y2 - y1) <= halfHeight;
