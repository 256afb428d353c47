/*
 * Checks noteProgress on one record that it changes in place, so the calls build on each other.
 */
import { expect, test } from 'vitest';
import { noteProgress } from './noteProgress';

test('only a scene further on moves the mark', () => {
  const record = { progress_chapter: 2, progress_scene: 3, progress_percent: 40 };
  // Scene 6 is beyond 3, but the chapter counts first, and 1 is before 2.
  noteProgress(record, 1, 6);
  noteProgress(record, 2, 3);
  expect(record).toEqual({ progress_chapter: 2, progress_scene: 3, progress_percent: 40 });
  noteProgress(record, 3, 1);
  expect(record).toEqual({ progress_chapter: 3, progress_scene: 1, progress_percent: 0 });
});
