/*
 * Builds the panel with its two switches and, in a scene that has progress, a button back to the
 * map. Opening pauses the search and the dog's hint, and closing resumes both. The switches change
 * flags in the global record, which also decide what they show, and each tap saves the game.
 */
import type { PointData } from 'pixi.js';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import { row } from '../record';
import { pauseSearch, resumeSearch } from '../scene/pauseSearch';
import { addButton } from '../ui/addButton';
import { Color } from '../ui/enums';
import { PopUpConfirm } from '../ui/popUps/PopUpConfirm';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { springOpen } from '../ui/popUps/springOpen';

/** The height of each row, with and without a way out below the others. */
const rows = { three: { title: 214, switches: 272 }, two: { title: 232, switches: 312 } };
/**
 * Used only together with the heights in `rows.three`.
 */
const wayOut = 333;

/** Switches music and sounds on and off. Over a scene it is the pause panel, and the scene waits. */
export class SettingsPanel {
  /**
   * Must be set before `startComponent`, which reads it at once.
   */
  game!: Game;
  private popup_group!: PopUpLayer;

  startComponent(): void {
    const { game } = this;
    const { config, screens, sounds } = game;
    const { global } = config;
    sounds.play('show_popup_audio');
    this.pauseScene(true);

    const parent = new PopUpLayer(game);
    this.popup_group = parent;
    new Picture('pop_up_notification_popup', { ...centred(game, 512, 288), anchor: 0.5, parent });
    const isInScene = screens.key === 'chapter1_level1';
    // Whether the player may leave depends on the first level of the first chapter: with a
    // progress of 0 the button is left out and the two-row heights apply.
    const canLeave = isInScene && row(row(global.chapters, 1).levels, 1).progress > 0;
    const { title, switches } = canLeave ? rows.three : rows.two;
    new Label(isInScene ? 'Pause' : 'Settings', { ...centred(game, 512, title), size: 38, fill: Color.ORVIA_BROWN, anchor: 0.5, parent });
    // Functions rather than values, so that a switch reads the flag afresh after each tap. The
    // flags say "muted", the switches say "on", hence the negation.
    const music = () => !global.music_is_muted;
    const effects = () => !global.is_muted;
    this.addSwitch('Music', { x: 415, y: switches }, music, () => this.onMusic());
    this.addSwitch('Sounds', { x: 609, y: switches }, effects, () => this.onSounds());
    if (canLeave) {
      const place = { ...centred(game, 512, wayOut), parent };
      addButton(game, 'settings_panel_btn_back_to_map', { ...place, onPress: () => this.onBackToMap() });
    }
    addButton(game, 'btn_cancel2', { ...centred(game, 736, 182), parent, onPress: () => this.onCancel() });
    springOpen(game, parent);
  }

  /**
   * Also the last step on the way back to the map, so the pause ends there too.
   */
  onCancel(): void {
    this.popup_group.destroy();
    this.pauseScene(false);
  }

  private onBackToMap(): void {
    const { game } = this;
    const question = new PopUpConfirm();
    // Nothing happens to the panel until the answer is yes; then the fade to the map starts before
    // the panel closes.
    question.answerYes.addOnce(() => {
      game.screen?.getComponent('transition')?.fadeIn('map_build');
      this.onCancel();
    });
    question.show('Are you sure you want to leave ?\nThe progress on this scene and on any active tasks will be lost.', game);
  }

  /** A button that tells whether something is on, and changes it. */
  private addSwitch(name: string, { x, y }: PointData, isOn: () => boolean, toggle: () => void): void {
    const { game, popup_group: parent } = this;
    const onTap = () => {
      // The flag must change first, since the label is drawn from it and the save should hold the
      // new state.
      toggle();
      show();
      game.sounds.play('button_clicked_audio');
      game.saveGameManager.saveGame();
    };
    const place = { ...centred(game, x, y), parent };
    // The button's own sound is turned off because `onTap` plays the click itself, after the
    // toggle.
    const button = addButton(game, 'settings_panel_btn_on', { ...place, sound: null, onTap });
    const text = new Label('', { y: -1, size: 26, outline: { color: Color.ORVIA_BROWN, width: 3 }, anchor: 0.5, parent: button });
    // `onTap` may use this function although it is declared later, as no tap can come before the
    // method has finished.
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
    // Unmuting sets the volume and also starts the current song again.
    if (!global.music_is_muted) loopSoundManager.playLoopMusic(loopSoundManager.currentSong);
  }

  private onSounds(): void {
    const { global } = this.game.config;
    global.is_muted = !global.is_muted;
  }

  private pauseScene(pause: boolean): void {
    const { game } = this;
    // Undefined on a screen without these sets; then only the calls for the search are made.
    const dogHint = game.screen?.getComponent('hog_sets')?.dogHint;
    if (pause) {
      pauseSearch(game);
      dogHint?.hintPause();
    } else {
      resumeSearch(game);
      dogHint?.hintResume();
    }
  }
}
