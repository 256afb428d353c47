/*
 * Two tables hold drawings under fixed names: story has the still pictures, storyStrips the
 * animations. A still pairs a size with a draw function, while a strip is drawn from the time
 * alone. The tutorial bubbles share one function and differ in size, emblem, share and tone.
 * Entries spread in from howTo take their names from its keys, so a new key there adds a
 * walkthrough_ picture of 380 by 210 here. In an object literal the later of two equal names wins,
 * so the walkthrough_ entries written below that spread would replace one of the same name from
 * howTo.
 */
import { orvia } from '../../people/cast/orvia';
import { horses } from '../../people/horse';
import { speechBox, tipBubble, tutorialBubble } from '../bubbles';
import { closeButton } from '../buttons';
import { glowingFrame, mouse, spreadingFingers, swingingArrow } from '../effects/tutorial';
import { rose } from '../flowers';
import { howTo, stripedFrame } from '../funHouse/howTo';
import * as goods from '../icons/goods';
import { hand } from '../icons/hand';
import { horseHead } from '../icons/horseCare';
import { portrait } from '../icons/portraits';
import { lifted, tones } from '../paint';
import { object, type Pictures, sized } from '../picture';
import type { Strips } from '../strips';

/** Everything that is said: conversations, tutorial steps, tips. */
export const story: Pictures = {
  conversation_message_left: sized(1000, 204, (width, height) => speechBox(width, height, 'left')),
  conversation_message_right: sized(1000, 204, (width, height) => speechBox(width, height, 'right')),
  walkthrough_text_bg_scene: sized(470, 150, (width, height) => tutorialBubble({ width, height, emblem: goods.clue })),
  walkthrough_text_bg_map: sized(430, 150, (width, height) =>
    tutorialBubble({ width, height, emblem: portrait(orvia.person), share: 1, tone: tones.leaf }),
  ),
  walkthrough_text_bg_ranch: sized(430, 150, (width, height) =>
    tutorialBubble({ width, height, emblem: horseHead(horses[1]!), tone: tones.clay }),
  ),
  walkthrough_text_bg_funHouse: sized(430, 150, (width, height) =>
    tutorialBubble({ width, height, emblem: object('circus-tent'), tone: tones.ruby }),
  ),
  walkthrough_text_bg_conv: sized(430, 150, (width, height) =>
    tutorialBubble({ width, height, emblem: ({ x, y, size }) => rose(x, y, size / 2), tone: tones.rosy }),
  ),
  walkthrough_text_bg_noAvatar: sized(330, 120, (width, height) => tutorialBubble({ width, height })),
  gui_top_guide_panel: sized(226, 190, tipBubble),

  ...Object.fromEntries(Object.entries(howTo).map(([game, draw]) => [`walkthrough_${game}`, sized(380, 210, draw)])),
  // Its words and picture stand a little to the left of the middle.
  walkthrough_funHouse_games_popUp: sized(540, 420, (width, height) => stripedFrame(width - 24, height)),
  walkthrough_funHouse_first_spin: sized(480, 200, (width, height) => stripedFrame(width, height, true)),

  walkthrough_hand: sized(90, 110, (width) => lifted(hand({ x: width / 2 - 4, y: 52, size: 92 }), 3)),
  walkthrough_mouse_scroll: sized(70, 104, mouse),
  walkthrough_btn_cancel: sized(44, 44, closeButton),
  stamp_place_1: sized(146, 182, glowingFrame),
};

/**
 * Draw receives only the time, so each size stands twice, once for the frame and once in the call,
 * and both have to change together. As loops these strips divide by their number of frames: the 15
 * of arrow_animation run from 0 to 14/15, the 14 of zoom_walk from 0 to 13/14. The moment 1 is
 * left to the first frame of the next round.
 */
export const storyStrips: Strips = {
  arrow_animation: { width: 110, height: 80, frames: 15, loop: true, draw: (time) => swingingArrow(110, 80, time) },
  zoom_walk: { width: 210, height: 200, frames: 14, loop: true, draw: (time) => spreadingFingers(210, 200, time) },
};
