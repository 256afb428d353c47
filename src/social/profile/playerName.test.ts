/*
 * Runs the name filter on names that pass and names that fail: harmless words with a forbidden one
 * inside, forbidden ones behind capitals, dots, accents or spaces, and names with nothing to show.
 */
import { expect, it } from 'vitest';
import { isNameAllowed } from './playerName';

it.each([
  ['Marta', true],
  ['Player123', true],
  ['Анна', true],
  ['Zoë M.', true],
  ['Scunthorpe', true],
  ['Harshita', true],
  ['xShItx', false],
  ['s.h.i.t', false],
  ['Shíta', false],
  ['Harshitshit', false],
  ['Tits', false],
  ['Big Ass', false],
  ['ass69', false],
  ['s h i t', false],
  ['fu ck', false],
  ['Cassandra', true],
  ['Jan de Cock', true],
  ['Jo Li', true],
  ['a*b', false],
  ['', false],
  ['  ', false],
  ['...', false],
])('a player called "%s" can be shown: %s', (name, isAllowed) => {
  expect(isNameAllowed(name)).toBe(isAllowed);
});
