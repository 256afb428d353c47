import type { Goods, GoodsName } from '../record/goods';

/** Goods by the names that the player reads. */
export type RewardType =
  | 'Coins'
  | 'Rubies'
  | 'Energy'
  | 'Butterflies'
  | 'Free plays'
  | 'Maps'
  | 'Surprise Boxes'
  | 'Mood Points'
  | 'Bricks'
  | 'Wood'
  | 'Tiles'
  | 'Cement';

export interface Reward {
  type: RewardType;
  value: number;
  /** The large picture that stands for it. */
  icon: string;
}

/** "75 Energy", "2 Rubies", "1 Ruby". */
export function rewardText({ type, value }: Reward): string {
  const name = value === 1 ? type.replace(/ies$/, 'y').replace(/(x)es$|s$/, '$1') : type;
  return `${value} ${name}`;
}

const names: Record<RewardType, GoodsName> = {
  Coins: 'coins',
  Rubies: 'diamonds',
  Energy: 'energy',
  Butterflies: 'butterflies',
  'Free plays': 'freePlays',
  Maps: 'maps',
  'Surprise Boxes': 'surprise_boxes',
  'Mood Points': 'mood_points',
  Bricks: 'bricks',
  Wood: 'wood',
  Tiles: 'tiles',
  Cement: 'cement',
};

/** The reward as the purse knows it. */
export const goodsOf = ({ type, value }: Reward): Goods => ({ [names[type]]: value });
