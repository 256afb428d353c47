import { openNeeds } from './horses';
import { type HorseNeeds, type HorseRecord, type PlayerRecord, rows } from './types';

/** The needs that reopen together, set after set: 1 feeding, 2 grooming, 3 healing, 4 petting. */
const needsOrder = [[1, 4], [2], [1], [3, 4], [4], [1, 2], [2, 4], [3], [1, 2], [2, 4], [3, 1], [3, 2]];

/** Horses that have had all their care need some again once the player has won enough stars. */
export function openCareRounds({ global, stars }: Pick<PlayerRecord, 'global' | 'stars'>): void {
  for (const horse of rows(global.horses)) {
    const isDue = stars >= (horse.stars_counter ?? 0);
    if (horse.horse_type === '' || openNeeds(horse).length > 0 || !isDue) continue;
    const arrayOfNeeds = nextNeeds(horse);
    global.needsArrayPopUp.push({ horseId: Number(horse.horse_id), arrayOfNeeds });
    if (horse.on_event.onEvent) continue;
    for (const need of arrayOfNeeds) horse.progress_2[`pr${need}` as keyof HorseNeeds] = 0;
  }
}

function nextNeeds(horse: HorseRecord): number[] {
  const turn = (horse.needCounter ?? 0) % needsOrder.length;
  horse.needCounter = turn + 1;
  const isNearlyReady = horse.progress + horse.updateMainProgress >= 1;
  return needsOrder[turn].slice(0, isNearlyReady ? 1 : undefined);
}
