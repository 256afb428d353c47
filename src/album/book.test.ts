/*
 * Checks the album's rules on plain records, without any pictures. Each test starts from a fresh
 * default record in which the player owns one copy of each stamp, moves stamps with `drop`, and
 * reads the page, the tray and the reward back.
 */
import { beforeEach, expect, it } from 'vitest';
import { defaultRecord, type GlobalRecord } from '../record';
import { startGame } from '../record/samples/startGame';
import { drop, itemsOf, pageReward, placedOn, trayOf } from './book';

let global: GlobalRecord;
beforeEach(() => {
  ({ global } = startGame(defaultRecord()).config);
  for (const stamp of itemsOf(global, 'stamp')) stamp.copies = 1;
});

const at = (row: number, column: number) => ({ row, column });
const stamp = (number: number) => itemsOf(global, 'stamp')[number - 1];

it('an item finds its place only on its own page, in a free slot', () => {
  expect(drop(global, 'stamp', 2, stamp(1), at(1, 1))).toBe('missed');
  expect(drop(global, 'stamp', 1, stamp(1), undefined)).toBe('missed');
  expect(drop(global, 'stamp', 1, stamp(1), at(1, 1))).toBe('placed');
  expect(drop(global, 'stamp', 1, stamp(2), at(1, 1))).toBe('occupied');
  // Fourteen stamps are owned; the one refused by the occupied slot still waits in the tray.
  expect([placedOn(global, 'stamp', 1).length, trayOf(global, 'stamp').length]).toEqual([1, 13]);
});

it('two items of a page change places', () => {
  drop(global, 'stamp', 1, stamp(1), at(1, 1));
  drop(global, 'stamp', 1, stamp(2), at(2, 3));
  expect(drop(global, 'stamp', 1, stamp(1), at(2, 3))).toBe('swapped');
  expect([stamp(1), stamp(2)]).toMatchObject([at(2, 3), at(1, 1)]);
});

it('a full page pays once, however its items are moved afterwards', () => {
  for (let number = 1; number <= 8; number += 1) {
    expect(pageReward(global, 'stamp', 1)).toBeUndefined();
    // Number 5 lands in row 2, column 1, and number 8 in row 2, column 4, which fills the page.
    drop(global, 'stamp', 1, stamp(number), at(Math.ceil(number / 4), ((number - 1) % 4) + 1));
  }
  expect(pageReward(global, 'stamp', 1)).toMatchObject({ amount: 30 });
  pageReward(global, 'stamp', 1)!.recieved = true;
  // Stamp 8 lies there, so the two change places and the page stays full.
  drop(global, 'stamp', 1, stamp(1), at(2, 4));
  expect(pageReward(global, 'stamp', 1)).toBeUndefined();
});
