import type { PointData } from 'pixi.js';

/** What is moved: any display object. */
interface Movable {
  x: number;
  y: number;
  scale: { x: number; set(scale: number): void };
}

export interface View {
  width: number;
  height: number;
}

/** Scrolls and zooms one group under a fixed window, and never shows what lies beyond its edge. */
export class PanZoom {
  /** The smallest and largest scale; the smallest never leaves a gap. */
  limits = { from: 1, to: 2 };

  constructor(
    private readonly group: Movable,
    private readonly content: View,
    private readonly window: View,
  ) {}

  get scale(): number {
    return this.group.scale.x;
  }

  moveBy(x: number, y: number): void {
    this.moveTo(this.group.x + x, this.group.y + y);
  }

  moveTo(x: number, y: number): void {
    const { content, window, scale } = this;
    this.group.x = Math.min(0, Math.max(window.width - content.width * scale, x));
    this.group.y = Math.min(0, Math.max(window.height - content.height * scale, y));
  }

  /** Brings a point of the content into the middle of the window, as far as the edges allow. */
  centreOn({ x, y }: PointData): void {
    this.moveTo(this.window.width / 2 - x * this.scale, this.window.height / 2 - y * this.scale);
  }

  /** Changes the scale and keeps the given point of the window over the same spot of the content. */
  zoomTo(scale: number, { x, y }: PointData): void {
    const fitting = Math.max(this.window.width / this.content.width, this.window.height / this.content.height);
    const wanted = Math.min(this.limits.to, Math.max(this.limits.from, fitting, scale));
    const growth = wanted / this.scale;
    this.group.scale.set(wanted);
    this.moveTo(x - (x - this.group.x) * growth, y - (y - this.group.y) * growth);
  }
}
