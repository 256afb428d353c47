/*
 * Checks which archives `chapterDownloads` asks for, which chapters have only their tables to be
 * read again, and whether the game can go on without the result. The table of stories runs through
 * `plan`, which fills in a story and cuts the answer down to archive names and one word. The last
 * two tests call the function directly, because `plan` drops the unrecorded chapters and the full
 * shape of an item.
 */
import { describe, expect, it } from 'vitest';
import type { DownloadedChapters } from '../../record';
import { chapterDownloads, type Story } from './chapterDownloads';

/**
 * A chapter counts as missing by `z2` alone, so `scenesOnly` is still fetched although its `z1` is
 * there.
 */
const whole = { z1: true, z2: true, type: '_full' } as const;
const scenesOnly = { z1: true, z2: false, type: '' } as const;

/** Chapters 1 and 2 ship with the phone app; the given ones were downloaded. */
const holding = (...later: DownloadedChapters[1][]): DownloadedChapters => ['', whole, whole, ...later];

/**
 * `recorded` follows `newest` unless a case sets it, so the record lags behind the story only
 * where that is the point.
 */
const plan = ({
  newest,
  recorded = newest,
  isNewestFinished = false,
  lastReleased = 43,
  downloaded = holding(),
}: Partial<Story> & { newest: number }) => {
  const { items, isRequired } = chapterDownloads(
    { newest, recorded, isNewestFinished, lastReleased, downloaded },
    'https://content.example',
  );
  return [items.map(({ fileName }) => fileName.replace('.zip', '')), isRequired ? 'required' : 'optional'];
};

describe('chapterDownloads', () => {
  // Take the finished story with `newest` 5 and chapters 1 to 3 held: 4 is older and missing, so
  // its `z2` is enough; 5 is finished and also needs just `z2`; 6 is next, as 5 is below 43, and
  // comes in full.
  it.each<[string, Parameters<typeof plan>[0], string[], 'required' | 'optional']>([
    ['nothing in the middle of the story', { newest: 2 }, [], 'optional'],
    ['the next chapter after the last clue', { newest: 2, isNewestFinished: true }, ['chapter3_full'], 'required'],
    ['nothing after the last chapter there is', { newest: 2, isNewestFinished: true, lastReleased: 2 }, [], 'optional'],
    ['the newest chapter, which the record knows', { newest: 3 }, ['chapter3_full'], 'optional'],
    ['the newest and the next', { newest: 3, isNewestFinished: true }, ['chapter3_full', 'chapter4_full'], 'required'],
    ['a chapter that was begun on another device', { newest: 4, recorded: 3, downloaded: holding(whole) }, ['chapter4_full'], 'required'],
    [
      'an old chapter without its tables',
      { newest: 5, downloaded: holding(whole, scenesOnly, whole) },
      ['chapter4_z2', 'chapter5_full'],
      'required',
    ],
    [
      'all of a finished story',
      { newest: 5, isNewestFinished: true, downloaded: holding(whole) },
      ['chapter4_z2', 'chapter5_z2', 'chapter6_full'],
      'required',
    ],
    [
      'all there is of a finished story',
      { newest: 4, isNewestFinished: true, lastReleased: 4 },
      ['chapter3_z2', 'chapter4_z2'],
      'required',
    ],
  ])('fetches %s', (_, story, files, need) => {
    expect(plan(story)).toEqual([files, need]);
  });

  it('reads the tables of chapters again that are there and missing in the record', () => {
    // The record ends at 2 and the next chapter is 4, so 3 and 4 are unrecorded. Both have `z2`,
    // hence no items; the false `z1` of 4 turns its entry into `chapter_z2`.
    const story = { newest: 3, recorded: 2, isNewestFinished: true, lastReleased: 43, downloaded: holding(whole, { ...whole, z1: false }) };
    expect(chapterDownloads(story, '')).toMatchObject({
      items: [],
      unrecorded: [
        { chapter: 3, type: 'chapter_full' },
        { chapter: 4, type: 'chapter_z2' },
      ],
    });
  });

  it('says where an archive lies and where it goes', () => {
    const story = { newest: 2, recorded: 2, isNewestFinished: true, lastReleased: 3, downloaded: holding() };
    expect(chapterDownloads(story, 'https://content.example').items).toEqual([
      {
        type: 'chapter_full',
        url: 'https://content.example/chapter3_full.zip',
        file: 'orviaskeepsake',
        fileName: 'chapter3_full.zip',
        fileExtension: 'zip',
        chapter: 3,
      },
    ]);
  });
});
