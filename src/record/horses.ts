import { type GlobalRecord, type HorsePoseRecord, type HorseRecord, row, rows } from './types';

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

export const openNeeds = ({ progress_2 }: Pick<HorseRecord, 'progress_2'>): CareNeed[] =>
  careNeeds.filter((need) => Math.round(100 * progress_2[need]) < 100);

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
