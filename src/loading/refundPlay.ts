import type { PlayerRecord } from '../record';
import { addFreePlays } from '../record/addFreePlays';

/** Gives back what was paid for a play that can't begin. */
export function refundPlay(record: PlayerRecord, paidWithFreePlay: boolean): void {
  if (paidWithFreePlay) addFreePlays(record.global, 1);
  else record.energy += record.global.play_scene_cost_energy;
}
