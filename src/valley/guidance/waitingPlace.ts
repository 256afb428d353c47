import type { PointData } from 'pixi.js';
import { placedBuildings } from '../../buildings/placed';
import { flowerShop, rewardIsDue } from '../../economy/calendar/days';
import type { PlayerRecord } from '../../record';

/** Where butterflies or the reward of a new day wait on the land, maybe out of the player's sight. She learns of the rewards once she has a real home. */
export function waitingPlace(config: PlayerRecord): PointData | undefined {
  const building = placedBuildings(config.global).find(({ wait_butterflies_to_receive: waits }) => waits);
  if (building || config.global.home_building.level === 0 || !rewardIsDue(config)) return building;
  return flowerShop(config);
}
