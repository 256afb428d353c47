import type { Container } from 'pixi.js';
import type { Clock, Running } from '../engine/Clock';
import { isAbove } from '../engine/input/drawingOrder';
import type { InputRouter } from '../engine/input/InputRouter';
import { topModal } from '../engine/input/modals';
import { isShown } from '../engine/isShown';

/** So long after a touch nothing comes by itself: her next tap was meant for what she has seen. */
const calm = 250;

interface Occasion {
  /** On what it is shown, when that is something open; left out or gone by then, on the screen itself. */
  place?: Container;
  /** What it waits for besides. */
  isReady?: () => boolean;
}

interface Surroundings {
  readonly clock: Clock;
  readonly input: Pick<InputRouter, 'fingers' | 'isLocked'>;
  readonly screens: { readonly isChanging: boolean };
  readonly world: Container;
}

/** The player looks at one thing at a time. Whoever wants to show her something that she hasn't just asked for asks here first. */
export class Attention {
  private readonly holders = new Set<Container>();
  private calmFrom = 0;

  constructor(private readonly game: Surroundings) {}

  /** Shows it as soon as she is free to look, one after the other in the order of asking. It ends with the screen. */
  ask(show: () => void, { place, isReady = () => true }: Occasion = {}): Running {
    return this.game.clock.when(() => this.isFree(place) && isReady(), show);
  }

  /** Who has something that is no pop-up before her keeps her attention for as long as it can be seen. */
  hold(holder: Container): void {
    this.holders.add(holder);
    holder.once('destroyed', () => this.holders.delete(holder));
  }

  /** Whether she could look at something new in this place. */
  isFree(place?: Container): boolean {
    const { clock, input, screens, world } = this.game;
    const ground = place && !place.destroyed ? place : world;
    if (input.fingers > 0) this.calmFrom = clock.time + calm;
    if (clock.time < this.calmFrom || input.isLocked || screens.isChanging || !isShown(ground)) return false;
    const modal = topModal();
    return [...this.holders, ...(modal ? [modal] : [])].every((other) => other === ground || !isShown(other) || isAbove(ground, other));
  }
}
