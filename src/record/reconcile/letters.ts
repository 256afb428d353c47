import type { GlobalRecord, LetterRecord, MessageStateRecord } from '../types';

/** A received letter as older versions saved it: dated, and with the letter's gift inside. */
export type SavedLetter = MessageStateRecord & { date?: number; gift?: { collected?: boolean } };

/** The letters of the file, and of those the player has received only their state. */
export function checkLetters(received: SavedLetter[], file: LetterRecord[]): Pick<GlobalRecord, 'messages' | 'activeMessages'> {
  return { activeMessages: received.map(stateOfLetter), messages: file };
}

export const stateOfLetter = ({ index, time, date, read, collected, gift }: SavedLetter): MessageStateRecord => ({
  index,
  time: time || (date ?? 0),
  read,
  collected: gift?.collected ?? collected ?? false,
});
