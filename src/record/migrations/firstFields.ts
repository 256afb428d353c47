/*
 * Builds the starting values of the migration fields, with two helpers that turn a few numbers
 * into named percentages per chapter. The reward lists are made anew on each call, while
 * `needsOrderArray` is the imported array itself.
 */
import type { Material } from '../types';
import type { MigrationFields, RewardShare } from './MigrationFields';
import { needsOrder } from './ranch';

/**
 * Diamonds and maps are the same in each chapter; chapter 1 adds up to 40 + 1 + 37 + 2 = 80.
 */
const valueShares = (energy: number, coins: number): MigrationFields['valueRewards']['chapter_1'] => [
  { name: 'energy', percent: energy },
  { name: 'diamonds', percent: 1 },
  { name: 'coins', percent: coins },
  { name: 'map', percent: 2 },
];

/**
 * Each material gets the full figure, so 5 means 20 for the four together.
 */
const materialShares = (percent: number): RewardShare<Material>[] =>
  (['bricks', 'wood', 'tiles', 'cement'] as const).map((name) => ({ name, percent }));

/** What `MigrationFields` hold at first. */
export const firstFields = (): MigrationFields => ({
  needsOrderArray: needsOrder,
  valueRewards: {
    chapter_1: valueShares(40, 37),
    chapter_2: valueShares(34, 33),
    chapter_3: valueShares(28, 29),
    chapter_4: valueShares(26, 23),
  },
  materialRewards: {
    chapter_1: materialShares(5),
    chapter_2: materialShares(7.5),
    chapter_3: materialShares(10),
    chapter_4: materialShares(12.5),
  },
  soundVolume: 0.4,

  rateUsPopUp: false,
  fromMemoryRoom: false,
});
