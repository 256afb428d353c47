import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import { addButton } from '../ui/addButton';
import { Color } from '../ui/enums';
import { setInPopup, setMapDraggable } from '../ui/popUpMode';
import { springOpen } from '../ui/springOpen';
import { catchPresses } from '../ui/tapAnywhere';

const priority = 120;

/** Switches music and sounds on and off. Over a scene it is the pause panel, and the scene waits. */
export class SettingsPanel {
  game!: Game;
  private popup_group!: Group;

  startComponent(): void {
    const { game } = this;
    const { config, hud, screens, sounds } = game;
    const { global } = config;
    sounds.play('show_popup_audio');
    setInPopup(game, true);
    setMapDraggable(game, false);
    this.pauseScene(true);

    const parent = new Group({ parent: hud });
    this.popup_group = parent;
    catchPresses(game, new Picture('pop_up_notification_popup', { ...centred(game, 512, 288), anchor: 0.5, parent }), priority);
    const title = screens.key === 'chapter1_level1' ? 'Pause' : 'Settings';
    new Label(title, { ...centred(game, 512, 232), size: 38, fill: Color.ORVIA_BROWN, anchor: 0.5, parent });
    const music = () => !global.music_is_muted;
    const effects = () => !global.is_muted;
    this.addSwitch('Music', 415, music, () => this.onMusic());
    this.addSwitch('Sounds', 609, effects, () => this.onSounds());
    addButton(game, 'btn_cancel2', { ...centred(game, 736, 182), priority, parent, onPress: () => this.onCancel() });
    springOpen(game, parent);
  }

  onCancel(): void {
    this.popup_group.destroy();
    setInPopup(this.game, false);
    setMapDraggable(this.game, true);
    this.pauseScene(false);
  }

  /** A button that tells whether something is on, and changes it. */
  private addSwitch(name: string, x: number, isOn: () => boolean, toggle: () => void): void {
    const { game, popup_group: parent } = this;
    const onTap = () => {
      toggle();
      show();
      game.sounds.play('button_clicked_audio');
      game.saveGameManager.saveGame();
    };
    const place = { ...centred(game, x, 312), priority: priority + 1, parent };
    const button = addButton(game, 'settings_panel_btn_on', { ...place, sound: null, onTap });
    const text = new Label('', { y: -1, size: 26, outline: { color: Color.ORVIA_BROWN, width: 3 }, anchor: 0.5, parent: button });
    const show = () => {
      const state = isOn() ? 'on' : 'off';
      button.show(`settings_panel_btn_${state}`);
      text.text = `${name} ${state}`;
    };
    show();
  }

  private onMusic(): void {
    const { config, loopSoundManager } = this.game;
    const { global } = config;
    global.music_is_muted = !global.music_is_muted;
    loopSoundManager.setMusicVolume(global.music_is_muted ? 'muted' : 'normal');
    if (!global.music_is_muted) loopSoundManager.playLoopMusic(loopSoundManager.currentSong);
  }

  private onSounds(): void {
    const { global } = this.game.config;
    global.is_muted = !global.is_muted;
  }

  private pauseScene(pause: boolean): void {
    const { screen } = this.game;
    const scene = screen?.getComponent('hog_sets');
    const combo = screen?.getComponent('combo_bar');
    if (pause) {
      combo?.comboPause();
      scene?.timerPause();
      scene?.dogHint.hintPause();
    } else {
      combo?.comboResume();
      scene?.timerResume();
      scene?.dogHint.hintResume();
    }
  }
}
