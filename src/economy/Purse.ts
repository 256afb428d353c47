import type { PointData } from 'pixi.js';
import { Signal } from '../engine/Signal';
import type { PlayerRecord } from '../record';
import { addGoods, canPay, type Goods, goodsList, takeGoods } from '../record/goods';

interface PurseGame {
  config: PlayerRecord;
  readonly saveGameManager: { saveGame(): unknown };
}

interface Earning {
  /** Where on the screen the goods come from; what shows them lets them fly from there. */
  from?: PointData;
  /** All that changes with them in the record, in the same save. */
  change?: () => void;
  /** The player is still to hear of it: whoever tells her dispatches `changed`. */
  isSecret?: boolean;
}

/** What the player owns changes only here: the record first, then one save, and only then does anything move on the screen. */
export class Purse {
  /** What came (above 0) or went (below 0). Whoever shows goods listens. */
  readonly changed = new Signal<[change: Goods, from?: PointData]>();
  /** What came, though the player is still to hear of it. */
  readonly earnedSecretly = new Signal<[goods: Goods]>();

  constructor(private readonly game: PurseGame) {}

  earn(goods: Goods, { from, change, isSecret }: Earning = {}): void {
    const { config, saveGameManager } = this.game;
    addGoods(config, goods);
    change?.();
    saveGameManager.saveGame();
    if (isSecret) this.earnedSecretly.dispatch(goods);
    else this.changed.dispatch(goods, from);
  }

  has(price: Goods): boolean {
    return canPay(this.game.config, price);
  }

  /** False when there is too little; nothing has happened then. What was bought comes with `change`, in the same save. */
  pay(price: Goods, change?: () => void): boolean {
    if (!this.has(price)) return false;
    const { config, saveGameManager } = this.game;
    takeGoods(config, price);
    change?.();
    saveGameManager.saveGame();
    this.changed.dispatch(Object.fromEntries(goodsList(price).map(([name, amount]) => [name, -amount])));
    return true;
  }
}
