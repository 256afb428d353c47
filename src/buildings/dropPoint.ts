import { type PointData, Rectangle } from 'pixi.js';

/** Where the first building and the fun house come down: on open ground in front of the Home. */
export const besidePath: PointData = { x: 2216, y: 970 };
const besideHome: PointData = { x: 2356, y: 1070 };
/** As the Home is seen on the map. */
const home = new Rectangle(2300, 540, 450, 400);

/** Where something from the shop comes down for a player who looks at this point: in the middle, but never onto the Home. */
export function dropPoint({ x, y }: PointData): PointData {
  if (home.contains(x, y)) return besideHome;
  return { x: x - (x % 20), y: y - (y % 20) };
}
