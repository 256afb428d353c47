import type { OwnedPremiumRecord, PackRewardRecord, PlayerRecord } from '../../record';
import { row } from '../../record';
import type { Goods, GoodsName } from '../../record/goods';
import type { RewardType } from '../Reward';

/** What packs hold, by the names of the stores. */
export type PackKind = 'coins' | 'rubies' | 'energized';

export interface Pack {
  kind: PackKind;
  value: number;
}

const contents: Record<Exclude<PackRewardRecord['type'], 'premium_building'>, { name: GoodsName; type: RewardType; picture: string }> = {
  coins: { name: 'coins', type: 'Coins', picture: 'popup_buy_coins' },
  rubies: { name: 'diamonds', type: 'Rubies', picture: 'popup_buy_diamonds' },
  energy: { name: 'energy', type: 'Energy', picture: 'popup_buy_energy' },
  energized: { name: 'freePlays', type: 'Free plays', picture: 'icon_energized_big' },
};

export interface Part {
  text: string;
  picture: string;
}

/** The first pack of each kind holds half as much again. */
export const bonusOf = ({ global }: PlayerRecord, { kind, value }: Pack): number => (global.firstTimeInApp[kind] ? 0 : value / 2);

export function openPack(config: PlayerRecord, pack: Pack): Part & { goods: Goods } {
  const { kind, value } = pack;
  const { name, type, picture } = contents[kind];
  const bonus = bonusOf(config, pack);
  const word = kind === 'energized' ? 'Plays' : type;
  return { goods: { [name]: value + bonus }, text: bonus ? `${value} + ${bonus} ${word}` : `${value} ${word}`, picture };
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
    if (type === 'premium_building') {
      if (!owned_premium_buildings.some(({ index }) => index === value)) buildings.push(value);
      return { text: row(map_shop_group4, value).name, picture: `map_shop_group4_item${value}` };
    }
    const { name, type: word, picture } = contents[type];
    goods[name] = (goods[name] ?? 0) + value;
    return { text: `${value} ${type === 'energized' ? 'Plays' : word}`, picture };
  });
  return { goods, buildings, parts };
}

export const ownedBuilding = (index: number): OwnedPremiumRecord => ({ group: 4, index, built_once: false, seen: false });
