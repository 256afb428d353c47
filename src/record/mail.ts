import type { PlayerRecord } from './types';

/** More than this fits no badge. */
const mostCounted = 99;

/** Puts the letter of an occasion into the mailbox, if it has one: a clue of the story, or a version of the game. `time` is in milliseconds. */
export function deliver({ global, stars }: PlayerRecord, occasion: string | number, time: number): boolean {
  const letter = global.messages.find(({ appears_in }) => appears_in === occasion);
  return letter !== undefined && stars >= (letter.stars_needed ?? 0) && deliverLetter({ global }, letter.index, time);
}

/** Letters that neither a clue nor a version brings, by their index. */
export const letters = { thanksForConnecting: 6, storyGoesOn: 9 } as const;

/** The operators write their letters under this name. */
export const operators = '11111111';
/** The number of the letter to a player who was away for long. The mailbox knows its words; the record holds only its state. */
export const welcomeBackLetter = 99999999;

/** Puts a letter into the mailbox. Each comes once; true when it has come now. */
export function deliverLetter({ global }: Pick<PlayerRecord, 'global'>, index: number, time: number): boolean {
  if (index === letters.thanksForConnecting) global.facebook_reward = true;
  if (global.activeMessages.some((letter) => letter.index === index)) return false;
  global.activeMessages.push({ index, time, read: false, collected: false });
  return true;
}

/** Letters that were not read and presents that were not accepted. */
export function unread({ customMessages, global, socialVisits }: PlayerRecord): number {
  const letters = [...customMessages, ...global.activeMessages].filter(({ read }) => !read);
  return Math.min(mostCounted, letters.length + socialVisits.filter(({ accept }) => accept === 0).length);
}
