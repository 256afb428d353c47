import { type PlayerRecord, row, rows } from './types';

/** Opens a chapter with all its scenes, and finds their clues. */
export function unlockChapter({ global }: PlayerRecord, number: number): void {
  const chapter = row(global.chapters, number);
  chapter.locked = false;
  for (const level of rows(chapter.levels)) {
    Object.assign(level, { progress: 1, locked: false });
    for (const clue of level.clues) clue.found = true;
  }
}
