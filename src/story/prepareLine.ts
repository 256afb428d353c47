import type { Game } from '../Game';
import type { ConversationLine } from '../record';

/** The picture of somebody in a pose. */
export const stripOf = (character: number, pose: number): string => `character${character}_${pose}`;

/** Has the people of a line and their speech bubble at hand before they are seen. */
export function prepareLine({ textures }: Game, line: ConversationLine): void {
  const left = stripOf(line.character_left, line.character_left_animations);
  const right = stripOf(line.character_right, line.character_right_animations);
  void textures.prepare([left, right, `conversation_message_${line.talk}`]);
}
