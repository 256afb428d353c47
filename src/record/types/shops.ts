import type { Point } from './basics';
import type { Numbered } from './Numbered';

/** What the rows of all shops have. */
export interface Goods {
  name: string;
  /** The picture's key. */
  source: string;
  stars_needed: number;
  id: number;
  locked: boolean;
  price: number;
}

/** One row of the building shop. */
export interface ShopItemRecord extends Goods {
  /** A price in rubies that replaces the one in coins. */
  diamonds?: number;
  /** Seconds; 0 builds at once. */
  buildingTime: number;
  butterflies: number;
  /** The player has seen the row unlocked. */
  seen?: boolean;
  texts?: { intro: string; ready_to_build: string };

  /** The footprint around the building's position: x, y, x, y ... */
  selection?: number[];
  scale?: number;
  sorty?: number;
  animation?: boolean;
  construction_sign?: [x: number, y: number];
  uses_custom_thumbnail?: boolean;
  special?: 'premium_building';
}

/** The ending of a building group's key: `map_shop` + '_group2'. */
export type ShopGroup = '' | '_group2' | '_group3' | '_group4';

/** One row of the dog's shop. */
export interface PetItemRecord extends Goods {
  /** The picture of the dog using it. */
  preview: string;
  mood_points: number;
  equipped: boolean;
  bought: boolean;
  seen?: boolean;
  /** Opened by the player's stars; its notice then tells that it is for the dog. */
  pet?: boolean;
  position?: Point;
}

/** Food, collars and toys. */
export type PetGroup = '_group1' | '_group2' | '_group3';

/** A premium building that the player owns, placed or not. */
export interface OwnedPremiumRecord {
  group: 4;
  index: number;
  built_once: boolean;
  seen: boolean;
}

/** The building shop and the dog's shop. */
export interface ShopFields {
  /** The one table numbered from 0: row 0 is the fun house. */
  map_shop: ShopItemRecord[];
  map_shop_group2: Numbered<ShopItemRecord>;
  map_shop_group3: Numbered<ShopItemRecord>;
  selected_shop_group: string;
  selling_allowed: boolean;

  pet_upgrade_group1: Numbered<PetItemRecord>;
  pet_upgrade_group2: Numbered<PetItemRecord>;
  pet_upgrade_group3: Numbered<PetItemRecord>;
  dog_items: Numbered<Record<PetGroup, number>>;
  selected_pet_group: PetGroup | '';
  max_pet_mood: number;
  pet_moods: Numbered<string, ''>;
}

export interface LaterShopFields {
  map_shop_group4: Numbered<ShopItemRecord>;
  selected_item_id: { bought: boolean; id: number };
  openPetUpgrade: boolean;
  firstClosePetUpgrade: boolean;
  pet_item_bought: boolean;
  first_dog_collar: boolean;
}
