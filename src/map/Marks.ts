import type { Container, PointData } from 'pixi.js';
import type { MapCamera } from './MapCamera';

interface MarkOptions {
  /** It grows on a map that is shown small, to be read and pressed. */
  grows?: boolean;
}

/** So far beyond the screen's edge its thing is when a mark has left the screen, too. */
const leaving = 100;

/** Right above a button at the lower edge a mark would seem to belong to that. */
const aboveButtons = 40;

/**
 * Signs, gifts and names that float over the things on the map. As long as a thing can be seen, its marks stay clear of the bars at the
 * screen's edges; they leave the screen with it.
 */
export class Marks {
  private readonly marks = new Map<Container, MarkOptions & { pivot: PointData }>();

  constructor(
    private readonly camera: MapCamera,
    private readonly land: Container,
  ) {
    camera.changed.add(this.arrange, this);
  }

  add(mark: Container, options: MarkOptions = { grows: true }): void {
    const { x, y } = mark.pivot;
    this.marks.set(mark, { ...options, pivot: { x, y } });
    mark.once('destroyed', () => this.marks.delete(mark));
    this.place(mark);
  }

  /** What floats over the thing at a place: the latest mark. */
  over({ x, y }: PointData): Container | undefined {
    const isThere = (node: Container | null): boolean => node !== null && ((node.x === x && node.y === y) || isThere(node.parent));
    return [...this.marks.keys()].findLast(({ parent }) => isThere(parent));
  }

  arrange(): void {
    for (const mark of this.marks.keys()) this.place(mark);
  }

  private place(mark: Container): void {
    const { camera } = this;
    const { grows, pivot } = this.marks.get(mark)!;
    const growth = Math.max(0.8, 2 - camera.scale);
    if (grows && mark.scale.x !== growth) mark.scale.set(growth);
    mark.pivot.copyFrom(pivot);
    // What isn't shown has no size, and would seem to lie in the corner of the screen.
    if (!mark.parent || !mark.visible) return;
    const isAlone = mark.parent.parent === this.land;
    const share = 1 - camera.beyond((isAlone ? mark : mark.parent).getGlobalPosition()) / leaving;
    if (share <= 0) return;
    const { x, y, width, height } = mark.getBounds();
    const { left, right, top, bottom } = camera.free;
    const into = (from: number, length: number, start: number, end: number) =>
      Math.max(start - from, 0) + Math.min(end - (from + length), 0);
    const size = (camera.scale * mark.scale.x) / share;
    mark.pivot.set(pivot.x - into(x, width, left, right) / size, pivot.y - into(y, height, top, bottom - aboveButtons) / size);
  }
}
