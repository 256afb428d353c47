import { type GlobalRecord, type LevelRecord, rows } from './types';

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
