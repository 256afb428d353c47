import type { PointData } from 'pixi.js';
import { flowerShop, rewardIsDue } from '../../economy/calendar/days';
import type { PlayerRecord } from '../../record';

/** Where butterflies or the reward of a new day wait on the land, maybe out of the player's sight. She learns of the rewards once she has a real home. */
export function waitingPlace(config: PlayerRecord): PointData | undefined {
  const { buildings, constructed_premium_buildings, home_building } = config.global;
  const building = [...buildings, ...constructed_premium_buildings].find(({ wait_butterflies_to_receive: waits }) => waits);
  if (building || home_building.level === 0 || !rewardIsDue(config)) return building;
  return flowerShop(config);
}
