/*
 * Draws the visit to a friend's valley: the way back, the name plate, and a wooden drawer with
 * gift cards, gifts and small reward icons. The drawer and the cards are built in layers from a
 * lifted base up to gold lines and lettering, while the simpler entries hand an icon to a shared
 * helper. Everything ends up in one exported table, where each key is given its fixed size.
 */
import { lettering } from '../../kit/lettering';
import { area, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { woodPlate } from '../bars';
import * as goods from '../icons/goods';
import * as signs from '../icons/signs';
import * as things from '../icons/things';
import { goldLine, paper, planks, sunken } from '../materials';
import { lifted, solid, tones } from '../paint';
import { alone, labelled, type Pictures, roundOf, sized } from '../picture';
import { box, polygon } from '../shapes';
import { wayHome } from './ranch';

/** A wooden drawer at the screen's lower edge. Closed, only the board with its headline looks out. */
function drawer(width: number, height: number): string {
  // Only the upper corners are rounded. The sides run straight down to the full height, so the
  // board meets the lower edge without a gap when the drawer stands there.
  const front = `M6,${height}V26Q6,8 24,8H${width - 24}Q${width - 6},8 ${width - 6},26V${height}Z`;
  // Starts at 66 to leave the headline its own strip of wood. At a height of 270 it ends at 274,
  // so its lower edge falls outside the picture and the hollow seems to go on below.
  const field = box(20, 66, width - 40, height - 62, 12);
  return (
    lifted(area(front, tones.wood.edge), 3) +
    planks(front, 'right', tones.wood, 4) +
    goldLine(front, 4) +
    area(field, tones.wood.edge, 'opacity="0.55"') +
    sunken(field, 7, 0.8) +
    lettering('Send gifts', { x: width / 2, y: 38, size: 34, colour: palette.cream, outline: tones.wood.edge })
  );
}

/**
 * The layers must stay in this order: the paper would hide the gold lines if it came after them.
 */
const giftCard = (width: number, height: number) => {
  // At 156 by 190 the card ends at 150 by 183. The thin inner line repeats these measures 8
  // further in on every side, so a change here needs the same change there.
  const card = box(5, 4, width - 11, height - 11, 13);
  return (
    lifted(area(card, tones.gold.edge), 3) +
    paper(card, 4) +
    goldLine(card, 3.4) +
    line(box(13, 12, width - 27, height - 27, 7), tones.gold.dark, 1.2, 'opacity="0.5"')
  );
};

/** The visit to a friend's valley: who lives there, and presents to leave. */
export const friendsValley: Pictures = {
  friendMap_back_to_valley: roundOf(104, 104, wayHome, tones.paper, 0.66),
  friendMap_icon_facebook: roundOf(30, 30, signs.people, tones.blue, 0.6),
  friendMap_username_panel: sized(264, 58, (width, height) => woodPlate(width, height, 18)),
  friendMap_gifts_panel: sized(560, 270, drawer),
  friendMap_gifts_panel_arrow: sized(32, 26, () => solid(polygon('5,5 27,5 16,21', 3), tones.sun, { edge: 2.6, depth: 3 })),
  friendMap_gifts_panel_card: sized(156, 190, giftCard),
  friendMap_gifts_panel_send: labelled(124, 38, { text: 'Send', tone: tones.leaf }),
  friendMap_gifts_panel_click: sized(540, 62, (width, height) => area(box(0, 0, width, height, 16), '#ffffff')),
  friendMap_gifts_panel_gift0: sized(
    100,
    86,
    () =>
      goods.freePlay({ x: 44, y: 43, size: 82 }) +
      lettering('3', { x: 80, y: 62, size: 40, colour: palette.cream, outline: tones.ruby.edge }),
  ),
  friendMap_gifts_panel_gift1: alone(100, 86, goods.speedUp),
  friendMap_gifts_panel_gift2: sized(
    100,
    86,
    () => things.purse({ x: 42, y: 42, size: 80 }) + goods.coin({ x: 78, y: 63, size: 38, rotation: 12 }),
  ),
  friendMap_gifts_reward_freePlays: alone(26, 26, goods.freePlay),
  friendMap_gifts_reward_coins: alone(26, 26, goods.coin),
  friendMap_gifts_reward_diamonds: alone(26, 26, goods.ruby),
};
