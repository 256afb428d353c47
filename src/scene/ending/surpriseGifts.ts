import { pick, type Random, shuffle } from '../../record/random';

export interface SurpriseGift {
  /** As its pictures are numbered: coins, rubies, energy. */
  number: 1 | 2 | 3;
  goods: 'coins' | 'diamonds' | 'energy';
  amounts: readonly [number, number, number];
}

const gifts: readonly SurpriseGift[] = [
  { number: 1, goods: 'coins', amounts: [150, 200, 250] },
  { number: 2, goods: 'diamonds', amounts: [10, 15, 20] },
  { number: 3, goods: 'energy', amounts: [70, 80, 90] },
];

/** One gift for each of the three boxes. */
export const dealGifts = (random: Random): SurpriseGift[] => shuffle(gifts, random);

export const drawAmount = ({ amounts }: SurpriseGift, random: Random): number => pick(amounts, random);
