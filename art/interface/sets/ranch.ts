/*
 * Draws what the ranch shows: heads of the horses, event cards, buttons, and panels about
 * progress, absence and newly unlocked items. The event cards share one function that varies by
 * tone and by a veil for the locked state, and the reminder and the absence panel have functions
 * of their own. The heads are made from the list of horses, one picture named after each key, so a
 * horse added there brings its own entry here. Functions return SVG text, painted in the order in
 * which it is joined. wayHome is also exported, for use as an icon elsewhere.
 */
import { mix } from '../../kit/colour';
import { area, fading, line, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { horses } from '../../people/horse';
import { groove } from '../bars';
import { plainBar } from '../careBoards';
import * as goods from '../icons/goods';
import { horseHead } from '../icons/horseCare';
import { type Icon, icon } from '../icons/icon';
import { arrow, plus } from '../icons/signs';
import { horseshoe } from '../icons/things';
import { goldLine, paper, sunken } from '../materials';
import { medallion } from '../medallion';
import { goldShine, lifted, solid, type Tone, tones, volume } from '../paint';
import { ranch as onTheMeadow } from '../paintings/ranch';
import { panel } from '../panels';
import { alone, labelled, object, type Pictures, payWith, roundOf, sized, stock } from '../picture';
import { inlaid, picturePanel } from '../picturePanel';
import { ribbon } from '../ribbons';
import { box, circle, oval } from '../shapes';

/** A thing with a small disc at its lower corner that tells what a tap does. */
const withSign = (thing: Icon, sign: Icon, tone: Tone, x: number) =>
  icon(
    () =>
      thing({ x: 50, y: 46, size: 104 }) +
      solid(circle(x, 82, 21), tone, { edge: 3, depth: 5 }) +
      sign({ x, y: 82, size: 27, mirror: sign === arrow }),
  );

/** Back to the player's own valley, from the ranch or from friends. */
export const wayHome = withSign(object('house-with-garden'), arrow, tones.leaf, 20);

/** How far the player has come to the ranch: a title on the ribbon, a line of text, and a groove with a place for each of five scenes. */
function reminder(width: number, height: number): string {
  // All parts of the progress row hang on this point. At 560 by 480 it is 68, 418, the left end of
  // the groove and the middle of its height.
  const [left, y] = [width / 2 - 212, height / 2 + 178];
  // Five places with steps of 90 span 360, exactly the length of the groove, so the first and last
  // sit on its ends, at 68 and 428. Changing the step or the number of places means changing that
  // length too. The last place ends at 447 and the horse's medallion starts at 462, so they do not
  // touch.
  const places = [0, 1, 2, 3, 4].map((at) => circle(left + at * 90, y, 19)).join('');
  // The groove is laid before the places, which cover it where they cross. The five circles are
  // one path, so rim, filling, inner shade and golden line each treat them all in one go. The
  // ribbon is added last and lies over the view.
  return (
    picturePanel({ width, height, view: onTheMeadow, viewHeight: 236, flowers: [] }) +
    groove(left, y - 12, 360, 24) +
    lifted(area(places, tones.gold.edge), 2) +
    area(places, slant(palette.woodDark, palette.wood)) +
    sunken(places, 4, 0.8) +
    goldLine(places, 3) +
    medallion({ x: width / 2 + 206, y: y - 2, radius: 24, picture: horseHead(horses[1]!), share: 1 }) +
    ribbon({ x: width / 2, y: 284, width: 300, height: 48 })
  );
}

/**
 * The two replaced shades must stand after the spread, or those of stone would win.
 */
const silver: Tone = { ...tones.stone, light: '#ffffff', edge: palette.stoneDark };

/** What one event of a horse brings: a place for its picture, two lines for rewards and time, and room for a bar. A locked one is veiled and has one line. */
function eventCard(width: number, height: number, tone: Tone, isLocked: boolean): string {
  // At 520 by 460 the frame covers 10 to 510 across and 8 to 446 down. The larger margin below
  // leaves room for the 5 by which it is lifted.
  const frame = box(10, 8, width - 20, height - 22, 28);
  // The sheet lies 16 inside the frame on all four sides, so a rim of equal width stays visible in
  // the card's tone.
  const sheet = box(26, 24, width - 52, height - 54, 16);
  // The rows are 50 high and start at 246 and 306, which leaves 10 between them. The window for
  // the picture ends at 207, and below the second row the sheet still has 74 free, from 356 to
  // 430. A locked card keeps only the upper row.
  const rows = (isLocked ? [246] : [246, 306]).map((y) => box(width / 2 - 165, y, 330, 50, 16)).join('');
  // The frame is built from below: tone, relief, sheet, then rows, window and horseshoes on the
  // sheet. The veil must come last to dim all of these, and it follows the frame's outline so that
  // the area around the card stays clear. In the function given to inlaid, width and height mean
  // the window and hide those of the card. The horseshoes tilt by 14 and -14, so the two sides
  // mirror each other.
  return (
    lifted(area(frame, tone.edge), 5) +
    area(frame, slant(tone.light, tone.base, tone.dark, tone.light, tone.base)) +
    volume(frame, '#ffffff', tone.edge, 6, 0.7) +
    paper(sheet) +
    sunken(sheet, 6) +
    line(sheet, tone.edge, 2) +
    area(rows, mix(palette.paperEdge, palette.woodLight, 0.25), 'opacity="0.5"') +
    line(rows, tone.dark, 1.4, 'opacity="0.7"') +
    inlaid(
      { x: width / 2 - 113, y: 80, width: 226, height: 127 },
      ({ x, y, width, height }) => area(box(x, y, width, height), palette.woodDark),
      8,
    ) +
    [52, width - 52].map((x) => horseshoe({ x, y: height - 62, size: 36, rotation: x < width / 2 ? 14 : -14 })).join('') +
    (isLocked ? area(frame, mix(palette.night, palette.stoneDark, 0.5), 'opacity="0.34"') : '')
  );
}

/**
 * Without the second argument a card is open. The four event pictures come from this one function,
 * two tones with and without the veil, so they share their size and the places of their rows.
 */
const card = (tone: Tone, isLocked = false) => sized(520, 460, (width, height) => eventCard(width, height, tone, isLocked));

/**
 * A coloured oval touches all four edges, and a smaller white one lies over its middle. At 900 by
 * 640 the half axes are 450 and 320 for the colour, and 360 and 268.8 for the white, so a coloured
 * fringe remains around it.
 */
const softLight = (colour: string) =>
  sized(
    900,
    640,
    (width, height) =>
      area(oval(width / 2, height / 2, width / 2, height / 2), fading(colour, 0.3, 0.85)) +
      area(oval(width / 2, height / 2, width * 0.4, height * 0.42), fading('#ffffff', 0.3, 0.6)),
  );

/** The news of a horse that is away: its event's picture, the time that is left and two ways to shorten it. */
const awayPanel = (width: number, height: number) =>
  panel({ width, height, flowers: [] }) +
  inlaid(
    { x: width / 2 - 113, y: 92, width: 226, height: 127 },
    ({ x, y, width, height }) => area(box(x, y, width, height), palette.woodDark),
    8,
  ) +
  [
    [40, 40, -45],
    [width - 40, height - 42, 135],
    [40, height - 42, -135],
  ]
    .map(([x, y, rotation]) => lifted(horseshoe({ x: x!, y: y!, size: 58, rotation: rotation! + 180 }), 3))
    .join('');

/** The yard of the ranch, and what is told about its horses and their events. */
export const ranch: Pictures = {
  ranch_building: sized(160, 120, () => ''),
  ...Object.fromEntries(
    Object.entries(horses).map(([breed, horse]) => [
      `horse_event_head_${breed}`,
      sized(84, 84, (width, height) => medallion({ x: width / 2, y: height / 2 - 1, radius: 35, picture: horseHead(horse), share: 1 })),
    ]),
  ),
  ranch_reminder_popup: sized(560, 480, reminder),
  btn_back_to_valley: roundOf(100, 115, wayHome, tones.paper, 0.66),
  btn_buy_horse: roundOf(100, 115, withSign(horseHead(horses[1]!), plus, tones.leaf, 82), tones.paper, 0.7),
  btn_open_ranch: labelled(150, 56, { text: 'Open', tone: tones.leaf }),

  popUp_event: card(silver),
  popUp_event_golden: card(tones.gold),
  popUp_event_locked: card(silver, true),
  popUp_event_golden_locked: card(tones.gold, true),
  glow_event: softLight(palette.sky),
  glow_event_golden: softLight(tones.sun.base),
  popUp_event_butterfly: alone(56, 50, goods.butterfly),
  popUp_event_rubbies: alone(56, 50, goods.ruby),
  icon_time: alone(44, 46, goods.stopwatch),
  event_locker: alone(76, 92, goods.lock),
  event_progress: sized(300, 18, plainBar),
  event_progress_bg: sized(
    310,
    28,
    (width, height) =>
      area(box(0, 0, width, height), palette.woodDark) +
      sunken(box(3, 3, width - 6, height - 6), 4, 0.8) +
      goldLine(box(2, 2, width - 4, height - 4), 4),
  ),

  simple_popup_btn_big_ranch: sized(560, 540, awayPanel),
  icon_speedups_count_ranch: stock(goods.speedUp),
  icon_rubies_count_ranch: stock(goods.ruby),
  btn_use_speedups_ranch: payWith(goods.speedUp, tones.leaf),
  btn_use_rubies_ranch: payWith(goods.ruby, tones.violet),
  btn_no_speedups_left_ranch: payWith(goods.speedUp, tones.stone),

  popup_new_item_unlocked: sized(
    340,
    250,
    (width, height) =>
      `<g transform="translate(0 14)">${panel({ width, height: height - 14, edge: 'gold', flowers: ['bottomLeft', 'bottomRight'], flowerSize: 66 })}</g>` +
      area(circle(width / 2, height / 2 + 10, 62), fading(goldShine, 0.3, 0.95)) +
      ribbon({ x: width / 2, y: 28, width: width - 16, height: 42, text: 'New Item Unlocked' }),
  ),
  glow_new_item_unlocked: sized(
    1280,
    640,
    (width, height) =>
      area(box(0, 0, width, height), palette.night, 'opacity="0.68"') +
      area(oval(width / 2, height / 2, 460, 310), fading(tones.sun.base, 0.1, 0.7)),
  ),
};
