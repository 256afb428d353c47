import type { PointData } from 'pixi.js';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { type HorseRecord, row } from '../record';
import { drawnGoods } from '../record/drawnReward';
import type { Goods } from '../record/goods';
import { type CareNeed, horseAway } from '../record/horses';
import { meetNeed, openRanch, visitHorse } from './horses/care';
import { endEvent, eventTimeLeft, passTime, runningEvent, startEvent } from './horses/events';
import { eat, foodPrice } from './horses/food';
import { hasFreePlace, horsePrice, moveIn, moveOut, worthOf } from './horses/places';

/** Numbers of the device's notifications. */
const notices = { back: 301, hungry: 302 } as const;

type HerdGame = Pick<Game, 'config' | 'notificationManager' | 'purse' | 'recordClock' | 'saveGameManager'> & {
  rewards: Pick<Game['rewards'], 'draw'>;
};

/** What a deed of care has done. */
export interface Care {
  /** How much of the need is met now, from 0 to 1. */
  share: number;
  /** It was the last need of this round: the player has got something for it. */
  reward?: Goods;
}

/** The player's horses, and all that she can do for them: in the record and saved when a function returns. Their time goes by on every screen. */
export class Herd {
  /** A horse is back from its event, with a gift. */
  readonly returned = new Signal<[HorseRecord]>();

  constructor(private readonly game: HerdGame) {
    game.recordClock.passed.add(this.pass, this);
  }

  /** The player comes to the ranch. */
  greet(): void {
    openRanch(this.game.config);
  }

  /** The horse that came, unless there is no room for it or too little money. */
  buy(type: number): HorseRecord | undefined {
    const { config, purse } = this.game;
    const { global } = config;
    let place = 0;
    const isPaid = hasFreePlace(global) && purse.pay({ coins: horsePrice(global, type) }, () => (place = moveIn(global, type)));
    return isPaid ? row(global.horses, place) : undefined;
  }

  /** The coins fly from this place of the screen. */
  sell(horse: HorseRecord, from?: PointData): void {
    const { global } = this.game.config;
    this.game.purse.earn({ coins: worthOf(global, horse) }, { from, change: () => moveOut(global, Number(horse.horse_id)) });
  }

  /** The player opens the door of its box. */
  visit(horse: HorseRecord): void {
    visitHorse(this.game.config.global, horse);
    this.game.saveGameManager.saveGame();
  }

  /** Gives one of the foods that the horse asks for. Undefined when the player can't pay it. */
  feed(horse: HorseRecord, food: number): Care | undefined {
    const { config } = this.game;
    return this.care(horse, 'pr1', foodPrice(config, horse, food), () => eat(config, horse, food));
  }

  heal(horse: HorseRecord, price: number): Care | undefined {
    return this.care(horse, 'pr3', price, () => 1);
  }

  /** The horse was brushed or petted long enough. */
  stroke(horse: HorseRecord, need: 'pr2' | 'pr4'): Care {
    return this.care(horse, need, 0, () => 1)!;
  }

  /** The horse leaves for its next event. */
  send(horse: HorseRecord): void {
    const { config, notificationManager, recordClock, saveGameManager } = this.game;
    recordClock.settle();
    startEvent(config.global, horse);
    saveGameManager.saveGame();
    notificationManager.cancelNotification(notices.hungry);
    this.scheduleReturn();
  }

  /** The device tells when the horse that is away comes back. One to which the player has brought her game knows nothing of it yet. */
  scheduleReturn(): void {
    const { config, notificationManager } = this.game;
    const { global } = config;
    const horse = horseAway(global);
    const seconds = eventTimeLeft(global);
    if (!horse || seconds === 0) return;
    const text = `🐴 ${row(global.horse_shop, Number(horse.horse_type)).name} has returned! Claim your reward! 🦋`;
    notificationManager.scheduleNotification(notices.back, runningEvent(global, horse).title, text, seconds, 'second');
  }

  /** Has a horse back at once, for this price. False when it is back already, or when the player can't pay. */
  callBack(horse: HorseRecord, price: Goods): boolean {
    const { config, notificationManager, purse } = this.game;
    if (!horse.on_event.onEvent || !purse.pay(price, () => endEvent(config.global, horse, config.stars))) return false;
    notificationManager.cancelNotification(notices.back);
    this.returned.dispatch(horse);
    return true;
  }

  private care(horse: HorseRecord, need: CareNeed, price: number, give: () => number): Care | undefined {
    const { config, purse, rewards } = this.game;
    let share = 0;
    let reward: Goods | undefined;
    const isPaid = purse.pay({ coins: price }, () => {
      share = give();
      if (share < 1 || !meetNeed(config, horse, need)) return;
      reward = drawnGoods(rewards.draw('care'));
      purse.earn(reward, { isSecret: true });
    });
    return isPaid ? { share, reward } : undefined;
  }

  private pass(seconds: number): void {
    const horse = passTime(this.game.config, seconds);
    if (!horse) return;
    this.game.saveGameManager.saveGame();
    this.returned.dispatch(horse);
  }
}
