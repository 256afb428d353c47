import { type GlobalRecord, row, type UpgradeName, type UpgradeStepRecord } from './types';

/** Notes in the fixed chain of the special buildings which of its steps the player has built. */
export function setSpecialBuildingDone(global: GlobalRecord): void {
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

/** The step of the chain that the player has to build next; when all are done, the first of them. */
export function findSpecialBuildingDone({
  special_buildings_upgrades,
}: GlobalRecord): Pick<UpgradeStepRecord, 'text' | 'icon' | 'name' | 'level'> {
  const next = special_buildings_upgrades.find(({ done }) => !done);
  const { text, icon, name, level } = next ?? { text: 'Home Level 2', icon: 'iso_home', name: 'home', level: 2 };
  return { text, icon, name, level };
}

/** The picture of a special building as it stands now. The Home counts its levels from 0. */
export function getIsoBuildingVersion({ home_building, stable, hippodrome }: GlobalRecord, name: UpgradeName): string {
  const endings: Record<UpgradeName, string> = {
    home: `home${home_building.level + 1}`,
    stable: `stable${stable.level}`,
    hippodrome: `hippodrome${hippodrome.level}`,
    lakeDock: 'lakedock',
    airport: 'airport',
  };
  return `iso_${endings[name]}`;
}

/** What it costs in rubies to finish a construction at once. */
export const getBuildingSpeedUpCost = (secondsLeft: number): number => Math.max(5, Math.round(secondsLeft / 500));
