import { type GlobalRecord, type HorsePoseRecord, type HorseRecord, type PlayerRecord, type RequiredFoodsRecord, row, rows } from './types';

/** Food, grooming, medicine, attention. */
export const careNeeds = ['pr1', 'pr2', 'pr3', 'pr4'] as const;
export type CareNeed = (typeof careNeeds)[number];

/** The horses that the player can care for: those that aren't away on an event. */
export const horsesAtHome = ({ horses }: Pick<GlobalRecord, 'horses'>): HorseRecord[] =>
  rows(horses).filter(({ horse_type, on_event }) => horse_type !== '' && !on_event.onEvent);

/** The one horse that takes part in an event. */
export const horseAway = ({ horses }: Pick<GlobalRecord, 'horses'>): HorseRecord | undefined =>
  rows(horses).find(({ on_event }) => on_event.onEvent);

/** It has had enough care to leave for its next event. */
export const isReady = ({ progress }: Pick<HorseRecord, 'progress'>): boolean => progress >= 1;

/** A cycle has four events; the last one is golden and brings rubies as well. */
export const golden = 3;
export const isGoldenNext = ({ events }: Pick<HorseRecord, 'events'>): boolean => events === golden;

export const openNeeds = ({ progress_2 }: Pick<HorseRecord, 'progress_2'>): CareNeed[] =>
  careNeeds.filter((need) => Math.round(100 * progress_2[need]) < 100);

/** The three foods of a horse's meal. */
export const foodsOf = ({ requiredItemsInfo }: Pick<GlobalRecord, 'requiredItemsInfo'>, { horse_id }: HorseRecord): RequiredFoodsRecord =>
  requiredItemsInfo[`horse_${Number(horse_id) as 1 | 2 | 3 | 4}`];

/** It is back from its event, and what it has brought is not taken yet. */
export const hasGift = ({ receiveGift }: Pick<GlobalRecord, 'receiveGift'>, { horse_id }: HorseRecord): boolean =>
  receiveGift.some(({ horseId }) => horseId === horse_id);

/** The needs that can be met now. A gift is taken first, and the horse is content then; what is left of a meal may wait for the stars that open a food. */
export function needsToMeet({ global, stars }: Pick<PlayerRecord, 'global' | 'stars'>, horse: HorseRecord): CareNeed[] {
  if (hasGift(global, horse)) return [];
  const missing = foodsOf(global, horse).array.filter(({ given }) => !given);
  const isOutOfReach = (food: number) => global.foodItemsConf[food - 1].locked && global.foodItemsConf[food - 1].starsNeed > stars;
  const isWaiting = missing.length > 0 && missing.every(({ item }) => item !== null && isOutOfReach(item));
  return openNeeds(horse).filter((need) => need !== 'pr1' || !isWaiting);
}

export const horseName = ({ horse_shop }: Pick<GlobalRecord, 'horse_shop'>, type: number): string => row(horse_shop, type).name;

/** How a horse stands on this visit: it faces the player on most of them, and turns away from her now and then. */
export function nextPose(pose: HorsePoseRecord): HorsePoseRecord['type'] {
  const { type } = pose;
  const isBack = type === 'back';
  pose.count += 1;
  if (pose.count >= pose.interval) {
    Object.assign(pose, { type: isBack ? 'front' : 'back', count: 0, interval: 1 + Math.floor(Math.random() * (isBack ? 6 : 2)) });
  }
  return type;
}
