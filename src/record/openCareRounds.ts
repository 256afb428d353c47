import { type GlobalRecord, type HorseNeeds, type HorseRecord, rows } from './types';

const isCaredFor = (needs: HorseNeeds): boolean => Object.values(needs).every((need: number) => Math.round(need * 100) === 100);

/** Horses that have had all their care need some again once the player has won enough stars. */
export function openCareRounds({ horses, needsArrayPopUp }: GlobalRecord, stars: number, needsOrder: readonly number[][]): void {
  for (const horse of rows(horses)) {
    if (horse.horse_type === '' || !isCaredFor(horse.progress_2) || stars < (horse.stars_counter ?? 0)) continue;
    const arrayOfNeeds = nextNeeds(horse, needsOrder);
    needsArrayPopUp.push({ horseId: Number(horse.horse_id), arrayOfNeeds });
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
