import type { Container, PointData } from 'pixi.js';
import { rectangularOverlap } from '../distanceHelpers';

/** How far a press may slip and still be a tap: a finger trembles and rolls, a mouse hardly moves. */
const slip = { finger: 20, mouse: 10 };

/** One finger, or the mouse, in the logical pixels of the canvas. */
export class Pointer implements PointData {
  x = 0;
  y = 0;
  /** Where and when it was pressed. */
  start = { x: 0, y: 0, time: 0 };
  isDown = false;
  /** What it covers, across; a mouse is a point. */
  breadth = 0;

  private hasSlipped = false;

  constructor(readonly id: number) {}

  /** It has not gone from where it was pressed. Whatever can be pushed about follows it only when it has. */
  get isTap(): boolean {
    return !this.hasSlipped;
  }

  /** It presses where it is. */
  begin(time: number): void {
    this.start = { x: this.x, y: this.y, time };
    this.hasSlipped = false;
  }

  moveTo(x: number, y: number): void {
    this.x = x;
    this.y = y;
    const { start } = this;
    const reach = this.breadth > 0 ? slip.finger : slip.mouse;
    this.hasSlipped ||= this.isDown && !rectangularOverlap(start.x, start.y, x, y, reach, reach);
  }

  /** Its place in the coordinates of a display object. */
  in(node: Container): PointData {
    return node.toLocal(this);
  }
}
