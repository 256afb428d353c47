/*
 * Hands the game's notifications to the phone's own scheduler, all through one channel. The two
 * questions about permission give their answer back. The commands return at once and nothing waits
 * for them: a refusal ends as a warning in the console, so callers never learn of it.
 */
import { type Importance, LocalNotifications as Service } from '@capacitor/local-notifications';
import type { LocalNotification, LocalNotifications } from '../AppShell';

/** Android shows notifications through a channel, which has their light, sound and weight. */
const channelId = 'game';
/**
 * Priority 2 would give 5 and is cut to 4, while -2 gives 1.
 */
const heaviest = 4;

const report = (error: unknown) => console.warn('The phone took no notification', error);

export class PhoneNotifications implements LocalNotifications {
  async hasPermission(): Promise<boolean> {
    return (await Service.checkPermissions()).display === 'granted';
  }

  async requestPermission(): Promise<boolean> {
    return (await Service.requestPermissions()).display === 'granted';
  }

  setDefaults({ name, led, priority, vibrate, lockscreen }: Parameters<LocalNotifications['setDefaults']>[0]): void {
    Service.createChannel({
      id: channelId,
      name,
      // Priorities go from -2 to 2, the weights of channels from 1 to 4.
      importance: Math.min(heaviest, priority + 3) as Importance,
      visibility: lockscreen ? 1 : -1,
      lights: true,
      lightColor: led.color,
      vibration: vibrate,
    }).catch(report);
  }

  schedule({ id, title, text, at, smallIcon, icon }: LocalNotification): void {
    const look = { smallIcon, largeIcon: icon, channelId };
    const schedule = { at: new Date(at), allowWhileIdle: true };
    Service.schedule({ notifications: [{ id, title, body: text, schedule, ...look }] }).catch(report);
  }

  cancel(id: number): void {
    Service.cancel({ notifications: [{ id }] }).catch(report);
    // The call above concerns what still waits; this one takes away what the phone already shows.
    Service.removeDeliveredNotifications({ notifications: [{ id, title: '', body: '' }] }).catch(report);
  }

  cancelAll(): void {
    Service.removeAllDeliveredNotifications().catch(report);
    // The phone is asked what waits, since no list is kept here; when nothing does, no cancelling
    // is sent.
    Service.getPending()
      .then(({ notifications }) => (notifications.length > 0 ? Service.cancel({ notifications }) : undefined))
      .catch(report);
  }
}
