/*
 * Checks the scheduler with a false clock and a storage in memory, so that hours pass at once. The
 * notifier allows everything and only writes down the ids it is told to show.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { ScheduledNotifications } from './ScheduledNotifications';

const hour = 3_600_000;
const notification = (id: number, hours: number) => ({
  id,
  title: 'Energy',
  text: 'Full again!',
  at: Date.now() + hours * hour,
  ...{ smallIcon: '', icon: '', foreground: true, vibrate: true, launch: true },
});

let shown: number[];
const values = new Map<string, string>();
const storage = { getItem: (key: string) => values.get(key) ?? null, setItem: (key: string, value: string) => void values.set(key, value) };
const open = () => {
  const show = ({ id }: { id: number }) => void shown.push(id);
  return new ScheduledNotifications({ isAllowed: () => true, ask: async () => true, show, hide: () => {} }, storage);
};

beforeEach(() => {
  // The clock has to be false before a test begins, since both the due times and the timers go by
  // it.
  vi.useFakeTimers();
  values.clear();
  shown = [];
});
afterEach(() => void vi.useRealTimers());

it('shows each notification at its time, unless it was cancelled or moved', () => {
  const notifications = open();
  for (const id of [1, 2, 3]) notifications.schedule(notification(id, id));
  notifications.cancel(2);
  // The same id again moves the first from hour 1 to hour 5. After four hours only the third has
  // come.
  notifications.schedule(notification(1, 5));
  vi.advanceTimersByTime(4 * hour);
  expect(shown).toEqual([3]);
  vi.advanceTimersByTime(hour);
  expect(shown).toEqual([3, 1]);
});

it('keeps what waits over a reload and drops what fell due meanwhile', () => {
  const before = open();
  before.schedule(notification(1, 1));
  before.schedule(notification(2, 3));
  // Stands for the page's end: its timers die, but the storage keeps both notifications.
  vi.clearAllTimers();
  // This moves the clock without running timers. The first was due an hour ago and is dropped; the
  // second has one hour left.
  vi.setSystemTime(Date.now() + 2 * hour);
  open();
  vi.advanceTimersByTime(2 * hour);
  expect(shown).toEqual([2]);
});
