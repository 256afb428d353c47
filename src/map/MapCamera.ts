import { type Container, type PointData, Rectangle } from 'pixi.js';
import type { Ease } from '../engine/Clock';
import { PanZoom, type View } from '../engine/input/PanZoom';
import type { Pointer } from '../engine/input/Pointer';
import { StepZoom } from '../engine/input/StepZoom';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';

/** So far the bars and buttons reach into the screen from its edges. */
const bars = { left: 104, right: 104, top: 84, bottom: 104 };
const scales = [0.5, 0.6, 0.7, 0.8, 0.9, 1, 1.1, 1.2, 1.3, 1.4];

/** Moves the view over the map: by finger, mouse and wheel, and to places that others show. */
export class MapCamera {
  /** The view has moved or zoomed. */
  readonly changed = new Signal();
  /** The player has pushed it. */
  readonly pushed = new Signal();
  /** Something on the map is being moved: the view stands still. */
  isHeld = false;

  private readonly view: PanZoom;
  private readonly zoom: StepZoom;
  private readonly middle: PointData;
  /** The finger that drags the map, and where it was last. */
  private drag?: { finger: Pointer; x: number; y: number };
  private endGlide?: () => void;

  constructor(
    private readonly game: Game,
    /** Holds all that scrolls and zooms. */
    private readonly root: Container,
    size: View,
  ) {
    const { game_width: width, game_height: height, input } = game;
    this.middle = { x: width / 2, y: height / 2 };
    this.view = new PanZoom(root, size, { width, height });
    this.view.limits = { from: scales[0], to: scales.at(-1)! };
    this.zoom = new StepZoom(this.view, input, { scales, middle: this.middle, isFree: () => this.isFree });
    input.onDown.add(this.onDown, this);
    input.onMove.add(this.onMove, this);
  }

  get scale(): number {
    return this.view.scale;
  }

  /** The point of the map in the middle of the screen. */
  get centre(): PointData {
    return this.root.toLocal(this.middle);
  }

  /** The finger that is lifted has zoomed or held something back: it taps nothing. */
  get hasPinched(): boolean {
    return this.zoom.hasPinched;
  }

  /** Where a point of the map is on the screen. */
  toScreen(point: PointData): PointData {
    return this.root.toGlobal(point);
  }

  /** The part of the screen on which nothing lies over the map. */
  get free(): Rectangle {
    const { game_width, game_height } = this.game;
    return new Rectangle(bars.left, bars.top, game_width - bars.left - bars.right, game_height - bars.top - bars.bottom);
  }

  /** How far a point lies beyond the screen's edge; 0 on the screen. */
  beyond({ x, y }: PointData): number {
    const { game_height, game_width } = this.game;
    return Math.max(0, -x, -y, x - game_width, y - game_height);
  }

  /** Whether a player sees this point of the map without looking for it. */
  sees(point: PointData): boolean {
    const { x, y } = this.toScreen(point);
    return this.free.contains(x, y);
  }

  /** Shows a place at once. A glide or a zoom on its way, which waits while a pop-up is open, ends there too. */
  show(place: PointData, scale = this.zoom.target): void {
    this.endGlide?.();
    this.zoom.jumpTo(scale);
    this.centreOn(place);
  }

  /** Grows or shrinks the map within a moment. */
  zoomTo(scale: number): void {
    this.zoom.goTo(scale);
  }

  /** Shrinks the map, where it must, until so much of it fits side by side on the screen. */
  zoomOutFor(width: number): void {
    const fitting = scales.findLast((scale) => scale * width <= this.game.game_width) ?? scales[0];
    if (fitting < this.zoom.target) this.zoomTo(fitting);
  }

  /** Brings a point of the map into the middle, as far as the edges allow. It also ends when the player presses: what she has aimed at stays under her finger. */
  glideTo({ x, y }: PointData, milliseconds = 300, ease: Ease = 'Exponential.Out'): Promise<void> {
    this.endGlide?.();
    const way = { ...this.centre };
    return new Promise((resolve) => {
      const tween = this.game.clock.tween(way, { x, y }, milliseconds, { ease, onUpdate: () => this.centreOn(way), onEnd: resolve });
      this.endGlide = () => {
        tween.stop();
        resolve();
      };
    });
  }

  /** Glides only to what isn't in sight, and sets off gently: she may be about to tap something. */
  async bringIntoView(place: PointData, milliseconds = 1000): Promise<void> {
    if (!this.sees(place)) await this.glideTo(place, milliseconds, 'Cubic.InOut');
  }

  update(): void {
    if (this.zoom.update(this.game.clock.passed)) this.changed.dispatch();
  }

  private get isFree(): boolean {
    return this.game.popUps.isMapFree && !this.isHeld;
  }

  private centreOn(place: PointData): void {
    this.view.centreOn(place);
    this.changed.dispatch();
  }

  /** A second finger ends the drag; the one that stays after a pinch has to be lifted first. */
  private onDown(finger: Pointer): void {
    if (this.isFree) this.endGlide?.();
    this.drag = this.game.input.fingers === 1 ? { finger, x: finger.x, y: finger.y } : undefined;
  }

  private onMove(finger: Pointer): void {
    const { drag } = this;
    if (drag?.finger !== finger) return;
    const { x, y } = drag;
    this.drag = { finger, x: finger.x, y: finger.y };
    if (finger.isTap || !this.isFree || !this.holdsMap(finger)) return;
    this.endGlide?.();
    this.view.moveBy(finger.x - x, finger.y - y);
    this.changed.dispatch();
    this.pushed.dispatch();
  }

  /** The finger has pressed the ground or something that stands on it, and not a button above the map. */
  private holdsMap(finger: Pointer): boolean {
    const held = this.game.input.heldBy(finger);
    let node: Container | null = held && !held.drag && !held.node.destroyed ? held.node : null;
    while (node && node !== this.root) node = node.parent;
    return node === this.root;
  }
}
