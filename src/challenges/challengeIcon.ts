import type { Game } from '../Game';

/** The picture of a task: of what is to be built the small one, if there is one. */
export function challengeIcon({ cache }: Pick<Game, 'cache'>, key: string): string {
  return [`${key}_thumbnail`, key].find((picture) => cache.has(picture)) ?? 'popup_daily_challenge_default';
}
