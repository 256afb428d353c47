import { filling } from '../bars';
import { button } from '../buttons';
import * as goods from '../goods';
import { tones } from '../paint';
import { alone, type Pictures, sized } from '../picture';
import { pile } from '../piles';

/** Rewards and presents. */
export const rewards: Pictures = {
  btn_claim_reward: sized(280, 70, (width, height) => button({ width, height, text: 'Claim', tone: tones.sun })),
  icon_speedups_big: alone(210, 190, goods.speedUp),
  giftbox_closed: alone(230, 230, goods.gift),
  box_closed: alone(250, 240, goods.surpriseBox),
  popup_buy_coins: sized(210, 190, () => pile(goods.coin, { x: 105, y: 184, width: 200, height: 172, size: 66 })),
  popup_buy_diamonds: sized(210, 190, () => pile(goods.ruby, { x: 105, y: 186, width: 200, height: 172, size: 66 })),
  popup_daily_challenge_progress_bar: sized(510, 24, (width, height) => filling(width, height, tones.leaf)),
};
