import type { DrawnReward } from '../../record/drawnReward';
import { materials } from '../../record/goods';

/** How often a draw gives something, in percent of the most frequent. */
export interface Share {
  name: DrawnReward['name'];
  percent: number;
}

/** What is given in the first three chapters, and from the fourth on. */
type ByChapter = readonly [Share[], Share[], Share[], Share[]];

const valuables = (energy: number, diamonds: number, coins: number): Share[] => [
  { name: 'energy', percent: energy },
  { name: 'diamonds', percent: diamonds },
  { name: 'coins', percent: coins },
  { name: 'map', percent: 2 },
];

export const usualValuables: ByChapter = [valuables(40, 1, 37), valuables(34, 1, 33), valuables(28, 1, 29), valuables(26, 1, 23)];
export const generousValuables: ByChapter = [valuables(30, 20, 28), valuables(25, 15, 28), valuables(23, 10, 25), valuables(23, 5, 20)];

/** All alike. */
export const materialShares: readonly Share[] = materials.map((name) => ({ name, percent: 1 }));

/** How often a pick goes to the valuables, in percent: the further the story, the more materials. */
export const valuableShare = {
  afterScene: [75, 65, 55, 50],
  otherwise: [80, 70, 60, 50],
} as const;

/** How much of a material comes at once. With the stars of three chapters the time of the large upgrades comes, which take three to four of each for every further star. */
export const materialAmount = (stars: number): readonly [number, number] => (stars < 90 ? [1, 2] : [12, 20]);

export const ofChapter = <Value>(values: readonly Value[], chapter: number): Value => values[Math.min(chapter, values.length) - 1];
