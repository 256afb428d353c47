import type { Material } from '../types';

export type RewardShare<Name extends string> = { name: Name; percent: number };
export type ByChapter<Value> = Record<'chapter_1' | 'chapter_2' | 'chapter_3' | 'chapter_4', Value>;

type TopBarButton =
  'buyCoins' | 'buyEnergy' | 'mapShop' | 'surpriseBox' | 'btnCollection' | 'btn_social_store' | 'btnMessage' | 'petUpgrade';

interface Place {
  x: number | null;
  y: number | null;
}

/** What the migration hangs on the game, once per start. None of it is saved. */
export interface MigrationFields {
  /** The care needs that a horse's rounds reopen, in turn. */
  needsOrderArray: number[][];
  /** A hook waved away this often is not shown again. */
  canceledHookLimit: number;
  /** What a finished scene gives, in percent. From chapter 4 on the last entry counts. */
  valueRewards: ByChapter<RewardShare<'energy' | 'diamonds' | 'coins' | 'map'>[]>;
  materialRewards: ByChapter<RewardShare<Material>[]>;
  /** Maps still needed to clear all bushland. */
  remainMapNeeds: number;
  soundVolume: number;
  /** Where the valley's top bar has its buttons; it fills them in. */
  buttonsPosition: Record<TopBarButton, Place>;

  rateUsPopUp: boolean;
  openPetUpgrade: boolean;
  fromMemoryRoom: boolean;
}
