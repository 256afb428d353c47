import { column } from '../boards';
import { button } from '../buttons';
import { shopCard } from '../cards';
import * as goods from '../goods';
import { tones } from '../paint';
import { alone, type Pictures, roundOf, sized } from '../picture';
import * as signs from '../signs';

/** Buying: the building shop and the goods. */
export const shop: Pictures = {
  map_shop_panel: sized(130, 640, column),
  mapSB_btn_buy: sized(288, 60, (width, height) => button({ width, height, text: 'Buy', tone: tones.sun })),
  pop_up_special_icon_collected: roundOf(44, 40, signs.tick, tones.leaf),
  icon_coins: alone(44, 44, goods.coin),
  icon_diamond: alone(44, 40, goods.ruby),
  mapSB_frame: sized(348, 512, (width, height) => shopCard(width, height)),
  mapSB_frame_special: sized(348, 512, (width, height) => shopCard(width, height, tones.violet, tones.violet)),
  mapSB_frame_premium: sized(348, 512, (width, height) => shopCard(width, height, tones.ruby, tones.ruby)),
};
