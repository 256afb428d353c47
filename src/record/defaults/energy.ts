/*
 * Supplies the starting values of the energy timing fields.
 */
import type { EnergyFields } from '../types';

export const energyDefaults = () =>
  ({
    energy_global_time: 60,
    energy_while_inactive: 999,
    calculated_time_to_increase_energy: 120,
  }) satisfies Partial<EnergyFields>;
