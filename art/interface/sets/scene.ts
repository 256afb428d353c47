import { wordBar } from '../boards';
import { type Pictures, sized } from '../picture';

/** The interface of a hidden-object scene. */
export const scene: Pictures = {
  gui_bottom_bg: sized(1400, 60, wordBar),
};
