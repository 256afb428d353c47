import type { GlobalRecord } from '../types';

/** Older versions kept the story's texts in the save; they come with the game now. */
export function removeConversationsFromConfigGlobal(global: GlobalRecord): void {
  if (!('conversation_chapter1_level1' in global)) return;
  for (const key of Object.keys(global)) if (key.includes('conversation_chapter')) Reflect.deleteProperty(global, key);
}
