import type { PointData } from 'pixi.js';
import type { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { type ArrowSide, addArrow } from '../ui/addArrow';

/** From one thing that opens before the player unasked to the next, in milliseconds. Until then arrows show her the way. */
export const peace = 60_000;

/** Notices when a player has rested for so long that she may look for something to do, and hints once. */
export class Prompter {
  private rest = 0;
  private hasHinted = false;
  /** Where the mouse was, or the last press. */
  private aim: PointData = { x: 0, y: 0 };
  private arrow?: Picture;

  constructor(
    private readonly game: Game,
    /** Milliseconds of her rest. */
    private readonly patience: number,
    private readonly hint: () => void,
  ) {
    game.input.onDown.add(this.wake, this);
    game.input.onWheel.add(this.wake, this);
  }

  /** She hasn't moved since the hint. */
  get isWaiting(): boolean {
    return this.hasHinted;
  }

  update(isBusy = false): void {
    const { attention, clock, input } = this.game;
    if (isBusy || !attention.isFree()) {
      this.wake();
      return;
    }
    const { x, y } = input.active;
    const isAiming = x !== this.aim.x || y !== this.aim.y;
    this.aim = { x, y };
    this.rest = isAiming ? 0 : this.rest + clock.passed;
    if (this.rest < this.patience || this.hasHinted) return;
    this.hasHinted = true;
    this.hint();
  }

  /** The arrow stays until she does anything at all. */
  pointAt(place: PointData, side: ArrowSide): void {
    this.arrow?.destroy();
    this.arrow = addArrow(place, side, this.game.hud);
  }

  private wake(): void {
    this.rest = 0;
    this.hasHinted = false;
    this.arrow?.destroy();
    this.arrow = undefined;
  }
}
