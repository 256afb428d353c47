import {
  type ChapterRecord,
  type ConversationTable,
  type LevelAnimationRecord,
  type PlayerRecord,
  row,
  rows,
  type StoryCharacter,
} from '../../record';
import { addToAlbum } from '../../record/addToAlbum';
import { readChapters, writeChapters } from '../../record/chapterProgress';
import { correctChapter } from '../../record/correctChapter';
import { scenesPerChapter } from '../../record/scenesOf';

/** The tables that a chapter brings along. */
export interface ChapterTables {
  chapter: ChapterRecord & { characters?: Readonly<Record<string, StoryCharacter>> };
  animations: Readonly<Record<string, LevelAnimationRecord>>;
  conversations: ConversationTables;
}

export type ConversationTables = Readonly<Record<string, ConversationTable>>;

/** They come from outside, so nothing but a chapter's own entries gets in. */
const own = <Value>(table: Readonly<Record<string, Value>>, key: RegExp) =>
  Object.fromEntries(Object.entries(table).filter(([name]) => key.test(name)));

/** Makes the conversations of a chapter known to the running game. */
export function takeConversations(chapter: number, tables: ConversationTables, known: Record<string, unknown>): void {
  Object.assign(known, own(tables, new RegExp(`^conversation_chapter${chapter}_level\\d(_clue\\d)?$`)));
}

/** Brings what the player has reached in a chapter to its new tables, with the album items that its clues didn't bring when she found them. */
function bringProgress(known: ChapterRecord, renewed: ChapterRecord, global: PlayerRecord['global']): void {
  readChapters(writeChapters(['', known]), ['', renewed]);
  const cluesOf = ({ levels }: ChapterRecord) => rows(levels).flatMap(({ clues }) => clues);
  const before = cluesOf(known);
  for (const [at, { collection, found }] of cluesOf(renewed).entries()) {
    if (found && collection && !before[at]?.collection)
      addToAlbum(global, collection.collectionSeen, rows(global[collection.group])[collection.item - 1]);
  }
}

/**
 * Makes a chapter part of the player's record, or renews it there: its tables may have changed since she got it.
 * False when one before it is missing: the story has no gaps.
 */
export function mergeChapter(number: number, { chapter, animations }: ChapterTables, record: PlayerRecord): boolean {
  const { chapters } = record.global;
  const { characters = {}, ...story } = structuredClone(chapter);
  if (story.id !== number || rows(story.levels).length !== scenesPerChapter)
    throw new Error(`These tables are not those of chapter ${number}`);
  if (number > chapters.length) return false;
  correctChapter(story);
  if (number < chapters.length) bringProgress(row(chapters, number), story, record.global);
  chapters[number] = story;
  Object.assign(record.global, own(animations, new RegExp(`^animation_chapter${number}_level\\d$`)));
  Object.assign(record, own(characters, /^character\d+$/));
  return true;
}
