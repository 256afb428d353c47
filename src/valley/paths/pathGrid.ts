import type { PointData } from 'pixi.js';
import type { Footprint } from '../map/footprint';

/** Path tiles lie on the diagonals of this grid. */
export const grid: PointData = { x: 38, y: 23 };

export const tileFootprint: Footprint = [-37, -2, -3, 17, 35, -2, 1, -23];

/** The cells that share an edge with the one here, from the upper left and clockwise. */
export const neighbours = ({ x, y }: PointData): PointData[] =>
  [
    [-1, -1],
    [1, -1],
    [1, 1],
    [-1, 1],
  ].map(([right, down]) => ({ x: x + right * grid.x, y: y + down * grid.y }));

/** Where a new tile comes down when this point of the map is in the middle of the screen. */
export function dropPoint({ x, y }: PointData, scale: number): PointData {
  const below = scale === 1 ? 80 : 0;
  return { x: Math.floor(x / grid.x + 1) * grid.x, y: Math.floor((y + below) / grid.y + 1) * grid.y };
}
