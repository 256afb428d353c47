import { type Container, Graphics, Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/Pressable';
import type { Game } from '../../Game';

/** Lays cards out in a row that can be dragged when they are too many to be seen at once. */
export class Slider {
  readonly slider_group: Group;
  /** Where the row may be dragged: `CardDrag` needs it. */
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

  /** From the row's own point on, one card after the other. */
  makeSlider(x: number, y: number, spacingX = 0, spacingY = 0, vertical = false, visibleCount = 3): void {
    const { items, slider_group } = this;
    const [first] = items;
    if (!first) return;
    const step = vertical ? first.height + spacingY : first.width + spacingX;
    for (const [at, item] of items.entries()) {
      slider_group.addChild(item);
      item.position.set(vertical ? x : x + at * step, vertical ? y + at * step : y);
    }
    const press = pressable(slider_group);
    press.enabled = items.length > visibleCount;
    press.drag = { axis: vertical ? 'y' : 'x', bounds: this.boundsRectangle };
    this.setBounds(vertical ? y : x, step, vertical, visibleCount);
  }

  private setBounds(start: number, step: number, vertical: boolean, visibleCount: number): void {
    const length = (this.items.length + 3) * step;
    const hidden = Math.abs(start) + length - (visibleCount + 3) * step;
    const middle = (vertical ? this.game.game_height : this.game.game_width) / 2;
    const [from, size] = this.mask ? [middle - length, hidden + 500] : [-hidden, length];
    if (vertical) Object.assign(this.boundsRectangle, { y: from, height: size });
    else Object.assign(this.boundsRectangle, { x: from, width: size });
  }
}
