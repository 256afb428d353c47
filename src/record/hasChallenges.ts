import type { PlayerRecord } from './types';

/** From so many stars on there are daily challenges. */
const firstChallenges = 22;

/** Whether the day's challenges wait for the player. */
export const hasChallenges = ({ daily_challenges: today, stars }: PlayerRecord): boolean =>
  today ? !today.daily_claimed : stars >= firstChallenges;
