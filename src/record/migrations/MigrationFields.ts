import type { Material } from '../types';

export type RewardShare<Name extends string> = { name: Name; percent: number };
export type ByChapter<Value> = Record<'chapter_1' | 'chapter_2' | 'chapter_3' | 'chapter_4', Value>;

/** What the migration hangs on the game, once per start. None of it is saved. */
export interface MigrationFields {
  /** The care needs that a horse's rounds reopen, in turn. */
  needsOrderArray: number[][];
  /** What a finished scene gives, in percent. From chapter 4 on the last entry counts. */
  valueRewards: ByChapter<RewardShare<'energy' | 'diamonds' | 'coins' | 'map'>[]>;
  materialRewards: ByChapter<RewardShare<Material>[]>;
  soundVolume: number;

  rateUsPopUp: boolean;
  fromMemoryRoom: boolean;
}
