import texts from '../../../content/story/texts.json';
import { scenesPerChapter } from '../scenesOf';
import type { GlobalRecord, NotificationDay, PushNotificationText } from '../types';

/** Which set of texts the reminders of day 1, 2, 3 ... are taken from. */
const setOfDay = [0, 1, 2, 0, 1, 2, 2, 0, 1, 2];

type ReminderFields = Pick<GlobalRecord, `push_notifications_${NotificationDay}` | 'push_notifications_daily'>;

/** The notifications that call an absent player back: by days away, and by the last scene played. */
export function reminders(): ReminderFields {
  const days = setOfDay.map((set, at) => {
    const type = `day${at + 1}` as NotificationDay;
    return [`push_notifications_${type}`, texts.reminders.away[set].map((message) => ({ type, location: '', message }))];
  });
  return { ...Object.fromEntries(days), push_notifications_daily: dailyReminders() };
}

function dailyReminders(): PushNotificationText[] {
  const { daily } = texts.reminders;
  return [1, 2, 3, 4].flatMap((chapter) =>
    Array.from({ length: scenesPerChapter }, (_, at) => ({
      type: 'daily' as const,
      location: `chapter${chapter}_level${at + 1}` as const,
      message: daily[at % daily.length],
    })),
  );
}
