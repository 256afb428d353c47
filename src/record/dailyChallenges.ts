import type { ChallengeRecord, DailyChallengesRecord, PlayerRecord } from './types';

/** From so many stars on there are daily challenges. */
const firstChallenges = 22;

export const challengeKeys = ['challenge1', 'challenge2', 'challenge3'] as const;
export type ChallengeKey = (typeof challengeKeys)[number];

export const challengesOf = (set?: DailyChallengesRecord | null): ChallengeRecord[] => (set ? challengeKeys.map((key) => set[key]) : []);

/** Whether the day's challenges wait for the player. */
export const hasChallenges = ({ daily_challenges: today, stars }: PlayerRecord): boolean =>
  today ? !today.daily_claimed : stars >= firstChallenges;
