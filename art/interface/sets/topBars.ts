/*
 * Draws the still pictures and the animations for the upper edge of the screen and pairs each with
 * the name it is looked up by. Buttons, counters and capsules come ready from shared helpers,
 * which get a size, an icon and a tone; the shapes drawn by hand here are the timer's tab, the
 * cross, the plain white bar and the arrangements of butterflies. The stills are functions of
 * width and height, the strips functions of time. The button with the text Watch appears in both
 * tables and takes its look from one shared constant.
 */
import { area, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { orvia } from '../../people/cast/orvia';
import { badge, counter, energyCapsule, filling, goldenCapsule, woodPlate } from '../bars';
import { type Button, button, shiningButton } from '../buttons';
import { countSparkle, flyingBolt, landingBurst } from '../effects/popUps';
import * as goods from '../icons/goods';
import { portrait } from '../icons/portraits';
import * as presents from '../icons/presents';
import * as signs from '../icons/signs';
import * as things from '../icons/things';
import { goldLine, paper } from '../materials';
import { medallion } from '../medallion';
import { lifted, tones } from '../paint';
import { alone, type Pictures, roundOf, sized } from '../picture';
import { box } from '../shapes';
import type { Strips } from '../strips';

/**
 * Both energy_panel_btn_watch_ad and the strip btn_watch_ad_animated draw from this object, so
 * that text and icon agree when one takes the place of the other. Its 230 by 62 is written again
 * in both entries and has to be changed there too.
 */
const watch: Button = { width: 230, height: 62, text: 'Watch', icon: signs.film };

/** A tab that hangs out under the energy capsule; its upper part stays hidden behind it. */
const timerTab = (width: number, height: number) => {
  // The tab starts 12 units above the picture and its corners have a radius of 11, so the upper
  // corners end outside and the sides enter the picture straight. At 106 by 30 it reaches from x 2
  // to 103 and down to y 25, which leaves 5 units below it.
  const tab = box(2, -12, width - 5, height + 7, 11);
  return lifted(area(tab, tones.gold.edge), 2) + paper(tab) + goldLine(tab, 2);
};

/** A cross drawn by hand: there is nothing here. */
const cross = (width: number, height: number) => {
  // Two bent strokes in one path, at 58 by 58 from 10,12 to 49,47 and from 46,9 to 11,50. The path
  // is painted twice: 13 wide in cream, then 8 wide in ruby, which leaves a cream rim of 2.5 on
  // each side.
  const strokes = `M10,12Q${width * 0.5},${height * 0.42} ${width - 9},${height - 11}M${width - 12},9Q${width * 0.52},${height * 0.55} 11,${height - 8}`;
  return lifted(line(strokes, palette.cream, 13) + line(strokes, tones.ruby.base, 8), 2);
};

/**
 * At 240 by 190 the medallion spans x 36 to 204 and y 11 to 179. The butterflies come after it and
 * so lie over its rim; their rows are x, y, size and rotation in fixed units, which do not follow
 * a change of width or height.
 */
const orviaWithButterflies = (width: number, height: number) =>
  medallion({ x: width / 2, y: height / 2, radius: 84, picture: portrait(orvia.person, orvia.poses[2]), share: 0.98 }) +
  (
    [
      [36, 54, 58, -20],
      [204, 44, 66, 18],
      [212, 138, 48, 30],
      [34, 146, 44, -30],
    ] as const
  )
    .map(([x, y, size, rotation]) => goods.butterfly({ x, y, size, rotation }))
    .join('');

/** A butterfly that beats its wings. */
const flutter = (width: number, height: number, time: number) =>
  `<g transform="translate(${width / 2} ${height / 2 + Math.sin(time * Math.PI * 2) * 2}) scale(${0.62 + 0.38 * Math.cos(time * Math.PI * 2)} 1)">${goods.butterfly({ x: 0, y: 0, size: 54 })}</g>`;

/** The bars along the upper edge: counters, energy, round buttons. */
export const topBars: Pictures = {
  energy_panel_btn_watch_ad: sized(230, 62, () => button(watch)),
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
  gui_top_mapmobilna_btn_surprise_box: roundOf(96, 92, presents.surpriseBox, tones.paper, 0.68),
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

  energy_bright: sized(206, 28, (width, height) => area(box(0, 0, width, height, height / 2), '#ffffff')),
  energy_panel_timer: sized(106, 30, timerTab),
  wrong_place_icon: sized(58, 58, cross),
  icon_coin_sticker: alone(34, 34, goods.coin),
  icon_rubie_sticker: alone(30, 28, goods.ruby),
  popup_coin_icon: alone(44, 44, goods.coin),
  icon_orvia_butterflies: sized(240, 190, orviaWithButterflies),
};

/**
 * The loops step by 1/frames, the two strips without loop by 1/(frames - 1), so particles_goods
 * and count_animation do reach the moment 1; such a strip needs at least two frames, or 0 is
 * divided by 0. The flutter runs through one whole turn of sine and cosine and therefore closes:
 * its width factor is 1 at time 0, 0.24 at 0.5, and back to 1 where the next round begins.
 */
export const topBarStrips: Strips = {
  energy_animation: { width: 64, height: 64, frames: 12, loop: true, draw: (time) => flyingBolt(64, 64, time) },
  butterfly: { width: 64, height: 58, frames: 8, loop: true, draw: (time) => flutter(64, 58, time) },
  particles_goods: { width: 160, height: 160, frames: 12, draw: (time) => landingBurst(160, time) },
  count_animation: { width: 120, height: 80, frames: 10, draw: (time) => countSparkle(120, 80, time) },
  btn_watch_ad_animated: { width: 230, height: 62, frames: 20, loop: true, draw: (time) => shiningButton(watch, time) },
};
