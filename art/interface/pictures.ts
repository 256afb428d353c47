import { area } from '../kit/paint';
import { palette } from '../kit/palette';
import { noto, type Picture } from '../kit/svg';
import { badge, counter, energyCapsule, filling, goldenCapsule, woodPlate } from './bars';
import { column, wordBar } from './boards';
import { speechBox, tipBubble, tutorialBubble } from './bubbles';
import { button, closeButton, roundButton } from './buttons';
import { curtain, endOfSceneSheets, listRow, progressDisc, rewardsPanel, sceneCard, sceneThumb, shopCard } from './cards';
import { circlingButterfly, foundBurst, starFlash } from './effects';
import { rose } from './flowers';
import * as goods from './goods';
import type { Icon } from './icon';
import { type Tone, tones } from './paint';
import { panel, panelMargin } from './panels';
import { pile } from './piles';
import { ribbonBand, ribbonSeams, ribbonTail } from './ribbons';
import { box } from './shapes';
import * as signs from './signs';
import type { Strip } from './strips';
import * as things from './things';

/** Every picture of this set by the name under which the game loads it. */

const sized = (width: number, height: number, draw: (width: number, height: number) => string) => (): Picture => ({
  width,
  height,
  body: draw(width, height),
});

const alone = (width: number, height: number, icon: Icon) =>
  sized(width, height, () => icon({ x: width / 2, y: height / 2, size: Math.min(width, height) }));

const roundOf = (width: number, height: number, icon: Icon, tone: Tone = tones.teal, share = 0.65) =>
  sized(width, height, () => {
    const size = Math.min(width, height);
    return `<g transform="translate(${(width - size) / 2} ${(height - size) / 2})">${roundButton(icon, size, tone, share)}</g>`;
  });

/** A picture of the Noto set, used like an icon. */
export const object =
  (name: string): Icon =>
  (place) =>
    noto(name, place);

/** A panel in the middle of a dark veil that covers the widest screen. The size is that of the visible frame. */
const veiledPanel = (width: number, height: number) =>
  sized(1400, 640, (screenWidth, screenHeight) => {
    const size = { width: width + 2 * panelMargin, height: height + 2 * panelMargin };
    return `${area(box(0, 0, screenWidth, screenHeight), palette.night, 'opacity="0.6"')}<g transform="translate(${(screenWidth - size.width) / 2} ${(screenHeight - size.height) / 2})">${panel({ ...size, flowerSize: 88 })}</g>`;
  });

/** Grey for the parts that the game colours by itself. */
const grey = { light: '#ffffff', base: '#ececec', dark: '#b9b9b9', edge: '#6a6a6a' };

export const pictures: Record<string, () => Picture> = {
  // Panels and boards
  simple_popup: sized(520, 350, (width, height) => panel({ width, height, title: height / 2 - 116 })),
  simple_popup_btn: sized(520, 410, (width, height) => panel({ width, height, title: height / 2 - 140 })),
  settings_panel_popup: sized(680, 470, (width, height) => panel({ width, height, title: height / 2 - 162, flowerSize: 124 })),
  pop_up_notification_popup: veiledPanel(470, 230),
  pop_up_confirm_bg: veiledPanel(490, 260),
  map_shop_panel: sized(130, 640, column),
  gui_bottom_bg: sized(1400, 60, wordBar),
  generic_headline_background: sized(560, 92, (width, height) =>
    ribbonBand({ x: width / 2, y: height / 2 + 5, width: width - 6, height: height - 22, tone: grey }),
  ),
  generic_headline_background_stripe: sized(560, 92, (width, height) =>
    ribbonSeams({ x: width / 2, y: height / 2 + 5, width: width - 6, height: height - 22 }, '#ffffff'),
  ),
  generic_headline_tail: sized(70, 78, (width, height) => ribbonTail(width * 0.74, height - 12, width * 0.7, height - 18, -1, grey)),

  // Speech
  conversation_message_left: sized(1000, 196, (width, height) => speechBox(width, height, 'left')),
  conversation_message_right: sized(1000, 196, (width, height) => speechBox(width, height, 'right')),
  walkthrough_text_bg_scene: sized(470, 150, (width, height) => tutorialBubble({ width, height, emblem: goods.clue })),
  walkthrough_text_bg_map: sized(430, 150, (width, height) => tutorialBubble({ width, height, emblem: things.cottage, tone: tones.leaf })),
  walkthrough_text_bg_ranch: sized(430, 150, (width, height) =>
    tutorialBubble({ width, height, emblem: object('horse-face'), tone: tones.clay }),
  ),
  walkthrough_text_bg_funHouse: sized(430, 150, (width, height) =>
    tutorialBubble({ width, height, emblem: object('circus-tent'), tone: tones.ruby }),
  ),
  walkthrough_text_bg_conv: sized(430, 150, (width, height) =>
    tutorialBubble({ width, height, emblem: ({ x, y, size }) => rose(x, y, size / 2), tone: tones.rosy }),
  ),
  walkthrough_text_bg_noAvatar: sized(330, 120, (width, height) => tutorialBubble({ width, height })),

  gui_top_guide_panel: sized(226, 190, tipBubble),

  // Wide buttons
  pop_up_confirm_btn_yes: sized(184, 60, (width, height) => button({ width, height, text: 'Yes' })),
  pop_up_confirm_btn_no: sized(184, 60, (width, height) => button({ width, height, text: 'No', tone: tones.ruby })),
  scene_select_mobilna_btn_play: sized(230, 66, (width, height) =>
    button({ width, height, text: 'Play', price: { icon: goods.energy, amount: '30' } }),
  ),
  scene_select_mobilna_btn_play_energized: sized(230, 66, (width, height) =>
    button({ width, height, text: 'Play', tone: tones.sun, price: { icon: goods.freePlay, amount: '1' } }),
  ),
  pop_up_end_scene_mobilna_btn_find_next_clue: sized(260, 76, (width, height) =>
    button({ width, height, text: 'Find next\nclue', price: { icon: goods.energy, amount: '30' } }),
  ),
  pop_up_end_scene_mobilna_continue_to_map: sized(230, 76, (width, height) => button({ width, height, text: 'Valley', icon: signs.house })),
  mapSB_btn_buy: sized(288, 60, (width, height) => button({ width, height, text: 'Buy', tone: tones.sun })),
  btn_claim_reward: sized(280, 70, (width, height) => button({ width, height, text: 'Claim', tone: tones.sun })),
  petUpgrade_btn_locked: sized(288, 64, (width, height) => button({ width, height, text: 'Locked', icon: goods.lock, tone: tones.stone })),
  energy_panel_btn_watch_ad: sized(230, 62, (width, height) => button({ width, height, text: 'Watch', icon: signs.film })),

  // Round buttons: a cream sign for a tool, a coloured thing for a place to go
  btn_cancel: sized(70, 70, closeButton),
  btn_buy_gui: roundOf(44, 44, signs.plus, tones.leaf),
  gui_top_mapmobilna_btn_settings: roundOf(58, 58, signs.gear),
  gui_top_btn_help: roundOf(58, 58, signs.question),
  gui_top_btn_feedback: roundOf(58, 58, signs.speech),
  gui_top_mapmobilna_btn_camera: roundOf(58, 58, signs.camera),
  btn_build: roundOf(96, 92, signs.hammer, tones.leaf),
  pop_up_special_icon_collected: roundOf(44, 40, signs.tick, tones.leaf),
  gui_top_mapmobilna_btn_messages: roundOf(72, 64, things.envelope, tones.water, 0.66),
  gui_top_mapmobilna_btn_challenges: roundOf(72, 64, things.calendar, tones.water, 0.64),
  gui_top_mapmobilna_btn_buildings_shop: roundOf(104, 100, things.cottage, tones.paper, 0.75),
  gui_top_mapmobilna_level_select: roundOf(104, 100, things.scenes, tones.paper, 0.75),
  gui_top_mapmobilna_btn_surprise_box: roundOf(96, 92, goods.surpriseBox, tones.paper, 0.68),
  gui_top_mapmobilna_btn_collection: roundOf(96, 92, things.album, tones.paper, 0.74),

  // Goods
  pop_up_end_scene_mobilna_icon_coins: alone(76, 76, goods.coins),
  pop_up_end_scene_mobilna_icon_diamonds: alone(76, 76, goods.ruby),
  pop_up_end_scene_mobilna_icon_energy: alone(76, 76, goods.energy),
  pop_up_end_scene_mobilna_icon_heart: alone(76, 76, goods.moodHeart),
  pop_up_end_scene_mobilna_icon_map: alone(76, 76, goods.map),
  pop_up_end_scene_mobilna_icon_stars: alone(76, 76, goods.star),
  pop_up_end_scene_mobilna_icon_bricks: alone(76, 76, goods.brick),
  pop_up_end_scene_mobilna_icon_wood: alone(76, 76, goods.wood),
  pop_up_end_scene_mobilna_icon_tiles: alone(76, 76, goods.tile),
  pop_up_end_scene_mobilna_icon_cement: alone(76, 76, goods.cement),
  pop_up_end_scene_mobilna_progress_star: alone(58, 56, goods.star),
  pop_up_end_scene_mobilna_progress_star_locked: alone(58, 56, goods.starEmpty),
  pop_up_end_scene_mobilna_large_star: alone(92, 88, goods.star),
  pop_up_end_scene_mobilna_surprise_star: alone(92, 88, goods.starEmpty),
  icon_gift: alone(46, 46, goods.gift),
  icon_coins: alone(44, 44, goods.coin),
  icon_diamond: alone(44, 40, goods.ruby),
  icon_peperutka: alone(60, 54, goods.butterfly),
  icon_speedups_big: alone(210, 190, goods.speedUp),
  giftbox_closed: alone(230, 230, goods.gift),
  box_closed: alone(250, 240, goods.surpriseBox),
  scene_select_mobilna_icon_clue: alone(76, 64, goods.clue),
  scene_select_mobilna_star_full: alone(40, 38, goods.star),
  scene_select_mobilna_star_empty: alone(40, 38, goods.starEmpty),
  lock_graphic: alone(90, 110, goods.lock),
  popup_buy_coins: sized(210, 190, () => pile(goods.coin, { x: 105, y: 184, width: 200, height: 172, size: 66 })),
  popup_buy_diamonds: sized(210, 190, () => pile(goods.ruby, { x: 105, y: 186, width: 200, height: 172, size: 66 })),

  // Counters and bars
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
  popup_daily_challenge_progress_bar: sized(510, 24, (width, height) => filling(width, height, tones.leaf)),

  // Cards and their parts
  scene_select_mobilna_frame: sized(348, 512, sceneCard),
  thumb_locked: sized(348, 340, (width, height) => sceneThumb(curtain(width, height) + goods.lock({ x: width / 2, y: 199, size: 118 }))),
  scene_select_mobilna_circle: sized(112, 112, (size) => progressDisc(size, 6)),
  mapSB_frame: sized(348, 512, (width, height) => shopCard(width, height)),
  mapSB_frame_special: sized(348, 512, (width, height) => shopCard(width, height, tones.violet, tones.violet)),
  mapSB_frame_premium: sized(348, 512, (width, height) => shopCard(width, height, tones.ruby, tones.ruby)),
  pop_up_end_scene_mobilna_bg: sized(1024, 576, endOfSceneSheets),
  end_of_scene_circle: sized(286, 286, (size) => progressDisc(size, 8)),
  rewards_panel: sized(286, 220, rewardsPanel),
  leaderboard_panel_record: sized(310, 67, (width, height) => listRow(width, height)),
  leaderboard_panel_your_record: sized(310, 67, (width, height) => listRow(width, height, { ...tones.leaf, base: tones.leaf.light })),
  leaderboard_panel_your_highscore: sized(310, 67, (width, height) => listRow(width, height, tones.leaf)),
  leaderboard_panel_your_first: sized(310, 67, (width, height) => listRow(width, height, tones.sun)),
};

/** The animations, each to be drawn into one sheet with a frame table. */
export const strips: Record<string, Strip> = {
  item_found_animation: { width: 170, height: 170, frames: 20, draw: (time) => foundBurst(170, time) },
  pop_up_end_scene_mobilna_star_animate: { width: 150, height: 150, frames: 12, draw: (time) => starFlash(150, time, 58) },
  loader_animation: { width: 96, height: 96, frames: 24, loop: true, draw: (time) => circlingButterfly(96, time) },
};
