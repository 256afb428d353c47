import { Label, type LabelOptions } from '../engine/Label';
import type { Game } from '../Game';
import { fullClockText } from './timeTexts';

interface CountdownOptions extends LabelOptions {
  /** Seconds that are left, as the record has them now. */
  left: () => number;
  text?: (seconds: number) => string;
  /** Nothing is left: what shows the countdown may change its looks. */
  onEnd?: () => void;
}

/** Tells how long something still takes. It only reads: what ends then ends in the record, also when nobody looks. */
export class Countdown extends Label {
  private readonly left: () => number;
  private readonly inWords: (seconds: number) => string;
  private readonly onEnd?: () => void;

  constructor(
    private readonly game: Game,
    { left, text = fullClockText, onEnd, ...look }: CountdownOptions,
  ) {
    super(text(left()), look);
    this.left = left;
    this.inWords = text;
    this.onEnd = onEnd;
    game.recordClock.passed.add(this.follow, this);
  }

  override destroy(): void {
    this.stop();
    super.destroy();
  }

  private stop(): void {
    this.game.recordClock.passed.remove(this.follow, this);
  }

  private follow(): void {
    const seconds = this.left();
    this.text = this.inWords(seconds);
    if (seconds > 0) return;
    this.stop();
    this.onEnd?.();
  }
}
