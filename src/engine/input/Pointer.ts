import type { Container, PointData } from 'pixi.js';
import { rectangularOverlap } from '../distanceHelpers';

/** How far a finger may slip between press and release of a tap. */
const tapSlip = 10;

/** One finger, or the mouse, in the logical pixels of the canvas. */
export class Pointer implements PointData {
  x = 0;
  y = 0;
  /** Where and when it was pressed. */
  start = { x: 0, y: 0, time: 0 };
  isDown = false;
  /** What it covers, across; a mouse is a point. */
  breadth = 0;

  constructor(readonly id: number) {}

  get isTap(): boolean {
    return rectangularOverlap(this.start.x, this.start.y, this.x, this.y, tapSlip, tapSlip);
  }

  /** Its place in the coordinates of a display object. */
  in(node: Container): PointData {
    return node.toLocal(this);
  }
}
