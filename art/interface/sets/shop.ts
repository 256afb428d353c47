/*
 * Draws the building shop, the cards for coins, rubies and energy, and the panel for restoring a
 * building. Most entries join a canvas size to a shared drawing, and numbered families of cards
 * are spread in from lists. Two buttons are described once as constants and used both for a still
 * picture and for its shining strip, so the picture does not change when the animation starts. The
 * frames leave deliberate gaps where amounts, prices and materials are to appear.
 */
import { lettering } from '../../kit/lettering';
import { area, fading, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped } from '../../kit/svg';
import { column } from '../boards';
import { type Button, button, shiningButton } from '../buttons';
import { shopCard } from '../cards';
import { building } from '../icons/buildings';
import * as goods from '../icons/goods';
import * as signs from '../icons/signs';
import * as things from '../icons/things';
import { energyOffers, packs } from '../icons/treasure';
import { goldLine, paper, planks, sunken } from '../materials';
import { lifted, solid, tones, volume } from '../paint';
import { meadow } from '../paintings/meadow';
import { panel } from '../panels';
import { alone, labelled, type Pictures, roundOf, sized } from '../picture';
import { ribbon } from '../ribbons';
import { box, circle, oval, polygon } from '../shapes';
import type { Strips } from '../strips';
import { tabs } from '../tabs';

/**
 * Used by the still button and by the looping strip. The still picture ignores the canvas size it
 * is given, so the 288 by 60 here must agree with both entries that use it.
 */
const buySpecial: Button = { width: 288, height: 60, text: 'Buy', tone: tones.sun };
/**
 * Shared in the same way by the construction button and its strip, whose entries repeat 290 by 66.
 */
const start: Button = { width: 290, height: 66, text: 'Start construction', icon: signs.hammer, tone: tones.leaf };

/**
 * Keys count from 1 in list order: the first energy drawing becomes energy_buy_card_1. Reordering
 * a list therefore moves pictures to other keys. The drawings take no size, so they must be made
 * for 240 by 240 themselves.
 */
const offers = (name: string, drawings: readonly (() => string)[]): Pictures =>
  Object.fromEntries(drawings.map((draw, at) => [`${name}${at + 1}`, sized(240, 240, draw)]));

/** The card of a pack: amount above, goods in the middle, price and button below. */
function productCard(width: number, height: number): string {
  // With the 256 by 440 canvas the board covers 10..245 across and 8..402 down, leaving 38 free
  // below it.
  const board = box(10, 8, width - 21, height - 46, 22);
  // Lies 12 inside the board on every side, 22..233 by 20..390, and that difference is the wooden
  // border that stays visible.
  const sheet = box(22, 20, width - 45, height - 70, 14);
  // The corner radius is half the height, here and for the price, which makes both ends fully
  // round.
  const amount = box(36, 34, width - 73, 52, 26);
  // Measured from the lower edge, so it follows a taller card: at height 440 it covers y =
  // 336..376 and ends 14 above the edge of the sheet.
  const price = box(48, height - 104, width - 97, 40, 20);
  // Layers run from back to front: wood, paper, a pale glow, then the two fields. The glow is
  // centred at (128, 182) with radius 104, so it spans 24..232 and just fits the sheet. Its place
  // depends on the height, its radius does not.
  return (
    lifted(area(board, tones.oak.edge), 5) +
    planks(board, 'down', tones.oak, 4) +
    volume(board, tones.oak.light, tones.oak.edge, 5, 0.6) +
    goldLine(board, 5) +
    paper(sheet) +
    area(oval(width / 2, height / 2 - 38, 104, 104), fading('#ffffff', 0.1, 0.8)) +
    sunken(sheet, 5, 0.5) +
    goldLine(sheet, 2) +
    [amount, price]
      .map((field) => area(field, slant(palette.paperEdge, palette.paper)) + line(field, tones.gold.dark, 1.4, 'opacity="0.7"'))
      .join('')
  );
}

/** A banner across the upper edge of a card, beside the amount that stands below. */
function bestOffer(width: number, height: number): string {
  // The band is centred 11 above the middle of the canvas, at y = 24 for a height of 70.
  const y = height / 2 - 11;
  const tone = tones.ruby;
  // The points at 15 and width - 15 lie on the centre line and cut a notch 7 deep into each end.
  // At width 150 the band runs from 8 to 142 and is 30 high.
  const band = polygon(`8,${y - 15} ${width - 8},${y - 15} ${width - 15},${y} ${width - 8},${y + 15} 8,${y + 15} 15,${y}`, 3);
  const text = lettering('Best Offer', { x: width / 2, y, size: 20, colour: palette.cream, outline: tone.edge });
  // Band and text turn together by 5 degrees about the band's own centre, so the words stay
  // parallel to its edges. The right end drops: its lower corner moves from y = 39 to about 45,
  // still well inside the 70 of the canvas.
  return lifted(`<g transform="rotate(5 ${width / 2} ${y})">${solid(band, tone, { edge: 2.4, depth: 4 })}${text}</g>`, 3);
}

/** The bonus of a first purchase: free room above, what it is below. The price under it stays in sight. */
function firstPurchase(width: number, height: number): string {
  // The last 22 units stay empty for the price. At height 104 the body ends at y = 82.
  const bottom = height - 22;
  const body = polygon(`10,4 ${width - 10},4 ${width - 20},${bottom / 2} ${width - 10},${bottom} 10,${bottom} 20,${bottom / 2}`, 5);
  // The dividing line at height - 59 lies at y = 45 and the words at y = 62, so the room between
  // the body's top at 4 and that line stays free.
  return (
    lifted(solid(body, tones.violet, { edge: 3, depth: 6 }), 3) +
    line(`M34,${height - 59}H${width - 34}`, tones.sun.base, 1.6, 'opacity="0.8"') +
    lettering('First purchase bonus', { x: width / 2, y: height - 42, size: 18, colour: palette.goldLight })
  );
}

/** What a great building still needs: its picture at the left, five columns of material at the right. */
function buildingPlan(width: number, height: number): string {
  // For the 930 by 510 panel the view covers 38..338 across and 42..456 down.
  const view = box(38, 42, 300, height - 96, 14);
  // Inside this function the name hides the imported column, which the shop's side panel uses
  // further down.
  const column = (at: number) => {
    // Centres stand 100 apart with a radius of 39, which leaves 22 between neighbours. At width
    // 930 they run from x = 428 to 828.
    const hollow = circle(width / 2 - 37 + at * 100, height / 2 - 13, 39);
    return area(hollow, palette.paperEdge, 'opacity="0.85"') + sunken(hollow, 4, 0.5);
  };
  // The game leaves the lower end of the view free.
  const garden = [
    { key: 'map_shop_group2_item9', x: 48, y: 332, size: 124 },
    { key: 'map_shop_group2_item12', x: 156, y: 362, size: 88 },
    { key: 'map_shop_group2_item22', x: 236, y: 350, size: 104 },
  ]
    .map(({ key, x, y, size }) => `<g transform="translate(${x} ${y})">${building(key)(size, size)}</g>`)
    .join('');
  // The meadow starts 220 above the view and is 220 taller, so both end at height - 54, which is
  // 456 here, and the clip hides the surplus sky. The garden pieces use fixed coordinates made for
  // this height, and the last one reaches x = 340, so it needs the clip as well. The sunken edge
  // and gold line follow so that the scenery cannot cover them.
  return panel({
    width,
    height,
    flowers: ['topLeft', 'bottomRight'],
    content:
      // A high horizon: what the game shows here stands on the ground.
      clipped(view, meadow({ x: 38, y: -178, width: 300, height: height + 124 }) + garden) +
      sunken(view, 7) +
      goldLine(view, 4) +
      [0, 1, 2, 3, 4].map(column).join('') +
      line(`M${width / 2 - 84},${height / 2 - 88}H${width - 48}`, tones.gold.dark, 1.4, 'opacity="0.6"'),
  });
}

/** The airport with the plane in its place on the runway. */
const airport = (width: number, height: number) =>
  `${building('special_building_2_completed')(width, height)}<g transform="translate(24 76)">${building('special_building_2_plane')(72, 48)}</g>`;

/** Buying: the building shop and the goods. */
export const shop: Pictures = {
  map_shop_panel: sized(130, 640, column),
  mapSB_btn_buy: sized(288, 60, (width, height) => button({ width, height, text: 'Buy', tone: tones.sun })),
  pop_up_special_icon_collected: roundOf(44, 40, signs.tick, tones.leaf),
  mapSB_frame: sized(348, 512, (width, height) => shopCard(width, height)),
  mapSB_frame_special: sized(348, 512, (width, height) => shopCard(width, height, tones.violet, tones.violet)),
  mapSB_frame_premium: sized(348, 512, (width, height) => shopCard(width, height, tones.ruby, tones.ruby)),

  mapSB_btn_buy_special: sized(288, 60, () => button(buySpecial)),
  mapSB_animated_banner: sized(330, 64, (width, height) =>
    ribbon({ x: width / 2, y: height / 2, width: width - 8, height: 36, text: 'Animated', tone: tones.sun }),
  ),
  ...tabs('map_shop_btn_group', [things.cottage, things.fountain, things.pathTile, things.crown]),
  map_shop_coin: alone(42, 42, goods.coin),
  map_shop_diamond: alone(42, 38, goods.ruby),
  map_shop_butterfly: alone(46, 42, goods.butterfly),
  map_shop_star: alone(36, 34, goods.star),

  iso_home1: sized(250, 190, building('home_building_more_levels_0')),
  iso_home2: sized(250, 190, building('home_building_more_levels_1')),
  iso_home3: sized(250, 190, building('home_building_more_levels_2')),
  iso_home4: sized(250, 190, building('home_building_more_levels_3')),
  iso_stable1: sized(250, 190, building('ranch_mirror_stable_1')),
  iso_stable2: sized(250, 190, building('ranch_mirror_stable_2')),
  iso_stable3: sized(250, 190, building('ranch_mirror_stable_3')),
  iso_hippodrome1: sized(250, 190, building('ranch_mirror_hippodrome_1')),
  iso_hippodrome2: sized(250, 190, building('ranch_mirror_hippodrome_2')),
  iso_hippodrome3: sized(250, 190, building('ranch_mirror_hippodrome_3')),
  iso_lakedock: sized(250, 190, building('special_building_1_completed')),
  iso_airport: sized(250, 190, airport),

  // Coins, rubies and energy
  shop_card_frame: sized(256, 440, productCard),
  shop_card_btn_buy: labelled(180, 56, { text: 'Buy', tone: tones.sun }),
  shop_card_best_offer: sized(150, 70, bestOffer),
  shop_card_sticker_energized: sized(230, 66, (width, height) =>
    ribbon({ x: width / 2, y: height / 2 + 1, width: width - 6, height: 36, text: 'Energized Bar', tone: tones.sun }),
  ),
  sticker_first_purchase: sized(220, 104, firstPurchase),
  energy_info_mark: roundOf(34, 34, signs.info, tones.blue, 0.7),
  energy_icon: alone(72, 76, goods.energy),
  energy_energy_icon: alone(38, 44, goods.energy),
  ...offers('energy_buy_card_', energyOffers),
  ...offers('rubies_buy_card_', packs(goods.ruby)),
  ...offers('coins_buy_card_', packs(goods.coin)),

  // Restoring and extending a building
  pop_up_special_building_bg: sized(930, 510, buildingPlan),
  pop_up_special_start_construction: sized(290, 66, () => button(start)),
  pop_up_special_icon_butterfly: alone(58, 52, goods.butterfly),
  upgrade_arrow: sized(84, 84, (width, height) => {
    // The shaft starts at (14, 70) on the 84 canvas, rises and bends right to end at (54, 26).
    const way = `M14,${height - 14}C14,${height * 0.4} 30,26 ${width - 30},26`;
    // The back of the tip is at x = 50, so the shaft's end reaches 4 into it and no gap opens
    // between them.
    const tip = polygon(`${width - 4},25 ${width - 34},4 ${width - 34},48`, 5);
    // The same path is stroked twice. The dark stroke of 22 goes under the tip and the bright one
    // of 15 over it, which leaves a border of 3.5 on both sides and lets the bright shaft run into
    // the tip without a dark line across the joint.
    return lifted(
      line(way, tones.leaf.edge, 22) +
        solid(tip, tones.leaf, { edge: 3, depth: 4 }) +
        line(way, slant(tones.leaf.light, tones.leaf.base), 15),
      3,
    );
  }),
};

/**
 * Sizes match the constants and the still pictures, so a change of size has to be made in all
 * three places. Both strips loop.
 */
export const shopStrips: Strips = {
  btn_buy_animation: { width: 288, height: 60, frames: 20, loop: true, draw: (time) => shiningButton(buySpecial, time) },
  btn_start_construction_animated: { width: 290, height: 66, frames: 20, loop: true, draw: (time) => shiningButton(start, time) },
};
