import { parseObject } from '../engine/parseObject';
import type { PackRewardRecord, StickerRecord } from '../record';

/** The stores, by whose names the operators tell a pack's product ids apart. */
type Vendor = 'android' | 'ios' | 'facebook';

/** How the pop-up of an offer looks. Colours are texts such as "0xc06fe4". */
export interface OfferStyleRecord {
  id: number | string;
  isTwoPiecePanel: boolean;
  color: string;
  secondary_color: string;
  /** A picture on the panel; '' for none. */
  cameo: string;
  cameoShouldShine: boolean;
  glitter_color: string;
  character_key: string;
  character_isRight: boolean;
  /** Two treasure chests beside the panel. */
  shouldCreateAdditionalDecor: boolean;
  buttons_color: string;
  buttons_secondary_color: string;
  has_vines: boolean;
  has_vines_on_panel_two?: boolean;
  reward_alignment?: 'left' | 'right';
}

interface PackFields {
  id: number | string;
  title: string;
  /** May be empty. */
  sticker: StickerRecord;
  allowed: boolean;
  /** From when until when it runs, in seconds of the player's own clock. */
  start_time: number;
  end_time: number;
  reward: PackRewardRecord[];
}

/** An offer as the operators write it. */
interface PackNotice extends PackFields {
  store_item_id?: Partial<Record<Vendor, string>>;
  /** The id of a style, or a whole one. */
  style: number | string | OfferStyleRecord;
  /** The app must be at least as new. */
  version_code: number | string;
}

/** An offer that ships with the game. */
export type LocalPack = Required<Pick<PackNotice, 'id' | 'title' | 'style' | 'store_item_id' | 'reward'>>;

/** The table of offers and their looks. */
export interface SpecialPacks {
  local_packages: LocalPack[];
  styles: OfferStyleRecord[];
}

/** An offer as this device has it. */
export interface SpecialPackRecord extends PackFields {
  store_item_id: string;
  style: number | OfferStyleRecord;
  version_code: number;
}

/** What a pack may hold. */
const rewardTypes: readonly PackRewardRecord['type'][] = ['coins', 'rubies', 'energy', 'energized', 'premium_building'];

/** Reads the offer of a notice. One that lacks something, holds what this version can't give, or has no product in this store, is none. */
export function readSpecialPack(notice: string, vendor: Vendor): SpecialPackRecord | undefined {
  const pack = parseObject<PackNotice>(notice);
  const store_item_id = pack?.store_item_id?.[vendor];
  if (!pack || store_item_id == null) return undefined;
  const { id, title, sticker, style, allowed, start_time, end_time, reward, version_code } = pack;
  const isWhole = [id, title, sticker, style, allowed, start_time, end_time].every((field) => field != null);
  const canGive = (part?: PackRewardRecord) => part && rewardTypes.includes(part.type) && Number.isFinite(part.value);
  if (!isWhole || !Array.isArray(reward) || !reward.every(canGive)) return undefined;
  return {
    ...{ id, title, sticker, allowed, start_time, end_time, reward, store_item_id },
    style: typeof style === 'string' ? Number(style) : style,
    version_code: Number(version_code),
  };
}

/** The player's clock in seconds, as if it stood in Greenwich: an offer begins at the same hour of the day everywhere. */
export const clockTime = () => Date.now() / 1000 - new Date().getTimezoneOffset() * 60;
