/*
 * Pays and earns through one purse and writes record change, save and signal into a single log, so
 * that one comparison proves their order. The refused payment must leave no entry there at all.
 */
import { expect, it } from 'vitest';
import { defaultRecord } from '../record';
import { startGame } from '../record/samples/startGame';
import { Purse } from './Purse';

it('changes the record, saves once and only then tells who shows it', () => {
  const { config } = startGame(defaultRecord());
  Object.assign(config, { coins: 100, maps: 5, mood_points: 90 });
  const log: unknown[] = [];
  const note = (event: string) => log.push([event, config.coins, config.maps]);
  const purse = new Purse({ config, saveGameManager: { saveGame: () => note('saved') } });
  purse.changed.add((change) => log.push(change));

  expect(purse.pay({ coins: 40, maps: 6 })).toBe(false);
  expect(purse.pay({ coins: 40, maps: 5 }, () => note('bought'))).toBe(true);
  purse.earn({ coins: 10, mood_points: 30, freePlays: 3 }, { change: () => note('given') });
  expect(log).toEqual([
    ['bought', 60, 0],
    ['saved', 60, 0],
    { coins: -40, maps: -5 },
    ['given', 70, 0],
    ['saved', 70, 0],
    { coins: 10, mood_points: 30, freePlays: 3 },
  ]);
  // Mood stood at 90 and 30 came, yet the record stops at 100, while the signal has told of the
  // full 30.
  expect([config.mood_points, purse.has({ freePlays: 3 }), purse.has({ freePlays: 4 })]).toEqual([100, true, false]);
});
