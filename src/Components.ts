import type { HoldsEnergyBar } from './startup/LoopSoundManager';
import type { TransitionSlide } from './ui/TransitionSlide';

/** The components that a screen can have, by the key under which others ask for them. */
export interface Components {
  transition: TransitionSlide;
  gui_top: HoldsEnergyBar;
  popup_end_level: HoldsEnergyBar;
}
