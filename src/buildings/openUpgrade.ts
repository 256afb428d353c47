/*
 * Answers a request to upgrade a special building by the state of its upgrade plan. A ready plan
 * opens the upgrade pop-up, a locked one its own explanation, and a running or finished one a
 * plain card; for any other state nothing opens here.
 */
import type { Game } from '../Game';
import { row, type UpgradeName } from '../record';
import { getIsoBuildingVersion } from '../record/specialBuildings';
import { isOnRanch } from '../record/UpgradeSite';
import { upgradePlan } from '../record/upgradePlan';
import { showCard } from '../ui/popUps/showCard';
import { tell } from '../ui/popUps/tell';
import { showLockedUpgrade } from './showLockedUpgrade';
import { UpgradePopUp } from './UpgradePopUp';

/**
 * The player asks for a special building: what its next upgrade needs or, when it can't grow now, why.
 * While butterflies wait on it, they are the answer.
 */
export function openUpgrade(game: Game, name: UpgradeName): void {
  const plan = upgradePlan(game.config, name);
  const speaker = { picture: isOnRanch(name) ? 'character16_2' : 'character1_2' };
  const explain = (text: string) => {
    showCard(game, { title: plan.name, text, picture: getIsoBuildingVersion(game.config.global, name), speaker });
  };
  // Row 1 is read whatever building was asked for, but only the airport uses it, since that
  // landmark has to be restored first.
  const { name: before, built } = row(game.config.global.special_buildings, 1);
  // This must stand before the general "ready" case, which would otherwise open the upgrade pop-up
  // for the airport too early.
  if (name === 'airport' && plan.state === 'ready' && !built) {
    tell(game, `This is an ${plan.name} and is locked.\nTo unlock, restore the ${before} first.`);
  } else if (plan.state === 'ready') new UpgradePopUp(game, name);
  else if (plan.state === 'locked') showLockedUpgrade(game, name, speaker);
  else if (plan.state === 'running') explain('Construction in progress');
  else if (plan.state === 'done') explain(isOnRanch(name) ? 'Maximum upgrade level reached' : 'Maximum level reached');
}
