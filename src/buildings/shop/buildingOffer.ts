/*
 * Turns a row of the building shop into what its card shows, from the current record. The tab and
 * the row decide between the premium, special and plain looks; what the player owns and has placed
 * decides the reward and whether there is a button. Taking is left to the `onTake` of the caller.
 */
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { ShopItemRecord } from '../../record';
import type { Offer } from '../../ui/shop/GoodsCard';
import { roundText } from '../../ui/timeTexts';
import { isFunHouse, type ShopTab } from '../catalogue';
import { isOpen } from './offer';

/** Many buildings have a picture of their own in the shop. */
function cardPicture({ cache }: Game, item: ShopItemRecord): string {
  // The fun house uses one fixed thumbnail name whatever its source; an item without a thumbnail
  // in the cache falls back to its full picture.
  const thumbnail = `${isFunHouse(item) ? 'map_build_item0' : item.source}_thumbnail`;
  return cache.has(thumbnail) ? thumbnail : item.source;
}

/** How a row of the building shop stands with the player: for sale, locked, or already on the map. */
export function buildingOffer(game: Game, tab: ShopTab, item: ShopItemRecord, onTake: () => void): Offer {
  const { config } = game;
  const { owned_premium_buildings, constructed_premium_buildings } = config.global;
  const { name, source, animation, buildingTime, butterflies, stars_needed, diamonds, price } = item;
  const isPremium = tab === 4;
  const isSpecial = !isPremium && (animation || isFunHouse(item));
  // `emptyBuilding` sets `built_once` when the butterflies are collected, so the reward stays on
  // the card until then.
  const hasGiven = isPremium && owned_premium_buildings.some(({ index, built_once }) => index === item.id && built_once);
  const stands = isPremium && constructed_premium_buildings.some((building) => building.item === source);
  const buy = isPremium
    ? { text: 'Place', color: 0xff6600, color2: 0xffaa00 }
    : { picture: isSpecial ? 'mapSB_btn_buy_special' : 'mapSB_btn_buy' };
  // A premium building that stands gets a note in place of its button, so it can't be taken twice.
  // Building times of 0 or 1 read "Instant".
  return {
    name,
    picture: cardPicture(game, item),
    frame: isPremium ? 'mapSB_frame_premium' : isSpecial ? 'mapSB_frame_special' : 'mapSB_frame',
    price: isPremium ? () => 'Free' : diamonds ? { diamonds } : { coins: price },
    reward: butterflies && !hasGiven ? { butterflies } : undefined,
    line: `Building Time: ${buildingTime > 1 ? roundText(buildingTime) : 'Instant'}`,
    stars: isOpen(config, item) ? undefined : { have: config.stars, need: stars_needed },
    ...(stands ? { note: 'Already Built!' } : { button: { ...buy, onTap: onTake } }),
    draw: animation ? (card) => new Picture('mapSB_animated_banner', { y: 102, anchor: 0.5, width: 290, parent: card }) : undefined,
  };
}
