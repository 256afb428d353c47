/*
 * Checks how scenes at one location are grouped under a shared frame, and where the list of
 * chapters stops.
 */
import { expect, test } from 'vitest';
import { defaultRecord, row } from '../record';
import { cardShapes, listedChapters } from './chapterCards';

test('scenes at one location share a frame', () => {
  const { chapters } = defaultRecord().global;
  const alone = { frame: 'scene_select_mobilna_frame', span: 1 };
  const [second, third] = [{ frame: 'scene_select_mobilna_frame2', span: 2 }, { span: 0 }];
  expect(cardShapes(row(chapters, 1))).toEqual([alone, second, third, alone, alone, alone]);
});

test('chapters are listed up to the first whose pictures are missing', () => {
  const chapter = (z2: boolean) => ({ z1: true, z2, type: '' }) as const;
  expect(listedChapters(5, [''])).toEqual({ count: 5, isCut: false });
  // The index is the chapter number, and index 0 stands for no chapter. The first false z2 is at
  // 4, so 4 - 1 = 3 chapters count, and the complete chapter 5 behind it is not listed.
  expect(listedChapters(5, ['', chapter(true), chapter(true), chapter(true), chapter(false), chapter(true)])).toEqual({
    count: 3,
    isCut: true,
  });
});
