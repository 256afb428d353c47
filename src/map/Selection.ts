import { Signal } from '../engine/Signal';
import type { Placeable } from './Placeable';

/** What the player has chosen on the map; at most one thing. */
export class Selection {
  current: Placeable | null = null;
  readonly changed = new Signal<[now: Placeable | null, before: Placeable | null]>();
  /** It was taken up, or put down again. */
  readonly dragged = new Signal<[item: Placeable, isInHand: boolean]>();

  select(item: Placeable | null): void {
    const before = this.current;
    if (item === before) return;
    this.current = item;
    before?.deselected();
    item?.selected();
    this.changed.dispatch(item, before);
  }

  /** The player turns to something else. What isn't paid yet stays in her hand: put down, it would be gone. */
  release(): void {
    if (this.current?.status !== 'none') this.select(null);
  }
}
