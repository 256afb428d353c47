import type { LevelScore, ScoringTuning } from '../record';

/** The numbers by which a play is scored, as they stand in the record. */
export const scoringTuning = (): ScoringTuning => ({
  _item_found_price: 50,
  _time_tresholds_scoring: [
    { miliseconds: 60_000, coins: 500 },
    { miliseconds: 120_000, coins: 400 },
    { miliseconds: 180_000, coins: 300 },
    { miliseconds: 240_000, coins: 200 },
    { miliseconds: 300_000, coins: 100 },
    { miliseconds: 300_000, coins: 50 },
  ],
  _max_coins_perlevel: 4350,
  _level_performance_labels: [
    { label: 'Average', percent: 20 },
    { label: 'Good', percent: 40 },
    { label: 'Great', percent: 60 },
    { label: 'Excellent', percent: 80 },
    { label: 'Perfect', percent: 100 },
    { label: 'Perfect', percent: 100 },
  ],
  _coin_price_points_bonus_games: 50,
  // Nothing reads these, but saves have always held them.
  _total_coins: 0,
  _bonus_itemfound_award: 50,
  _coins_bonus_per_combo_reached: 100,
  _coin_price_points: 500,
});

/** The score of a play that has not begun. */
export const noScore = (): Omit<LevelScore, 'completed_mod1'> => ({
  _numof_items_found_mod1: 0,
  _coins_from_itemsfound_mod1: 0,
  _max_combo_reached_mod1: 0,
  _bonuses_mod1: { _time_bonus: 0, _gifts_bonus: 0, _bonusitems: 0, _max_combo_bonus: 0 },
  _coins_total_mod1: 0,
  _performance_index_mod1: 0,
  _performance_label_mod1: '',
  _level_time_mod1: 0,
  _numof_bonusitems_found_mod1: 0,
  _bonus_coins_mod1: 0,
});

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
