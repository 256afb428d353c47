/*
 * Runs the dog item rules against records that startGame has prepared, and reads the outcome back
 * from those same records.
 */
import { expect, it } from 'vitest';
import { defaultRecord, row } from '../../record';
import { lateRecord } from '../../record/samples/lateRecord';
import { startGame } from '../../record/samples/startGame';
import { isOpen, itemsOf, newsIn, takeItem } from './dogItems';

it('the dog wears the collar that was bought last, and keeps the others', () => {
  const { config } = startGame(defaultRecord());
  const collars = () => itemsOf(config.global, 2).map(({ bought, equipped }) => [bought, equipped]);
  takeItem(config, 2, 1);
  takeItem(config, 2, 3);
  // Food returns from takeItem before a flag is set, so the collars stay as they are and no food
  // counts as bought.
  takeItem(config, 1, 1);
  expect(collars()).toEqual([
    [true, false],
    [false, false],
    [true, true],
  ]);
  expect(itemsOf(config.global, 1).some(({ bought }) => bought)).toBe(false);
});

it('what a clue has opened stays open after a restart', () => {
  const { config } = startGame(defaultRecord());
  itemsOf(config.global, 2)[0].locked = false;
  expect(newsIn(startGame(config).config, 2).map(({ name }) => name)).toEqual(['Green Collar']);
});

it('the first collar is open from its clue on, though an older save has it locked', () => {
  const { config } = startGame(lateRecord(3));
  // 50 stars are too few for either collar, so only the clue can open the first one, and taking
  // the clue back closes it again.
  config.stars = 50;
  const [collar, next] = itemsOf(config.global, 2);
  collar.locked = true;
  next.locked = true;
  expect([isOpen(config, collar), isOpen(config, next)]).toEqual([true, false]);
  row(row(config.global.chapters, 3).levels, 1).clues[1].found = false;
  expect(isOpen(config, collar)).toBe(false);
});
