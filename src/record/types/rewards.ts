import type { Material } from './basics';

export interface DailyRewardRecord {
  /** "maps" comes only from older saves. */
  type: 'coins' | 'diamonds' | Material | 'maps';
  amount: number;
}

/** A few words stuck onto a special offer or one of its rewards. */
export interface StickerRecord {
  style?: 'sticker' | 'banner';
  background_color?: number;
  text_color?: number;
  primary_text?: string;
  secondary_text?: string;
}

/** One reward of a special offer. */
export interface PackRewardRecord {
  type: 'coins' | 'rubies' | 'energy' | 'energized' | 'premium_building';
  /** How many, or the building's row in its shop group. */
  value: number;
  sticker?: StickerRecord;
  animated?: boolean;
  responsive_icon_coefficient?: number;
}

/** A special offer that the player has met. */
export interface SavedPackRecord {
  id: number | string;
  store_item_id: string;
  reward: PackRewardRecord[];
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
