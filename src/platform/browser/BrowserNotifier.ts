/*
 * Shows local notifications through the browser's Notification API and keeps each under its id, so
 * that a later hide can close it. Without permission, show does nothing.
 */
import type { LocalNotification } from '../AppShell';
import type { Notifier } from './ScheduledNotifications';

export class BrowserNotifier implements Notifier {
  private readonly shown = new Map<number, Notification>();

  isAllowed(): boolean {
    return Notification.permission === 'granted';
  }

  async ask(): Promise<boolean> {
    return (await Notification.requestPermission()) === 'granted';
  }

  show({ id, title, text }: LocalNotification): void {
    if (!this.isAllowed()) return;
    // The browser replaces a notification that has the same tag, so one id never fills two places
    // on the screen.
    const notification = new Notification(title, { body: text, tag: String(id) });
    notification.onclick = () => {
      window.focus();
      notification.close();
    };
    this.shown.set(id, notification);
  }

  hide(id: number): void {
    this.shown.get(id)?.close();
    this.shown.delete(id);
  }
}
