/*
 * Collects the artwork of the settings panel: its background, its labelled buttons, a small bin
 * and a round privacy button. Buttons are described by size, text, icon and tone and left to
 * shared helpers, while the bin is drawn here. The two copy pictures share one size, so one can
 * replace the other without a shift.
 */
import { area } from '../../kit/paint';
import { dogHead } from '../icons/dogHead';
import { icon } from '../icons/icon';
import * as signs from '../icons/signs';
import { solid, tones } from '../paint';
import { panel } from '../panels';
import { alone, labelled, type Pictures, roundOf, sized } from '../picture';
import { box } from '../shapes';

/**
 * The bin is built around x = 50. The lid's lower edge at y = 30 meets the top of the tapering
 * body, and the handle ends at 16 where the lid begins. The two dark slots at 34..41 and 59..66
 * come last, since the body would cover them.
 */
const bin = icon(
  () =>
    solid('M18,30H82L76,98H24Z', tones.ruby, { edge: 4, depth: 5 }) +
    solid(box(10, 16, 80, 14, 4), tones.ruby, { edge: 4, depth: 4 }) +
    solid(box(38, 4, 24, 12, 4), tones.ruby, { edge: 4, depth: 3 }) +
    area(box(34, 42, 7, 44, 3) + box(59, 42, 7, 44, 3), tones.ruby.edge),
);

/** The settings panel. */
export const settings: Pictures = {
  // Some rows are empty on some devices: the dog's faint head fills the room between the others.
  settings_panel_popup: sized(680, 470, (width, height) =>
    panel({
      width,
      height,
      title: height / 2 - 162,
      flowerSize: 124,
      content: `<g opacity="0.16">${dogHead()({ x: width / 2, y: height / 2 + 32, size: 230 })}</g>`,
    }),
  ),
  settings_panel_btn_help: labelled(240, 50, { text: 'Help', icon: signs.question }),
  settings_panel_btn_back_to_map: labelled(240, 54, { text: 'Back to valley', icon: signs.house }),
  settings_panel_btn_connect: labelled(240, 54, { text: 'Connect', icon: signs.people, tone: tones.blue }),
  settings_panel_btn_logout: labelled(240, 54, { text: 'Log out', tone: tones.blue }),
  settings_panel_btn_copy: labelled(124, 46, { text: 'Copy' }),
  settings_panel_btn_copy_clicked: labelled(124, 46, { text: 'Copied', tone: tones.stone }),
  settings_panel_junk_icon: alone(24, 28, bin),
  'privacy-button': roundOf(54, 54, signs.shield),
};
