/*
 * Checks the points of a play against a started game: finds, the bonuses for accuracy, hints and
 * time, and the rating of the total. The manager writes its results into the selected level of the
 * record, so most tests read them there.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { defaultRecord } from '../record';
import { startGame } from '../record/samples/startGame';
import { ScoreManager } from './ScoreManager';
import { selectedLevel } from './selectedLevel';

let game: ReturnType<typeof startGame>;
let score: ScoreManager;
beforeEach(() => {
  game = startGame(defaultRecord());
  // A level must be selected, as both the manager's results and `level()` depend on it.
  Object.assign(game.config.global, { selected_chapter: 1, selected_level: 1 });
  score = new ScoreManager(game);
});
const level = () => selectedLevel(game.config.global);

describe('the score of a play', () => {
  it('counts finds by the combo that was reached before them', () => {
    for (const combo of [1, 2, 10]) {
      game.config.global.current_combo = combo;
      score.itemFound();
    }
    // The three finds add up to 650, which is 50 × (1 + 2 + 10).
    expect(level()).toMatchObject({ _numof_items_found_mod1: 3, _coins_from_itemsfound_mod1: 650 });
  });

  // Each wrong tap costs 10 and each hint 50, from 500 down to 0: 12 taps leave 380, and 60 don't
  // go below 0.
  it.each([
    [0, 0, 500, 500],
    [12, 3, 380, 350],
    [50, 10, 0, 0],
    [60, 11, 0, 0],
  ])('with %d wrong taps and %d hints brings bonuses of %d and %d', (taps, hints, accuracy, hint) => {
    Object.assign(score, { failed_clicks: taps, hint_used: hints });
    expect([score.getPointsFromAccuracy(), score.getPointsFromHints()]).toEqual([accuracy, hint]);
  });

  // The limits are inclusive: one millisecond past a minute drops the bonus from 500 to 400.
  it.each([
    [60_000, 500],
    [60_001, 400],
    [300_000, 100],
    [300_001, 50],
  ])('brings for %d ms a bonus of %d', (milliseconds, bonus) => {
    expect(score.getCoinsFromTime(milliseconds)).toBe(bonus);
  });

  it('has a base without the time bonus, and a rating with it', () => {
    level()._coins_from_itemsfound_mod1 = 400;
    expect(score.getLevelTotalCoins()).toBe(400);
    // Called for what it stores: the total becomes 400 + 500 = 900.
    score.getCoinsFromTime(0);
    expect(score.getLevelRank()).toBe('Good 21%');
    expect(level()).toMatchObject({ _coins_total_mod1: 900, _performance_index_mod1: 1, _performance_label_mod1: 'Good' });
    score.resetPoints();
    expect(level()).toMatchObject({ _coins_total_mod1: 0, _performance_label_mod1: '' });
  });

  // 870 and 871 stand on both sides of the step from Average to Good.
  it.each([
    [870, 'Average 20%', 0],
    [871, 'Good 21%', 1],
    [5000, 'Perfect 86%', 4],
  ])('of %d points is rated %s', (points, rating, index) => {
    level()._coins_from_itemsfound_mod1 = points;
    expect(score.getLevelRank()).toBe(rating);
    expect(level()).toMatchObject({ _coins_total_mod1: points, _performance_index_mod1: index });
  });
});
