/*
 * Checks the draws by statistics: each case draws hundreds of times and compares the set of names,
 * lengths or amounts that turned up. The dice are seeded, so a run repeats exactly. `config` is
 * the very record that `rewards` reads, so a test changes a field and the next draw follows it.
 */
import { beforeEach, expect, it } from 'vitest';
import { defaultRecord, type PlayerRecord } from '../../record';
import { seeded } from '../../record/samples/seeded';
import { startGame } from '../../record/samples/startGame';
import { drawRewards, type RewardOccasion } from './drawRewards';
import { RewardDraw } from './RewardDraw';
import { materialAmount, materialShares, ofChapter, usualValuables } from './shares';

let config: PlayerRecord;
let rewards: RewardDraw;
beforeEach(() => {
  ({ config } = startGame(defaultRecord()));
  rewards = new RewardDraw({ config }, seeded());
});

const draws = (occasion: RewardOccasion) => Array.from({ length: 300 }, () => rewards.draw(occasion));
const names = (occasion: RewardOccasion) => new Set(draws(occasion).flatMap((draw) => draw.map(({ name }) => name)));

it('gives different things, as many and of the kind that the occasion asks for', () => {
  // Counts different names, so a reward that came twice in one draw would make it look shorter.
  const lengths = (occasion: RewardOccasion) => new Set(draws(occasion).map((draw) => new Set(draw.map(({ name }) => name)).size));
  // Every scene starts from three names. Two are left when a short draw loses its rubies.
  expect(lengths('scene')).toEqual(new Set([2, 3]));
  expect(lengths('box')).toEqual(new Set([3]));
  expect(lengths('materials')).toEqual(new Set([2]));
  expect(lengths('care')).toEqual(new Set([2]));
  expect(names('materials')).toEqual(new Set(['bricks', 'wood', 'tiles', 'cement']));
  // Both sides of a care draw are the valuables, and maps are ruled out, so no material can
  // appear.
  expect(names('care')).toEqual(new Set(['energy', 'diamonds', 'coins']));
});

it('has no energy for a player who has just begun or has free plays', () => {
  const first = Array.from({ length: 300 }, () => {
    // Each draw sets `firstReward` to true, so it has to be reset every time. The last draw leaves
    // it true, which lets energy in again below.
    config.global.firstReward = false;
    return rewards.draw('scene');
  });
  expect(first.flat().map(({ name }) => name)).not.toContain('energy');
  expect(names('scene')).toContain('energy');
  config.global.freePlays = { buyed: true, counter: 1, rewarded: false };
  expect(names('scene')).not.toContain('energy');
});

it('has maps only while they are needed', () => {
  config.maps = 954;
  expect(names('box')).toContain('map');
  config.maps = 960;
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
  // Six throws go to the amounts and the seventh to the length: 0.99 gives 3, a full draw. The
  // next 0.99 chooses the valuables, as 99 is not below 100 - 75. Then `mark` picks: in chapter 1
  // the largest share is 40, so 0.02 gives 0.8, within the rubies' 1, and 0.03 gives 1.2, within
  // the map's 2.
  const random = () => (thrown++ < 7 ? 0.99 : (picks.shift() ?? dice()));
  const tables = { valuables: ofChapter(usualValuables, chapter), materials: materialShares, materialAmount: materialAmount(0) };
  const [drawn] = drawRewards('scene', { ...tables, valuableShare: 75, hasMaps: true, replacesEnergy: false }, random);
  expect(drawn.name).toBe(first);
});

it('is no richer after a scene because a surprise box was opened', () => {
  const rubies = () => draws('scene').flatMap((draw) => draw.filter(({ name }) => name === 'diamonds')).length;
  const before = rubies();
  rewards.draw('box');
  // The bound is loose because the two samples differ by chance. The table of the box has 20 for
  // rubies instead of 1, so going on with it would exceed the bound by far.
  expect(rubies()).toBeLessThan(2 * before);
});

it('brings materials in loads when the large upgrades come, and goes on with them in a new chapter', () => {
  const most = () => Math.max(...draws('materials').flatMap((draw) => draw.map(({ value }) => value)));
  expect(most()).toBe(2);
  // From 90 stars on the range is 12 to 20 instead of 1 to 2.
  config.stars = 90;
  expect(most()).toBe(20);
});
