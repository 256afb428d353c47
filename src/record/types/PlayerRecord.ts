import type { GoodsName } from '../goods';
import type { DeedsHere, SaveHistory } from '../saveHistory';
import type { DateText, DeviceKind, UnixSeconds } from './basics';
import type { DailyChallengesRecord } from './challenges';
import type { BuiltInGlobal, GlobalRecord, LaterGlobal } from './GlobalRecord';
import type { CustomMessageRecord } from './mail';
import type { Numbered } from './Numbered';
import type { DailyRewardRecord, SavedPackRecord } from './rewards';
import type { GiftAvailability, ShareData, SocialVisitRecord } from './social';
import type { ChapterInfoRecord, SavedChapters, StoryCharacter } from './story';

/** The top-level fields that the built-in record holds. */
interface BuiltInFields extends Record<Exclude<GoodsName, 'freePlays'>, number> {
  title: string;
  /** The design size of every layout. */
  width: number;
  height: number;
  splashNextStateKey: string;

  stars: number;
  hints: number;
  mood_points_decrease_on_play: number;

  device: DeviceKind | '';
  color_white: string;
  color_gold: string;
  color_purple: string;
  color_blue: string;
  color_brown: string;

  intro_played: boolean;
  first_time_hog: boolean;

  /** The name shown for a character of the story conversations. */
  [character: `character${number}`]: StoryCharacter | undefined;
}

/** The top-level fields that a start or the game itself adds. */
interface LaterFields {
  backgroundColor: string;
  IS_FACEBOOK_REVIEWER: boolean;

  deviceType?: Record<string, boolean>;
  device_id: string;
  platform: string;
  /** 0 until the server has sent one. */
  user_id: number;
  /** '' while the player is not signed in. */
  facebook_user_id: string;
  /** Who has signed out here last. */
  last_facebook_user_id?: string;
  /** The `Authorization` header of server calls. */
  token: string;
  /** The id that the player sees. */
  salt_id: string;
  save_time?: UnixSeconds;
  /** Absent in saves of versions that didn't count them. */
  save_history?: SaveHistory;
  deeds?: DeedsHere;
  /** What a newer version has saved on another device, as the server has it: it goes along with the next save. */
  later_state?: Record<string, unknown>;
  progress_chapter: number;
  progress_scene: number;
  progress_percent: number;
  /** The save came from another device and knows chapters that have yet to come to this one. */
  synchronization?: boolean | null;
  synchronized_chapters?: SavedChapters | null;

  entered_map_once: boolean;
  chapters_info: Numbered<ChapterInfoRecord>;
  points?: number;

  /** Newest first. */
  socialVisits: SocialVisitRecord[];
  /** '' or absent: read all visits at the next check. */
  lastVisitDate?: string;
  socialVisitsInterval?: UnixSeconds;
  socialVisitsCurrent?: unknown[];
  socialTabIsOpened?: boolean;
  socialPopupIsOpened?: boolean;
  customMessages: CustomMessageRecord[];
  friendsGifts: GiftAvailability[];
  share_data: ShareData;
  /** The balloons that the player owns, and the picture of the one that she has chosen. */
  social?: { ownedBallons: number[]; balloon?: string };

  /** Day 1 to 16 of the login calendar. */
  daily_reward_count: number;
  daily_rewards?: DailyRewardRecord[];
  daily_reward_time?: DateText;
  free_energy_refill: boolean;
  free_energized_bar: boolean;
  first_watch_ad: boolean;
  savedSpecialPackages?: { local: SavedPackRecord[]; server: SavedPackRecord[] };
  daily_challenges?: DailyChallengesRecord | null;
  orvias_day: number;

  /** One-time steps that were done. */
  bonus_butterflies?: boolean;
  materials_mod?: boolean;
  first_tiles_placed?: boolean;
  popUpRateUsShown: {
    secondClueFoundFirstTime: boolean;
    firstTimeFiveStarsLevel: boolean;
    firstTimeFinishChapter: boolean;
    firstTimeFunHouse: boolean;
  };
  funHouseReminderDoneShown?: boolean;
  firstTimeUnlockFoodItem: { unlockItem: boolean; walkPassed: boolean };
}

/**
 * All of one player's progress and most of the game's tuning, as every screen finds it.
 * Plain data: it must come back unchanged from JSON. An absent field and null mean the same.
 */
export interface PlayerRecord extends BuiltInFields, LaterFields {
  global: GlobalRecord;
}

/** A record before the start has completed it: new, or saved by an older version. */
export interface IncompleteRecord extends BuiltInFields, Partial<LaterFields> {
  global: BuiltInGlobal & Partial<LaterGlobal>;
}
