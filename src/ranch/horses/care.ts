import { type GlobalRecord, type HorseRecord, type PlayerRecord, row, rows } from '../../record';
import { type CareNeed, careNeeds, isReady, openNeeds } from '../../record/horses';
import { openCareRounds } from '../../record/openCareRounds';
import { beginReadyHour, renewCycle } from './events';
import { prepareForEvents } from './places';

/** Each fourth event won makes a need count for less, down to this. */
const leastGain = 0.02;
const eventsToSlowDown = 4;

/** Cards that lead to the ranch, by the whole part of their numbers. */
const invitations = 2;

/** The player comes to the ranch: whoever has waited long enough asks for care. */
export function openRanch(config: PlayerRecord, random = Math.random): void {
  const { global } = config;
  global.needsArrayPopUp = [];
  // Whoever comes by herself may be invited again.
  for (const invitation of global.hookArray) if (Math.floor(invitation.id) === invitations) invitation.canceled = 0;
  for (const horse of rows(global.horses))
    if (horse.horse_type !== '' && horse.eventsArray.length === 0) prepareForEvents(global, horse, random);
  openCareRounds(config);
}

/** The player comes to one of her horses. */
export function visitHorse(global: GlobalRecord, horse: HorseRecord, random = Math.random): void {
  renewCycle(horse, random);
  slowDown(horse);
  beginReadyHour(global, horse);
}

function slowDown(horse: HorseRecord): void {
  const { changedProgres: last, second_event: won, updateMainProgress: gain } = horse;
  if (last.lastTimeChanged !== null && won - last.lastTimeChanged === eventsToSlowDown) last.changed = false;
  const less = Math.round(100 * gain - Math.round(won / 4)) / 100;
  if (last.changed || won < eventsToSlowDown || less < leastGain) return;
  horse.updateMainProgress = less;
  horse.changedProgres = { changed: true, lastTimeChanged: won };
}

/** One need is met, which brings the horse closer to its next event. True when it was the last one of this round. */
export function meetNeed({ global, stars }: PlayerRecord, horse: HorseRecord, need: CareNeed): boolean {
  horse.progress_2[need] = 1;
  horse.progress = Math.min(1, Math.round(100 * (horse.progress + horse.updateMainProgress)) / 100);
  Object.assign(global, { progressUpdated: true, horseWalkFinished: true });
  if (need === 'pr2') global.firstHorseBrush = true;
  if (need === 'pr4') global.firstHorsePetting = true;
  if (!isReady(horse)) horse.eventCounter = null;
  beginReadyHour(global, horse);
  const open = openNeeds(horse).map((other) => careNeeds.indexOf(other) + 1);
  global.needsArrayPopUp = global.needsArrayPopUp
    .map((round) => (round.horseId === horse.horse_id ? { ...round, arrayOfNeeds: open } : round))
    .filter(({ arrayOfNeeds }) => arrayOfNeeds.length > 0);
  if (open.length > 0) return false;
  horse.stars_counter = stars + row(global.horse_shop, Number(horse.horse_type)).needs_stars;
  return true;
}

/** So many stars a horse waits for that has had all its care. */
export function untilNextCare({ stars }: PlayerRecord, horse: HorseRecord): number | undefined {
  if (openNeeds(horse).length > 0) return undefined;
  return Math.max(1, (horse.stars_counter ?? 0) - stars);
}
