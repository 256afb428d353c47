import type { GlobalRecord, PlayerRecord } from '../record';

/** What the rules of energy read and change in the player's record. */
interface EnergyRecord extends Pick<PlayerRecord, 'energy'> {
  global: Pick<GlobalRecord, 'max_energy' | 'time_to_increase_energy' | 'time_wait_increase_energy' | 'energy_global_time'>;
}

export const isFull = ({ energy, global }: EnergyRecord): boolean => energy >= global.max_energy;

/** Below a full bar every minute brings a point. After a full bar the first one takes its whole time. */
export function regainEnergy(record: EnergyRecord, seconds: number): void {
  const { global } = record;
  const { max_energy, time_to_increase_energy: pace, time_wait_increase_energy: gain } = global;
  if (!isFull(record)) {
    const left = Math.min(pace, global.energy_global_time) - seconds;
    const points = left > 0 ? 0 : 1 + Math.floor(-left / pace);
    record.energy = Math.min(max_energy, record.energy + points * gain);
    global.energy_global_time = left + points * pace;
  }
  if (isFull(record)) global.energy_global_time = pace;
}

/** How long it takes until the bar is full; 0 when it is. */
export function secondsToFull({ energy, global }: EnergyRecord): number {
  return Math.max(0, global.energy_global_time + (global.max_energy - energy - 1) * global.time_to_increase_energy);
}
