/*
 * Gathers the pictures for rewards and presents: reward goods in several sizes, daily reward
 * cards, claim buttons, glows and a stamp. Two smaller tables, one for the great reward pictures
 * and one for the daily calendar, are spread into the exported rewards, where a name that occurs
 * twice would silently keep its last entry. The pictures with a few rubies come from a list of
 * arrangements, and the position in that list plus one forms the name, so the order of the list
 * matters. The animated strips stand apart, as their drawings take a time.
 */
import { lettering } from '../../kit/lettering';
import { area, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { filling } from '../bars';
import { calendarTitle, cardGlow, claimedDay, comingDay, greatDay, today } from '../calendar';
import { rays } from '../effects/light';
import { clueSwirl, twinklingDisc } from '../effects/rewards';
import { rewardDisc } from '../festivePanels';
import * as goods from '../icons/goods';
import { pile } from '../icons/piles';
import * as presents from '../icons/presents';
import * as signs from '../icons/signs';
import { tones } from '../paint';
import { alone, labelled, type Pictures, roundOf, sized } from '../picture';
import { box, circle } from '../shapes';
import { fleeting, type Strips } from '../strips';

/**
 * The drawing uses the size from outside instead of parameters, as width and height are equal. A
 * white core of about two thirds the radius lies over the coloured glow: for 560 the radii are 280
 * and 190.4, for 190 they are 95 and 64.6.
 */
const glow = (size: number) =>
  sized(
    size,
    size,
    () =>
      area(circle(size / 2, size / 2, size / 2), fading(tones.sun.base, 0.1, 0.85)) +
      area(circle(size / 2, size / 2, size * 0.34), fading('#ffffff', 0.2, 0.9)),
  );

/** A rubber stamp across a card. */
function completedStamp(width: number, height: number): string {
  // The margins leave room for the tilt. At 260 by 104 the frame is 232 by 56; turned by 9 degrees
  // its corners reach about 45.8 above and below the middle, and half the edge line brings that to
  // 48.3, within the 52 available. A taller frame or a steeper tilt would soon be cut off.
  const frame = box(14, 24, width - 28, height - 48, 8);
  // Both lines and the word use this one colour, so that they look like a single print.
  const ink = tones.leaf.dark;
  // The pale ground goes first and lets a quarter of the card show through, which keeps the word
  // legible on it. The second line runs 7 inside the first. Turning about the middle of the
  // picture keeps the stamp centred, and the negative angle raises its right end.
  return `<g transform="rotate(-9 ${width / 2} ${height / 2})">${area(frame, palette.cream, 'opacity="0.75"')}${line(frame, ink, 5)}${line(box(21, 31, width - 42, height - 62, 4), ink, 1.8)}${lettering('COMPLETED', { x: width / 2, y: height / 2, size: 35, colour: ink })}</g>`;
}

/** One to five rubies side by side: as many as the player gets. */
const fewRubies: readonly (readonly (readonly [x: number, y: number, size: number, rotation: number])[])[] = [
  [[105, 97, 150, 0]],
  [
    [145, 82, 112, 12],
    [64, 108, 112, -12],
  ],
  [
    [105, 54, 102, 0],
    [58, 128, 102, -12],
    [152, 128, 102, 12],
  ],
  [
    [66, 58, 90, -8],
    [144, 58, 90, 8],
    [60, 136, 90, -10],
    [150, 136, 90, 10],
  ],
  [
    [66, 60, 84, -8],
    [144, 60, 84, 8],
    [40, 130, 84, -14],
    [170, 130, 84, 14],
    [105, 138, 84, 0],
  ],
];

/** Pictures in the middle of the reward disc. */
const greatRewards: Pictures = {
  ...Object.fromEntries(
    fewRubies.map((places, at) => [
      `popup_buy_diamonds_${at + 1}`,
      sized(210, 190, () => places.map(([x, y, size, rotation]) => goods.ruby({ x, y, size, rotation })).join('')),
    ]),
  ),
  popup_buy_coins_few: sized(210, 190, () => pile(goods.coin, { x: 105, y: 172, width: 196, height: 124, size: 84 })),
  popup_buy_coins: sized(210, 190, () => pile(goods.coin, { x: 105, y: 184, width: 200, height: 172, size: 66 })),
  popup_buy_diamonds: sized(210, 190, () => pile(goods.ruby, { x: 105, y: 186, width: 200, height: 172, size: 66 })),
  popup_buy_energy: alone(210, 190, goods.energy),
  popup_buy_energy_wood: alone(210, 190, goods.wood),
  popup_buy_energy_bricks: alone(210, 190, goods.brick),
  popup_buy_energy_cement: alone(210, 190, goods.cement),
  popup_buy_energy_tiles: alone(210, 190, goods.tile),
  popup_buy_mood_points: alone(210, 190, goods.moodPoints),
  popup_new_surprise_box_box: alone(210, 190, presents.surpriseBox),
  icon_energized_big: alone(210, 190, goods.freePlay),
  icon_speedups_big: alone(210, 190, goods.speedUp),
};

/**
 * The glows go with the cards in size: 210 by 204 is 36 wider on each side than the usual card of
 * 138 by 132, and 320 by 370 is 40 wider than the great card of 240 by 290. Both come from the
 * same drawing, so a card that is resized needs its glow resized by the same amount.
 */
const dailyRewards: Pictures = {
  daily_reward_title: sized(960, 110, calendarTitle),
  daily_reward_card_claimed: sized(138, 132, claimedDay),
  daily_reward_card_today: sized(138, 132, today),
  daily_reward_card_tomorrow: sized(138, 132, comingDay),
  daily_reward_card_reward: sized(240, 290, greatDay),
  daily_reward_glow: sized(210, 204, cardGlow),
  daily_reward_glow_day16: sized(320, 370, cardGlow),
  daily_reward_boxes: alone(180, 150, presents.surpriseBoxes),
  daily_reward_icon_coins: alone(64, 56, goods.coins),
  daily_reward_icon_diamonds: alone(64, 56, goods.ruby),
  daily_reward_icon_maps: alone(64, 56, goods.map),
  daily_reward_icon_cement: alone(64, 56, goods.cement),
  daily_reward_icon_wood: alone(64, 56, goods.wood),
  daily_reward_icon_bricks: alone(64, 56, goods.brick),
  daily_reward_icon_tiles: alone(64, 56, goods.tile),
  daily_reward_btn_claim: labelled(230, 68, { text: 'Claim' }),
  daily_reward_btn_claim_special: labelled(220, 68, { text: 'Claim', tone: tones.sun }),
  daily_reward_btn_build: labelled(220, 68, { text: 'Build', icon: signs.hammer, tone: tones.sun }),
};

/** Rewards and presents. */
export const rewards: Pictures = {
  ...greatRewards,
  ...dailyRewards,
  btn_claim_reward: labelled(280, 70, { text: 'Claim', tone: tones.sun }),
  btn_double_reward: labelled(280, 70, { text: 'Double it', icon: signs.film, tone: tones.blue }),
  giftbox_closed: alone(230, 230, presents.gift),
  box_closed: alone(250, 240, presents.surpriseBox),
  popup_daily_challenge_progress_bar: sized(510, 24, (width, height) => filling(width, height, tones.leaf)),

  popup_daily_challenge_icon_complete: roundOf(44, 44, signs.tick, tones.leaf, 0.7),
  popup_daily_challenge_card_completed: sized(260, 104, completedStamp),

  popup_clue_found_bg: sized(400, 400, rewardDisc),
  popup_clue_found_glow: glow(560),
  // Flattened, so that the rays end before the picture does.
  popup_rays: sized(
    1000,
    640,
    (width, height) => `<g transform="scale(1 ${height / width})">${rays(width / 2, width / 2, width / 2, 0.1, 0.9, tones.sun.light)}</g>`,
  ),
  orvias_glow: glow(190),

  // They fly from a reward to its counter.
  popup_buy_energy_bigger: alone(60, 76, goods.energy),
  popup_buy_energy_energized: alone(66, 66, goods.freePlay),
};

/**
 * Only the second strip is marked as a loop. Neither drawing reads the size of its entry, so the
 * number in the call has to change along with width and height.
 */
export const rewardStrips: Strips = {
  hog_clue_found_animation: { density: fleeting, width: 280, height: 280, frames: 24, draw: (time) => clueSwirl(280, time) },
  popup_clue_found_particles: {
    density: fleeting,
    width: 420,
    height: 420,
    frames: 16,
    loop: true,
    // One number gives both sides, so the strip must stay square. At 420 it is slightly larger
    // than popup_clue_found_bg, which is 400, and reaches 10 beyond it on each side when both are
    // centred.
    draw: (time) => twinklingDisc(420, time),
  },
};
