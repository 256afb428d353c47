import type { Game } from '../../Game';
import { type Goods, type GoodsName, goodsList } from '../../record/goods';

/** What the player has got since something shows her goods, and is still to hear of. */
export class Untold {
  private readonly amounts = new Map<GoodsName, number>();

  /** `display` shows them; it begins to listen to the purse only after this. */
  constructor({ purse }: Pick<Game, 'purse'>, display: { once(event: 'destroyed', run: () => void): unknown }) {
    purse.earnedSecretly.addUntilGone((goods) => this.add(goods, 1), display);
    purse.changed.addUntilGone((change) => this.add(change, -1), display);
  }

  of(name: GoodsName): number {
    return this.amounts.get(name) ?? 0;
  }

  /** What goes is no secret. */
  private add(goods: Goods, sign: 1 | -1): void {
    for (const [name, amount] of goodsList(goods)) if (amount > 0) this.amounts.set(name, Math.max(0, this.of(name) + sign * amount));
  }
}
