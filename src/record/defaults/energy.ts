import type { EnergyFields } from '../types';

export function energyDefaults(): EnergyFields {
  return {
    max_energy: 300,
    time_to_increase_energy: 60,
    time_wait_increase_energy: 1,
    energy_global_time: 60,
    energy_while_inactive: 999,
    calculated_time_to_increase_energy: 120,
    play_scene_cost_energy: 30,
  };
}
