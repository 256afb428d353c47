/*
 * Checks how letters are listed, valued and taken, and how days stored as words become dates. The
 * records are built from a late sample whose letters are replaced by the ones under test.
 */
import { describe, expect, it } from 'vitest';
import { timeOf } from '../../record/reconcile/letters';
import { lateRecord } from '../../record/samples/lateRecord';
import { dayText, goodsIn, isFromServer, lettersOf, take } from './letters';

const day = 24 * 3600 * 1000;

/** A player with these letters of the story, the first the oldest. */
function player(...indexes: number[]) {
  const config = lateRecord();
  config.customMessages = [];
  // The times are one day apart, so `player(0, 1, 77, 9)` dates its letters to days 1, 2, 3 and 4.
  config.global.activeMessages = indexes.map((index, at) => ({ index, time: (at + 1) * day, read: false, collected: false }));
  return config;
}

describe('the mailbox', () => {
  it('lists what the player has got, the newest first, and leaves out what it does not know', () => {
    const config = player(0, 1, 77, 9);
    // Both letters share day 2 with story letter 1. Sorting keeps the order of equal dates, and
    // `lettersOf` puts these before the story's, so they are expected ahead of 'New horse
    // available'.
    const letter = { id: '11111111', date: 2 * day, read: false, claimed: false };
    config.customMessages = [
      { ...letter, title: null, message: null, rewards: null, social_index: 99999999 },
      { ...letter, title: 'Sorry!', message: 'We were asleep.', rewards: [{ type: 'energy', value: '20' }], social_index: 5 },
    ];
    const letters = lettersOf(config);
    expect(letters.map(({ title }) => title)).toEqual([
      'New chapter coming soon!',
      'Welcome Back!',
      'Sorry!',
      'New horse available',
      'For Orvia',
    ]);
    // Rubies count as diamonds, and the text '20' as the number 20.
    expect(letters.map(({ gifts }) => goodsIn(gifts))).toEqual([{}, { coins: 100, diamonds: 10 }, { energy: 20 }, {}, { diamonds: 10 }]);
    expect(letters.map(isFromServer)).toEqual([false, false, true, false, false]);
  });

  it("puts a letter's postcard into the album", () => {
    const config = player(3);
    const { global } = config;
    const postcard = global.postcard_group.find((item) => 'source' in item && item.source === 'postcard2_1') as { copies: number };
    const before = postcard.copies;
    take(lettersOf(config)[0], config);
    expect(postcard.copies).toBe(before + 1);
    expect(global.collection_seen).toBe('postcard');
    // The letters are made anew here because `isTaken` is copied from the record when a letter is
    // made.
    expect(lettersOf(config)[0].isTaken).toBe(true);
  });
});

it('reads the days that older versions have stored in words', () => {
  const read = (text: string, now: string) => dayText(timeOf(text, new Date(`${now} 12:00`)));
  expect(read('March 5', '2020-03-10')).toBe('March 5, 2020');
  expect(read('March 5', '2020-03-05')).toBe('March 5, 2020');
  // On March 3 the fifth still lies ahead, so the year before is meant. The last case shows that
  // even a written year gives way to this.
  expect(read('March 5', '2020-03-03')).toBe('March 5, 2019');
  expect(read('December 24', '2020-06-01')).toBe('December 24, 2019');
  expect(read('March 5, 2020', '2020-03-03')).toBe('March 5, 2019');
});
