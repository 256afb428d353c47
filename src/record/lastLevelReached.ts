import { type ChapterRecord, type GlobalRecord, row, rows } from './types';

/** The scene before the first locked one of the latest chapter. Chapter 1 counts until chapter 2 is open. */
export function lastLevelReached({ chapters }: Pick<GlobalRecord, 'chapters'>): { chapter: ChapterRecord; level: number } {
  const isSecondOpen = !row(row(chapters, 2).levels, 1).locked;
  const chapter = row(chapters, isSecondOpen ? chapters.length - 1 : 1);
  const levels = rows(chapter.levels);
  const firstLocked = levels.findIndex(({ locked }) => locked);
  return { chapter, level: firstLocked === -1 ? levels.length : Math.max(1, firstLocked) };
}
