import type { PlayerRecord } from './types';

/** More than this fits no badge. */
const mostCounted = 99;

/** Puts the letter of an occasion into the mailbox: a clue of the story, or a version of the game. `time` is in milliseconds. */
export function deliver({ global, stars }: PlayerRecord, occasion: string | number, time: number): void {
  const letter = global.messages.find(({ appears_in }) => appears_in === occasion);
  if (!letter || stars < (letter.stars_needed ?? 0) || global.activeMessages.some(({ index }) => index === letter.index)) return;
  global.activeMessages.push({ index: letter.index, time, read: false, collected: false });
}

/** Letters that were not read and presents that were not accepted. */
export function unread({ customMessages, global, socialVisits }: PlayerRecord): number {
  const letters = [...customMessages, ...global.activeMessages].filter(({ read }) => !read);
  return Math.min(mostCounted, letters.length + socialVisits.filter(({ accept }) => accept === 0).length);
}
