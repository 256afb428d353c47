import { Signal } from '../../engine/Signal';
import type { LocalNotification, LocalNotifications } from '../AppShell';
import type { KeyValues } from '../browser/pageStorage';

/** Shows notifications to the player and takes them away again. */
export interface Notifier {
  isAllowed(): boolean;
  ask(): Promise<boolean>;
  show(notification: LocalNotification): void;
  hide(id: number): void;
}

const entry = 'notifications';

/** Keeps the waiting notifications over a reload of the page; those that fall due while no page is open are dropped. */
export class ScheduledNotifications implements LocalNotifications {
  readonly changed = new Signal();
  private readonly timers = new Map<number, ReturnType<typeof setTimeout>>();
  private waiting: LocalNotification[];

  constructor(
    private readonly notifier: Notifier,
    private readonly storage: KeyValues,
  ) {
    const kept = JSON.parse(storage.getItem(entry) ?? '[]') as LocalNotification[];
    this.waiting = kept.filter(({ at }) => at > Date.now());
    for (const notification of this.waiting) this.startTimer(notification);
  }

  get pending(): readonly LocalNotification[] {
    return this.waiting;
  }

  async hasPermission(): Promise<boolean> {
    return this.notifier.isAllowed();
  }

  requestPermission(): Promise<boolean> {
    return this.notifier.ask();
  }

  /** The pretended phone has no lamp, and one way to announce things. */
  setDefaults(): void {}

  schedule(notification: LocalNotification): void {
    this.cancel(notification.id);
    this.keep([...this.waiting, notification]);
    this.startTimer(notification);
  }

  cancel(id: number): void {
    clearTimeout(this.timers.get(id));
    this.timers.delete(id);
    this.notifier.hide(id);
    this.keep(this.waiting.filter((notification) => notification.id !== id));
  }

  cancelAll(): void {
    for (const { id } of this.waiting) this.cancel(id);
  }

  /** Shows a waiting one ahead of its time. */
  showNow(id: number): void {
    const notification = this.waiting.find((waiting) => waiting.id === id);
    this.cancel(id);
    if (notification) this.notifier.show(notification);
  }

  private startTimer({ id, at }: LocalNotification): void {
    const timer = setTimeout(() => this.showNow(id), at - Date.now());
    this.timers.set(id, timer);
  }

  private keep(waiting: LocalNotification[]): void {
    this.waiting = waiting;
    this.storage.setItem(entry, JSON.stringify(waiting));
    this.changed.dispatch();
  }
}
