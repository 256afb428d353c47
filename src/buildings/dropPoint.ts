import { type PointData, Rectangle } from 'pixi.js';

/** Where the first building and the fun house come down: on open ground in front of the Home. */
export const besidePath: PointData = { x: 2216, y: 970 };
const besideHome: PointData = { x: 2356, y: 1070 };
/** As the Home is seen on the map. */
const home = new Rectangle(2300, 540, 450, 400);

/** Where something from the shop comes down for a player who looks at this point: there, but never onto the Home or behind it. */
export const dropPoint = ({ x, y }: PointData): PointData => (home.contains(x, y) ? besideHome : { x: x - (x % 20), y: y - (y % 20) });
