import type { GlobalRecord, UpgradeName, UpgradeStepRecord } from './types';
import { isLandmark, siteOf } from './UpgradeSite';

/** The step of the chain that the player has to build next; when all are done, the first of them. */
export function findSpecialBuildingDone({
  special_buildings_upgrades,
}: GlobalRecord): Pick<UpgradeStepRecord, 'text' | 'icon' | 'name' | 'level'> {
  const next = special_buildings_upgrades.find(({ done }) => !done);
  const { text, icon, name, level } = next ?? { text: 'Home Level 2', icon: 'iso_home', name: 'home', level: 2 };
  return { text, icon, name, level };
}

/** The picture of a special building as it stands now. */
export function getIsoBuildingVersion(global: GlobalRecord, name: UpgradeName): string {
  return isLandmark(name) ? `iso_${name.toLowerCase()}` : `iso_${name}${siteOf(global, name).level}`;
}

/** What it costs in rubies to finish a construction at once. */
export const getBuildingSpeedUpCost = (secondsLeft: number): number => Math.max(5, Math.round(secondsLeft / 500));
