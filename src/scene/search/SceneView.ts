import type { Container, PointData } from 'pixi.js';
import { PanZoom } from '../../engine/input/PanZoom';
import type { Pointer } from '../../engine/input/Pointer';
import { pressable } from '../../engine/input/Pressable';
import { StepZoom } from '../../engine/input/StepZoom';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import type { SceneStage } from './SceneStage';

/** How many pixels wider or narrower the scene gets with each step. */
const zoomStep = 64;
const enough = 1.5;

/** Lets the player tap the scene, push it about and zoom in. */
export class SceneView {
  readonly onTap = new Signal<[Pointer]>();
  /** The scene has grown or shrunk. */
  readonly onZoom = new Signal();
  /** Whether the scene can be pushed and zoomed; taps count all the same. */
  stage_draggable = false;

  private readonly camera: PanZoom;
  private readonly zoom: StepZoom;
  /** The fingers on the scene, and where they were last. */
  private readonly fingers = new Map<Pointer, PointData>();

  constructor(
    private readonly game: Game,
    { background, group }: SceneStage,
  ) {
    const { game_width: width, game_height: height, input } = game;
    const window = { width, height };
    this.camera = new PanZoom(group, window, window);
    const steps = Math.ceil(((enough - 1) * width) / zoomStep);
    this.zoom = new StepZoom(this.camera, input, {
      scales: Array.from({ length: steps + 1 }, (_, step) => 1 + (step * zoomStep) / width),
      middle: { x: width / 2, y: height / 2 },
      isFree: () => this.isFree,
    });
    const press = pressable(background);
    press.onDown.add(this.onDown, this);
    press.onUp.add(this.onUp, this);
    input.onMove.add(this.onMove, this);
  }

  update(): void {
    if (this.zoom.update(this.game.clock.passed)) this.onZoom.dispatch();
  }

  /** Shows the whole scene again, at once. */
  reset(): void {
    this.zoom.jumpTo(1);
  }

  isInView(thing: Container): boolean {
    const { left, right, top, bottom } = thing.getBounds();
    return right > 0 && bottom > 0 && left < this.game.game_width && top < this.game.game_height;
  }

  private get isFree(): boolean {
    return this.stage_draggable && this.game.canZoom && !this.game.popUps.isOpen;
  }

  private onDown(pointer: Pointer): void {
    this.fingers.set(pointer, { x: pointer.x, y: pointer.y });
  }

  private onMove(pointer: Pointer): void {
    const last = this.fingers.get(pointer);
    if (!last) return;
    if (!pointer.isTap && this.isFree && this.fingers.size === 1) this.camera.moveBy(pointer.x - last.x, pointer.y - last.y);
    this.fingers.set(pointer, { x: pointer.x, y: pointer.y });
  }

  /** A finger that the device has taken away, as for a call, is not over the scene either. */
  private onUp(pointer: Pointer, isOver: boolean): void {
    this.fingers.delete(pointer);
    if (isOver && pointer.isTap && !this.zoom.hasPinched) this.onTap.dispatch(pointer);
  }
}
