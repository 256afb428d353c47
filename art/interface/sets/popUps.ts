import { panel } from '../panels';
import { type Pictures, sized } from '../picture';
import { ribbonBand, ribbonSeams, ribbonTail } from '../ribbons';

/** Grey for the parts that the game colours by itself. */
const grey = { light: '#ffffff', base: '#ececec', dark: '#b9b9b9', edge: '#6a6a6a' };

/** Panels for every occasion, and the parts from which the game builds others by itself. */
export const popUps: Pictures = {
  simple_popup: sized(520, 350, (width, height) => panel({ width, height, title: height / 2 - 116 })),
  simple_popup_btn: sized(520, 410, (width, height) => panel({ width, height, title: height / 2 - 140 })),
  generic_headline_background: sized(560, 92, (width, height) =>
    ribbonBand({ x: width / 2, y: height / 2 + 5, width: width - 6, height: height - 22, tone: grey }),
  ),
  generic_headline_background_stripe: sized(560, 92, (width, height) =>
    ribbonSeams({ x: width / 2, y: height / 2 + 5, width: width - 6, height: height - 22 }, '#ffffff'),
  ),
  generic_headline_tail: sized(70, 78, (width, height) => ribbonTail(width * 0.74, height - 12, width * 0.7, height - 18, -1, grey)),
};
