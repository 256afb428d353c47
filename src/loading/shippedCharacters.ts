import { type ConversationTable, type DeviceKind, rows } from '../record';
import { levels } from './sets/chapters';

const shippedChapters = [1, 2];

/** Who speaks outside the conversations too: the rancher, the gardener and the showman. */
const alwaysShipped = [16, 29, 30];

/** The characters whose pictures come with the app itself; the others arrive in archives of their own. */
export function shippedCharacters(
  device: DeviceKind | '',
  conversations: { readonly [key: string]: ConversationTable | undefined },
): number[] {
  const speakers =
    device === 'desktop' ? [1] : shippedChapters.flatMap((chapter) => levels.flatMap((level) => speakersOf(conversations, chapter, level)));
  return [...new Set([...speakers, ...alwaysShipped])];
}

function speakersOf(conversations: { readonly [key: string]: ConversationTable | undefined }, chapter: number, level: number): number[] {
  const scene = `conversation_chapter${chapter}_level${level}`;
  const names = [scene, `${scene}_clue1`, ...(chapter === 2 && level > 1 ? [`${scene}_clue2`] : [])];
  return names.flatMap((name) => {
    const table = conversations[name];
    return table ? rows(table).flatMap(({ character_left, character_right }) => [character_left, character_right]) : [];
  });
}
