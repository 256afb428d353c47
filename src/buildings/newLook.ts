import type { Game } from '../Game';
import type { UpgradeName } from '../record';
import type { Card } from '../ui/popUps/showCard';
import { siteOf } from './UpgradeSite';

const good = 'Good as new! From now on';

/** Tells a player that one of her special buildings has grown or is restored. */
export function newLook({ config: { global } }: Game, name: UpgradeName): Card {
  const { hippodrome, home_building, stable } = global;
  const grown = (level: number) => `It has grown to level ${level}!`;
  const [picture, text] = {
    home: [`home_building_more_levels_${home_building.level}`, grown(home_building.level + 1)],
    stable: [`ranch_stable_${stable.level}`, grown(stable.level)],
    hippodrome: [`ranch_hippodrome_${hippodrome.level}`, grown(hippodrome.level)],
    lakeDock: ['special_building_1_completed', `${good} ships come by and bring you goods.`],
    airport: ['special_building_2_completed', `${good} planes land here and bring you goods.`],
  }[name];
  const isOnRanch = name === 'stable' || name === 'hippodrome';
  return {
    title: siteOf(global, name).name,
    text,
    picture,
    layout: { title: -122, picture: -4, text: 112, room: { width: 330, height: 196 } },
    speaker: { picture: isOnRanch ? 'character16_2' : 'character1_2' },
  };
}
