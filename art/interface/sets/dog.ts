import { button } from '../buttons';
import * as goods from '../goods';
import { tones } from '../paint';
import { type Pictures, sized } from '../picture';

/** The dog's shop and mood. */
export const dog: Pictures = {
  petUpgrade_btn_locked: sized(288, 64, (width, height) => button({ width, height, text: 'Locked', icon: goods.lock, tone: tones.stone })),
};
