import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import type { GlobalRecord } from '../record';
import type { Goods } from '../record/goods';

/** One construction that runs in the player's record: a new building, a level of an old one, a restoration. */
export interface Work {
  /** No other construction has it at the same time; its notification carries it. */
  readonly id: number;
  /** Of what is being built. */
  readonly name: string;
  readonly deed: 'construction' | 'building upgrade';
  /** Seconds, in the record. */
  timeLeft: number;
  /** Enters its end into the record. */
  finish(): void;
}

type WorksGame = Pick<Game, 'config' | 'notificationManager' | 'purse' | 'recordClock' | 'saveGameManager'>;

/** All constructions of the player, whichever room they belong to. They go on and end on every screen. */
export class Works {
  /** A construction that takes its time has begun. */
  readonly begun = new Signal<[Work]>();
  /** A construction has ended, and the record knows it. */
  readonly ended = new Signal<[work: Work, how: 'regular' | 'speed_up']>();
  /** The numbers of those whose end the player has been shown, for as long as the app runs. */
  readonly celebrated = new Set<number>();
  private readonly sites: ((global: GlobalRecord) => Work[])[] = [];

  constructor(private readonly game: WorksGame) {
    game.recordClock.passed.add(this.pass, this);
  }

  /** A room tells where in the record its constructions are found. */
  addSite(running: (global: GlobalRecord) => Work[]): void {
    this.sites.push(running);
  }

  get running(): Work[] {
    return this.sites.flatMap((running) => running(this.game.config.global));
  }

  /** For a construction that has just begun: the player hears of its end wherever she is. One that takes no time ends at once. */
  announce(work: Work): void {
    if (work.timeLeft === 0) {
      this.pass(0);
      return;
    }
    this.schedule(work);
    this.begun.dispatch(work);
  }

  /** A device to which the player has brought her valley knows nothing yet of what is being built. */
  scheduleAll(): void {
    for (const work of this.running) this.schedule(work);
  }

  /** Ends a construction at once, for this price. False when the player can't pay it, or when there is nothing left to end. */
  speedUp(work: Work, price: Goods): boolean {
    if (!this.isRunning(work) || !this.game.purse.pay(price, () => work.finish())) return false;
    this.withdraw(work);
    this.ended.dispatch(work, 'speed_up');
    return true;
  }

  /** For a construction that will never end. */
  withdraw({ id }: Work): void {
    this.game.notificationManager.cancelNotification(id);
  }

  isRunning({ id }: Work): boolean {
    return this.running.some((work) => work.id === id);
  }

  private schedule({ id, name, deed, timeLeft }: Work): void {
    const text = `🏠 Congratulations! ${name} ${deed} is completed! Take a look! 🔍`;
    this.game.notificationManager.scheduleNotification(id, name, text, timeLeft, 'second');
  }

  private pass(seconds: number): void {
    const ended = this.running.filter((work) => {
      work.timeLeft = Math.max(0, work.timeLeft - seconds);
      return work.timeLeft === 0;
    });
    if (ended.length === 0) return;
    for (const work of ended) work.finish();
    this.game.saveGameManager.saveGame();
    for (const work of ended) this.ended.dispatch(work, 'regular');
  }
}
