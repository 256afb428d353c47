import type { PointData } from 'pixi.js';
import { homePlace } from '../../buildings/home/homePlace';
import { placedBuildings } from '../../buildings/placed';
import { type PlayerRecord, rows } from '../../record';
import { flowerShop, rewardIsDue } from '../../record/dailyReward';

/** The buildings whose butterflies wait to be taken. */
export function butterflyPlaces({ global }: PlayerRecord): PointData[] {
  return [
    ...placedBuildings(global).filter(({ wait_butterflies_to_receive: waits }) => waits),
    ...(global.home_building.giftReceive ? [homePlace] : []),
    ...rows(global.special_buildings).filter(({ giftReceive }) => giftReceive),
  ];
}

/** Where butterflies or the reward of a new day wait on the land, maybe out of the player's sight. She learns of the rewards once she has a real home. */
export function waitingPlaces(config: PlayerRecord): PointData[] {
  const { extra_building_butterflies, home_building } = config.global;
  const shop = flowerShop(config);
  const places = butterflyPlaces(config);
  if (shop && extra_building_butterflies.have) places.push(shop);
  else if (shop && places.length === 0 && home_building.level > 0 && rewardIsDue(config)) places.push(shop);
  return places;
}

/** What she has before her comes first. */
export function nearest(places: readonly PointData[], { x, y }: PointData): PointData | undefined {
  const distance = (place: PointData) => Math.hypot(place.x - x, place.y - y);
  return [...places].sort((one, other) => distance(one) - distance(other))[0];
}
