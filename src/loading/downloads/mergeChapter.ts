import type { ChapterRecord, ConversationTable, LevelAnimationRecord, PlayerRecord, StoryCharacter } from '../../record';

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

/** Makes a chapter part of the player's record. False when one before it is missing: the story has no gaps. */
export function mergeChapter(number: number, { chapter, animations }: ChapterTables, record: PlayerRecord): boolean {
  const { chapters } = record.global;
  const { characters = {}, ...story } = chapter;
  if (story.id !== number || story.levels.length !== 7) throw new Error(`These tables are not those of chapter ${number}`);
  if (number > chapters.length) return false;
  if (number === chapters.length) chapters.push(story);
  Object.assign(record.global, own(animations, new RegExp(`^animation_chapter${number}_level\\d$`)));
  Object.assign(record, own(characters, /^character\d+$/));
  return true;
}
