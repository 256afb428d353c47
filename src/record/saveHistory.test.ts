/*
 * Checks that noteDeeds sees deeds that cost no goods. Each case takes a baseline, does one thing
 * to the global, and expects the history to differ afterwards.
 */
import { expect, it } from 'vitest';
import { addFreePlays } from './goods';
import { lateRecord } from './samples/lateRecord';
import { noteDeeds, overlook } from './saveHistory';
import { type GlobalRecord, row } from './types';

it.each<[string, (global: GlobalRecord) => void]>([
  ['gives herself a name', (global) => (global.your_name = 'Wren')],
  ['takes free plays from a friend', (global) => addFreePlays(global, 3)],
  ['takes energy out of a letter', ({ activeMessages }) => activeMessages.push({ index: 1, time: 0, read: true, collected: true })],
  ['moves the flower shop', ({ extra_buildings }) => (extra_buildings.extra_building1.x += 40)],
  ['sends a horse to an event', ({ horses }) => (row(horses, 1).second_event += 1)],
  ['takes the toy away from the dog', ({ pet_upgrade_group3: toys }) => toys.forEach((toy) => Object.assign(toy, { equipped: false }))],
])('knows that she %s, though it costs her nothing', (_, act) => {
  const record = lateRecord();
  // The toy must be on before the baseline is taken, or taking it off would change nothing.
  row(record.global.pet_upgrade_group3, 1).equipped = true;
  overlook(record);
  noteDeeds(record);
  // Nothing has changed since overlook, so the call above added no entry. A deed puts a new array
  // in place, so this one stays as it was.
  const before = record.save_history;
  act(record.global);
  noteDeeds(record);
  expect(record.save_history).not.toEqual(before);
});
