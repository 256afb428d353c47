import { Picture } from '../../engine/Picture';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';

const readingTime = 1000;

/** One card of a scroll menu. */
export class Card extends Picture {
  /** The card has faded away; its menu closes the gap. */
  readonly onClosedSignal = new Signal<[Card]>();

  constructor(
    protected readonly game: Game,
    frame: string,
  ) {
    super(frame, { anchor: 0.5 });
  }

  /** Leaves the player time to read the card, then lets it rise and fade. */
  removeCard(): void {
    const onEnd = () => this.onClosedSignal.dispatch(this);
    this.game.clock.tween<Picture>(this, { y: this.y - 30, alpha: 0 }, 500, { delay: readingTime, ease: 'Exponential.Out', onEnd });
  }
}
