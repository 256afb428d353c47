import type { PointData } from 'pixi.js';
import { Picture } from '../engine/Picture';
import type { BushlandCell } from '../record';
import { canBeReached, hidesBox } from '../record/bushland';
import { playForever } from '../ui/playForever';
import { type Footprint, type Ground, moved } from './footprint';
import type { MapView } from './MapView';

/** Side of a cell in map units. */
const side = 200;
const rate = 20;

/** The ground on which nothing can be built, from the cell's corner: thickets reach into the next cells. */
const footprints: readonly Footprint[] = [290, 340, 340].map((end) => [60, 60, 60, end, end, end, end, 60]);

/** The thicket on one cell of the valley, with the surprise box that it may hide. */
export class Bush extends Picture implements Ground {
  readonly footprint: Footprint;
  private box?: Picture;
  private isBoxOpen = false;

  constructor(
    private readonly map: MapView,
    readonly row: number,
    readonly column: number,
    cell: BushlandCell,
  ) {
    // The same at each visit: what was free ground yesterday is free today.
    const look = (row * 7 + column * 5 + ((row * column) % 4)) % footprints.length;
    const place = { x: side * column, y: side * row };
    super(`map_lock_${look + 1}`, { ...place, parent: map.layers.bushland });
    this.footprint = moved(footprints[look], place);
    map.occupy('bushland', this, this);
    this.grow(cell);
  }

  /** Of its cell: the thicket itself reaches further. */
  get middle(): PointData {
    return { x: this.x + side / 2, y: this.y + side / 2 };
  }

  /** Shows whether its box can be reached. */
  grow(cell: BushlandCell): void {
    if (!hidesBox(cell) || this.isBoxOpen) return;
    this.isBoxOpen = canBeReached(cell);
    this.box?.destroy();
    const place: PointData = { x: this.x + 130, y: this.y + 120 };
    const look = { ...place, anchor: 0.5, parent: this.map.layers.marks };
    this.box = this.isBoxOpen ? playForever('map_lock_box', rate, look) : new Picture('map_lock_box_hidden', look);
  }

  /** Lenses over it, for a player who has maps and forgets them. */
  sparkle(): void {
    const { width, height } = this;
    for (const { x, degrees } of [
      { x: 30, degrees: 70 },
      { x: -30, degrees: 260 },
    ]) {
      const place = { x: width / 2 + x, y: height / 2 - 30, rotation: (degrees * Math.PI) / 180, scale: 0.8 };
      playForever('orvias_lens_vadenje', 10, { ...place, anchor: 0.5, parent: this });
    }
  }

  override destroy(): void {
    if (!this.box?.destroyed) this.box?.destroy();
    super.destroy();
  }
}
