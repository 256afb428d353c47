import { scenesPerChapter } from './scenesOf';
import {
  type ChapterProgress,
  type ChapterRecord,
  type ClueRecord,
  type LevelProgress,
  type LevelRecord,
  type Numbered,
  rows,
  type SavedChapters,
} from './types';

/** Reduces the story table to the player's progress in it. */
export function writeChapters(chapters: Numbered<ChapterRecord, ''>): Numbered<ChapterProgress, ''> {
  return ['', ...rows(chapters).map(({ levels }): ChapterProgress => ({ levels: ['', ...rows(levels).map(writeLevel)] }))];
}

function writeLevel(level: LevelRecord): LevelProgress {
  const { locked, completed, progress, number_of_playing, coefficient, your_best = 0, conversation, clues } = level;
  return {
    ...{ locked, completed, progress, number_of_playing, coefficient, your_best },
    conversation: conversation.passed,
    clues: clues.map(({ found }) => found),
  };
}

/** The last chapter of the list is over: all clues of its last scene were found. */
export function isStoryFinished(chapters: SavedChapters): boolean {
  const last = chapters.at(-1);
  const scene = last ? last.levels[scenesPerChapter] : undefined;
  return Boolean(scene) && (scene as LevelProgress).clues.every(isFound);
}

/** A clue travels as its flag; older saves hold the whole clue. */
type SavedClue = boolean | ClueRecord | null | undefined;
const isFound = (clue: SavedClue) => (typeof clue === 'object' ? clue?.found : clue);

/** Writes the progress of the saved chapters and scenes onto those that the record has. */
export function readChapters(saved: SavedChapters = [], chapters: Numbered<ChapterRecord, ''>): void {
  for (const [chapterIndex, { levels }] of rows(chapters).entries()) {
    for (const [levelIndex, level] of rows(levels).entries()) {
      const known = saved[chapterIndex + 1] || undefined;
      const progress = known?.levels?.[levelIndex + 1] as LevelProgress | undefined;
      if (progress?.locked == null) continue;
      const { locked, completed, number_of_playing, coefficient, your_best, conversation, clues = [] } = progress;
      Object.assign(level, { locked, completed, progress: progress.progress, number_of_playing, coefficient });
      if (your_best != null) level.your_best = your_best;
      level.conversation.passed = conversation === true;
      level.clues = level.clues.map((clue, index) => readClue(clue, clues[index]));
    }
  }
}

const readClue = (clue: ClueRecord, saved: SavedClue): ClueRecord => ({ ...clue, found: isFound(saved) ?? clue.found });
