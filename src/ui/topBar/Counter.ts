import type { Running } from '../../engine/Clock';
import { Label } from '../../engine/Label';
import { Picture, type PictureOptions } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { Goods } from '../../record/goods';
import { Color } from '../enums';
import { type Counted, goodsLooks } from '../goodsLooks';
import { playOnce } from '../playOnce';
import { landing } from './flyGoods';
import { Untold } from './Untold';

interface CounterOptions extends PictureOptions {
  /** Milliseconds until a changed amount begins to roll; until what brings it has arrived when left out. */
  delay?: number;
}

/** A plate with what the player has of some goods; it rolls to the new amount by itself. */
export class Counter extends Picture {
  private readonly figure: Label;
  private readonly delay: number;
  private readonly untold: Untold;
  private roll?: Running;

  constructor(
    private readonly game: Game,
    private readonly goods: Counted,
    { delay = landing, ...placement }: CounterOptions,
  ) {
    const { picture, figure } = goodsLooks[goods].counter;
    super(picture, { anchor: 0.5, ...placement });
    this.delay = delay;
    this.untold = new Untold(game, this);
    this.figure = new Label(this.amount, { x: figure, y: -1, size: 28, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this }).fitInto(78);
    game.purse.changed.addUntilGone(this.follow, this);
  }

  override destroy(): void {
    this.roll?.stop();
    super.destroy();
  }

  private get amount(): number {
    return this.game.config[this.goods] - this.untold.of(this.goods);
  }

  private follow(change: Goods): void {
    if (!change[this.goods]) return;
    // What she has by now: of what comes until the figure rolls, she may still have to hear.
    const { amount, game, figure } = this;
    const shown = { amount: Number(figure.text) };
    this.roll?.stop();
    this.roll = game.clock.after(this.delay, () => {
      if (amount > shown.amount) playOnce('count_animation', this, { x: figure.x, y: -6 }, 10);
      const onUpdate = () => {
        figure.text = String(Math.round(shown.amount));
        figure.fitInto(78);
      };
      this.roll = game.clock.tween(shown, { amount }, 1000, { onUpdate });
    });
  }
}
