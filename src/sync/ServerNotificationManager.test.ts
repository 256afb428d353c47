/*
 * Checks how the operators' notices turn into game state, with a canned `fetch` in place of a
 * server. `read` lets a new device take one list, and the tests compare its config and getters
 * with that; after a failed request the manager must still be empty. The last table tries the
 * emoji replacement on bare strings.
 */
import { describe, expect, it } from 'vitest';
import { replaceEmojiTokens } from './replaceEmojiTokens';
import type { ServerNoticeRecord } from './ServerNotificationManager';
import { faults } from './samples/faults';
import { TestDevice } from './samples/TestDevice';

async function read(notices: ServerNoticeRecord[]) {
  const { game } = new TestDevice({ address: '', fetch: async () => new Response(JSON.stringify({ data: notices })) });
  const manager = game.serverNotificationManager;
  await manager.getDatabaseNotifications();
  return { game, manager };
}

describe('server notices', () => {
  it('replace the texts of the reminders, and the first of a type counts', async () => {
    const { game, manager } = await read([
      { type: 'day2', message: 'A (STAR) for you' },
      { type: 'last_released_chapter', message: '7' },
      { type: 'last_released_chapter', message: '9' },
    ]);
    const { push_notifications_day1: day1, push_notifications_day2: day2 } = game.config.global;
    // A single notice is enough to rewrite all the reminder lists, so `day1` becomes [] here and
    // not undefined.
    expect([day1, day2]).toEqual([[], [{ type: 'day2', message: 'A \u2B50 for you' }]]);
    expect([game.lastReleasedChapter, manager.getData('special_offer'), manager.hasData()]).toEqual([7, undefined, true]);
  });

  it('leave the built-in texts when there are none', async () => {
    const { game, manager } = await read([]);
    // An empty list skips `takeReminders`, so the field stays undefined, and without a notice
    // `Number(undefined)` is NaN, which leaves the chapter at 43.
    expect([game.lastReleasedChapter, game.config.global.push_notifications_day1, manager.hasData()]).toEqual([43, undefined, false]);
  });

  // The comparison is strict: 15000 is the device's own version, so only 15001 is higher. 'soon'
  // and a missing message both parse to NaN, and no number is less than NaN.
  it.each([
    ['15001', true],
    ['15000', false],
    ['soon', false],
    [undefined, false],
  ])('know that store version %s is newer: %s', async (message, isHigher) => {
    expect((await read([{ type: 'store_version_code', message }])).manager.isStoreVersionHigher()).toBe(isHigher);
  });

  it.each(['no connection', 'half an answer', 'broken JSON', 'an expired token for ever'])(
    'fail with %s and keep what is known',
    async (name) => {
      const { serverNotificationManager: manager } = new TestDevice({ address: '', fetch: faults[name] }).game;
      await expect(manager.getDatabaseNotifications()).rejects.toThrow();
      expect([manager.hasData(), manager.getData('day1')]).toEqual([false, undefined]);
    },
  );
});

it.each([
  ['(star) /star/ (Star)', '\u2B50 \u2B50 \u2B50'],
  [')tv) )star)', '\u{1F4FA} )star)'],
  ['(magnifying glass) star', '\u{1F50D} star'],
])('reads the emoji of "%s"', (text, expected) => expect(replaceEmojiTokens(text)).toBe(expected));
