import { type GlobalRecord, row } from './types';

/** Notes in the fixed chain of the special buildings which of its steps the player has built. */
export function markFinishedUpgrades(global: GlobalRecord): void {
  const { home_building, special_buildings, stable, hippodrome } = global;
  const isRestored = (number: 1 | 2) => row(special_buildings, number).built;
  const finished = [
    home_building.built[1],
    isRestored(1),
    stable.built[1],
    hippodrome.built[1],
    home_building.built[2],
    isRestored(2),
    stable.built[2],
    hippodrome.built[2],
    home_building.built[3],
  ];
  for (const step of global.special_buildings_upgrades) if (finished[step.id]) step.done = true;
}
