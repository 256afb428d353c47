import type { PointData } from 'pixi.js';
import type { InputRouter } from './InputRouter';
import type { PanZoom } from './PanZoom';
import { Pinch } from './Pinch';

/** So many pixels of the wheel are a step: less than one notch of a mouse, and some of the many small turns of a trackpad. */
const wheelStep = 50;
/** The share of its way that the zoom keeps after a sixtieth of a second. */
const leftAfterFrame = 0.6;
const frame = 1000 / 60;

interface Steps {
  /** From the smallest to the largest. */
  scales: readonly number[];
  /** The point of the window about which the wheel zooms; two fingers zoom about the point between them. */
  middle: PointData;
  /** Whether the player can zoom now. */
  isFree: () => boolean;
}

/** Zooms a view in steps, by wheel or with two fingers, and eases from one to the next. */
export class StepZoom {
  private readonly pinch = new Pinch();
  private point: PointData;
  /** The step that the view shows or is on its way to. */
  private step = 0;
  /** How far the wheel was turned since the last step. */
  private turned = 0;

  constructor(
    private readonly view: PanZoom,
    private readonly input: Pick<InputRouter, 'fingers' | 'maxPointers' | 'onDown' | 'onPinch' | 'onWheel'>,
    private readonly steps: Steps,
  ) {
    this.point = steps.middle;
    input.maxPointers = 2;
    input.onDown.add(() => {
      if (input.fingers === 1) this.pinch.begin();
    });
    input.onPinch.add(this.onPinch, this);
    input.onWheel.add(this.onWheel, this);
  }

  /** The fingers have zoomed, so that none of them taps when it is lifted. */
  get hasPinched(): boolean {
    return this.pinch.hasZoomed;
  }

  /** The scale that the view shows or is on its way to. */
  get target(): number {
    return this.steps.scales[this.step];
  }

  /** Eases to one of the scales. */
  goTo(scale: number): void {
    this.step = this.steps.scales.indexOf(scale);
    this.point = this.steps.middle;
  }

  /** Shows one of the scales at once. */
  jumpTo(scale: number): void {
    this.goTo(scale);
    this.view.zoomTo(scale, this.point);
  }

  /** To be called with each frame; true when the view has grown or shrunk. */
  update(milliseconds: number): boolean {
    if (!this.steps.isFree()) return false;
    this.go(this.pinch.step(milliseconds));
    const { target, view } = this;
    const { scale } = view;
    if (scale === target) return false;
    const next = target + (scale - target) * leftAfterFrame ** (milliseconds / frame);
    view.zoomTo(Math.abs(next - target) < 0.0005 ? target : next, this.point);
    return true;
  }

  private onPinch(growth: number, between: PointData): void {
    if (!this.steps.isFree()) return;
    this.pinch.grow(growth);
    this.point = between;
  }

  private onWheel(turn: number): void {
    if (!this.steps.isFree() || this.input.fingers > 0) return;
    const goesOn = turn * this.turned > 0;
    this.turned = goesOn ? this.turned + turn : turn;
    if (Math.abs(this.turned) < wheelStep) return;
    this.turned = 0;
    this.point = this.steps.middle;
    this.go(turn < 0 ? 1 : -1);
  }

  private go(direction: number): void {
    const { scales } = this.steps;
    this.step = Math.min(scales.length - 1, Math.max(0, this.step + direction));
  }
}
