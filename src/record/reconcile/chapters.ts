import { readChapters, writeChapters } from '../chapterProgress';
import { correctChapter } from '../correctChapter';
import { shippedChapters } from '../defaults/story';
import { type GlobalRecord, row, rows } from '../types';

/** The chapters that ship with the game as this version tells them, with the player's progress. Those that came by download follow their own tables, and what this version corrects in them. */
export function checkChapters({ chapters }: Pick<GlobalRecord, 'chapters'>): Pick<GlobalRecord, 'chapters'> {
  const shipped = shippedChapters();
  const downloaded = rows(chapters).slice(rows(shipped).length);
  downloaded.forEach(correctChapter);
  readChapters(writeChapters(chapters), shipped);
  rows(shipped).forEach((chapter, at) => {
    chapter.locked = row(chapters, at + 1).locked;
  });
  const [yard, livingRoom] = rows(row(shipped, 1).levels);
  // Older versions had a single clue in the first scene; whoever has left it behind needn't find the new one.
  if (row(row(chapters, 1).levels, 1).clues.length < 2) yard.clues[1].found = !livingRoom.locked;
  return { chapters: [...shipped, ...downloaded] };
}
