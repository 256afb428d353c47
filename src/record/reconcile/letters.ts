import type { GlobalRecord, LetterRecord, MessageStateRecord } from '../types';

/** A received letter as older versions saved it: dated, and with the letter's gift inside. */
export type SavedLetter = Omit<MessageStateRecord, 'time'> & {
  time?: number | string;
  date?: number | string;
  gift?: { collected?: boolean };
};

/** The letters of the file, and of those the player has received only their state. */
export function checkLetters(received: SavedLetter[], file: LetterRecord[]): Pick<GlobalRecord, 'messages' | 'activeMessages'> {
  return { activeMessages: received.map(stateOfLetter), messages: file };
}

export const stateOfLetter = ({ index, time, date, read, collected, gift }: SavedLetter): MessageStateRecord => ({
  index,
  time: timeOf(time || (date ?? 0)),
  read,
  collected: gift?.collected ?? collected ?? false,
});

/** Older versions kept the day in words: "March 5, 2019", or "March 5" for the last one that there was. */
export function timeOf(time: number | string, now = new Date()): number {
  if (typeof time === 'number') return time;
  const [month, day, year = now.getFullYear()] = time.split(/[ ,]+/);
  const date = new Date(`${month} ${day}, ${year}`);
  if (date > now) date.setFullYear(date.getFullYear() - 1);
  return date.getTime() || 0;
}
