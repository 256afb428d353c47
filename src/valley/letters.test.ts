/*
 * Checks that arriving in the valley adds unread letters and reports their number to the mailbox
 * exactly once, after delivery.
 */
import { expect, it } from 'vitest';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { defaultRecord } from '../record';
import { unread } from '../record/mail';
import { startGame } from '../record/samples/startGame';
import { bringLetters } from './letters';

it('the letters that wait on arrival are counted at the mailbox', () => {
  const { config } = startGame(defaultRecord());
  // Being signed in makes the thank-you letter due.
  Object.assign(config, { facebook_user_id: '7' });
  const updateNotification = new Signal<[number]>();
  const shown: number[] = [];
  updateNotification.add((count) => shown.push(count));
  const before = unread(config);
  // With no screen here, pointing at the mailbox finds no button and offers no step.
  bringLetters({
    config,
    updateNotification,
    lastReleasedChapter: 10,
    shell: { device: { appVersion: { code: 15000 } } },
  } as unknown as Game);
  expect(unread(config)).toBeGreaterThan(before);
  expect(shown).toEqual([unread(config)]);
});
