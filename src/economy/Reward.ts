import type { Goods, GoodsName } from '../record/goods';
import { goodsLooks } from '../ui/goodsLooks';

/** Some goods that the player has got. */
export interface Reward {
  name: GoodsName;
  value: number;
}

/** The large picture of a reward. A few coins or rubies look like a few. */
export function rewardPicture({ name, value }: Reward): string {
  if (name === 'diamonds' && value < 10) return `popup_buy_diamonds_${Math.min(value, 5)}`;
  if (name === 'coins' && value < 100) return 'popup_buy_coins_few';
  return goodsLooks[name].picture;
}

/** "75 Energy", "2 Rubies", "1 Ruby". */
export function rewardText({ name, value }: Reward): string {
  const { words } = goodsLooks[name];
  return `${value} ${value === 1 ? words.replace(/ies$/, 'y').replace(/(x)es$|s$/, '$1') : words}`;
}

/** The reward as the purse knows it. */
export const goodsOf = ({ name, value }: Reward): Goods => ({ [name]: value });
