import { speechBox, tipBubble, tutorialBubble } from '../bubbles';
import { rose } from '../flowers';
import * as goods from '../goods';
import { tones } from '../paint';
import { object, type Pictures, sized } from '../picture';
import * as things from '../things';

/** Everything that is said: conversations, tutorial steps, tips. */
export const story: Pictures = {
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
};
