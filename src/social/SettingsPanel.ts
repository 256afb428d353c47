import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { pressable } from '../engine/Pressable';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import { addButton } from '../ui/addButton';
import { Color } from '../ui/enums';
import { GenericButton } from '../ui/generic/GenericButton';
import { setInPopup, setMapDraggable } from '../ui/popUpMode';

const priority = 120;
const lit = { body: Color.ORVIA_BUTTON_GREEN, glow: Color.ORVIA_BUTTON_YELLOW };
const unlit = { body: 0xc9c9c9, glow: 0x9a9a9a };

/** Switches music and sounds on and off. Over a scene it is the pause panel, and the scene waits. */
export class SettingsPanel {
  game!: Game;
  private popup_group!: Group;

  startComponent(): void {
    const { game } = this;
    const { game_width, hud, sounds } = game;
    sounds.play('show_popup_audio');
    setInPopup(game, true);
    setMapDraggable(game, false);
    this.pauseScene(true);

    const parent = new Group({ parent: hud });
    this.popup_group = parent;
    const middle = { ...centred(game, 512, 288), anchor: 0.5, parent };
    const veil = new Picture('message_box_bg', middle);
    veil.width = Math.max(veil.width, game_width);
    pressable(veil, { priority });
    new Picture('settings_panel_popup', middle);
    const title = this.isInScene ? 'Pause' : 'Settings';
    new Label(title, { ...middle, ...centred(game, 512, 126), size: 38, fill: Color.ORVIA_BROWN });
    this.addSwitch(
      'Music',
      -90,
      () => !game.config.global.music_is_muted,
      () => this.onMusic(),
    );
    this.addSwitch(
      'Sounds',
      90,
      () => !game.config.global.is_muted,
      () => this.onSounds(),
    );
    addButton(game, 'btn_cancel2', { ...centred(game, 822, 86), priority, parent, onPress: () => this.onCancel() });
  }

  onCancel(): void {
    this.popup_group.destroy();
    setInPopup(this.game, false);
    setMapDraggable(this.game, true);
    this.pauseScene(false);
  }

  private get isInScene(): boolean {
    return this.game.screens.key === 'chapter1_level1';
  }

  /** A button that is green while something is on. */
  private addSwitch(text: string, x: number, isOn: () => boolean, toggle: () => void): void {
    const { game, popup_group: parent } = this;
    const place = { ...centred(game, 512 + x, 298), priority: priority + 1, parent };
    const show = () => {
      const { body, glow } = isOn() ? lit : unlit;
      button.btn_background.tint = body;
      button.btn_central_glow.tint = glow;
    };
    const onTap = () => {
      toggle();
      show();
      game.sounds.play('button_clicked_audio');
      game.saveGameManager.saveGame();
    };
    const button = new GenericButton(game, { ...place, text, width: 150, height: 54, sound: null, onTap });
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
