import { type ChapterRecord, type GlobalRecord, type LevelRecord, row, rows } from './types';

/** Each chapter has as many, and the last one leads to the next chapter. */
export const scenesPerChapter = 6;

interface StoryScene {
  chapter: number;
  level: number;
  record: LevelRecord;
}

/** All scenes of the installed chapters, in the order of the story. */
export const scenesOf = ({ chapters }: Pick<GlobalRecord, 'chapters'>): StoryScene[] =>
  rows(chapters).flatMap(({ levels }, at) => rows(levels).map((record, index) => ({ chapter: at + 1, level: index + 1, record })));

/** Whether a scene, open or not, has a star that the player hasn't won. If none has, each play wins one until the next chapter is there. */
export const hasStarsLeft = ({ chapters }: Pick<GlobalRecord, 'chapters'>): boolean =>
  rows(chapters).some(({ levels }) => rows(levels).some(({ progress }) => progress < 1));

/** The scene before the first locked one of the latest chapter. Chapter 1 counts until chapter 2 is open. */
export function lastLevelReached({ chapters }: Pick<GlobalRecord, 'chapters'>): { chapter: ChapterRecord; level: number } {
  const isSecondOpen = !row(row(chapters, 2).levels, 1).locked;
  const chapter = row(chapters, isSecondOpen ? chapters.length - 1 : 1);
  const levels = rows(chapter.levels);
  const firstLocked = levels.findIndex(({ locked }) => locked);
  return { chapter, level: firstLocked === -1 ? levels.length : Math.max(1, firstLocked) };
}
