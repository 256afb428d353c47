import type { UnixSeconds } from './types';
import type { DateText } from './types/basics';

/** The wall clock, in the record's unit. */
export function now(): UnixSeconds {
  return Math.floor(Date.now() / 1000);
}

/** The player's calendar day, for what comes once a day: "Tue Mar 05 2024". */
export const today = (): DateText => new Date().toDateString();
