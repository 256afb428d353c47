/*
 * Runs NotificationManager against a fake service whose schedule and cancel write to and delete
 * from the `waiting` map, so a test reads the outcome straight from there. `open` builds the
 * manager on a copy of the record and asks for permission first, since nothing is scheduled before
 * that. The tests then set or cancel the daily reminders and compare ids, titles, hours and the
 * record's flag.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { DeviceKind, LocalNotification } from '../platform/AppShell';
import { defaultRecord } from '../record';
import { startGame } from '../record/samples/startGame';
import { row, rows } from '../record/types';
import { NotificationManager } from './NotificationManager';

const hour = 3_600_000;
const { global, title } = startGame(defaultRecord()).config;

let waiting: Map<number, LocalNotification>;
let isAllowed: boolean;

/**
 * The copied record lets a test change it without touching the next one. A random of 0.99 draws
 * the last text of a list: with 3 texts, 2.97 is floored to index 2.
 */
async function open(kind: DeviceKind = 'android', record = structuredClone(global)) {
  const notifications = {
    // Never granted beforehand, so the answer always comes from `requestPermission` and thus from
    // `isAllowed`.
    hasPermission: async () => false,
    requestPermission: async () => isAllowed,
    setDefaults: vi.fn(),
    schedule: (notification: LocalNotification) => void waiting.set(notification.id, notification),
    cancel: (id: number) => void waiting.delete(id),
    cancelAll: () => {},
  };
  const shell = { device: { kind }, notifications: kind === 'desktop' ? undefined : notifications };
  const game = { shell, config: { title, global: record } };
  const manager = new NotificationManager(game, () => 0.99);
  const answer = await manager.requestNotificationPermission();
  return { manager, record, answer };
}

/**
 * A map keeps the order of insertion, so the expected lists also fix the order in which reminders
 * are scheduled.
 */
const scheduled = () => [...waiting.values()].map(({ id, title, at }) => [id, title, (at - Date.now()) / hour]);

beforeEach(() => {
  // The faked clock stands still between scheduling and reading, which makes the differences come
  // out as whole hours.
  vi.useFakeTimers();
  waiting = new Map();
  isAllowed = true;
  return () => void vi.useRealTimers();
});

it('calls the player back after 1, 2 and 3 days and, to the scene reached last, after 3 hours', async () => {
  const { manager, record } = await open();
  manager.setDailyNotifications();
  const days = [1, 2, 3].map((day) => [209 + day, title, 24 * day]);
  expect(scheduled()).toEqual([...days, [204, row(row(record.chapters, 1).levels, 1).title, 3]]);
  expect(waiting.get(210)?.text).toBe(record.push_notifications_day1.at(-1)?.message);

  // An empty list draws nothing for day 2. Its reminder from the first call must vanish too, which
  // shows that the old ones are cancelled before new ones are set.
  record.push_notifications_day2 = [];
  for (const level of rows(row(record.chapters, 1).levels)) level.locked = false;
  manager.setDailyNotifications();
  expect(scheduled()).toEqual([days[0], days[2], [204, row(row(record.chapters, 1).levels, 6).title, 3]]);

  manager.cancelDailyNotifications();
  expect([waiting.size, record.push_notifications_for_3days]).toEqual([0, false]);
});

it('has no words for the scenes of later chapters', async () => {
  const { manager, record } = await open();
  // Copied before the unlocking below, so the added chapter keeps its first level as it was.
  const later = { ...structuredClone(row(record.chapters, 2)), id: 5 };
  row(row(record.chapters, 2).levels, 1).locked = false;
  record.chapters.push(later);
  manager.setDailyNotifications();
  expect([...waiting.keys()]).toEqual([210, 211, 212]);
});

it('schedules nothing without leave, and still has the next start cancel the reminders', async () => {
  isAllowed = false;
  const { manager, record, answer } = await open();
  manager.setDailyNotifications();
  manager.scheduleNotification(3, 'Energy', 'Full again!', 1, 'hour');
  // The flag is set although nothing is waiting.
  expect([answer, waiting.size, record.push_notifications_for_3days]).toEqual([false, 0, true]);
});

it('does nothing on desktop', async () => {
  const { manager, record, answer } = await open('desktop');
  manager.setDailyNotifications();
  expect([answer, waiting.size, record.push_notifications_for_3days]).toEqual([false, 0, false]);
});
