import { type Container, Graphics, Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import type { Game } from '../../Game';

/** Lays cards out in a row; a `CardDrag` lets it be scrolled when they are too many to be seen at once. */
export class Slider {
  readonly slider_group: Group;
  /** Where the row may be dragged. */
  readonly boundsRectangle = new Rectangle();

  /** With a mask only the cards within it are seen and pressed; it lies in the group. */
  constructor(
    private readonly game: Game,
    private readonly items: readonly Container[],
    group: Container,
    private readonly mask?: Rectangle,
  ) {
    const [first] = items;
    this.slider_group = new Group({ x: first?.x, y: first?.y, parent: first?.parent ?? group });
    pressable(this.slider_group, { priority: 122 });
    if (!mask) return;
    const { x, y, width, height } = mask;
    const window = new Graphics().rect(x, y, width, height).fill(0xffffff);
    this.slider_group.mask = group.addChild(window);
  }

  /** Puts one card after the other, the first at the given point of the row. */
  makeSlider(x: number, y: number, spacing = 0, visibleCount = 3): void {
    const { items, slider_group, boundsRectangle } = this;
    const [first] = items;
    if (!first) return;
    const step = first.width + spacing;
    for (const [at, item] of items.entries()) {
      slider_group.addChild(item);
      item.position.set(x + at * step, y);
    }
    pressable(slider_group).enabled = items.length > visibleCount;
    const length = (items.length + 3) * step;
    const hidden = Math.abs(x) + length - (visibleCount + 3) * step;
    const [from, width] = this.mask ? [this.game.game_width / 2 - length, hidden + 500] : [-hidden, length];
    Object.assign(boundsRectangle, { x: from, width });
  }
}
