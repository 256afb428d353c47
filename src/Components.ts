import type { EnergyBar } from './economy/EnergyBar';
import type { ComboBar } from './scene/bars/ComboBar';
import type { TimerDisplay } from './scene/bars/TimerDisplay';
import type { HogSets, SceneBar } from './scene/HogSets';
import type { PopUpEndOfSceneMobilna } from './scene/PopUpEndOfSceneMobilna';
import type { InSequence, Sequencer } from './scene/Sequencer';
import type { TransitionSlide } from './ui/TransitionSlide';
import type { WalkthroughStep } from './ui/walkthrough/WalkthroughStep';

/** Each area has a top bar of its own; this much they all offer. */
interface TopBar extends SceneBar {
  energy_bar?: EnergyBar;
  /** Shows another picture on the profile button. */
  updateAvatar?(picture: string): void;
}

/** The components that a screen can have, by the key under which others ask for them. */
export interface Components {
  transition: TransitionSlide;
  walkthrough: WalkthroughStep;
  gui_top: TopBar;
  hog_sets: HogSets;
  popup_end_level: PopUpEndOfSceneMobilna;
  sequencer: Sequencer;
  timer_display: TimerDisplay;
  combo_bar: ComboBar;
  /** The pause panel. */
  settings_panel: InSequence;
  /** The dog's shop. */
  pet_upgrade: { startComponent(fromScene: boolean): void; onCancel(): void };
}
