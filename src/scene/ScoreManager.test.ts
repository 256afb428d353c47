import { beforeEach, describe, expect, it } from 'vitest';
import { drawRewards, type RewardOccasion, tableKey } from '../economy/rewardDraw';
import { defaultRecord } from '../record';
import { seeded } from '../record/samples/seeded';
import { startGame } from '../record/samples/startGame';
import { ScoreManager } from './ScoreManager';
import { selectedLevel } from './selectedLevel';

let game: ReturnType<typeof startGame>;
let score: ScoreManager;
beforeEach(() => {
  game = startGame(defaultRecord());
  Object.assign(game.config.global, { selected_chapter: 1, selected_level: 1 });
  score = new ScoreManager(game, seeded());
});
const level = () => selectedLevel(game.config.global);

describe('the score of a play', () => {
  it('counts finds by the combo that was reached before them', () => {
    for (const combo of [1, 2, 10]) {
      game.config.global.current_combo = combo;
      score.itemFound();
    }
    expect(level()).toMatchObject({ _numof_items_found_mod1: 3, _coins_from_itemsfound_mod1: 650 });
  });

  it.each([
    [0, 0, 500, 500],
    [12, 3, 380, 350],
    [50, 10, 0, 0],
    [60, 11, 0, 0],
  ])('with %d wrong taps and %d hints brings bonuses of %d and %d', (taps, hints, accuracy, hint) => {
    Object.assign(score, { failed_clicks: taps, hint_used: hints });
    expect([score.getPointsFromAccuracy(), score.getPointsFromHints()]).toEqual([accuracy, hint]);
  });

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
    score.getCoinsFromTime(0);
    expect(score.getLevelRank()).toBe('Good 21%');
    expect(level()).toMatchObject({ _coins_total_mod1: 900, _performance_index_mod1: 1, _performance_label_mod1: 'Good' });
    score.resetPoints();
    expect(level()).toMatchObject({ _coins_total_mod1: 0, _performance_label_mod1: '' });
  });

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

describe('a draw of rewards', () => {
  const draws = (occasion: RewardOccasion) => Array.from({ length: 300 }, () => score.getResourcesAndRewards(occasion));
  const names = (occasion: RewardOccasion) => new Set(draws(occasion).flatMap((draw) => draw.map(({ name }) => name)));

  it('gives different things, as many and of the kind that the occasion asks for', () => {
    const lengths = (occasion: RewardOccasion) => new Set(draws(occasion).map((draw) => new Set(draw.map(({ name }) => name)).size));
    expect(lengths('scene')).toEqual(new Set([2, 3]));
    expect(lengths('box')).toEqual(new Set([3]));
    expect(lengths('materials')).toEqual(new Set([2]));
    expect(lengths('care')).toEqual(new Set([2]));
    expect(names('materials')).toEqual(new Set(['bricks', 'wood', 'tiles', 'cement']));
    expect(names('care')).toEqual(new Set(['energy', 'diamonds', 'coins']));
  });

  it('has no energy for a player who has just begun or has free plays', () => {
    const first = Array.from({ length: 300 }, () => {
      game.config.global.firstReward = false;
      return score.getResourcesAndRewards('scene');
    });
    expect(first.flat().map(({ name }) => name)).not.toContain('energy');
    expect(names('scene')).toContain('energy');
    game.config.global.freePlays = { buyed: true, counter: 1, rewarded: false };
    expect(names('scene')).not.toContain('energy');
  });

  it('has maps only while they are needed', () => {
    game.config.maps = 954;
    expect(names('box')).toContain('map');
    game.config.maps = 960;
    expect(names('box')).not.toContain('map');
  });

  it.each([
    [1, 0.02, 'diamonds'],
    [1, 0.03, 'map'],
    [1, 0.92, 'coins'],
    [1, 0.93, 'energy'],
    // In the third chapter coins have become the most frequent.
    [3, 0.96, 'energy'],
    [3, 0.97, 'coins'],
  ])('follows the shares of chapter %d: at %d it picks %s', (chapter, mark, first) => {
    const dice = seeded();
    const picks = [0.99, mark];
    let thrown = 0;
    const random = () => (thrown++ < 7 ? 0.99 : (picks.shift() ?? dice()));
    const tables = { valuables: game.valueRewards[tableKey(chapter)], materials: game.materialRewards.chapter_1 };
    const [drawn] = drawRewards('scene', { ...tables, valuableShare: 75, hasMaps: true, replacesEnergy: false }, random);
    expect(drawn.name).toBe(first);
  });

  it('is richer in rubies for all after a surprise box', () => {
    const rubies = () =>
      draws('scene')
        .flat()
        .filter(({ name }) => name === 'diamonds').length;
    const before = rubies();
    score.getResourcesAndRewards('box');
    expect(rubies()).toBeGreaterThan(2 * before);
  });
});
