/*
 * Delivers the same letter twice to a default record: only the first call reports an arrival, and
 * the reward flag is set afterwards.
 */
import { expect, it } from 'vitest';
import { defaultRecord } from './defaults/defaultRecord';
import { deliverLetter, letters } from './mail';

it('the letter for connecting comes once, and its reward is promised no more', () => {
  const { global } = defaultRecord();
  const bring = () => deliverLetter({ global }, letters.thanksForConnecting, 1);
  expect([bring(), bring()]).toEqual([true, false]);
  expect(global.facebook_reward).toBe(true);
});
