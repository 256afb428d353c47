import { type Container, type Rectangle, Sprite } from 'pixi.js';
import type { Running } from '../../engine/Clock';
import { pressable } from '../../engine/input/Pressable';
import type { Game } from '../../Game';
import { Orientation } from '../enums';
import { DragGauge } from './DragGauge';
import { type CushionOffsets, cardScale, flingDistance, restingPlace } from './scrolling';

interface DragSettings extends CushionOffsets {
  orientation: Orientation;
  /** Where the holder's position may lie while a finger drags it. */
  boundsRectangle: Rectangle;
  /** Cards side by side grow toward the middle of the screen. */
  shouldScaleCards?: boolean;
  cardScalingXOffset?: number;
  /** Told where the holder has come to rest. */
  saveCoordinates?: (slider: Container) => void;
  /** Runs at every step of the holder; it then hides far cards itself. */
  onMove?: () => void;
  /** Runs when a fling has ended between the ends of the list. */
  onFlingEnd?: () => void;
}

/** Lets a holder of cards be scrolled: it follows the finger, flings on, and comes back when it runs past an end. */
export class CardDrag {
  private readonly gauge = new DragGauge();
  private motion?: Running;

  /** The settings may change while the list stands. */
  constructor(
    private readonly game: Game,
    readonly slider: Container,
    readonly settings: DragSettings,
  ) {
    const press = pressable(slider);
    press.drag = {
      axis: this.axis,
      get bounds() {
        return settings.boundsRectangle;
      },
    };
    press.onDragStart.add(this.cardDragStart, this);
    press.onDragMove.add(this.cardDragUpdate, this);
    press.onDragEnd.add(this.cardDragStop, this);
  }

  cardDragStart(): void {
    this.stop();
    this.gauge.start(this.finger, this.game.clock.time);
  }

  /** Call it also from tweens that move the holder. */
  cardDragUpdate(): void {
    this.gauge.update(this.finger, this.game.clock.time);
    this.settings.onMove?.();
    if (this.settings.shouldScaleCards) this.scaleCards();
  }

  cardDragStop(): void {
    const { clock, config, game_height } = this.game;
    const travelled = this.gauge.travelled(this.finger, clock.time);
    this.settings.saveCoordinates?.(this.slider);
    this.fling(flingDistance(travelled, config.device === 'desktop', game_height));
  }

  /** Brings a list that was just built between its ends, and its cards to their sizes. */
  cardFirstCalled(): void {
    this.cullCards(); // before all of them are drawn
    this.fling(0);
  }

  /** Moves the holder there by itself; a finger that takes hold of it ends that. */
  glideTo(place: number, milliseconds: number, onEnd?: () => void): void {
    const rest = () => {
      this.settings.saveCoordinates?.(this.slider);
      onEnd?.();
    };
    this.move(place, milliseconds, () => this.cardDragUpdate(), rest);
  }

  /** Ends a fling where it is. */
  stop(): void {
    this.motion?.stop();
  }

  private get axis(): 'x' | 'y' {
    return this.settings.orientation === Orientation.HORIZONTAL ? 'y' : 'x';
  }

  private get finger(): number {
    return this.game.input.active[this.axis];
  }

  private fling(distance: number): void {
    const onUpdate = () => {
      this.cullCards();
      this.cardDragUpdate();
      this.comeBack();
    };
    const onEnd = () => {
      this.settings.saveCoordinates?.(this.slider);
      this.settings.onFlingEnd?.();
    };
    this.move(this.slider[this.axis] + distance, 1000, onUpdate, onEnd);
  }

  private comeBack(): void {
    const { orientation, boundsRectangle } = this.settings;
    const place = restingPlace(orientation, this.slider[this.axis], boundsRectangle, this.game.game_width, this.settings);
    if (place === undefined) return;
    this.glideTo(place, 600);
  }

  private move(to: number, milliseconds: number, onUpdate: () => void, onEnd: () => void): void {
    this.stop();
    const goal = this.axis === 'x' ? { x: to } : { y: to };
    this.motion = this.game.clock.tween(this.slider, goal, milliseconds, { ease: 'Cubic.Out', onUpdate, onEnd });
  }

  /** What is far off the screen is neither drawn nor updated. */
  private cullCards(): void {
    const { game_width, game_height } = this.game;
    if (this.settings.onMove) return;
    const middle = (this.axis === 'x' ? game_width : game_height) / 2;
    for (const card of this.slider.children) {
      card.visible = Math.abs(this.slider[this.axis] + centreOf(card, this.axis) - middle) <= 2 * game_width;
    }
  }

  private scaleCards(): void {
    const { game_width } = this.game;
    const { cardScalingXOffset = 0 } = this.settings;
    for (const card of this.slider.children) {
      if (card.visible) card.scale.set(cardScale(this.slider.x + centreOf(card, 'x') - game_width / 2 + cardScalingXOffset, game_width));
    }
  }
}

function centreOf(card: Container, axis: 'x' | 'y'): number {
  if (!(card instanceof Sprite)) return card[axis];
  return card[axis] + (0.5 - card.anchor[axis]) * (axis === 'x' ? card.width : card.height);
}
