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
