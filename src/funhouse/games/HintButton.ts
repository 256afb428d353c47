/*
 * Keeps a count of hints beside its number on the picture; the owner passes in what a press does
 * and calls `use` itself, since pressing alone takes nothing off.
 */
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture, type PictureOptions } from '../../engine/Picture';
import type { Game } from '../../Game';
import { makeButton } from '../../ui/addButton';

/** The button with the light bulb, and how many hints are left. */
export class HintButton extends Picture {
  private readonly counter: Label;

  constructor(
    game: Game,
    private left: number,
    { onPress, ...look }: PictureOptions & { onPress: () => void },
  ) {
    super('btn_hint1', { anchor: 0.5, ...look });
    this.counter = new Label(left, { x: 33, y: -33, size: 30, anchor: 0.5, parent: this });
    makeButton(game, this, { onPress });
  }

  get hasHints(): boolean {
    return this.left > 0;
  }

  /**
   * Ask `hasHints` first: nothing here stops at zero, so a call with 0 left shows -1.
   */
  use(): void {
    this.left -= 1;
    this.counter.text = this.left;
  }

  /** A resting button hears nothing. */
  rest(isResting: boolean): void {
    pressable(this).enabled = !isResting;
    this.alpha = isResting ? 0.6 : 1;
  }
}
