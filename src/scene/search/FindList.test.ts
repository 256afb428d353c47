/*
 * Checks the two steps of a find: marking the object as found, and later reporting that it has
 * left the picture.
 */
import { expect, it } from 'vitest';
import { FindList } from './FindList';

it('offers the things whose names are shown, and the next one when one is gone', () => {
  const list = new FindList([0, 1, 2, 3, 4, 5], 4);
  expect(list.open).toEqual([0, 1, 2, 3]);

  list.find(2);
  expect(list.open).toEqual([0, 1, 3]);
  // The call shows a fifth name, so place 4 joins the open ones.
  expect([list.next(), list.open]).toEqual([4, [0, 1, 3, 4]]);

  const left = [0, 4, 1, 3, 5].map((place) => {
    list.find(place);
    return list.next();
  });
  expect(left).toEqual([5, undefined, undefined, undefined, undefined]);
  expect(list.isComplete).toBe(true);
});

it('is not complete while a found thing is still on its way', () => {
  const list = new FindList([0], 4);
  list.find(0);
  // Only the later report raises the count that completeness compares.
  expect([list.open, list.isComplete]).toEqual([[], false]);
  expect([list.next(), list.isComplete]).toEqual([undefined, true]);
});
