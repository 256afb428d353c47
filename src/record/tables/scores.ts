import { type ChapterRecord, type IncompleteRecord, type LevelScore, rows, type ScoringTuning } from '../types';

/** The numbers by which a play is scored, as they stand in the record. */
const scoringTuning = (): ScoringTuning => ({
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

/** The scenes of a chapter that has come, or with which the game starts, have their scores ahead of them. */
export function clearScores({ levels }: ChapterRecord): void {
  for (const level of rows(levels)) Object.assign(level, noScore(), { completed_mod1: false });
}

/** Every start scores by the numbers of this version. */
export function configScores({ global }: IncompleteRecord): void {
  Object.assign(global, scoringTuning(), { current_combo: 1 });
  for (const chapter of rows(global.chapters)) clearScores(chapter);
}
