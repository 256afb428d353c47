import type {
  ChapterProgress,
  CollectionItemRecord,
  CustomMessageRecord,
  ExtraBuildingRecord,
  FunHouseGameRecord,
  GlobalRecord,
  HorseShopRecord,
  MessageStateRecord,
  Numbered,
  PetItemRecord,
  PlacedTileRecord,
  PlayerRecord,
  RestoredBuildingRecord,
  SaveHistory,
  ShareData,
  SpecialBuildingRecord,
  UnixSeconds,
  WalkthroughKey,
} from '../../record';
import type { PlainGlobalField, PlainRecordField } from './fields';

/** An entry, or the empty object that keeps its place. */
type OrEmpty<Entry> = Entry | Record<string, never>;
type Reduced<Entry, Field extends keyof Entry> = OrEmpty<Pick<Entry, Field>>[];

export type BuildingState = Pick<
  SpecialBuildingRecord,
  'name' | 'level' | 'built' | 'timeLeft' | 'giftReceive' | 'gift_value' | 'startConstruction'
>;
export type PetItemState = Pick<PetItemRecord, 'seen' | 'bought' | 'equipped' | 'locked'>;
type AlbumItemState = Pick<CollectionItemRecord, 'recieved' | 'placed' | 'copies' | 'row' | 'column'>;

interface ReducedFields extends Partial<Record<WalkthroughKey, boolean>> {
  special_building_id_in_construction: number;
  dog_found_temp: boolean;
  activeMessages: MessageStateRecord[];
  customMessages: CustomMessageRecord[];
  /** The placed path tiles; `tiles` is the material. */
  tiles_roads: PlacedTileRecord[];
  extra_buildings: Record<string, Pick<ExtraBuildingRecord, 'level' | 'x' | 'y'>>;
  special_buildings: Reduced<RestoredBuildingRecord, 'name' | 'built' | 'timeLeft' | 'giftReceive'>;
  special_building_more_levels: Reduced<SpecialBuildingRecord, 'name' | 'giftReceive' | 'gift_value'>;
  home_building: BuildingState;
  stable: BuildingState;
  hippodrome: BuildingState;
  stable_startConstruction: UnixSeconds | null;
  hippodrome_startConstruction: UnixSeconds | null;
  shop_seen_group1: (boolean | undefined)[];
  shop_seen_group2: (boolean | undefined)[];
  shop_seen_group3: (boolean | undefined)[];
  pet_shop_group1: OrEmpty<PetItemState>[];
  pet_shop_group2: OrEmpty<PetItemState>[];
  pet_shop_group3: OrEmpty<PetItemState>[];
  stamp_group: OrEmpty<AlbumItemState>[];
  coin_group: OrEmpty<AlbumItemState>[];
  postcard_group: OrEmpty<AlbumItemState>[];
  stamp_rewards: OrEmpty<boolean>[];
  horse_shop: Reduced<HorseShopRecord, 'locked' | 'owned'>;
  fun_house_games: Reduced<FunHouseGameRecord, 'name' | 'locked' | 'played' | 'startTimer' | 'firstTimeOpen' | 'level_completed'>;
  chapters: Numbered<ChapterProgress, ''>;
  share_data: ShareData['config'];
  /** The fountain is built in 45 minutes. */
  fountain_45min: true;

  save_time: UnixSeconds;
  save_history: SaveHistory;
  /** Set by the server alone: this save counts whatever the device holds. */
  is_priority: boolean;
  /** The device's description. */
  device: string;
  versionNumber: string;
  versionCode: number;
}

/** The player's record as the server keeps it: progress and stock, without the tables that every start rebuilds. */
export type ServerState = Partial<ReducedFields & Pick<PlayerRecord, PlainRecordField> & Pick<GlobalRecord, PlainGlobalField>>;
