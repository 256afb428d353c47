import { type LevelRecord, type PlayerRecord, row } from '../record';
import { noScore } from '../record/tables/scores';
import { accuracyBonus, cappedTotal, hintBonus, rate, timeBonus } from './scoring';

/** Counts the points of the scene that is played. */
export class ScoreManager {
  /** Wrong taps and hints of the running scene. */
  failed_clicks = 0;
  hint_used = 0;

  constructor(private readonly game: { config: PlayerRecord }) {}

  /** Clears the score of the selected scene. */
  resetPoints(): void {
    Object.assign(this.level, noScore());
    this.failed_clicks = 0;
    this.hint_used = 0;
  }

  /** An object or a clue was found. */
  itemFound(): void {
    const { level } = this;
    const { _item_found_price, current_combo } = this.game.config.global;
    level._numof_items_found_mod1 += 1;
    level._coins_from_itemsfound_mod1 += _item_found_price * current_combo;
  }

  tryNewComboRecord(multiplier: number): void {
    this.level._max_combo_reached_mod1 = Math.max(this.level._max_combo_reached_mod1, multiplier);
  }

  getPointsFromAccuracy(): number {
    return accuracyBonus(this.failed_clicks);
  }

  getPointsFromHints(): number {
    return hintBonus(this.hint_used);
  }

  /** The bonus for a play that took so long. It counts toward the total from then on. */
  getCoinsFromTime(milliseconds: number): number {
    const bonus = timeBonus(this.game.config.global._time_tresholds_scoring, milliseconds);
    this.level._bonuses_mod1._time_bonus = bonus;
    return bonus;
  }

  getLevelTotalCoins(): number {
    const { level } = this;
    const { _bonusitems, _time_bonus } = level._bonuses_mod1;
    level._coins_total_mod1 = level._coins_from_itemsfound_mod1 + _bonusitems + _time_bonus;
    return cappedTotal(level._coins_total_mod1);
  }

  /** Rates the play, for instance "Good 35%", and notes the rating in the record. */
  getLevelRank(): string {
    const { index, label, percent } = rate(this.getLevelTotalCoins(), this.game.config.global);
    if (index > 0) Object.assign(this.level, { _performance_index_mod1: index, _performance_label_mod1: label });
    return `${label} ${percent}%`;
  }

  /** Selects the next chapter; after the last one there is none. */
  incrementChapter(): void {
    const { global } = this.game.config;
    global.selected_chapter = Math.min(global.selected_chapter + 1, global.chapters.length - 1);
  }

  private get level(): ScoredLevel {
    const { chapters, selected_chapter, selected_level } = this.game.config.global;
    return row(row(chapters, selected_chapter).levels, selected_level) as ScoredLevel;
  }
}

type ScoredLevel = Required<LevelRecord>;
