import { type Container, Rectangle, Sprite } from 'pixi.js';
import type { Running } from '../../engine/Clock';
import { pressable } from '../../engine/input/Pressable';
import type { Game } from '../../Game';
import { DragGauge } from './DragGauge';
import { cardScale, flingDistance } from './scrolling';

interface DragSettings {
  axis: 'x' | 'y';
  /** Where the holder rests at the beginning of the list and, further left or up, at its end. */
  first: number;
  last: number;
  /** Cards side by side grow toward this place of the screen. */
  growsAt?: number;
  /** Runs at every step of the holder. */
  onMove?: () => void;
  /** It has come to rest after a finger moved it. */
  onRest?: () => void;
}

/** How far a finger pulls the list past its ends. */
const slack = 150;
/** So near to where it comes to rest, a list is slow enough for its buttons to be hit. */
const slow = 30;

/** Lets a holder of cards be scrolled: it follows finger and wheel, flings on, and comes back when it runs past an end. */
export class CardDrag {
  private readonly gauge = new DragGauge();
  private motion?: Running;
  /** Where it is moving to by itself. */
  private goal?: number;
  private isFlung = false;

  /** The settings may change while the list stands. */
  constructor(
    private readonly game: Game,
    readonly slider: Container,
    readonly settings: DragSettings,
  ) {
    const press = pressable(slider);
    press.drag = {
      axis: settings.axis,
      runsOn: () => this.isFlung && Math.abs(this.place - slider[settings.axis]) > slow,
      get bounds() {
        const { first, last } = settings;
        const from = last - slack;
        const length = first - last + 2 * slack;
        return new Rectangle(from, from, length, length);
      },
    };
    press.onDragStart.add(() => {
      this.stop();
      this.gauge.start(this.finger, game.clock.time);
    });
    press.onDragMove.add(() => {
      this.gauge.update(this.finger, game.clock.time);
      this.update();
    });
    press.onDragEnd.add(() => this.release());
    press.onWheel.add((pixels) => this.turn(pixels));
  }

  /** Where the holder stands, or soon will. */
  get place(): number {
    return this.within(this.goal ?? this.slider[this.settings.axis]);
  }

  /** Shows what is near, in its size. Call it when cards or their places have changed. */
  update(): void {
    const { slider, settings, game } = this;
    const { axis, growsAt, onMove } = settings;
    const { game_width } = game;
    const screen = axis === 'x' ? game_width : game.game_height;
    for (const card of slider.children) {
      const place = slider[axis] + centreOf(card, axis);
      // What is far off the screen is neither drawn nor updated.
      card.visible = Math.abs(place - screen / 2) <= screen;
      if (card.visible && growsAt !== undefined) card.scale.set(cardScale(place - growsAt, game_width));
    }
    onMove?.();
  }

  /** Moves the holder there by itself; a finger that takes hold of it ends that. */
  glideTo(place: number, milliseconds: number, onEnd?: () => void): void {
    this.move(place, milliseconds, () => this.update(), onEnd);
  }

  /** Brings a list that is shorter now between its ends. */
  settle(): void {
    this.comeBack();
  }

  /** Ends a fling where it is. */
  stop(): void {
    this.motion?.stop();
    this.goal = undefined;
    this.isFlung = false;
  }

  private get finger(): number {
    return this.game.input.active[this.settings.axis];
  }

  private release(): void {
    const { clock, game_height, shell } = this.game;
    const { axis, onRest } = this.settings;
    const distance = flingDistance(this.gauge.travelled(this.finger, clock.time), !shell.device.hasTouch, game_height);
    const onUpdate = () => {
      this.update();
      this.comeBack(onRest);
    };
    this.move(this.slider[axis] + distance, 1000, onUpdate, onRest);
    this.isFlung = true;
  }

  private turn(pixels: number): void {
    this.glideTo(this.within(this.place - pixels), 300, this.settings.onRest);
  }

  private comeBack(onEnd?: () => void): void {
    const place = this.slider[this.settings.axis];
    const rest = this.within(place);
    if (rest !== place) this.glideTo(rest, 600, onEnd);
  }

  private within(place: number): number {
    const { first, last } = this.settings;
    return Math.max(last, Math.min(first, place));
  }

  private move(place: number, milliseconds: number, onUpdate: () => void, onEnd?: () => void): void {
    this.stop();
    this.goal = place;
    const goal = this.settings.axis === 'x' ? { x: place } : { y: place };
    const end = () => {
      this.goal = undefined;
      onEnd?.();
    };
    this.motion = this.game.clock.tween(this.slider, goal, milliseconds, { ease: 'Cubic.Out', onUpdate, onEnd: end });
  }
}

function centreOf(card: Container, axis: 'x' | 'y'): number {
  if (!(card instanceof Sprite)) return card[axis];
  return card[axis] + (0.5 - card.anchor[axis]) * (axis === 'x' ? card.width : card.height);
}
