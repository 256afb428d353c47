/*
 * Works out what a pack or an offer gives, and the words and picture for each part. The functions
 * only read the player's record: the buying code books goods, marks the first pack and stores
 * buildings. Packs may carry a bonus, offers never do.
 */
import { type OwnedPremiumRecord, type PackRewardRecord, type PlayerRecord, row } from '../../record';
import type { Goods, GoodsName } from '../../record/goods';
import { goodsLooks } from '../../ui/goodsLooks';

/** What packs hold, by the names of the stores. */
export type PackKind = 'coins' | 'rubies' | 'energized';

export interface Pack {
  kind: PackKind;
  value: number;
}

/**
 * From the stores' names to the record's: rubies are booked as diamonds, energized as freePlays.
 */
const contents = { coins: 'coins', rubies: 'diamonds', energy: 'energy', energized: 'freePlays' } as const;

const wordOf = (kind: keyof typeof contents): string => (kind === 'energized' ? 'Plays' : goodsLooks[contents[kind]].words);

export interface Part {
  text: string;
  picture: string;
}

/** The first pack of each kind holds half as much again. */
export const bonusOf = ({ global }: PlayerRecord, { kind, value }: Pack): number => (global.firstTimeInApp[kind] ? 0 : value / 2);

export function openPack(config: PlayerRecord, pack: Pack): Part & { goods: Goods } {
  const { kind, value } = pack;
  const name = contents[kind];
  const bonus = bonusOf(config, pack);
  const text = `${value}${bonus ? ` + ${bonus}` : ''} ${wordOf(kind)}`;
  return { goods: { [name]: value + bonus }, text, picture: goodsLooks[name].picture };
}

/** All that a special offer holds. A building that the player owns already is named, but not given twice. */
export function openOffer(
  config: PlayerRecord,
  rewards: readonly PackRewardRecord[],
): { goods: Goods; buildings: number[]; parts: Part[] } {
  const { map_shop_group4, owned_premium_buildings } = config.global;
  const goods: { [Name in GoodsName]?: number } = {};
  const buildings: number[] = [];
  const parts = rewards.map(({ type, value }): Part => {
    // Buildings must be caught first, as `contents` has no entry for them.
    if (type === 'premium_building') {
      if (!owned_premium_buildings.some(({ index }) => index === value)) buildings.push(value);
      return { text: row(map_shop_group4, value).name, picture: `map_shop_group4_item${value}` };
    }
    const name = contents[type];
    // Rewards of one kind add up here, yet each keeps its own part: twice 100 coins are 200 coins
    // in two parts.
    goods[name] = (goods[name] ?? 0) + value;
    return { text: `${value} ${wordOf(type)}`, picture: goodsLooks[name].picture };
  });
  return { goods, buildings, parts };
}

export const ownedBuilding = (index: number): OwnedPremiumRecord => ({ group: 4, index, built_once: false, seen: false });
