import type { DrawnReward } from '../../record/drawnReward';
import { pick, type Random, shuffle } from '../../record/random';

export interface WonGift extends DrawnReward {
  /** As its pictures are numbered: coins, rubies, energy. */
  number: 1 | 2 | 3;
}

const gifts = [
  { number: 1, name: 'coins', amounts: [150, 200, 250] },
  { number: 2, name: 'diamonds', amounts: [10, 15, 20] },
  { number: 3, name: 'energy', amounts: [70, 80, 90] },
] as const;

/** One gift of each kind, in any order. */
const drawGifts = (random: Random): WonGift[] =>
  shuffle(gifts, random).map(({ number, name, amounts }) => ({ number, name, value: pick<number>(amounts, random) }));

/** What a player gets for a fifth star. */
export const drawGift = (random = Math.random): WonGift => drawGifts(random)[0];

/** What she might have got in its place. */
export const otherGifts = (won: WonGift, random = Math.random): WonGift[] =>
  drawGifts(random).filter(({ number }) => number !== won.number);
