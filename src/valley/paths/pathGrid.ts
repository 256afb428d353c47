import type { PointData } from 'pixi.js';
import type { Footprint } from '../../map/footprint';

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

/** So many cells are tried. */
const patience = 400;

/** The nearest free cell, in steps over the edges. Where all around is taken it is the first one, and the player sees that. */
export function freeCell(start: PointData, isFree: (cell: PointData) => boolean): PointData {
  const cells = [start];
  for (const cell of cells) {
    if (isFree(cell)) return cell;
    if (cells.length > patience) break;
    cells.push(...neighbours(cell).filter(({ x, y }) => !cells.some((known) => known.x === x && known.y === y)));
  }
  return start;
}
