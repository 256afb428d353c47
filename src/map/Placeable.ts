import { Graphics, type PointData, Rectangle } from 'pixi.js';
import { Group } from '../engine/Group';
import { disarm } from '../engine/input/disarm';
import type { Pressable } from '../engine/input/Pressable';
import { Picture } from '../engine/Picture';
import type { Goods } from '../record/goods';
import { type Footprint, type Ground, moved } from './footprint';
import type { MapView } from './MapView';

/** What comes back for something that the player sells. */
export interface Sale {
  question: string;
  goods: Goods;
}

interface Shape extends PointData {
  /** The ground that it takes up, from its own position. */
  footprint: Footprint;
  /** How far in front of its position it stands. */
  depth?: number;
  /** Its position is always a multiple of this. */
  grid?: PointData;
  kind?: 'buildings' | 'paths';
  /** Where it is drawn; left out, among the buildings. */
  layer?: Group;
}

/** It still shows what it is. */
const red = 0xff7a70;
const white = 0xffffff;
/** While it is in the hand it lies over all others. */
const overAll = 1e6;

/** Something on the map that a tap selects and that can be moved as long as it is selected. */
export abstract class Placeable extends Group implements Ground {
  /** Turns red on taken ground, with all that it holds. */
  readonly picture: Picture;
  /** Whether it stands where it may. */
  isFree = true;
  /** Where it stood free last. */
  spot: PointData;

  abstract readonly title: string;
  abstract readonly price: number;
  /** "none" has been chosen in the shop and is not paid yet. */
  abstract readonly status: 'none' | 'in_construction' | 'built';

  private readonly press: Pressable;
  private isInHand = false;
  private warning?: Graphics;

  constructor(
    protected readonly map: MapView,
    picture: string,
    private readonly shape: Shape,
  ) {
    const { x, y, layer = map.layers.buildings } = shape;
    super({ x, y, parent: layer });
    this.spot = { x, y };
    this.picture = new Picture(picture, { anchor: 0.5, parent: this });
    this.zIndex = y + (shape.depth ?? 0);
    this.once('destroyed', () => this.warning?.destroy());
    this.press = map.onTap(this.picture, () => map.selection.select(this));
    this.press.onDragStart.add(this.takeUp, this);
    // Also when the finger gets lost.
    this.press.onUp.add(this.putDown, this);
    map.occupy(this.kind, this, this);
  }

  /** Pays for it and has it built. */
  abstract build(): void;
  /** Takes it off the map and out of the record. */
  abstract remove(): void;

  /** Half the price, rounded up; undefined for what can't be sold. */
  get sale(): Sale | undefined {
    const coins = Math.round(this.price / 2);
    return { question: `Are you sure that you want to sell ${this.title} for ${coins} coins`, goods: { coins } };
  }

  /** Where its name stands while it is selected; undefined when something else marks it. */
  get labelY(): number | undefined {
    return -this.picture.height / 2 - (this.kind === 'paths' ? 45 : 25);
  }

  /** How large the light is in which it stands while it is selected. */
  get glowScale(): number {
    return this.picture.width / this.picture.height;
  }

  /** It has come down on free ground, at its `spot`. */
  protected settled?(): void;

  get kind(): 'buildings' | 'paths' {
    return this.shape.kind ?? 'buildings';
  }

  get footprint(): Footprint {
    return moved(this.shape.footprint, this);
  }

  get depth(): number {
    return this.shape.depth ?? 0;
  }

  get centre(): PointData | undefined {
    return this.kind === 'buildings' ? { x: this.x, y: this.y + this.depth } : undefined;
  }

  selected(): void {
    const { width, height } = this.map.size;
    this.press.drag = { moves: this, bounds: new Rectangle(50, 130, width - 130, height - 150) };
  }

  /** It goes back to where it stood free last. A second finger may have done it while the first still held it. */
  deselected(): void {
    this.putDown();
    this.press.drag = undefined;
    if (!this.isFree) this.moveTo(this.spot);
  }

  /** Asks the ground again: whether it may stand here. Where it has its place already it may stay, whatever else is there. */
  check(): boolean {
    const hasPlace = this.status !== 'none' && this.x === this.spot.x && this.y === this.spot.y;
    const obstacles = hasPlace ? [] : this.map.obstacles(this.kind, this);
    this.isFree = obstacles.length === 0;
    this.picture.tint = this.isFree ? white : red;
    this.point(obstacles);
    return this.isFree;
  }

  /** Marks the ground that is taken: what stands there may be hidden behind this. */
  private point(obstacles: readonly Ground[]): void {
    this.warning?.destroy();
    this.warning = undefined;
    if (obstacles.length === 0) return;
    this.warning = this.map.layers.placing.addChildAt(new Graphics(), 0);
    for (const { footprint } of obstacles) this.warning.poly([...footprint]).fill({ color: red, alpha: 0.45 });
  }

  /** Shrinks away. Nobody can take it up any more, nor anything that stands on it. */
  protected vanish(): void {
    disarm(this);
    const onEnd = () => this.destroy();
    this.map.game.clock.tween<Placeable>(this, { scale: { x: 0, y: 0 } }, 300, { ease: 'Elastic.In', onEnd });
  }

  private moveTo({ x, y }: PointData): void {
    this.position.set(x, y);
    this.zIndex = y + this.depth;
    this.check();
  }

  private takeUp(): void {
    this.isInHand = true;
    this.zIndex = overAll;
    this.map.camera.isHeld = true;
    this.map.selection.dragged.dispatch(this, true);
  }

  private putDown(): void {
    if (!this.isInHand) return;
    const { grid } = this.shape;
    this.isInHand = false;
    this.map.camera.isHeld = false;
    this.comeDown(grid ? { x: grid.x * Math.round(this.x / grid.x), y: grid.y * Math.round(this.y / grid.y) } : this);
  }

  /** Moves it by so many steps of its grid. */
  step(right: number, down: number): void {
    const { grid = { x: 1, y: 1 } } = this.shape;
    this.comeDown({ x: this.x + right * grid.x, y: this.y + down * grid.y });
  }

  private comeDown(place: PointData): void {
    this.moveTo(place);
    if (this.isFree) {
      this.spot = { x: this.x, y: this.y };
      this.settled?.();
    }
    this.map.selection.dragged.dispatch(this, false);
  }
}
