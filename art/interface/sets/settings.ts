import { panel } from '../panels';
import { type Pictures, sized } from '../picture';

/** The settings panel. */
export const settings: Pictures = {
  settings_panel_popup: sized(680, 470, (width, height) => panel({ width, height, title: height / 2 - 162, flowerSize: 124 })),
};
