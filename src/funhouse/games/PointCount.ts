import type { Running } from '../../engine/Clock';
import { Label, type LabelOptions } from '../../engine/Label';
import type { Game } from '../../Game';
import { winningPoints } from './winningPoints';

const tick = 50;
const perTick = 2;

/** The points of a play, which roll up to what the player has, and those that win. */
export class PointCount extends Label {
  private shown = 0;
  private roll?: Running;

  constructor(
    private readonly game: Game,
    options: LabelOptions,
  ) {
    super(`0/${winningPoints}`, options);
  }

  rollTo(points: number): void {
    this.roll?.stop();
    this.roll = this.game.clock.every(tick, () => {
      if (this.destroyed || this.shown >= points) {
        this.roll?.stop();
        return;
      }
      this.shown = Math.min(points, this.shown + perTick);
      this.text = `${this.shown}/${winningPoints}`;
    });
  }
}
