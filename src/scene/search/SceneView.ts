import type { Container, PointData } from 'pixi.js';
import { PanZoom } from '../../engine/input/PanZoom';
import type { Pointer } from '../../engine/input/Pointer';
import { pressable } from '../../engine/input/Pressable';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { Pinch } from './Pinch';
import type { SceneStage } from './SceneStage';

/** How many pixels wider or narrower the scene gets with each step. */
const zoomStep = 64;
const enough = 1.5;
/** So many pixels of the wheel are a step: less than one notch of a mouse, and some of the many small turns of a trackpad. */
const wheelStep = 50;
/** How far a finger may slip between press and release of a tap. */
const tapSlip = 12.5;
/** The share of its way that the zoom keeps after a sixtieth of a second. */
const leftAfterFrame = 0.6;
const frame = 1000 / 60;

/** Lets the player tap the scene, push it about and zoom in. */
export class SceneView {
  readonly onTap = new Signal<[Pointer]>();
  /** The scene has grown or shrunk. */
  readonly onZoom = new Signal();
  /** Whether the scene can be pushed and zoomed; taps count all the same. */
  stage_draggable = false;

  private readonly camera: PanZoom;
  private readonly centre: PointData;
  /** The zoom that the scene is on its way to, and the point of the screen that stays where it is. */
  private worldScale = 1;
  private zoompoint: PointData;
  /** How far the wheel was turned since the last step. */
  private turned = 0;
  /** The fingers on the scene, and where they were last. */
  private readonly fingers = new Map<Pointer, PointData>();
  private readonly pinch = new Pinch();

  constructor(
    private readonly game: Game,
    { background, group }: SceneStage,
  ) {
    const { game_width: width, game_height: height, input } = game;
    const window = { width, height };
    this.camera = new PanZoom(group, window, window);
    this.centre = this.zoompoint = { x: width / 2, y: height / 2 };
    const press = pressable(background);
    press.onDown.add(this.onDown, this);
    press.onUp.add(this.onUp, this);
    input.onMove.add(this.onMove, this);
    input.onPinch.add(this.onPinch, this);
    input.onWheel.add(this.onWheel, this);
  }

  update(): void {
    if (!this.isFree) return;
    this.zoom(this.pinch.step(this.game.clock.passed));
    const { scale } = this.camera;
    if (scale === this.worldScale) return;
    const next = this.worldScale + (scale - this.worldScale) * leftAfterFrame ** (this.game.clock.passed / frame);
    this.camera.zoomTo(Math.abs(next - this.worldScale) < 0.0005 ? this.worldScale : next, this.zoompoint);
    this.onZoom.dispatch();
  }

  /** Shows the whole scene again, at once. */
  reset(): void {
    this.worldScale = 1;
    this.camera.zoomTo(1, this.centre);
  }

  isInView(thing: Container): boolean {
    const { left, right, top, bottom } = thing.getBounds();
    return right > 0 && bottom > 0 && left < this.game.game_width && top < this.game.game_height;
  }

  private get isFree(): boolean {
    return this.stage_draggable && this.game.canZoom && !this.game.config.global.inPopUp;
  }

  private onDown(pointer: Pointer): void {
    if (this.fingers.size === 0) this.pinch.begin();
    this.fingers.set(pointer, { x: pointer.x, y: pointer.y });
  }

  private onMove(pointer: Pointer): void {
    const last = this.fingers.get(pointer);
    if (!last) return;
    if (this.isFree && this.fingers.size === 1) this.camera.moveBy(pointer.x - last.x, pointer.y - last.y);
    this.fingers.set(pointer, { x: pointer.x, y: pointer.y });
  }

  private onUp(pointer: Pointer): void {
    this.fingers.delete(pointer);
    const { x, y, start } = pointer;
    const hasSlipped = Math.abs(x - start.x) > tapSlip || Math.abs(y - start.y) > tapSlip;
    if (!hasSlipped && !this.pinch.hasZoomed) this.onTap.dispatch(pointer);
  }

  private onPinch(growth: number, between: PointData): void {
    this.pinch.grow(growth);
    this.zoompoint = between;
  }

  private onWheel(turn: number): void {
    if (!this.isFree) return;
    const goesOn = turn * this.turned > 0;
    this.turned = goesOn ? this.turned + turn : turn;
    if (Math.abs(this.turned) < wheelStep) return;
    this.turned = 0;
    this.zoompoint = this.centre;
    this.zoom(turn < 0 ? 1 : -1);
  }

  private zoom(direction: number): void {
    if (direction > 0 ? this.worldScale >= enough : this.worldScale <= 1) return;
    this.worldScale = Math.max(1, this.worldScale + (direction * zoomStep) / this.game.game_width);
  }
}
