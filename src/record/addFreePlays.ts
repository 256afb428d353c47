import type { GlobalRecord } from './types';

/** Scenes that cost no energy. */
export function addFreePlays({ freePlays }: Pick<GlobalRecord, 'freePlays'>, plays: number): void {
  freePlays.counter += plays;
  freePlays.buyed = true;
}
