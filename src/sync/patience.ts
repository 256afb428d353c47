/** How many milliseconds the next answer may take. */
export type Patience = () => number;

/** For all requests of one way together. */
export function countDown(milliseconds: number, forEach = milliseconds): Patience {
  const end = Date.now() + milliseconds;
  return () => Math.min(forEach, end - Date.now());
}

/** For what the player has asked for herself: a slow server may take its time, a silent one may not. */
export const longPatience = (): Patience => countDown(60_000, 20_000);
