/*
 * Composes the card that announces a finished upgrade or restoration, taking title and level from
 * the building's site. The level is told as reached, so it must have been raised before this is
 * called.
 */
import type { Game } from '../Game';
import type { UpgradeName } from '../record';
import { isOnRanch, siteOf } from '../record/UpgradeSite';
import type { Card } from '../ui/popUps/showCard';

const good = 'Good as new! From now on';

/** Tells a player that one of her special buildings has grown or is restored. */
export function newLook({ config: { global } }: Game, name: UpgradeName): Card {
  const { level, name: title } = siteOf(global, name);
  const grown = `It has grown to level ${level}!`;
  // All five entries are built and the name picks one. The pictures of the home count one behind
  // its level: level 3 shows `home_building_more_levels_2`.
  const [picture, text] = {
    home: [`home_building_more_levels_${level - 1}`, grown],
    stable: [`ranch_stable_${level}`, grown],
    hippodrome: [`ranch_hippodrome_${level}`, grown],
    lakeDock: ['special_building_1_completed', `${good} ships come by and bring you goods.`],
    airport: ['special_building_2_completed', `${good} planes land here and bring you goods.`],
  }[name];
  return {
    title,
    text,
    picture,
    layout: { title: -122, picture: 8, text: 112, room: { width: 330, height: 168 } },
    speaker: { picture: isOnRanch(name) ? 'character16_2' : 'character1_2' },
  };
}
