import type { UnixSeconds } from './basics';
import type { Numbered } from './Numbered';

export interface FunHouseReward {
  type: 'coins' | 'diamonds' | 'maps' | 'energy' | 'surprise_boxes' | 'mood_points' | 'spin_again';
  amount: number;
}

/** One game of the fun house and the player's state in it. */
export interface FunHouseGameRecord {
  id: number;
  name: string;
  /** When the cool-down began; 0 for none. */
  startTimer: UnixSeconds;
  unlockTime: number;
  locked: boolean;
  /** A cool-down runs. */
  played: boolean;
  skippable: boolean;
  firstTimeOpen: boolean;
  /** Rounds won, for the games that count them. */
  level_completed?: number;
  stars: number;
  info_img: string;
  /** The prizes of the wheel. */
  reward?: FunHouseReward[];
  /** The levels of the word search. */
  mode1?: { name: string; levels: { columns: number; rows: number; words: string }[] };
  profilee?: Record<string, unknown>;
}

export interface FunHouseFields {
  first_time_watch: boolean;
  first_time_watch_mahjong: boolean;
}

export interface LaterFunHouseFields {
  fun_house_games: Numbered<FunHouseGameRecord>;
  fun_house_rewards_array: FunHouseReward[];
  /** Which games the valley has announced. */
  funHouseGamePopUp: Record<`game_${number}`, boolean>;
  map_shop_fun_house: boolean;
  funhouse_ready_to_build: boolean;
  funhouse_ready_to_build_flag: boolean;
  funhouse_builded: boolean;
  first_time_open_fun_house: boolean;
  fun_house_seccond: number;
  funHouseReminderDoneShown: boolean;
}
