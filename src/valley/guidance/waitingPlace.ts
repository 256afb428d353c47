import type { PointData } from 'pixi.js';
import { homePlace } from '../../buildings/home/homePlace';
import { placedBuildings } from '../../buildings/placed';
import { type PlayerRecord, rows } from '../../record';
import { flowerShop, rewardIsDue } from '../../record/dailyReward';

/** A building whose butterflies wait to be taken. */
export function butterflyPlace({ global }: PlayerRecord): PointData | undefined {
  const building = placedBuildings(global).find(({ wait_butterflies_to_receive: waits }) => waits);
  if (building) return building;
  return global.home_building.giftReceive ? homePlace : rows(global.special_buildings).find(({ giftReceive }) => giftReceive);
}

/** Where butterflies or the reward of a new day wait on the land, maybe out of the player's sight. She learns of the rewards once she has a real home. */
export function waitingPlace(config: PlayerRecord): PointData | undefined {
  const place = butterflyPlace(config);
  if (place || config.global.home_building.level === 0 || !rewardIsDue(config)) return place;
  return flowerShop(config);
}
