import { type Container, Graphics, Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import type { Game } from '../../Game';
import { CardDrag } from './CardDrag';

interface ScrollListOptions<Item> {
  items: readonly Item[];
  /** Draws a row around its own middle. */
  makeRow: (item: Item) => Container;
  /** What of the list can be seen, in the parent's coordinates. */
  window: Rectangle;
  /** From one row to the next. */
  step: number;
  /** Side by side rather than one below the other. */
  isRow?: boolean;
  parent: Container;
}

/** Things in a row or a column, behind a window in which they can be dragged. Only those near it are drawn. */
export class ScrollList<Item> extends Group {
  private readonly holder: Group;
  private readonly drag: CardDrag;
  private places: { item: Item; row?: Container }[];

  constructor(
    private readonly game: Game,
    private readonly options: ScrollListOptions<Item>,
  ) {
    super({ parent: options.parent });
    const { window, isRow, items } = options;
    this.places = items.map((item) => ({ item }));
    const { x, y, width, height } = window;
    this.mask = this.addChild(new Graphics().rect(x, y, width, height).fill(0xffffff));
    this.holder = new Group({ x: x + width / 2, y: y + height / 2, parent: this });
    const axis = isRow ? 'x' : 'y';
    const first = window[axis] + options.step / 2;
    this.holder[axis] = first;
    this.drag = new CardDrag(game, this.holder, { axis, first, last: first, onMove: () => this.drawNear() });
    this.layOut();
  }

  /** Takes out one thing; those after it close the gap. */
  remove(item: Item): void {
    const at = this.places.findIndex((place) => place.item === item);
    const [gone] = this.places.splice(at, at < 0 ? 0 : 1);
    if (!gone) return;
    gone.row?.destroy({ children: true });
    for (const [index, { row }] of this.places.entries()) if (row && index >= at) this.slide(row, index);
    this.layOut();
    this.drag.settle();
  }

  /** Puts other things into the place of one. */
  replace(item: Item, items: readonly Item[]): void {
    const at = this.places.findIndex((place) => place.item === item);
    const [gone] = this.places.splice(at, 1, ...items.map((next) => ({ item: next })));
    gone?.row?.destroy({ children: true });
    this.layOut();
  }

  /** The list ends with its last thing at the edge of the window. */
  private layOut(): void {
    const { holder, drag, places, options } = this;
    const { step, window, isRow } = options;
    const length = places.length * step;
    const { settings } = drag;
    settings.last = Math.min(settings.first, settings.first + (isRow ? window.width : window.height) - length);
    const press = pressable(holder);
    press.enabled = settings.last < settings.first;
    const [x, y] = [-window.width / 2, -window.height / 2];
    press.area = isRow ? new Rectangle(-step / 2, y, length, window.height) : new Rectangle(x, -step / 2, window.width, length);
    drag.update();
  }

  private drawNear(): void {
    const { axis } = this.drag.settings;
    const { makeRow, step, window } = this.options;
    const [from, to] = axis === 'x' ? [window.left, window.right] : [window.top, window.bottom];
    for (const [at, place] of this.places.entries()) {
      const middle = this.holder[axis] + at * step;
      if (place.row || middle < from - step || middle > to + step) continue;
      place.row = this.holder.addChild(makeRow(place.item));
      place.row[axis] = at * step;
    }
  }

  private slide(row: Container, at: number): void {
    const place = at * this.options.step;
    this.game.clock.tween(row, this.options.isRow ? { x: place } : { y: place }, 500, { ease: 'Exponential.Out' });
  }
}
