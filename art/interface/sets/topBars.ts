import { badge, counter, energyCapsule, filling, goldenCapsule, woodPlate } from '../bars';
import { button } from '../buttons';
import * as goods from '../goods';
import { tones } from '../paint';
import { type Pictures, roundOf, sized } from '../picture';
import * as signs from '../signs';
import * as things from '../things';

/** The bars along the upper edge: counters, energy, round buttons. */
export const topBars: Pictures = {
  energy_panel_btn_watch_ad: sized(230, 62, (width, height) => button({ width, height, text: 'Watch', icon: signs.film })),
  btn_buy_gui: roundOf(44, 44, signs.plus, tones.leaf),
  gui_top_mapmobilna_btn_settings: roundOf(58, 58, signs.gear),
  gui_top_btn_help: roundOf(58, 58, signs.question),
  gui_top_btn_feedback: roundOf(58, 58, signs.speech),
  gui_top_mapmobilna_btn_camera: roundOf(58, 58, signs.camera),
  btn_build: roundOf(96, 92, signs.hammer, tones.leaf),
  gui_top_mapmobilna_btn_messages: roundOf(72, 64, things.envelope, tones.water, 0.66),
  gui_top_mapmobilna_btn_challenges: roundOf(72, 64, things.calendar, tones.water, 0.64),
  gui_top_mapmobilna_btn_buildings_shop: roundOf(104, 100, things.cottage, tones.paper, 0.75),
  gui_top_mapmobilna_level_select: roundOf(104, 100, things.scenes, tones.paper, 0.75),
  gui_top_mapmobilna_btn_surprise_box: roundOf(96, 92, goods.surpriseBox, tones.paper, 0.68),
  gui_top_mapmobilna_btn_collection: roundOf(96, 92, things.album, tones.paper, 0.74),
  energy_panel_progress: sized(294, 50, (width, height) => energyCapsule(width, height, goods.energy)),
  energized_panel: sized(294, 50, (width, height) => goldenCapsule(width, height, goods.freePlay)),
  energy_progress_bar: sized(206, 28, (width, height) => filling(width, height, tones.sun)),
  energy_progress_bar2: sized(206, 28, (width, height) => filling(width, height, tones.leaf)),
  energy_progress_bar3: sized(206, 28, (width, height) => filling(width, height, tones.ruby)),
  gui_top_mapmobilna_coins: sized(190, 50, (width, height) => counter(width, height, goods.coin)),
  gui_top_mapmobilna_diamonds: sized(160, 50, (width, height) => counter(width, height, goods.ruby)),
  gui_top_mapmobilna_butterfly: sized(150, 50, (width, height) => counter(width, height, goods.butterfly)),
  gui_top_stars_panel: sized(92, 48, (width, height) => counter(width, height, goods.star)),
  gui_top_mapmobilna_counter_surprise_box: sized(34, 34, badge),
  gui_top_mapmobilna_nickname: sized(112, 30, woodPlate),
};
