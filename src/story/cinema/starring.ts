import { levels } from '../../loading/sets/chapters';
import type { ConversationsByKey } from '../../loading/speakers';
import { type PlayerRecord, rows } from '../../record';

/** The names on a chapter's poster, the longest first. Two who speak together are no name. */
export function starring(conversations: ConversationsByKey, people: PlayerRecord, chapter: number): string[] {
  const tables = levels.flatMap((level) => {
    const scene = `conversation_chapter${chapter}_level${level}`;
    // Who turns up only at the end of the story stays a surprise.
    return [scene, `${scene}_clue1`, ...(chapter > 1 && level > 1 ? [`${scene}_clue2`] : [])];
  });
  const lines = tables.flatMap((key) => rows(conversations[key] ?? ['']));
  const names = lines
    .flatMap(({ character_left, character_right }) => [character_left, character_right])
    .map((character) => people[`character${character}`]?.name ?? '')
    .filter((name) => name && !name.includes(' and '));
  return [...new Set(names)].sort((one, other) => other.length - one.length);
}
