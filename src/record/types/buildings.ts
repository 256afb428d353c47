import type { Material, UnixSeconds } from './basics';
import type { Numbered } from './Numbered';
import type { OwnedPremiumRecord } from './shops';

export type BuildingStatus = 'in_construction' | 'built';

/** A building that stands on the valley. */
export interface PlacedBuildingRecord {
  index: number;
  /** The picture's key. */
  item: string;
  x: number;
  y: number;
  /** Its row in the shop. */
  id: number;
  status: BuildingStatus;
  /** Seconds of construction left. */
  buildingTime: number;
  wait_butterflies_to_receive: boolean;
  special: '' | 'funhouse' | 'premium_building';
  paymentMethod: 'coins' | 'diamond';
  /** The number of the notification that tells of its completion, while it is being built. */
  notice?: number;
}

export interface PlacedTileRecord {
  index: number;
  item: string;
  name: string;
  price: number;
  x: number;
  y: number;
  status: BuildingStatus;
  /** Its row in group 3 of the shop. */
  id: number;
}

/** A building upgraded level by level; its lists are indexed by level. */
export interface SpecialBuildingRecord {
  name: 'Home' | 'Stable' | 'Hippodrome' | 'Ranch';
  x?: number;
  y?: number;
  level: number;
  reward: 'butterfly';
  amount: number[];
  buildingTime: number[];
  built: boolean[];
  timeLeft: number[];
  giftReceive: boolean;
  gift_value: number;
  increase_gift_seconds: number;
  startConstruction?: UnixSeconds | null;
}

/** A building that is restored once. */
export interface RestoredBuildingRecord {
  name: 'Lake Dock' | 'Airport';
  x: number;
  y: number;
  reward: 'butterfly';
  amount: number;
  buildingTime: number;
  built: boolean;
  timeLeft: number;
  giftReceive: boolean;
}

/** How much of one thing a building needs: one number, or one per level. */
export interface MaterialNeedRecord<Value extends number | number[] = number | number[]> {
  name: Material | 'stars';
  value: Value;
}

export type UpgradeName = 'home' | 'lakeDock' | 'stable' | 'hippodrome' | 'airport';

/** One step of the fixed order in which the special buildings grow. */
export interface UpgradeStepRecord {
  id: number;
  text: string;
  icon: string;
  done: boolean;
  level: number;
  name: UpgradeName;
}

export interface ExtraBuildingRecord {
  name: string;
  index: number;
  level: number;
  max_level: number;
  butterflies: number[];
  x: number;
  y: number;
  selection: number[];
  scale: number;
  sorty: number;
  action: 'dailyReward';
  icon: string;
  icon_y: number[];
}

/** When the ship or the plane comes and goes, in stars. */
export interface ArrivalScheduleRecord {
  showPopUp: boolean | null;
  nextTimeShow: number | null;
  starsNeed: number;
  leaveTime: number | null;
  starsToLeave: number;
  firstSeen: boolean;
}

/** What stands on the valley, and the gifts it gives. */
export interface BuildingFields {
  buildings: PlacedBuildingRecord[];
  /** Path tiles on the valley; `tiles` of the record itself counts a material. */
  tiles: PlacedTileRecord[];
  /** The index that the next placed building or tile takes. */
  build_index: number;
  /** Where older versions kept unfinished buildings; emptied for good at start. */
  buildings_in_construction: PlacedBuildingRecord[] | null;
  building_id_in_construction: number;
  drag_text: string;
  drop_text: string;
  overlaped_text: string;

  /** 1 while a level of the Home is being built, else -1. */
  home_building_id_in_construction: number;
  special_building_id_in_construction: number;
  special_building_more_level_id_in_construction: number;

  home_gift_timer_seconds: number;
  daily_home_gift_value: number;
  daily_home_gift_received: boolean;
  ranch_gift_timer_seconds: number;
  daily_ranch_gift_value: number;
  daily_ranch_gift_received: boolean;
  daily_gift_time: number;
}

export interface LaterBuildingFields {
  owned_premium_buildings: OwnedPremiumRecord[];
  constructed_premium_buildings: PlacedBuildingRecord[];
  first_building_builded: boolean;
  buy_first_building: boolean;
  first_building_unlocked: number;
  first_butterflies: boolean;
  buildingToUpgrade: boolean;

  home_building: SpecialBuildingRecord;
  home_building_needs: Numbered<MaterialNeedRecord<number[]>>;
  /** 1 the Lake Dock, 2 the Airport. */
  special_buildings: Numbered<RestoredBuildingRecord>;
  special_building_1: Numbered<MaterialNeedRecord<number>>;
  special_building_2: Numbered<MaterialNeedRecord<number>>;
  /** 1 the Ranch. */
  special_building_more_levels: Numbered<SpecialBuildingRecord>;
  special_building_construction: {
    building_1_start_construction: UnixSeconds | null;
    building_2_start_construction: UnixSeconds | null;
  };
  special_buildings_upgrades: UpgradeStepRecord[];
  special_building_1_id_in_construction: boolean;
  special_building_2_id_in_construction: boolean;
  extra_buildings: Record<`extra_building${number}`, ExtraBuildingRecord>;
  extra_building_butterflies: { have: boolean; amount: number | null };

  lakeDockConfig: ArrivalScheduleRecord;
  airportConfig: ArrivalScheduleRecord;
}
