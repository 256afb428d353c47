/** How many milliseconds the next answer may take. */
export type Patience = () => number;

/** For all requests of one way together. */
export function countDown(milliseconds: number, forEach = milliseconds): Patience {
  const end = Date.now() + milliseconds;
  return () => Math.min(forEach, end - Date.now());
}

/** For what the player has asked for herself: a slow server may take its time, a silent one may not. */
export const longPatience = (): Patience => countDown(60_000, 20_000);

/** A long save on a slow line takes its time, and nobody waits for it. */
export const uploadPatience = 60_000;

/**
 * Aborts after so many milliseconds. Those in which the page stands still don't count but for one second:
 * on a busy machine, or one that sleeps, an answer may long be there and wait to be read.
 */
export function abortAfter(milliseconds: number, stop: AbortController) {
  const step = Math.min(milliseconds, 1000);
  let left = milliseconds;
  return setInterval(() => {
    left -= step;
    if (left <= 0) stop.abort();
  }, step);
}
