import type { Game } from '../../Game';
import { row, rows } from '../../record';
import { clearScores } from '../../record/tables/scores';
import { overviewSource } from '../areaAssets';
import { assetSets } from '../sets';
import { type ChapterTables, mergeChapter, takeConversations } from './mergeChapter';

/** Makes a chapter whose tables were loaded part of the player's record and of the running game. False when one before it is missing. */
export function takeUpChapter({ cache, config, global }: Game, chapter: number): boolean {
  const tables: ChapterTables = {
    chapter: cache.table(`configChapters${chapter}`),
    animations: cache.table(`configAnimations${chapter}`),
    conversations: cache.table(`configConversations${chapter}`),
  };
  if (!mergeChapter(chapter, tables, config)) return false;
  takeConversations(chapter, tables.conversations, global);
  clearScores(row(config.global.chapters, chapter));
  return true;
}

/** Conversations are not saved with the record, and the rest may have changed since, so each run reads the downloaded chapters' tables anew. */
const unread = ({ config, global }: Game): number[] =>
  rows(config.global.chapters)
    .map(({ id }) => id)
    .filter((chapter) => chapter > 2 && !global[`conversation_chapter${chapter}_level1`]);

const tablesOf = (game: Game, chapter: number) => assetSets.chapterTables(overviewSource(game, chapter), chapter);

export const queueChapterTables = (game: Game): void => game.load.add(unread(game).flatMap((chapter) => tablesOf(game, chapter)));

/** A chapter whose tables have not come is played without words. */
export function takeUpQueued(game: Game): void {
  const chapters = unread(game).filter((chapter) => tablesOf(game, chapter).every(({ key }) => game.cache.has(key)));
  for (const chapter of chapters) takeUpChapter(game, chapter);
}
