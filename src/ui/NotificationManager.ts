/*
 * Schedules local notifications through the shell's service, if there is one.
 * `requestNotificationPermission` has to come first, because its answer is kept in
 * `permissionGranted` and `scheduleNotification` drops everything while that is false. The daily
 * reminders go out under fixed ids, and a flag in the global record notes that they were set.
 * Cancelling them depends on that flag and clears it again.
 */
import type { AppShell, LocalNotifications } from '../platform/AppShell';
import type { GlobalRecord, PlayerRecord } from '../record';
import { lastLevelReached } from '../record/scenesOf';
import { row } from '../record/types';

interface NotificationGame {
  shell: { device: Pick<AppShell['device'], 'kind'>; notifications?: LocalNotifications };
  config: Pick<PlayerRecord, 'title'> & {
    global: Pick<
      GlobalRecord,
      | 'chapters'
      | 'push_notifications_day1'
      | 'push_notifications_day2'
      | 'push_notifications_day3'
      | 'push_notifications_daily'
      | 'push_notifications_for_3days'
    >;
  };
}

const milliseconds = { second: 1000, hour: 3_600_000, day: 86_400_000 };

const androidDefaults = {
  led: { color: '#FF00FF', on: 500, off: 500 },
  priority: 2,
  vibrate: true,
  foreground: false,
  sound: true,
  badge: true,
  lockscreen: true,
};

const look = { smallIcon: 'res://icon_notification', icon: 'res://ic_launcher', foreground: true, vibrate: true, launch: true };

/** The reminders after 1, 2 and 3 days; the last id is no longer given out, but an older version may have left it waiting. */
const dayIds = [210, 211, 212, 213];

/** Schedules notifications on phones. On desktop, which has no service for them, and without the player's leave it does nothing. */
export class NotificationManager {
  readonly push_notifications_daily_id = 204;
  permissionGranted = false;
  private readonly service?: LocalNotifications;

  constructor(
    private readonly game: NotificationGame,
    private readonly random: () => number = Math.random,
  ) {
    const { device, notifications } = game.shell;
    this.service = notifications;
    // The title comes from the config at construction, so it has to be there by then.
    if (device.kind === 'android') notifications?.setDefaults({ ...androidDefaults, name: game.config.title });
  }

  async requestNotificationPermission(): Promise<boolean> {
    if (!this.service) return false;
    this.permissionGranted = await this.service.hasPermission();
    // The player is asked only if permission is not there already.
    if (!this.permissionGranted) this.permissionGranted = await this.service.requestPermission();
    return this.permissionGranted;
  }

  scheduleNotification(id: number, title: string, text: string, amount: number, unit: keyof typeof milliseconds): void {
    if (!this.permissionGranted) return;
    // The time is absolute: 3 and 'hour' give now plus 10,800,000 milliseconds.
    this.service?.schedule({ id, title, text, at: Date.now() + amount * milliseconds[unit], ...look });
  }

  cancelNotification(id: number): void {
    this.service?.cancel(id);
  }

  /** Calls the player back after 1, 2 and 3 days, and after 3 hours to the scene reached last. */
  setDailyNotifications(cancelFirst = true): void {
    if (!this.service) return;
    // A day without texts schedules nothing under its id, so without this step its earlier
    // reminder would stay.
    if (cancelFirst) this.cancelDailyNotifications();
    const { global } = this.game.config;
    const days = [global.push_notifications_day1, global.push_notifications_day2, global.push_notifications_day3];
    for (const [index, texts] of days.entries()) {
      // With 4 texts and a random of 0.5 this is index 2. An empty list gives undefined, and that
      // day is passed over.
      const drawn = texts[Math.floor(this.random() * texts.length)];
      // Index 0 becomes id 210 after 1 day, index 2 becomes id 212 after 3 days.
      if (drawn) this.scheduleNotification(dayIds[index], this.game.config.title, drawn.message, index + 1, 'day');
    }
    const { chapter, level } = lastLevelReached(global);
    // Texts are found by a place such as `chapter1_level6`. A scene without an entry gets no
    // reminder.
    const reminder = global.push_notifications_daily.find(({ location }) => location === `chapter${chapter.id}_level${level}`);
    if (reminder) {
      this.scheduleNotification(this.push_notifications_daily_id, row(chapter.levels, level).title, reminder.message, 3, 'hour');
    }
    // Set even when no permission let anything through, so the next cancelling goes over the ids
    // in any case.
    global.push_notifications_for_3days = true;
  }

  cancelDailyNotifications(): void {
    const { global } = this.game.config;
    // While the flag is false the service is not called at all.
    if (!this.service || !global.push_notifications_for_3days) return;
    for (const id of [...dayIds, this.push_notifications_daily_id]) this.service.cancel(id);
    global.push_notifications_for_3days = false;
  }
}
