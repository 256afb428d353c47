import type { Game } from '../../Game';
import { rows } from '../../record';
import { overviewSource } from '../areaAssets';
import { assetSets } from '../sets';
import { type ConversationTables, takeConversations } from './mergeChapter';

const tableKey = (chapter: number) => `configConversations${chapter}`;

/** Conversations are not saved with the record, so each run reads those of the downloaded chapters anew. */
const unread = ({ config, global }: Game): number[] =>
  rows(config.global.chapters)
    .map(({ id }) => id)
    .filter((chapter) => chapter > 2 && !global[`conversation_chapter${chapter}_level1`]);

export function queueConversations(game: Game): void {
  const tables = unread(game).flatMap((chapter) => assetSets.chapterTables(overviewSource(game, chapter), chapter));
  game.load.add(tables.filter(({ key }) => key.startsWith('configConversations')));
}

/** A chapter whose table has not come is played without words. */
export function takeQueuedConversations(game: Game): void {
  for (const chapter of unread(game)) {
    if (game.cache.has(tableKey(chapter))) takeConversations(chapter, game.cache.table<ConversationTables>(tableKey(chapter)), game.global);
  }
}
