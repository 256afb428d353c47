/*
 * Builds the SVG markup for the board of daily challenges, its reward pop-ups and the surprise
 * boxes, and exports it as two tables: challenges for still pictures and challengeStrips for
 * moving ones. Small icons, which take a centre and a size, are combined by task and three and
 * then given a fixed picture size. The larger functions paint in layers from back to front, so the
 * order of the joined strings decides what covers what. A strip's draw function turns a moment in
 * time into one frame. Board, card and calendar share measures, so a change to one can put the
 * others out of line.
 */
import { lettering } from '../../kit/lettering';
import { area, down, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { horses } from '../../people/horse';
import { stage } from '../backdrops';
import { groove } from '../bars';
import { confetti, glow, rays, slowingDown, swell } from '../effects/light';
import { floatingDust } from '../effects/popUps';
import { cardIcon } from '../funHouse/cards';
import { mahjongTile } from '../funHouse/mahjong';
import { bubbles, gems, litDungeonBalls } from '../funHouse/pieces';
import { wheelIcon } from '../funHouse/wheel';
import { building } from '../icons/buildings';
import { dogHead } from '../icons/dogHead';
import * as goods from '../icons/goods';
import { horseHead } from '../icons/horseCare';
import type { Icon } from '../icons/icon';
import * as presents from '../icons/presents';
import * as signs from '../icons/signs';
import * as things from '../icons/things';
import { packs } from '../icons/treasure';
import { goldLine, paper, planks, sunken } from '../materials';
import { lifted, solid, tones } from '../paint';
import { panel } from '../panels';
import { alone, labelled, object, type Pictures, sized } from '../picture';
import { ribbon } from '../ribbons';
import { box, circle, oval, polygon } from '../shapes';
import { fleeting, type Strips } from '../strips';

/** A task in one picture: what it is about, and beside it what to do. */
const task = (main: Icon, beside?: Icon) =>
  sized(
    150,
    112,
    (width, height) =>
      lifted(main({ x: beside ? width * 0.42 : width / 2, y: height / 2, size: 96 }), 3) +
      (beside ? lifted(beside({ x: width * 0.78, y: height * 0.68, size: 56 }), 3) : ''),
  );

/**
 * The building is drawn from its upper left corner, while an icon is placed by its centre. Moving
 * it back by half its size lets task treat the thicket like the other icons: at 96 it starts 48
 * left of and 48 above the given point.
 */
const thicket: Icon = ({ x, y, size }) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2})">${building('map_lock_1')(size, size)}</g>`;
/**
 * Joins three icons into one that still takes a centre and a size, so the result fits wherever a
 * single icon does. The second is drawn last because it is the largest and overlaps its neighbours
 * from the front. At size 96 the outer two measure 57.6 and sit lower, the middle one 65.28 and
 * sits 9.6 above the centre.
 */
const three =
  (first: Icon, second: Icon, third: Icon): Icon =>
  ({ x, y, size }) =>
    first({ x: x - size * 0.34, y: y + size * 0.12, size: size * 0.6 }) +
    third({ x: x + size * 0.36, y: y + size * 0.1, size: size * 0.6 }) +
    second({ x, y: y - size * 0.1, size: size * 0.68 });
/**
 * Lays the four letters out in two rows of two, W and O above R and D. The number of columns is
 * fixed in the arithmetic below, so a longer word would grow downwards and leave the centre.
 */
const letters: Icon = ({ x, y, size }) =>
  ['W', 'O', 'R', 'D']
    .map((letter, at) => {
      // The remainder picks the column and the rounded half picks the row; taking 0.5 away turns 0
      // and 1 into equal steps to either side of the centre. For R, at is 2, so it goes to the
      // left column and the lower row: at size 96 that is 22.08 left and 22.08 down.
      const [left, top] = [x + ((at % 2) - 0.5) * size * 0.46, y + (Math.floor(at / 2) - 0.5) * size * 0.46];
      // A tile is 0.42 of the size wide while the step between centres is 0.46, which leaves a gap
      // of 0.04, or 3.84 at size 96. Raising the first above the second would make the tiles
      // overlap.
      const tile = box(left - size * 0.21, top - size * 0.21, size * 0.42, size * 0.42, size * 0.07);
      // The letter comes after its tile because later markup covers earlier markup, and it takes
      // the tile's centre, not its corner.
      return solid(tile, tones.paper, { edge: 2.4, depth: 3 }) + lettering(letter, { x: left, y: top, size: size * 0.32 });
    })
    .join('');

/**
 * The exclamation marks only quiet the type checker. The lists must really be long enough, for
 * instance two horses and five bubbles, or an undefined icon gets into the table and fails when it
 * is called to draw. Where a second icon is given, task moves the main one left of the middle to
 * make room; without it the main one stays centred.
 */
const tasks: Pictures = {
  popup_daily_challenge_DogMoodBar: task(dogHead(), goods.heart),
  popup_daily_challenge_PlayScene: task(things.scenes),
  popup_daily_challenge_SurpriseBox: task(presents.surpriseBox),
  popup_daily_challenge_UseHint: task(dogHead(), goods.clue),
  popup_daily_challenge_CollectButterflies: task(three(goods.butterfly, goods.butterfly, goods.butterfly)),
  popup_daily_challenge_Clue: task(goods.clue),
  popup_daily_challenge_ClearBushland: task(thicket, goods.map),
  popup_daily_challenge_HorseNeeds: task(horseHead(horses[1]!), goods.heart),
  popup_daily_challenge_default: task(things.checklist),
  popup_daily_challenge_SceneCompleted: task(things.scenes, goods.star),
  popup_daily_challenge_Star: task(goods.star),
  popup_daily_challenge_HiddenObjects: task(three(object('teapot'), object('key'), object('umbrella'))),
  popup_daily_challenge_UnlockScene: task(things.scenes, goods.lock),
  popup_daily_challenge_SocialVisitFriend: task(things.balloon),
  popup_daily_challenge_funhouse1: task(wheelIcon),
  popup_daily_challenge_funhouse2: task(three(gems[0]!, gems[0]!, gems[0]!)),
  popup_daily_challenge_funhouse3: task(three(mahjongTile(36), mahjongTile(24), mahjongTile(36))),
  popup_daily_challenge_funhouse4: task(three(litDungeonBalls[1]!, litDungeonBalls[1]!, litDungeonBalls[1]!)),
  popup_daily_challenge_funhouse5: task(three(cardIcon(), cardIcon(1), cardIcon())),
  popup_daily_challenge_funhouse6: task(letters),
  popup_daily_challenge_funhouse7: task(three(bubbles[2]!, bubbles[0]!, bubbles[4]!)),
};

/**
 * Gives the same five goods under any prefix and size, so the small icons of 40 by 40 and the
 * large ones of 88 by 84 cannot drift apart. The name after the prefix is part of the key, and the
 * key ending in diamonds gets the ruby drawing.
 */
const rewardIcons = (prefix: string, width: number, height: number): Pictures => ({
  [`${prefix}coins`]: alone(width, height, goods.coins),
  [`${prefix}maps`]: alone(width, height, goods.map),
  [`${prefix}diamonds`]: alone(width, height, goods.ruby),
  [`${prefix}energy`]: alone(width, height, goods.energy),
  [`${prefix}plays`]: alone(width, height, goods.freePlay),
});

/** The notice board: the week above, three cards below, and what comes next at the right. */
function noticeBoard(width: number, height: number): string {
  // At 980 by 580 the frame runs from 10 to 968 across and from 10 to 562 down. The margin is
  // wider at the right and widest at the bottom.
  const frame = box(10, 10, width - 22, height - 28, 26);
  // The inner field starts 20 inside the frame and ends at 948 by 540, so a rim of planks stays
  // visible all round. It must be painted after the planks, which would otherwise cover it.
  const field = box(30, 30, width - 62, height - 70, 14);
  // This sheet has a fixed width of 706, the same as the picture of a task card, so cards laid
  // from the same left edge line up with it. It ends at 750 across and 180 down, which leaves the
  // field below free for them.
  const week = box(44, 42, 706, 138, 14);
  // Measured from the right edge, unlike the week sheet. At a width of 980 it starts at 762, 12
  // past the end of the week sheet; a board narrower than 968 would make the two overlap.
  const side = box(width - 218, 42, 176, height - 94, 14);
  // Both sheets go through this one helper, so they keep the same edge, paper and gold line. The
  // lifted wood comes first because the paper has to lie on it.
  const sheet = (path: string) => lifted(area(path, palette.wood), 3) + paper(path, 3) + goldLine(path, 2.6);
  // The groove for the days starts here, inside the week sheet, and the ticks are counted from the
  // same point, so moving it moves both together.
  const [left, top] = [110, 118];
  // The groove of 575 is split into five days of 115. Ticks stand at 225, 340, 455 and 570; the
  // fifth day needs none because it ends with the groove at 685. calendarPages divides its own
  // groove of 360 in the same way, by 72 a day.
  const marks = [1, 2, 3, 4].map((day) => line(`M${left + day * 115},${top + 2}V${top + 20}`, tones.gold.base, 2.4)).join('');
  return (
    lifted(area(frame, tones.oak.edge), 7) +
    planks(frame, 'right', tones.oak, 4) +
    goldLine(frame, 5) +
    area(field, down(tones.teal.dark, tones.teal.edge)) +
    sunken(field, 10, 0.6) +
    goldLine(field, 3) +
    sheet(week) +
    sheet(side) +
    groove(left, top, 575, 22) +
    marks
  );
}

/** A card for one task; its picture has a field of its own. */
function taskCard(width: number, height: number): string {
  // The pale popup_daily_challenge_card_transp repeats this box with the same numbers, so both
  // outlines must be changed together if one is to cover the other exactly.
  const card = box(6, 5, width - 13, height - 14, 15);
  // The width of 150 equals that of the pictures made by task. At a card height of 122 the field
  // is 94 high and ends at 106, inside the lower edge of the card at 113.
  const field = box(14, 12, 150, height - 28, 11);
  return (
    lifted(area(card, tones.wood.base), 3) +
    paper(card, 2) +
    goldLine(card, 3) +
    area(field, down(tones.water.light, palette.skyWarm)) +
    sunken(field, 5, 0.4) +
    line(field, tones.gold.dark, 1.6)
  );
}

/** Each page hangs over the place where the groove gets the tick of its day. */
const calendarPages = (width: number, height: number) =>
  [1, 2, 3, 4, 5].map((day) => things.calendarDay(day)({ x: width / 2 - 206 + day * 72, y: 74, size: 72 })).join('') +
  groove(width / 2 - 206, height - 43, 360, 22);

/**
 * packs receives the trio as if it were one icon, and the fourth of the packs it returns is kept.
 * The picture of the daily reward calls it without a place and does the moving and shrinking in a
 * group around it.
 */
const chest = packs(three(goods.coin, goods.ruby, goods.coin))[3]!;

/** The board of daily challenges and its rewards. */
export const challenges: Pictures = {
  ...tasks,
  ...rewardIcons('popup_daily_challenge_icon_', 40, 40),
  ...rewardIcons('popup_daily_challenge_reward_icon_', 88, 84),
  popup_daily_challenge_popup: sized(980, 580, noticeBoard),
  popup_daily_challenge_card: sized(706, 122, taskCard),
  popup_daily_challenge_card_transp: sized(706, 122, (width, height) =>
    area(box(6, 5, width - 13, height - 14, 15), palette.cream, 'opacity="0.6"'),
  ),
  popup_daily_challenge_btn_goto: labelled(108, 58, { text: 'Go', icon: signs.arrow, tone: tones.leaf }),
  popup_daily_challenge_arrow: sized(30, 26, () => solid(polygon('15,2 28,23 2,23', 3), tones.leaf, { edge: 2, depth: 3 })),
  popup_daily_challenge_icon_timer: alone(110, 120, things.hourglass),
  popup_daily_challenge_icon_daily_reward: sized(150, 140, () => `<g transform="translate(4 -2) scale(0.59)">${chest()}</g>`),
  popup_daily_challenge_reward_popup: sized(640, 470, (width, height) =>
    panel({ width, height, flowers: ['bottomLeft', 'bottomRight'], flowerSize: 104 }),
  ),
  popup_daily_challenge_reward_bg: sized(
    1400,
    640,
    (width, height) =>
      area(box(0, 0, width, height), palette.night, 'opacity="0.82"') +
      area(oval(width / 2, height / 2, 560, 330), fading(tones.violet.light, 0.05, 0.5)),
  ),
  popup_daily_challenge_reward_btn_claim: labelled(230, 62, { text: 'Claim', tone: tones.sun }),
  popup_daily_challenge_task: sized(560, 116, (width, height) =>
    ribbon({ x: width / 2, y: height / 2 - 2, width: width - 10, height: 70, text: 'Task Completed!', tone: tones.violet }),
  ),
  popup_daily_challenge_daily: sized(560, 116, (width, height) =>
    ribbon({ x: width / 2, y: height / 2 - 2, width: width - 10, height: 70, text: 'Congratulations!', tone: tones.violet }),
  ),
  popup_dailu_challenge_days_img: sized(430, 190, calendarPages),

  // Surprise boxes
  surprise_boxes_bg: sized(1280, 640, (width, height) =>
    stage(
      width,
      height,
      [-300, 0, 300].map((away) => width / 2 + away),
      462,
    ),
  ),
  suprise_highlight: sized(260, 260, (size) => area(circle(size / 2, size / 2, size / 2), fading(tones.sun.light, 0.15))),
  box_opened: alone(250, 240, presents.surpriseBoxOpen),
  suprise_boxes_coins: alone(130, 120, goods.coins),
  suprise_boxes_diamonds: alone(130, 120, goods.ruby),
  suprise_boxes_energy: alone(130, 120, goods.energy),
  suprise_boxes_bricks: alone(130, 120, goods.brick),
  suprise_boxes_wood: alone(130, 120, goods.wood),
  suprise_boxes_tiles: alone(130, 120, goods.tile),
  suprise_boxes_cement: alone(130, 120, goods.cement),
  suprise_boxes_map: alone(130, 120, goods.map),
  suprise_boxes_heart: alone(130, 120, goods.moodHeart),
};

/**
 * Glow, rays and confetti are painted in this order, so the confetti lies in front. One time
 * drives them together, and the reach of the rays also passes through slowingDown, while their
 * turn grows evenly with time. Lengths depend on the height alone, so a wider strip only gains
 * room at the sides.
 */
const burst = (width: number, height: number, time: number) =>
  glow(width / 2, height / 2, height * 0.42, swell(time, -0.2, 0.7)) +
  rays(width / 2, height / 2, height * 0.48 * slowingDown(time), time * 0.5, swell(time, 0, 0.8)) +
  confetti(width / 2, height * 0.6, height * 0.56, 90, time, 19);

/**
 * The draw functions here use nothing but the time, so each size is written twice, once for the
 * strip and once inside the drawing. Changing only one of them would shift or crop the effect.
 */
export const challengeStrips: Strips = {
  popup_daily_challenge_reward_explosion: { density: fleeting, width: 640, height: 480, frames: 14, draw: (time) => burst(640, 480, time) },
  popup_daily_challenge_reward_stars: {
    density: fleeting,
    width: 480,
    height: 180,
    frames: 12,
    loop: true,
    // Three patches of dust start at 0, 150 and 300, and the last one's 180 brings it to the
    // strip's width of 480. Dividing by 450 sets them a third of a round apart, and the remainder
    // keeps the phase below 1: at time 0.5 the last patch gets 1.167, which becomes 0.167. Times 0
    // and 1 give the same phases, so the loop closes without a jump.
    draw: (time) => [0, 150, 300].map((x) => `<g transform="translate(${x} 0)">${floatingDust(180, (time + x / 450) % 1)}</g>`).join(''),
  },
  popup_daily_challenge_reward_lens: {
    width: 480,
    height: 180,
    frames: 12,
    loop: true,
    // The strength swings between 0.04 and 0.52 and so never goes below zero. One full sine wave
    // fits into the strip, which lets the end meet the beginning. The lights are a third of a wave
    // apart: at time 0 they have about 0.28, 0.49 and 0.07.
    draw: (time) =>
      [0.2, 0.5, 0.8].map((share, at) => glow(480 * share, 90, 80, 0.28 + 0.24 * Math.sin((time + at / 3) * Math.PI * 2))).join(''),
  },
};
