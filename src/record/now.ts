import type { UnixSeconds } from './types';

/** The wall clock, in the record's unit. */
export function now(): UnixSeconds {
  return Math.floor(Date.now() / 1000);
}
