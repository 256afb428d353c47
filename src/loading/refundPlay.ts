import type { PlayerRecord } from '../record';

/** Gives back what was paid for a play that can't begin. */
export function refundPlay(record: PlayerRecord, paidWithFreePlay: boolean): void {
  const { freePlays, play_scene_cost_energy } = record.global;
  if (paidWithFreePlay) Object.assign(freePlays, { buyed: true, counter: freePlays.counter + 1 });
  else record.energy += play_scene_cost_energy;
}
