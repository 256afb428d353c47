import type {
  ExtraBuildingRecord,
  GlobalRecord,
  HorseRecord,
  HorseShopRecord,
  LetterRecord,
  Numbered,
  PetItemRecord,
  ShopItemRecord,
  UpgradeStepRecord,
} from '../types';

/** A shop row as its file gives it; the start adds the rest. */
export type BuildingRow = Omit<ShopItemRecord, 'id' | 'locked' | 'seen' | 'source'> & { source?: string };

export interface BuildingsTable {
  /** Row 0 is the fun house. */
  group1: BuildingRow[];
  group2: Numbered<BuildingRow>;
  group3: Numbered<BuildingRow>;
  group4: Numbered<BuildingRow>;
}

export interface PetShopTable {
  group1: Numbered<PetItemRecord>;
  group2: Numbered<PetItemRecord>;
  group3: Numbered<PetItemRecord>;
}

export type ExtraBuildingsTable = Record<`extra_building${number}`, ExtraBuildingRecord>;

export interface SpecialBuildingsTable {
  sp_buildings: Pick<
    GlobalRecord,
    | 'home_building'
    | 'home_building_needs'
    | 'special_buildings'
    | 'special_building_1'
    | 'special_building_2'
    | 'stable'
    | 'stable_needs'
    | 'hippodrome'
    | 'hippodrome_needs'
    | 'special_building_more_levels'
  >;
  special_building_construction: GlobalRecord['special_building_construction'];
}

export interface HorsesTable {
  horses: Numbered<HorseRecord>;
  horse_shop: Numbered<HorseShopRecord>;
}

/** The tables that ship with the game and follow its version; a save keeps only the player's progress in them. */
export interface BootTables {
  buildings: BuildingsTable;
  petShop: PetShopTable;
  extraBuildings: ExtraBuildingsTable;
  specialBuildings: SpecialBuildingsTable;
  /** The order in which the special buildings grow. */
  upgrades: UpgradeStepRecord[];
  messages: LetterRecord[];
  horses: HorsesTable;
}
