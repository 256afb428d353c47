import type { UnixSeconds } from './basics';
import type { UpgradeName } from './buildings';

/** Amounts by kind, in the order in which they were drawn. */
export type ChallengeRewardRecord = Partial<Record<'coins' | 'energy' | 'diamonds' | 'maps', number>>;

export type ChallengeMethod =
  | 'Clue'
  | 'PlayScene'
  | 'Star'
  | 'SceneCompleted'
  | 'HiddenObjects'
  | 'UnlockScene'
  | 'UseHint'
  | 'UnlockBuilding'
  | 'ClearBushland'
  | 'BuyBuilding'
  | 'BuildTiles'
  | 'CollectButterflies'
  | 'UpgradeSpecialBuilding'
  | 'HorseNeeds'
  | 'DogMoodBar'
  | 'SurpriseBox'
  | 'FunHouseGame'
  | 'SocialVisitFriend';

/** One row of the table from which the challenges of a day are drawn. */
export interface ChallengeDefinitionRecord extends Pick<ChallengeRecord, 'id' | 'type' | 'location'> {
  method: ChallengeMethod;
  description: string;
  count?: number;
  /** False: offered whatever the player's situation. */
  need_check?: boolean;
  active?: boolean;
}

/** The amounts that a reward may have. */
type ChallengeRewardAmounts = Record<keyof ChallengeRewardRecord, number[]>;

export interface ChallengesConfig {
  challenges: ChallengeDefinitionRecord[];
  challenge_rewards: ChallengeRewardAmounts;
  daily_rewards: ChallengeRewardAmounts;
  weekly_rewards: ChallengeRewardAmounts;
}

export interface ChallengeProperties {
  method: ChallengeMethod;
  description: string;
  icon_key: string;
  icon_scale: number;
  count?: number;
  needed?: number;
  popup_type?: number;
  chapter?: number;
  level?: number;
  building_id?: number;
  building_group?: number;
  name?: UpgradeName;
  horse_id?: number;
  need_type_id?: number;
  game_id?: number;
}

export interface ChallengeRecord {
  id: number;
  type: 'hidden' | 'map' | 'ranch' | 'dog' | 'funHouse' | 'socialVisit';
  /** The player skipped it. */
  claimed: boolean;
  completed: boolean;
  location: string;
  properties: ChallengeProperties;
  need_check: boolean;
  finishAnimation: boolean;
  reward: ChallengeRewardRecord;
}

/** The current set of daily challenges. */
export interface DailyChallengesRecord {
  challenge1: ChallengeRecord;
  challenge2: ChallengeRecord;
  challenge3: ChallengeRecord;
  skip_available: boolean;
  /** 1 to 5. */
  current_day: number;
  daily_reward: ChallengeRewardRecord;
  weekly_reward: ChallengeRewardRecord;
  daily_claimed: boolean;
  weekly_claimed: boolean;
  started_counting: boolean;
  timer_start_date: UnixSeconds;
  /** Seconds left until the next set. */
  current_time: number;
}

/** What the player did since the challenges were last checked. */
export interface ChallengeManagerProperties {
  funhouse_game_id: number | null;
  butterflies_collected: boolean;
  items_found_counter: number;
  scene_played_counter: number;
  hint_used_counter: number;
  clue_found: boolean;
  dog_mood_status: number | '';
  dog_item_bought: boolean;
  special_building_built: UpgradeName | false;
  five_stars: boolean;
  win_star: boolean;
  surprise_box_opened: boolean;
  bushland_cleaned: boolean;
  building_build: { name?: string; id?: number; group?: number };
  scene_unlocked: boolean;
  sentSocialGift: boolean;
  horse_need_finished: { need_type_id: number | ''; horse_id: number | '' };
  from_scene: boolean;
}

export interface LaterChallengeFields {
  challengeManagerProperties: ChallengeManagerProperties;
}
