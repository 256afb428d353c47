import type { Point, UnixSeconds } from './basics';
import type { MaterialNeedRecord, SpecialBuildingRecord } from './buildings';
import type { Numbered } from './Numbered';
import type { Goods } from './shops';

/** An event of a horse: its category 1 to 5 and the variant 1 to 3. */
export interface HorseEventRecord {
  id: number;
  name: number;
}

/** Durations and rewards of the four events of a cycle. */
export interface EventTimeRewardsRecord {
  duration: number[];
  rewards: number[];
  goldenRewards: number;
}

/** The four care needs, each from 0 to 1: feeding, grooming, healing, petting. */
export interface HorseNeeds {
  pr1: number;
  pr2: number;
  pr3: number;
  pr4: number;
}

/** One of the ranch's four places for a horse. */
export interface HorseRecord {
  x: number;
  y: number;
  mirror_x: number;
  mirror_y: number;
  /** The place's number; '' while it is empty. */
  horse_id: number | '';
  /** The horse's row in the horse shop; '' while the place is empty. */
  horse_type: number | '';
  /** Readiness for the next event, 0 to 1. */
  progress: number;
  progress_2: HorseNeeds;
  events: number;
  second_event: number;
  finished: boolean;
  on_event: { time_started: UnixSeconds; onEvent: boolean; event_id: number; stars_finished: number };
  eventsRandomize: number;
  goldenEventCounter: number;
  stars_counter: number | null;
  needCounter: number | null;
  eventCounter: UnixSeconds | null;
  updateMainProgress: number;
  changedProgres: { changed: boolean; lastTimeChanged: number | null };
  eventsArray: HorseEventRecord[];
  eventTimeRewards: EventTimeRewardsRecord | null;
}

export interface HorseShopRecord extends Goods {
  needs_time: number;
  event_stars: number;
  owned: boolean;
  all_events: { id: number[]; stars: number; eventTimer: number[]; rewardAmount: number[]; goldenReward: number };
  /** Stars to earn between two rounds of care. */
  needs_stars: number;
}

/** The titles of an event category's three variants. */
export interface HorseEventNames {
  id: number;
  names: string[];
}

export interface HorseFoodRecord {
  id: number;
  starsNeed: number;
  name: string;
  price: number;
  locked: boolean;
}

/** The one horse event that is running. */
export interface EventTimerRecord {
  start: UnixSeconds;
  text_time: number;
  fullTime: number;
  second: number;
  id: number;
}

/** A horse that is back and has its reward with it. */
export interface GiftWaitingRecord {
  receiveGift: boolean;
  horseId: number;
}

export interface OpenedNeedsRecord {
  horseId: number;
  arrayOfNeeds: number[];
}

/** The three foods that a horse asks for. */
export interface RequiredFoodsRecord {
  array: { item: number | null; given: boolean }[];
  needsChangeArray: boolean;
}

/** Which side a horse shows while it idles, and when it turns. */
export interface HorsePoseRecord {
  type: 'front' | 'back';
  count: number;
  interval: number;
}

export type HorseKey = `horse_${1 | 2 | 3 | 4 | 5}`;

/** The ranch. A record without them gets them all at start. */
export interface LaterRanchFields {
  horses: Numbered<HorseRecord>;
  horse_shop: Numbered<HorseShopRecord>;
  horses_animation_type: Numbered<HorsePoseRecord>;
  horse_normal_events: Numbered<HorseEventNames>;
  horse_golden_events: Numbered<HorseEventNames>;
  horse_events: Numbered<{ name: string; id: number; reward: { rew_1: { name: string; amount: number[] } }; time: number[] }>;
  eventTimer: EventTimerRecord;
  receiveGift: GiftWaitingRecord[];

  foodItemsConf: HorseFoodRecord[];
  medicineItemsConf: { id: number; name: string; price: number }[];
  requiredItemsInfo: Record<HorseKey, RequiredFoodsRecord>;
  needsArrayPopUp: OpenedNeedsRecord[];
  /** The food unlocked last, and whether the player was told of it. */
  newHorseFoodItemPopUpForShow: { shown: boolean; item: HorseFoodRecord } | null;
  hungryHorse: unknown[];

  horse_selection_horse_eating: Record<HorseKey, Point>;
  horse_selection_horse_eyes: Record<HorseKey, Point>;
  horse_bounds_position: Record<HorseKey, { head_food: Point; head_petting: Point; body_petting: Point }>;

  stable: SpecialBuildingRecord;
  stable_needs: Numbered<MaterialNeedRecord<number[]>>;
  /** 1 while a level is being built, else -1. */
  stable_in_construction: number;
  hippodrome: SpecialBuildingRecord;
  hippodrome_needs: Numbered<MaterialNeedRecord<number[]>>;
  hippodrome_in_construction: number;
  butterflies_in_ranch: { stable: boolean; hippodrome: boolean };

  runch_is_open: boolean;
  ranch_sketch_found: boolean;
  ranch_walk: boolean;
  exit_ranch_walk: boolean;
  time_leaving_ranch: UnixSeconds;
  freeRanchArrow: boolean;
  first_horse: boolean;
  first_horse_gift: boolean;
  first_horse_selection: boolean;
  open_horse_selection: boolean;
  horseWalkFinished: boolean;
  horseWalkProgress: number;
  progressUpdated: boolean;
  firstHorseBrush: boolean;
  firstHorsePetting: boolean;
  first_horse_select_walkthrough: { food: boolean; medic: boolean };
  first_horse_event_collect_walkthrough: boolean;
  first_bought_horse?: boolean;
}
