import { type GlobalRecord, type HorseRecord, row, rows } from './types';

/** Food, grooming, medicine, attention. */
export const careNeeds = ['pr1', 'pr2', 'pr3', 'pr4'] as const;
export type CareNeed = (typeof careNeeds)[number];

/** The horses that the player can care for: those that aren't away on an event. */
export const horsesAtHome = ({ horses }: Pick<GlobalRecord, 'horses'>): HorseRecord[] =>
  rows(horses).filter(({ horse_type, on_event }) => horse_type !== '' && !on_event.onEvent);

export const openNeeds = ({ progress_2 }: HorseRecord): CareNeed[] => careNeeds.filter((need) => progress_2[need] < 1);

export const horseName = ({ horse_shop }: Pick<GlobalRecord, 'horse_shop'>, type: number): string => row(horse_shop, type).name;
