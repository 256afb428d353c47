import type { PlayerRecord } from './types';

/** The first great moment of each kind lets the valley ask for a rating. */
export function askForRating(
  game: { config: PlayerRecord; rateUsPopUp: boolean },
  moment: 'firstTimeFinishChapter' | 'firstTimeFiveStarsLevel' | 'firstTimeFunHouse',
): void {
  const { popUpRateUsShown } = game.config;
  if (popUpRateUsShown[moment]) return;
  popUpRateUsShown[moment] = true;
  game.rateUsPopUp = true;
}
