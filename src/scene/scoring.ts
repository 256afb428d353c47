import type { ScoringTuning } from '../record';

/** The most that finds, found gifts and speed can add up to. */
const mostPoints = 3700;
const fullBonus = 500;
const price = { wrongTap: 10, hint: 50 };

export const accuracyBonus = (wrongTaps: number): number => Math.max(0, fullBonus - price.wrongTap * wrongTaps);

export const hintBonus = (hints: number): number => Math.max(0, fullBonus - price.hint * hints);

/** How many hints a play has used, as far as its bonus tells. */
export const hintsBehind = (bonus: number): number => (fullBonus - bonus) / price.hint;

export function timeBonus(tiers: ScoringTuning['_time_tresholds_scoring'], milliseconds: number): number {
  const passed = tiers.slice(0, -1).filter(({ miliseconds }) => milliseconds > miliseconds).length;
  return tiers[passed].coins;
}

export const cappedTotal = (total: number): number => Math.min(mostPoints, total);

interface Rating {
  /** 0 below the first label that counts. */
  index: number;
  label: string;
  percent: number;
}

export function rate(points: number, { _max_coins_perlevel, _level_performance_labels }: ScoringTuning): Rating {
  const percent = Math.ceil((100 * points) / _max_coins_perlevel);
  const index = _level_performance_labels.slice(0, -1).filter((label) => percent > label.percent).length;
  return { index, label: _level_performance_labels[index].label, percent };
}
