import type { Material } from './basics';

export interface DailyRewardRecord {
  /** "maps" comes only from older saves. */
  type: 'coins' | 'diamonds' | Material | 'maps';
  amount: number;
}

/** One reward of a special offer. */
export interface PackRewardRecord {
  type: 'coins' | 'rubies' | 'energy' | 'energized' | 'premium_building';
  value: number;
  sticker?: unknown;
  animated?: boolean;
  responsive_icon_coefficient?: number;
}

/** A special offer that the player has met; a damaged offer leaves only its two flags. */
export interface SavedPackRecord {
  id?: number | string;
  store_item_id?: string;
  reward?: PackRewardRecord[];
  seen: boolean;
  purchased: boolean;
}

/** Surprise gifts and the old table of material rewards. */
export interface RewardFields {
  daily_gift_sent: boolean;
  daily_gifts: string[];
  reward_from_bonus_games: number;
  rewards_1: { name: Material | 'coins' | 'energy' | 'diamonds' | 'map'; value: number; obtain: boolean }[];
  rewards_index: number;
}

export interface LaterRewardFields {
  openSurpriseBox: boolean;
  surprise_box_first_map?: boolean;
  firstReward: boolean;
}
