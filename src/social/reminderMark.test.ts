/*
 * Opens the first so many scenes of the default record and compares the marks.
 */
import { expect, it } from 'vitest';
import { defaultRecord, rows } from '../record';
import { reminderMark } from './reminderMark';

it('is the last open scene, counted within its chapter', () => {
  const { chapters } = defaultRecord().global;
  const levels = rows(chapters).flatMap(({ levels }) => rows(levels));
  const markWith = (openScenes: number) => {
    for (const [index, level] of levels.entries()) level.locked = index >= openScenes;
    return reminderMark({ chapters });
  };
  // The first chapter has six scenes, so eight open ones end at number 2 of the second.
  expect([0, 1, 6, 8, 12].map(markWith)).toEqual([null, 1, 6, 2, 6]);
});
