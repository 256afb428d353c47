import type { Goods, GoodsName } from '../record/goods';

/** Some goods that the player has got. */
export interface Reward {
  name: GoodsName;
  value: number;
}

/** How the player reads of goods, and the large picture that stands for them. */
export const rewardLooks: Readonly<Record<GoodsName, { words: string; picture: string }>> = {
  coins: { words: 'Coins', picture: 'popup_buy_coins' },
  diamonds: { words: 'Rubies', picture: 'popup_buy_diamonds' },
  energy: { words: 'Energy', picture: 'popup_buy_energy' },
  butterflies: { words: 'Butterflies', picture: 'pop_up_special_icon_butterfly' },
  freePlays: { words: 'Free plays', picture: 'icon_energized_big' },
  maps: { words: 'Maps', picture: 'suprise_boxes_map' },
  surprise_boxes: { words: 'Surprise Boxes', picture: 'popup_new_surprise_box_box' },
  speedups: { words: 'Speed Ups', picture: 'icon_speedups_big' },
  mood_points: { words: 'Mood Points', picture: 'popup_buy_mood_points' },
  bricks: { words: 'Bricks', picture: 'popup_buy_energy_bricks' },
  wood: { words: 'Wood', picture: 'popup_buy_energy_wood' },
  tiles: { words: 'Tiles', picture: 'popup_buy_energy_tiles' },
  cement: { words: 'Cement', picture: 'popup_buy_energy_cement' },
};

/** The large picture of a reward. A few coins or rubies look like a few. */
export function rewardPicture({ name, value }: Reward): string {
  if (name === 'diamonds' && value < 10) return `popup_buy_diamonds_${Math.min(value, 5)}`;
  if (name === 'coins' && value < 100) return 'popup_buy_coins_few';
  return rewardLooks[name].picture;
}

/** "75 Energy", "2 Rubies", "1 Ruby". */
export function rewardText({ name, value }: Reward): string {
  const { words } = rewardLooks[name];
  return `${value} ${value === 1 ? words.replace(/ies$/, 'y').replace(/(x)es$|s$/, '$1') : words}`;
}

/** The reward as the purse knows it. */
export const goodsOf = ({ name, value }: Reward): Goods => ({ [name]: value });
