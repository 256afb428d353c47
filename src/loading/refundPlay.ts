import type { PlayerRecord } from '../record';
import { addFreePlays } from '../record/goods';

/** Gives back what was paid for a play that hasn't begun. */
export function refundPlay(record: PlayerRecord): void {
  const { global } = record;
  if (global.paidPlay === 'free play') addFreePlays(global, 1);
  if (global.paidPlay === 'energy') record.energy += global.play_scene_cost_energy;
  global.paidPlay = '';
}
