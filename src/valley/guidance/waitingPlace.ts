import type { PointData } from 'pixi.js';
import { homePlace } from '../../buildings/home/homePlace';
import { visitOf } from '../../buildings/landmarks/visits';
import { butterfliesOf, placedBuildings } from '../../buildings/placed';
import { type PlayerRecord, row, rows } from '../../record';
import { flowerShop, rewardIsDue } from '../../record/dailyReward';
import { landmarkNumbers } from '../../record/UpgradeSite';

/** The buildings whose butterflies wait to be taken. */
export function butterflyPlaces({ global }: PlayerRecord): PointData[] {
  return [
    // One that the shop no longer knows isn't there to be tapped.
    ...placedBuildings(global).filter((building) => building.wait_butterflies_to_receive && butterfliesOf(global, building) > 0),
    ...(global.home_building.giftReceive ? [homePlace] : []),
    ...rows(global.special_buildings).filter(({ giftReceive }) => giftReceive),
  ];
}

/**
 * Where something waits for her on the land, maybe out of her sight: butterflies, then the goods of a ship or a plane, then the reward
 * of a new day. She learns of the rewards once she has a real home.
 */
export function waitingPlaces(config: PlayerRecord, isWanted: (place: PointData) => boolean = () => true): PointData[] {
  const { extra_building_butterflies, home_building, special_buildings } = config.global;
  const shop = flowerShop(config);
  const shops = shop ? [shop] : [];
  const visited = (['lakeDock', 'airport'] as const).filter((name) => visitOf(config, name) === 'waiting');
  const groups: PointData[][] = [
    [...butterflyPlaces(config), ...(extra_building_butterflies.have ? shops : [])],
    visited.map((name) => row(special_buildings, landmarkNumbers[name])),
    home_building.level > 0 && rewardIsDue(config) ? shops : [],
  ];
  return groups.map((places) => places.filter(isWanted)).find(({ length }) => length > 0) ?? [];
}

/** What she has before her comes first. */
export function nearest(places: readonly PointData[], { x, y }: PointData): PointData | undefined {
  const distance = (place: PointData) => Math.hypot(place.x - x, place.y - y);
  return [...places].sort((one, other) => distance(one) - distance(other))[0];
}
