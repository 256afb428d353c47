import type { Running } from '../engine/Clock';
import { Label } from '../engine/Label';
import { Picture, type PictureOptions } from '../engine/Picture';
import type { Game } from '../Game';
import { Color } from './enums';
import { playOnce } from './playOnce';

/** The new amount is shown when what brings it has arrived. */
const rollDelay = 1600;

/** A panel of the top bar with an amount that rolls to its new value. */
export class Counter extends Picture {
  private readonly figure: Label;
  private roll?: Running;

  /** `amount` reads what the player has. */
  constructor(
    private readonly game: Game,
    picture: string,
    private readonly amount: () => number,
    placement: PictureOptions,
  ) {
    super(picture, { anchor: 0.5, ...placement });
    this.figure = new Label(amount(), { x: 13, y: 2, size: 28, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this });
  }

  /** Call it as soon as the amount has changed. */
  update(): void {
    const { game, figure } = this;
    const shown = { amount: Number(figure.text) };
    this.roll?.stop();
    this.roll = game.clock.after(rollDelay, () => {
      const amount = this.amount();
      if (amount > shown.amount) playOnce('count_animation', this, { x: figure.x, y: -3 }, 10);
      const onUpdate = () => {
        figure.text = String(Math.round(shown.amount));
      };
      this.roll = game.clock.tween(shown, { amount }, 1000, { onUpdate });
    });
  }
}
