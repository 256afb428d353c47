/*
 * Supplies the pictures for the end of a scene: score and reward icons, leaderboard rows and
 * portraits, buttons, the energy refill and the surprise gifts. Most of the drawing is done by
 * imported helpers; the code here chooses texts, colours and sizes and ties them to keys. Still
 * pictures are gathered in endOfScene and moving ones in endOfSceneStrips. Several entries come in
 * pairs that differ in tone or light only, such as a plain and an energized button or a bright and
 * a dark gift, and these keep equal sizes so that one can take the other's place.
 */
import { stage } from '../backdrops';
import { type Button, button, shiningButton } from '../buttons';
import { endOfSceneSheets, listRow, progressDisc, rewardsPanel } from '../cards';
import { explosion, landingStar, landingStars, ringOfSparks, risingDust, starFlash, wanderingLight } from '../effects/endOfScene';
import { writtenInGold } from '../effects/goldenWords';
import { confetti } from '../effects/light';
import { fiveStarPanel, refillPanel } from '../festivePanels';
import { coins, postcards, stamps } from '../icons/collectibles';
import * as goods from '../icons/goods';
import type { Icon } from '../icons/icon';
import { playerPortrait } from '../icons/portraits';
import * as presents from '../icons/presents';
import * as signs from '../icons/signs';
import { dimmed, solid, tones } from '../paint';
import { alone, labelled, type Pictures, sized } from '../picture';
import { polygon } from '../shapes';
import { fleeting, type Strips } from '../strips';

/**
 * Shared by two still buttons and by the shining one in the strips, so that text, icon and size
 * agree between rest and motion. The entries repeat 230 by 76 as their picture size, which has to
 * follow any change made here.
 */
const toValley: Button = { width: 230, height: 76, text: 'Valley', icon: signs.house };

/** Three of a kind, as a gift shows them. */
const three = (good: Icon, size: number) => (width: number, height: number) =>
  good({ x: width * 0.28, y: height * 0.62, size, rotation: -10 }) +
  good({ x: width * 0.72, y: height * 0.62, size, rotation: 10 }) +
  good({ x: width / 2, y: height * 0.42, size: size * 1.15 });

/**
 * The order fixes the numbering: coins for surprise_gift1, rubies for surprise_gift2 and energy
 * for surprise_gift3. The bright and the dark pictures take their drawing from the same entry, so
 * they match in shape. As a constant tuple the list has a known length, and its entries need no
 * check for undefined. In each gift the middle piece is drawn last and 1.15 times as large, so it
 * stands in front: for coins 96.6 against 84.
 */
const gifts = [three(goods.coin, 84), three(goods.ruby, 86), three(goods.energy, 92)] as const;
/**
 * Wraps a drawing in another with the same parameters, so the result can be handed to sized just
 * like the original. The dimming is applied to the finished markup, after the pieces have been put
 * together. For the opened box the wrapped function reads just the width, which is enough because
 * that picture is square.
 */
const unlit = (draw: (width: number, height: number) => string) => (width: number, height: number) => dimmed(draw(width, height));

/** What a finished scene brings: score, progress, rewards, the list of the best. */
export const endOfScene: Pictures = {
  pop_up_end_scene_mobilna_btn_find_next_clue: sized(260, 76, (width, height) =>
    button({ width, height, text: 'Find next\nclue', price: { icon: goods.energy, amount: '30' } }),
  ),
  pop_up_end_scene_mobilna_continue_to_map: sized(230, 76, () => button(toValley)),
  pop_up_end_scene_mobilna_btn_back_to_map: sized(230, 76, () => button(toValley)),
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
  icon_gift: alone(46, 46, presents.gift),
  pop_up_end_scene_mobilna_bg: sized(1024, 576, endOfSceneSheets),
  end_of_scene_circle: sized(286, 286, (size) => progressDisc(size, 8)),
  rewards_panel: sized(286, 220, rewardsPanel),
  leaderboard_panel_record: sized(310, 67, (width, height) => listRow(width, height)),
  leaderboard_panel_your_record: sized(310, 67, (width, height) => listRow(width, height, { ...tones.leaf, base: tones.leaf.light })),
  leaderboard_panel_your_highscore: sized(310, 67, (width, height) => listRow(width, height, tones.leaf)),
  leaderboard_panel_your_first: sized(310, 67, (width, height) => listRow(width, height, tones.sun)),

  pop_up_end_scene_mobilna_btn_find_next_clue_energized: sized(260, 76, (width, height) =>
    button({ width, height, text: 'Find next\nclue', tone: tones.sun, price: { icon: goods.freePlay, amount: '1' } }),
  ),
  pop_up_end_scene_mobilna_btn_play: labelled(250, 76, { text: 'Play', price: { icon: goods.energy, amount: '30' } }),
  pop_up_end_scene_mobilna_btn_play_energized: labelled(250, 76, {
    text: 'Play',
    tone: tones.sun,
    price: { icon: goods.freePlay, amount: '1' },
  }),
  pop_up_end_scene_mobilna_btn_continue: labelled(240, 72, { text: 'Continue' }),
  leaderboard_arrow: sized(34, 40, () => solid(polygon('17,3 31,19 23,19 23,36 11,36 11,19 3,19', 3), tones.leaf, { edge: 2, depth: 3 })),
  ...Object.fromEntries(
    [0, 1, 2, 3, 4, 5, 6, 7, 8].map((n) => [`leaderboard_panel_avatar${n}`, sized(56, 56, (size) => playerPortrait(n, size))]),
  ),

  icon_stamps: sized(200, 150, stamps),
  icon_allcoins: sized(200, 150, coins),
  icon_postcards: sized(200, 150, postcards),

  fivestar_popup: sized(760, 540, fiveStarPanel),
  fivestar_btn_claim: sized(240, 70, (width, height) => button({ width, height, text: 'Claim', tone: tones.sun })),
  popup_energy_refill: sized(640, 420, (width, height) => refillPanel(width, height, false)),
  popup_energy_refill_energized: sized(640, 420, (width, height) => refillPanel(width, height, true)),
  btn_free_plays: sized(240, 70, (width, height) => button({ width, height, text: 'Claim' })),
  btn_free_plays_double: sized(240, 70, (width, height) => button({ width, height, text: 'Double it', icon: signs.film, tone: tones.sun })),

  surprise_gift_bg: sized(1280, 640, (width, height) =>
    stage(
      width,
      height,
      [-245, 0, 245].map((away) => width / 2 + away),
      466,
    ),
  ),
  giftbox_opened: alone(230, 230, presents.openGift(true)),
  giftbox_opened_dark: sized(
    230,
    230,
    unlit((size) => presents.openGift(false)({ x: size / 2, y: size / 2, size })),
  ),
  surprise_gift1: sized(190, 170, gifts[0]),
  surprise_gift2: sized(190, 170, gifts[1]),
  surprise_gift3: sized(190, 170, gifts[2]),
  surprise_gift1_dark: sized(190, 170, unlit(gifts[0])),
  surprise_gift2_dark: sized(190, 170, unlit(gifts[1])),
  surprise_gift3_dark: sized(190, 170, unlit(gifts[2])),
};

/**
 * The width and height of a strip are often repeated as plain numbers inside its drawing, so both
 * places need the same change. landingStars is handed over directly and must therefore accept
 * exactly what a strip passes to draw. Strips marked as loops need a drawing whose end runs into
 * its beginning, or a jump shows at each round.
 */
export const endOfSceneStrips: Strips = {
  pop_up_end_scene_mobilna_completed1_animate: {
    width: 340,
    height: 170,
    frames: 24,
    // The time goes through unchanged, so the writing begins with the first frame. The 86 is also
    // used for the second word, and the two should stay equal if the words are to look like one
    // headline.
    draw: (time) => writtenInGold('Scene', 165, 91, 86, time),
  },
  pop_up_end_scene_mobilna_completed2_animate: {
    width: 460,
    height: 170,
    frames: 28,
    // The second word holds back for the first 0.15 of its strip, and the rest is stretched to a
    // full run from 0 to 1. At time 0.1 the result would be negative and is held at 0; at 0.575 it
    // is 0.5, and at 1 it is 1. Without the limit the writing would be asked for a moment before
    // its start.
    draw: (time) => writtenInGold('Cleared!', 175, 79, 86, Math.max(0, (time - 0.15) / 0.85)),
  },
  pop_up_end_scene_mobilna_explosion_animate: {
    density: fleeting,
    width: 560,
    height: 420,
    frames: 14,
    // The drawing takes 560 by 420 from here, not from the fields above, so enlarging the strip
    // alone would leave the explosion at its old size.
    draw: (time) => explosion(560, 420, time),
  },
  pop_up_end_scene_mobilna_counter_animate: {
    density: fleeting,
    width: 320,
    height: 200,
    frames: 10,
    // Here too the ring is fitted to the numbers in the call, which have to equal the strip's 320
    // by 200.
    draw: (time) => ringOfSparks(320, 200, time),
  },
  pop_up_end_scene_mobilna_star_animate: { width: 150, height: 150, frames: 12, draw: (time) => starFlash(150, time, 58) },
  pop_up_end_scene_mobilna_star_animation: { width: 150, height: 150, frames: 16, draw: (time) => landingStar(75, 75, 88, time) },
  pop_up_end_scene_confetti: {
    density: fleeting,
    width: 420,
    height: 360,
    frames: 15,
    hold: 2,
    // The point given is half the width across but 250 down in a height of 360, so there is more
    // room above it than below. A change of the strip's size must move this point as well, since
    // it is not worked out from the fields.
    draw: (time) => confetti(210, 250, 220, 70, time, 4),
  },
  pop_up_end_scene_lens: { width: 286, height: 220, frames: 15, loop: true, draw: (time) => wanderingLight(286, 220, time) },
  btn_continue_to_valley_animated: { width: 230, height: 76, frames: 20, loop: true, draw: (time) => shiningButton(toValley, time) },
  fivestar_animation: { width: 520, height: 200, frames: 16, draw: landingStars },
  suprise_gift_particles: {
    density: fleeting,
    width: 260,
    height: 260,
    frames: 15,
    loop: true,
    // This strip loops, so the dust at time 1 has to look as it did at time 0. The square of 260
    // is written again in the call and must follow the strip's own size.
    draw: (time) => risingDust(260, 260, time),
  },
};
