import type { GlobalRecord } from '../record';
import type { Conversations } from '../record/tables/conversations';
import { selectedLevel } from './selectedLevel';

type Story = Pick<GlobalRecord, 'chapters' | 'selected_chapter' | 'selected_level' | 'firstLevelConversation'>;

interface OpeningTalk {
  key: keyof Conversations;
  /** It opens the scene's own story. */
  isStory: boolean;
  /** Notes that it was heard; the story's own is noted when the play has ended. */
  onEnd(): void;
}

/** The conversation with which this play begins, if there is one. */
export function openingTalk(global: Story): OpeningTalk | undefined {
  const { name, passed } = selectedLevel(global).conversation;
  if (name && !passed) return { key: name, isStory: true, onEnd: () => undefined };
  const heard = global.firstLevelConversation;
  if (global.selected_chapter !== 1 || global.selected_level !== 1) return undefined;
  const prompt = (key: OpeningTalk['key'], field: 'firstConvPassed' | 'secondConvPassed') =>
    heard[field] ? undefined : { key, isStory: false, onEnd: () => void (heard[field] = true) };
  if (heard.levelPlayed === 1) return prompt('first_level_first_conversation', 'firstConvPassed');
  if (heard.levelPlayed === 2) return prompt('first_level_second_conversation', 'secondConvPassed');
  return undefined;
}
