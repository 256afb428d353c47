import type { Direction } from '../GameSignals';
import type { GlobalRecord, PlayerRecord } from '../record';

/** What the rules of energy read and change in the player's record. */
interface EnergyRecord extends Pick<PlayerRecord, 'energy'> {
  global: Pick<GlobalRecord, 'max_energy' | 'time_to_increase_energy' | 'time_wait_increase_energy' | 'energy_global_time'>;
}

export const isFull = ({ energy, global }: EnergyRecord): boolean => energy >= global.max_energy;

/** Gifts and purchases may fill more than the bar holds. */
export function changeEnergy(record: EnergyRecord, direction: Direction, amount: number): void {
  record.energy = direction === 'increase' ? record.energy + amount : Math.max(0, record.energy - amount);
  restWhenFull(record);
}

/** Below a full bar every second brings the next point nearer. */
export function passSecond(record: EnergyRecord): void {
  const { global } = record;
  if (isFull(record)) return;
  global.energy_global_time -= 1;
  if (global.energy_global_time > 0) return;
  global.energy_global_time = global.time_to_increase_energy;
  record.energy += global.time_wait_increase_energy;
}

/** Energy that came back in the player's absence: so many points, and a part of the way to the next one. */
export function regainEnergy(record: EnergyRecord, points: number, secondsAway: number): void {
  const { global } = record;
  record.energy = Math.max(record.energy, Math.min(global.max_energy, record.energy + points));
  // What a clock that was set back shows again must pass again.
  global.energy_global_time -= secondsAway < 0 ? secondsAway : secondsAway % global.time_to_increase_energy;
  restWhenFull(record);
}

/** How long it takes until the bar is full; 0 when it is. */
export function secondsToFull({ energy, global }: EnergyRecord): number {
  return Math.max(0, global.energy_global_time + (global.max_energy - energy - 1) * global.time_to_increase_energy);
}

/** After a full bar the first point takes its whole time. */
function restWhenFull(record: EnergyRecord): void {
  if (isFull(record)) record.global.energy_global_time = record.global.time_to_increase_energy;
}
