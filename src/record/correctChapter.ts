import table from '../../content/story/corrections.json';
import { type ChapterRecord, type ClueRecord, type LevelRecord, rows } from './types';

type Correction = Partial<Pick<LevelRecord, 'title' | 'merge'>> & { clues?: object[] };

const corrections: Partial<Record<string, Correction>> = table;

/** Writes what this version corrects over a chapter that came by download, where phones keep the tables that they have. */
export function correctChapter({ levels }: ChapterRecord): void {
  for (const level of rows(levels)) {
    const { clues = [], ...fields } = corrections[level.linksTo] ?? {};
    Object.assign(level, fields);
    level.clues = level.clues.map((clue, at): ClueRecord => ({ ...clue, ...clues[at] }));
  }
}
