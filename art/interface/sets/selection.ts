import { button } from '../buttons';
import { curtain, progressDisc, sceneCard, sceneThumb } from '../cards';
import * as goods from '../goods';
import { tones } from '../paint';
import { alone, type Pictures, sized } from '../picture';

/** The choice of chapters and scenes. */
export const selection: Pictures = {
  scene_select_mobilna_btn_play: sized(230, 66, (width, height) =>
    button({ width, height, text: 'Play', price: { icon: goods.energy, amount: '30' } }),
  ),
  scene_select_mobilna_btn_play_energized: sized(230, 66, (width, height) =>
    button({ width, height, text: 'Play', tone: tones.sun, price: { icon: goods.freePlay, amount: '1' } }),
  ),
  icon_peperutka: alone(60, 54, goods.butterfly),
  scene_select_mobilna_icon_clue: alone(76, 64, goods.clue),
  scene_select_mobilna_star_full: alone(40, 38, goods.star),
  scene_select_mobilna_star_empty: alone(40, 38, goods.starEmpty),
  lock_graphic: alone(90, 110, goods.lock),
  scene_select_mobilna_frame: sized(348, 512, sceneCard),
  thumb_locked: sized(348, 340, (width, height) => sceneThumb(curtain(width, height) + goods.lock({ x: width / 2, y: 199, size: 118 }))),
  scene_select_mobilna_circle: sized(112, 112, (size) => progressDisc(size, 6)),
};
