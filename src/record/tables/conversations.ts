import story from '../../../content/story/conversations.json';
import type { ConversationKey, ConversationTable } from '../types';

/** The talks of the first scene, before its first play and before its second. */
type FirstPrompt = 'first_level_first_conversation' | 'first_level_second_conversation';

/** Every conversation that the game has at hand, those of downloaded chapters included. */
export type Conversations = { [key in ConversationKey | FirstPrompt]?: ConversationTable };

/** Puts the conversations that ship with the game beside those of downloaded chapters. */
export function configConversations(game: { global: Conversations }): void {
  Object.assign(game.global, story);
}
