import type { Bounds, PointData } from 'pixi.js';

/** How far beside a thing, on its left and above it, a finger may come down. */
const margin = 50;

/** Whether a finger finds what covers these bounds of the screen. */
export const reaches = ({ left, right, top, bottom }: Pick<Bounds, 'left' | 'right' | 'top' | 'bottom'>, { x, y }: PointData): boolean =>
  x >= left - margin && x <= right && y >= top - margin && y <= bottom;
