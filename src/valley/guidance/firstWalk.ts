import type { PlayerRecord } from '../../record';
import { upgradePlan } from '../../record/upgradePlan';

/** What a player has to be led to before all else: the shop with the first fountain, or the Home that she can improve. */
export function firstWalk(config: PlayerRecord): 'shop' | 'home' | undefined {
  const { buildings, first_butterflies, home_building } = config.global;
  if (!first_butterflies) return buildings.length === 0 ? 'shop' : undefined;
  return home_building.level === 0 && upgradePlan(config, 'home').canStart ? 'home' : undefined;
}
