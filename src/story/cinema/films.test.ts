/*
 * Checks which frames a chapter's film has and what title stands on a scene. storyUpTo bends a
 * late record into a story that stops at a given scene, and scenes builds the expected run of
 * frames, so each test compares plain lists.
 */
import { expect, test } from 'vitest';
import { type GlobalRecord, row } from '../../record';
import { lateRecord } from '../../record/samples/lateRecord';
import { filmTitle, framesOf, latestChapter } from './films';

const scenes = (...levels: number[]) => levels.map((level) => ({ shows: 'scene', level }));

/** A story that goes on to a scene, which may be finished; all after it is locked. */
function storyUpTo(chapter: number, level: number, progress = 0): GlobalRecord {
  const { global } = lateRecord(3);
  for (let number = chapter; number < global.chapters.length; number += 1) {
    // A later chapter is locked whole; in the given one the scenes after the given level are.
    for (let at = 1; at <= 6; at += 1) row(row(global.chapters, number).levels, at).locked = number > chapter || at > level;
  }
  row(row(global.chapters, chapter).levels, level).progress = progress;
  return global;
}

test('a film shows what the player knows of a chapter, and leads to the others that she has opened', () => {
  // Scene 4 is open but at 0.9, so three scenes are told; at progress 1 it counts as the fourth.
  const story = storyUpTo(2, 4, 0.9);
  expect(latestChapter(story)).toBe(2);
  expect(framesOf(story, 1)).toEqual([{ shows: 'intro' }, ...scenes(1, 2, 3, 4, 5, 6), { shows: 'chapter', chapter: 2 }]);
  expect(framesOf(story, 2)).toEqual([{ shows: 'chapter', chapter: 1 }, ...scenes(1, 2, 3)]);
  expect(framesOf(storyUpTo(2, 4, 1), 2)).toEqual([{ shows: 'chapter', chapter: 1 }, ...scenes(1, 2, 3, 4)]);
});

test('a finished first scene has its frame while the second is locked', () => {
  expect(framesOf(storyUpTo(1, 1, 0.5), 1)).toEqual([{ shows: 'intro' }, { shows: 'nothing' }]);
  expect(framesOf(storyUpTo(1, 1, 1), 1)).toEqual([{ shows: 'intro' }, ...scenes(1)]);
});

test('scenes at one location are parts of one title', () => {
  const story = storyUpTo(2, 1);
  // Scene 2 stands at index 1, so scene 3 becomes part 3 - 1 = 2.
  const first = row(row(story.chapters, 1).levels, 2).title.toUpperCase();
  expect([2, 3].map((level) => filmTitle(story, 1, level))).toEqual([`"${first}"\npart 1`, `"${first}"\npart 2`]);
  expect(filmTitle(story, 1, 4)).not.toContain('part');
});
