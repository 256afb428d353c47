import { goodsOf, type Reward, rewardText } from '../../economy/Reward';
import type { Running } from '../../engine/Clock';
import { Group } from '../../engine/Group';
import { makeModal } from '../../engine/input/modals';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { type FunHouseGameRecord, row } from '../../record';
import { type FunHousePlan, planOf } from '../../record/funHousePlans';
import type { Goods } from '../../record/goods';
import type { WonGoods } from './drawReward';

/** What covers the hall while the player plays there: the wheel, and the small games behind the doors. */
export abstract class Attraction extends Group {
  /** It is over and gone, and this is what the player has won. All of it stands in the record. */
  readonly onEnd = new Signal<[won?: Goods]>();
  /** Takes all presses that no button and no piece of a board takes. */
  protected readonly background: Picture;
  protected readonly plan: FunHousePlan;
  private won?: Goods;

  constructor(
    protected readonly game: Game,
    /** Its row in `fun_house_games`. */
    protected readonly id: number,
  ) {
    super({ parent: game.hud });
    this.plan = planOf(id);
    makeModal(this, true);
    this.background = new Picture(this.plan.background, { x: game.game_width / 2, anchor: { x: 0.5, y: 0 }, parent: this });
    this.background.width = Math.max(this.background.width, game.game_width);
    pressable(this.background);
  }

  protected get record(): FunHouseGameRecord {
    return row(this.game.config.global.fun_house_games, this.id);
  }

  /** The reward is the player's at once, with all that changes with it; she hears of it later. */
  protected credit({ type, amount }: WonGoods, change: () => void): void {
    this.won = { [type]: amount };
    const enter = () => {
      change();
      this.countPlay();
    };
    this.game.purse.earn(this.won, { isSecret: true, change: enter });
  }

  /** For the day's challenges; what it brings there is shown before all else. */
  protected countPlay(): void {
    this.game.challengeManager.count({ funhouse_game_id: this.id });
  }

  /** Shows what was won. An advert brings it once more. */
  protected hand({ type, amount }: WonGoods, title?: string): void {
    const { show } = this.game;
    const reward = { name: type, value: amount };
    const text = rewardText(reward);
    const onClaim = (got: Reward = reward) => {
      this.won = goodsOf(got);
      this.close();
    };
    const onDouble = () => void show.advert(`${this.plan.title} double reward: ${text}`, reward).then(onClaim);
    const words = title ? { title, text: `You've got ${text}` } : {};
    show.reward({ reward, ...words }, { onClaim: () => onClaim(), onDouble });
  }

  protected close(): void {
    this.destroy();
    this.onEnd.dispatch(this.won);
  }

  /** Runs later, if the game is still there. */
  protected after(milliseconds: number, run: () => void): Running {
    return this.every(milliseconds, run, 1);
  }

  /** Runs again and again for as long as the game is there. */
  protected every(milliseconds: number, run: () => void, times?: number): Running {
    const timer = this.game.clock.every(milliseconds, run, times);
    this.once('destroyed', () => timer.stop());
    return timer;
  }
}
