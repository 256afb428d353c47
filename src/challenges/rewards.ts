import type { ChallengeRewardRecord, ChallengesConfig } from '../record';
import { pick, type Random, shuffle } from '../record/random';

type Kind = keyof ChallengeRewardRecord;

/** Some of the kinds of a table, each with one of its amounts. Maps only where the bushland still takes as many. */
export function drawReward(
  table: ChallengesConfig['challenge_rewards'],
  { kinds, mapsNeeded }: { kinds: number; mapsNeeded: number },
  random: Random,
): ChallengeRewardRecord {
  const useful = (Object.keys(table) as Kind[]).filter((kind) => kind !== 'maps' || mapsNeeded >= table.maps[0]);
  const drawn = shuffle(useful, random).slice(0, kinds);
  return Object.fromEntries(drawn.map((kind) => [kind, pick(table[kind], random)]));
}
