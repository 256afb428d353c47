import { type GlobalRecord, type LevelRecord, rows } from './types';

interface StoryScene {
  chapter: number;
  level: number;
  record: LevelRecord;
}

/** All scenes of the installed chapters, in the order of the story. */
export const scenesOf = ({ chapters }: Pick<GlobalRecord, 'chapters'>): StoryScene[] =>
  rows(chapters).flatMap(({ levels }, at) => rows(levels).map((record, index) => ({ chapter: at + 1, level: index + 1, record })));
