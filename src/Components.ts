import type { HoldsEnergyBar } from './startup/LoopSoundManager';
import type { TransitionSlide } from './ui/TransitionSlide';
import type { WalkthroughStep } from './ui/walkthrough/WalkthroughStep';

/** The components that a screen can have, by the key under which others ask for them. */
export interface Components {
  transition: TransitionSlide;
  walkthrough: WalkthroughStep;
  gui_top: HoldsEnergyBar;
  popup_end_level: HoldsEnergyBar;
}
