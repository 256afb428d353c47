import { type Container, Graphics, Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import type { Game } from '../../Game';
import { CardDrag } from './CardDrag';
import { ShowMoreCard, type ShowMoreLook } from './ShowMoreCard';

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
  /** Of a longer list only so many are there, and a card that brings the others. */
  more?: ShowMoreLook & { after: number };
  parent: Container;
}

interface Place<Item> {
  /** None at the place of the card that shows more. */
  item?: Item;
  draw: () => Container;
  row?: Container;
}

/** How long a player may read what a card tells before it goes. */
const reading = 1000;

/** Things in a row or a column, behind a window in which they can be dragged. Only those near it are drawn. */
export class ScrollList<Item> extends Group {
  private readonly holder: Group;
  private readonly drag: CardDrag;
  private readonly places: Place<Item>[];

  constructor(
    private readonly game: Game,
    private readonly options: ScrollListOptions<Item>,
  ) {
    super({ parent: options.parent });
    const { window, isRow, items, more } = options;
    if (more && items.length > more.after) {
      const card = () => new ShowMoreCard(game, more, () => this.showMore(items.slice(more.after)));
      this.places = [...this.placesFor(items.slice(0, more.after)), { draw: card }];
    } else this.places = this.placesFor(items);
    const { x, y, width, height } = window;
    this.mask = this.addChild(new Graphics().rect(x, y, width, height).fill(0xffffff));
    this.holder = new Group({ x: x + width / 2, y: y + height / 2, parent: this });
    const axis = isRow ? 'x' : 'y';
    const first = window[axis] + options.step / 2;
    this.holder[axis] = first;
    this.drag = new CardDrag(game, this.holder, { axis, first, last: first, onMove: () => this.drawNear() });
    this.layOut();
  }

  /** Lets the card of one thing rise and fade; those after it close the gap. */
  remove(item: Item): void {
    const row = this.places.find((place) => place.item === item)?.row;
    if (!row) return;
    // Its place may change meanwhile: a card above it goes, too.
    const goal = { pivot: { y: 30 }, alpha: 0 };
    this.game.clock.tween(row, goal, 500, { delay: reading, ease: 'Exponential.Out', onEnd: () => this.closeGap(row) });
  }

  /** Brings one thing to the middle of the window, also where the list would not stay. */
  centre(item: Item, onEnd: () => void): void {
    const { step, window, isRow } = this.options;
    const at = this.places.findIndex((place) => place.item === item);
    this.drag.glideTo((isRow ? window.x + window.width / 2 : window.y + window.height / 2) - at * step, 300, onEnd);
  }

  private placesFor(items: readonly Item[]): Place<Item>[] {
    return items.map((item) => ({ item, draw: () => this.options.makeRow(item) }));
  }

  private closeGap(gone: Container): void {
    const at = this.places.findIndex(({ row }) => row === gone);
    this.places.splice(at, 1);
    gone.destroy({ children: true });
    for (const [index, { row }] of this.places.entries()) if (row && index >= at) this.slide(row, index);
    this.layOut();
    this.drag.settle();
  }

  /** The cards that were held back slide out from under the one that stood for them. */
  private showMore(items: readonly Item[]): void {
    const at = this.places.length - 1;
    this.places.pop()?.row?.destroy({ children: true });
    this.places.push(...this.placesFor(items));
    this.layOut();
    const { axis } = this.drag.settings;
    for (const [index, { row }] of this.places.entries()) {
      if (!row || index <= at) continue;
      row[axis] = at * this.options.step;
      this.slide(row, index);
    }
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
    const { step, window } = this.options;
    const [from, to] = axis === 'x' ? [window.left, window.right] : [window.top, window.bottom];
    for (const [at, place] of this.places.entries()) {
      const middle = this.holder[axis] + at * step;
      if (place.row || middle < from - step || middle > to + step) continue;
      place.row = this.holder.addChild(place.draw());
      place.row[axis] = at * step;
    }
  }

  private slide(row: Container, at: number): void {
    const place = at * this.options.step;
    this.game.clock.tween(row, this.options.isRow ? { x: place } : { y: place }, 500, { ease: 'Exponential.Out' });
  }
}
