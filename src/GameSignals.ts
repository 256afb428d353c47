import { Signal } from './engine/Signal';

/** The signals by which rooms that hold no reference to each other talk. They last for the whole run. */
export class GameSignals {
  readonly updateTimerDisplay = new Signal<[time: string]>();
  readonly updateNotification = new Signal<[unread: number]>();
  readonly fireNormalHint = new Signal<[sender: unknown]>();
  readonly refreshSocialVisits = new Signal();
  readonly closeProductShop = new Signal();
}
