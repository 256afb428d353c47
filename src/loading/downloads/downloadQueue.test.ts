/*
 * Checks how the download queue is filled and how its first item is noted on the game once it has
 * arrived. finishItem takes items off the front, so a test queues first and then finishes as many
 * times as it needs. The queue and the installed lists are changed in place and built anew for
 * each case.
 */
import { beforeEach, expect, it } from 'vitest';
import { chapterArchive, characterArchive } from '../../record/archives';
import { type DownloadFields, finishItem, queueDownloads } from './downloadQueue';

let game: DownloadFields;
beforeEach(() => {
  game = { downloadPackage: [], downloadedChapters: [''], downloadedCharacters: [5], configsQueue: [], lastReleasedChapter: 4 };
});

it.each([
  ['the scenes of a chapter', chapterArchive('', 3, 'z1'), { z1: true, z2: false, type: '' }, []],
  ['the tables of a chapter', chapterArchive('', 3, 'z2'), { z1: false, z2: false, type: '' }, [{ chapter: 3, type: 'chapter_z2' }]],
  ['a whole chapter', chapterArchive('', 3, 'full'), { z1: false, z2: false, type: '' }, [{ chapter: 3, type: 'chapter_full' }]],
  ['a chapter that is not out yet', chapterArchive('', 5, 'full'), undefined, []],
])('notes %s', (_, item, installed, tables) => {
  // The flags of tables stay false here, because they are set when UpdateLoading has merged them.
  // Chapter 5 lies beyond lastReleasedChapter 4, so its item leaves the queue without a trace.
  game.downloadPackage.push(item);
  finishItem(game);
  expect([game.downloadedChapters[3], game.configsQueue, game.downloadPackage]).toEqual([installed, tables, []]);
});

it('notes a person of the story once', () => {
  game.downloadPackage.push(characterArchive('', 23), characterArchive('', 23));
  finishItem(game);
  finishItem(game);
  expect(game.downloadedCharacters).toEqual([5, 23]);
});

it('fetches an archive once that is asked for again after a failure', () => {
  for (const _ of [1, 2]) queueDownloads(game, [characterArchive('', 23), chapterArchive('', 3, 'z1')]);
  expect(game.downloadPackage.map(({ fileName }) => fileName)).toEqual(['character23.zip', 'chapter3_z1.zip']);
});
