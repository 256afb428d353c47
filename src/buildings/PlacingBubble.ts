import type { Container } from 'pixi.js';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { Color } from '../ui/enums';

/** Over a building that is not paid yet: whether it can stand here. */
export class PlacingBubble extends Picture {
  private readonly words: Label;

  constructor(
    private readonly game: Game,
    parent: Container,
  ) {
    super('progress_panel', { y: -200, anchor: 0.5, parent });
    this.words = new Label('', { y: -15, wrap: 124, anchor: 0.5, parent: this });
    this.ask();
    // Who taps its words doesn't choose what stands behind them, and so lose the building.
    pressable(this, { priority: 102 });
  }

  /** It is still in her hand, or has just come. */
  ask(): void {
    this.say(this.game.config.global.drag_text, 26, Color.ORVIA_BROWN);
  }

  answer(isFree: boolean): void {
    const { drop_text, overlaped_text } = this.game.config.global;
    if (isFree) this.say(drop_text, 28, '#861890');
    else this.say(overlaped_text, 28, '#d62349');
  }

  private say(text: string, fontSize: number, fill: string): void {
    this.words.text = text;
    Object.assign(this.words.style, { fontSize, fill });
    this.words.fitInto(140, 84);
  }
}
