import type { DeviceKind } from '../record';
import { levels } from './sets/chapters';
import { type ConversationsByKey, posesIn } from './speakers';

/** Who speaks outside the scenes too: the rancher, the gardener and the showman. */
const alwaysShipped = [16, 29, 30];

/** The characters whose pictures come with the app itself; the others arrive in archives of their own. */
export function shippedCharacters(device: DeviceKind | '', conversations: ConversationsByKey): number[] {
  const speakers =
    device === 'desktop' ? [1] : [1, 2].flatMap((chapter) => levels.flatMap((level) => [...posesIn(conversations, chapter, level).keys()]));
  return [...new Set([...speakers, ...alwaysShipped])];
}
