import type { EnergyBar } from '../economy/EnergyBar';
import type { Room } from '../Room';
import type { BarButton } from '../ui/topBar/BarButton';
import { ComboBar } from './bars/ComboBar';
import { GuiTopHogMobilna } from './bars/GuiTopHogMobilna';
import { TimerDisplay } from './bars/TimerDisplay';
import { HogSets, type SceneBar } from './HogSets';
import { LevelState } from './LevelState';
import { PopUpEndOfSceneMobilna } from './PopUpEndOfSceneMobilna';
import { SceneFields } from './SceneFields';
import { ScoreManager } from './ScoreManager';
import { Sequencer } from './Sequencer';

export const room: Room = {
  screens: {
    chapter1_level1: (shared) =>
      new LevelState({ nextState: 'level_select' })
        .addComponent('hog_sets', new HogSets())
        .addComponent('gui_top', new GuiTopHogMobilna())
        .addComponent('timer_display', new TimerDisplay(88, 30))
        .addComponent('combo_bar', new ComboBar(512, 30))
        .addShared(shared, 'settings_panel')
        .addComponent('popup_end_level', new PopUpEndOfSceneMobilna())
        .addComponent('sequencer', new Sequencer('hog_sets', 'popup_end_level'))
        .addShared(shared, 'walkthrough', 'transition'),
  },
  fields(game) {
    const fields = new SceneFields();
    const scoreManager = new ScoreManager(game);
    // Ahead of all others, so that a find counts before the combo grows.
    fields.onItemFound.add(scoreManager.itemFound, scoreManager);
    fields.onClueFound.add(scoreManager.itemFound, scoreManager);
    return Object.assign(fields, { scoreManager });
  },
};

/** Each area has a top bar of its own; this much they all offer. */
interface TopBar extends SceneBar {
  energy_bar?: EnergyBar;
  /** Shows another picture on the profile button. */
  updateAvatar?(picture: string): void;
  /** Has marks show what is so now. */
  refresh?(): void;
  /** The button whose picture's name begins so. */
  button?(picture: string): BarButton | undefined;
}

declare module '../Game' {
  interface RoomFields extends SceneFields {
    scoreManager: ScoreManager;
  }
}

declare module '../Components' {
  interface Components {
    gui_top: TopBar;
    hog_sets: HogSets;
    popup_end_level: PopUpEndOfSceneMobilna;
    sequencer: Sequencer;
    timer_display: TimerDisplay;
    combo_bar: ComboBar;
  }
}
