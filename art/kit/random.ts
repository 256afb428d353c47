/** Numbers from 0 to 1 that look random but are the same at every run. */
export function numbers(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

/** Chance that repeats: the same seed always draws the same picture. */
export interface Random {
  next(): number;
  /** A number from low up to high. */
  between(low: number, high: number): number;
  /** A whole number from low to high, both included. */
  whole(low: number, high: number): number;
  /** True in this share of the calls. */
  chance(share: number): boolean;
  /** One of the list. */
  pick<T>(list: readonly T[]): T;
}

export function random(seed: number): Random {
  const next = numbers((seed * 2654435761) >>> 0); // spreads neighbouring seeds, whose pictures would look alike
  const between = (low: number, high: number) => low + next() * (high - low);
  return {
    next,
    between,
    whole: (low, high) => Math.floor(between(low, high + 1)),
    chance: (share) => next() < share,
    pick: (list) => list[Math.floor(next() * list.length)]!,
  };
}
