/*
 * Paints the screen where a horse is cared for: walls and boards, care buttons, marks of progress,
 * thumbs for events and the effects of brushing and petting. Still pictures mostly pair a size
 * with a drawing from the care boards or an icon. The three strips share one builder, which hands
 * each effect its size along with the time, and the effects work out every position from these
 * alone.
 */
import { area, fading } from '../../kit/paint';
import { palette } from '../../kit/palette';
import * as boards from '../careBoards';
import { careButton, eventFrame, plainBar } from '../careBoards';
import { fadeOut, flyingSparks, glow } from '../effects/light';
import { heart, lock, star } from '../icons/goods';
import * as care from '../icons/horseCare';
import type { Icon } from '../icons/icon';
import { arrow, tick } from '../icons/signs';
import { goldShine, lifted, solid, tones } from '../paint';
import { stableInside } from '../paintings/stableInside';
import { alone, labelled, type Pictures, whole as painted, roundOf, sized } from '../picture';
import { box, circle } from '../shapes';
import type { Strips } from '../strips';

/**
 * A green disc with a tick, for a bar that is full. The disc is centred in the width but sized by
 * the height.
 */
const done = (width: number, height: number) =>
  sized(width, height, () => {
    // The 4 units keep edge, depth and shadow inside the picture. A height of 44 gives a radius of
    // 18 and a tick of 27.
    const radius = height / 2 - 4;
    return (
      lifted(solid(circle(width / 2, height / 2 - 1, radius), tones.leaf, { edge: 2, depth: 3 }), 1.5) +
      tick({ x: width / 2, y: height / 2 - 1, size: radius * 1.5 })
    );
  });

/**
 * One size for the four kinds of care, so the buttons line up.
 */
const button = (icon: Icon) => sized(112, 100, (width, height) => careButton(width, height, icon));

/**
 * The arrow to the left is the right one mirrored. The flag comes after the spread, so it wins
 * over a mirror setting in the place.
 */
const turned: Icon = (place) => arrow({ ...place, mirror: true });

/** The care for one horse. */
export const horseCare: Pictures = {
  horse_selection_bg: sized(1400, 640, (width) => painted(stableInside)().body + boards.header(width)),
  horse_selection_bg_panel_left: sized(205, 640, (width, height) => boards.sideWall(width, height, 'right')),
  horse_selection_bg_panel_right: sized(200, 640, (width, height) => boards.sideWall(width, height, 'left')),

  icon_care: alone(44, 42, star),
  ranch_btn_sell: labelled(110, 48, { text: 'Sell', tone: tones.ruby }),

  ranch_btn_hranenje: button(care.appleAndCarrot),
  ranch_btn_cheslanje: button(care.brush),
  ranch_btn_lechenje: button(care.firstAid),
  ranch_btn_galenje: button(care.openHand),
  runch_progress_bar_2: sized(85, 10, plainBar),
  runch_progress_bar_completed: done(46, 44),
  care_progress_bar_completed: done(36, 34),
  progress_percents_panel: sized(50, 30, boards.percentBubble),
  selected_shine: sized(
    150,
    140,
    (width, height) =>
      area(box(22, 20, width - 44, height - 40, 24), goldShine, 'filter="blur(9px)"') +
      area(box(22, 20, width - 44, height - 40, 24), tones.sun.base, 'filter="blur(5px)" opacity="0.7"'),
  ),

  horse_brush: alone(110, 90, care.brush),
  horse_petting_hand: alone(110, 100, care.openHand),
  panel_horse_needs: sized(440, 190, boards.shelf),
  horse_selection_slider_panel: sized(136, 128, boards.wareCard),
  required_items_panel: sized(88, 196, boards.wishes),
  btn_left: roundOf(52, 64, turned, tones.teal, 0.56),
  btn_right: roundOf(52, 64, arrow, tones.teal, 0.56),
  care_padlock: alone(34, 40, lock),

  normal_event_thumb: sized(152, 122, (width, height) => eventFrame(width, height, { ...tones.stone, edge: palette.stoneDark })),
  golden_event_thumb: sized(160, 130, (width, height) => eventFrame(width, height, tones.gold, true)),
  event_locked: alone(44, 54, lock),
  start_event_panel: sized(176, 136, boards.bubbleToTheRight),
  btn_start_event: labelled(124, 44, { text: 'Start', tone: tones.leaf }),
};

/**
 * Builds a strip of 12 frames. The size is written once and goes both into the strip and to the
 * draw function, so the two cannot differ.
 */
const effect = (draw: (width: number, height: number, time: number) => string, width = 160, height = 140, hold = 3) => ({
  width,
  height,
  frames: 12,
  hold,
  draw: (time: number) => draw(width, height, time),
});

/** Dust and sparks fly from the bristles. */
const brushed = (width: number, height: number, time: number) =>
  [-44, -18, 10, 38]
    .map((x, at) => {
      // Clouds drift outwards, grow from 12 to 30 and rise, the later ones faster. At 160 by 140
      // the first moves from x = 53.6 to 27.2.
      const cloud = circle(width / 2 + x * (0.6 + time * 0.6), height * (0.64 - time * (0.1 + at * 0.05)), 12 + time * 18);
      return area(cloud, fading(palette.paperEdge, 0.1, 0.75 * fadeOut(time, 0.1)));
    })
    .join('') + flyingSparks(width / 2, height / 2, height * 0.41, 12, time, 5);

/** Hearts rise from under the hand. */
const petted = (width: number, height: number, time: number) =>
  [-46, -16, 18, 48]
    .map((x, at) => {
      // Each heart starts a little after the one before. The last waits until time 0.23 and,
      // thanks to the factor 1.3, is just done at time 1, while the first is done at 0.77. An age
      // of 0 draws nothing, so no heart shows before its turn.
      const age = Math.max(0, Math.min(1, time * 1.3 - at * 0.1));
      // Every second heart is 8 larger, and each leans away from the middle, by 0.3 degrees per
      // unit of distance.
      const place = { x: width / 2 + x, y: height * (0.66 - age * 0.48), size: 16 + (at % 2) * 8 + age * 6, rotation: x * 0.3 };
      return age ? `<g opacity="${fadeOut(age, 0.5)}">${heart(place)}</g>` : '';
    })
    .join('');

/** A need is met: light runs along its bar. */
const met = (width: number, height: number, time: number) =>
  `<g opacity="${fadeOut(time, 0.4)}">${glow(width / 2 - 42 + time * 84, height / 2, 26, 0.9)}</g>` +
  [-36, 0, 36].map((x, at) => flyingSparks(width / 2 + x, height / 2, 34, 7, time, at + 2)).join('');

/**
 * The bar's effect is flatter than the others and has a hold of 1 instead of 3.
 */
export const horseCareStrips: Strips = {
  drag_bursh_animation: effect(brushed),
  drag_hand_animation: effect(petted),
  progress_2_completed: effect(met, 160, 80, 1),
};
