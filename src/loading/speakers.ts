/*
 * Gathers the poses of a scene's speakers from its main conversation and its two clue
 * conversations. A table that doesn't exist is skipped, so a scene without conversations gives an
 * empty map.
 */
import { type ConversationTable, rows } from '../record';

export type ConversationsByKey = { readonly [key: string]: ConversationTable | undefined };

/** Who speaks in a scene's conversations, by number, and in which poses. */
export function posesIn(conversations: ConversationsByKey, chapter: number, level: number): Map<number, Set<number>> {
  const scene = `conversation_chapter${chapter}_level${level}`;
  const found = new Map<number, Set<number>>();
  const note = (character: number, pose: number) => {
    // A speaker met again keeps the same set, so a repeated pose counts once.
    if (character !== nobody) found.set(character, (found.get(character) ?? new Set()).add(pose));
  };
  for (const table of [scene, `${scene}_clue1`, `${scene}_clue2`].map((key) => conversations[key])) {
    for (const line of table ? rows(table) : []) {
      note(line.character_left, line.character_left_animations);
      note(line.character_right, line.character_right_animations);
    }
  }
  return found;
}

/**
 * Stands on the side of a line where there is no speaker.
 */
const nobody = 0;
