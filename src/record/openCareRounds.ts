import { openNeeds } from './horses';
import { type GlobalRecord, type HorseNeeds, type HorseRecord, type PlayerRecord, rows } from './types';

/** Whether a scene, open or not, has a star that the player hasn't won. */
export const hasStarsLeft = ({ chapters }: Pick<GlobalRecord, 'chapters'>): boolean =>
  rows(chapters).some(({ levels }) => rows(levels).some(({ progress }) => progress < 1));

/**
 * Horses that have had all their care need some again once the player has won enough stars.
 * When there are none left to win, any play will do.
 */
export function openCareRounds(
  { global, stars }: Pick<PlayerRecord, 'global' | 'stars'>,
  needsOrder: readonly number[][],
  { isAfterPlay = false } = {},
): void {
  const isAnyTime = isAfterPlay && !hasStarsLeft(global);
  for (const horse of rows(global.horses)) {
    const isDue = isAnyTime || stars >= (horse.stars_counter ?? 0);
    if (horse.horse_type === '' || openNeeds(horse).length > 0 || !isDue) continue;
    const arrayOfNeeds = nextNeeds(horse, needsOrder);
    global.needsArrayPopUp.push({ horseId: Number(horse.horse_id), arrayOfNeeds });
    if (horse.on_event.onEvent) continue;
    for (const need of arrayOfNeeds) horse.progress_2[`pr${need}` as keyof HorseNeeds] = 0;
  }
}

function nextNeeds(horse: HorseRecord, needsOrder: readonly number[][]): number[] {
  const turn = (horse.needCounter ?? 0) % needsOrder.length;
  horse.needCounter = turn + 1;
  const isNearlyReady = horse.progress + horse.updateMainProgress >= 1;
  return needsOrder[turn].slice(0, isNearlyReady ? 1 : undefined);
}
