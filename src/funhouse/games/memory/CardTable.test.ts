/*
 * Checks how the card table scores, which cards it refuses and that play comes to an end. Pairs
 * are looked up in the shuffled faces, so no test depends on where a card lies.
 */
import { expect, it } from 'vitest';
import { pick } from '../../../record/random';
import { seeded } from '../../../record/samples/seeded';
import { CardTable } from './CardTable';

const pairsOf = ({ faces }: CardTable) => [1, 2, 3, 4, 5, 6].map((face) => [faces.indexOf(face), faces.lastIndexOf(face)]);

function attempt(table: CardTable, cards: readonly number[]): void {
  for (const card of cards) table.turn(card);
  // A pair empties the try by itself; after a miss the table would refuse further cards until they
  // are turned back.
  if (!table.judge()) table.turnBack();
}

it('gives more for every further pair without a miss', () => {
  const table = new CardTable(seeded());
  const [one, other, third, ...others] = pairsOf(table);
  for (const pair of [one, other, third]) attempt(table, pair);
  // The pairs give 10, 20 and 30.
  expect(table.points).toBe(60);
  attempt(table, [others[0][0], others[1][0]]);
  attempt(table, others[0]);
  // The miss has set the combo back, so this pair gives only 10 again.
  expect(table.points).toBe(70);

  const best = new CardTable(seeded(8));
  for (const pair of pairsOf(best)) attempt(best, pair);
  // Six pairs in a row give 10 + 20 + 30 + 40 + 50 + 60 = 210.
  expect([best.points, best.isWon]).toEqual([210, true]);
});

it('turns no card twice, no third one and none that was found', () => {
  const table = new CardTable(seeded());
  const [pair, other] = pairsOf(table);
  attempt(table, pair);
  expect([pair[0], other[0], other[0], other[1], pair[1]].map((card) => table.turn(card))).toEqual([false, true, false, true, false]);
});

it('is won by whoever goes on turning cards', () => {
  const random = seeded();
  for (let play = 0; play < 1000; play += 1) {
    const table = new CardTable(random);
    const cards = table.faces.map((_, card) => card);
    while (!table.isWon) {
      const hidden = cards.filter((card) => !table.found.has(card));
      const first = pick(hidden, random);
      attempt(table, [
        first,
        pick(
          hidden.filter((card) => card !== first),
          random,
        ),
      ]);
    }
    // Each of the six pairs gives at least 10, however many misses lie between.
    expect(table.points).toBeGreaterThanOrEqual(60);
    expect(table.points).toBeLessThanOrEqual(210);
  }
});
