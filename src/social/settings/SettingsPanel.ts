/*
 * Builds the settings anew at each startComponent and takes them down in onCancel. The first
 * pauses the scene and the second resumes it, so the two belong in pairs. What is offered depends
 * on the current screen, the record and what the shell can do. The same answers pick the row
 * heights, which have to be settled before switches and data are placed. Changes to music and
 * sounds go into the record and are saved at once. Leaving for the map closes the panel too, while
 * a running logout keeps it open.
 */
import { Graphics } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { canShowMoreGames, openMakersGames } from '../../moreGames';
import { row } from '../../record';
import { settings } from '../../settings';
import { addButton, makeButton } from '../../ui/addButton';
import { addScenery } from '../../ui/addScenery';
import { Color } from '../../ui/enums';
import { pauseSearch, resumeSearch } from '../../ui/pauseSearch';
import { ask } from '../../ui/popUps/ask';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { AccountArea } from './AccountArea';
import { deleteAll } from './deleteAll';
import { PopUpDeleteAccount } from './PopUpDeleteAccount';
import { Switch } from './Switch';

/** Heights of the buttons, and of what tells about the player's data. The third row has the way out or the account. */
const rows = { first: -59, second: 42, third: 143, data: 108 };
/** Where one of the lower rows would be empty, all keeps together. */
const fewRows = { first: -32, second: 64, third: 64, data: 46 };

/** Sound, screen, help, account and data. Over a scene it is the pause panel, and the scene waits. */
export class SettingsPanel {
  /**
   * Has to be set from outside before startComponent, since the constructor takes no game.
   */
  game!: Game;
  private popup_group!: PopUpLayer;
  private panel!: Picture;
  private account?: AccountArea;
  private rows = rows;

  startComponent(): void {
    const { game } = this;
    const { config, game_width, game_height, screens, shell, sounds } = game;
    // Decides the title and the way out. Account and Apple sign-in are left out under this key.
    const isInScene = screens.key === 'chapter1_level1';
    sounds.play('show_popup_audio');
    this.pauseScene(true);

    this.popup_group = new PopUpLayer(game);
    addScenery(game, 'message_box_bg', this.popup_group);
    const place = { x: game_width / 2, y: game_height / 2, anchor: 0.5, parent: this.popup_group };
    const parent = new Picture('settings_panel_popup', place);
    this.panel = parent;
    new Label(isInScene ? 'Pause' : 'Settings', { y: -162, size: 38, fill: Color.ORVIA_BROWN, anchor: 0.5, parent });
    new Label(`v${shell.device.appVersion.name}`, { x: 271, y: -159, size: 18, fill: Color.ORVIA_BROWN, anchor: { x: 1, y: 0.5 }, parent });
    // The way back to the map is for a player who has been there and has progress in the first
    // level of the first chapter.
    const hasWayOut = isInScene && config.entered_map_once && row(row(config.global.chapters, 1).levels, 1).progress > 0;
    const hasAccount = screens.key === 'map_build' && config.global.sync && shell.device.kind !== 'desktop' && Boolean(shell.social);
    // Full means that the left side has a button in the second row and another in the third. The
    // test for the second follows the choice made in addSwitches, full screen before Apple
    // sign-in, and has to change with it.
    const isFull = Boolean(shell.fullScreen ?? this.appleSignIn) && (hasWayOut || hasAccount);
    // In fewRows the second and third rows share the height 64, which works because one of them is
    // empty on the left. More Games stands on the right at the second height, where the data link
    // at 46 would run into it, so it calls for the wide layout too.
    this.rows = isFull || canShowMoreGames(game) ? rows : fewRows;
    // One place for two: the way out needs a scene and the account needs the map, so they don't
    // meet.
    const lowerLeft = { x: -148, y: this.rows.third, parent };
    this.addSwitches();
    const openHelp = () => void shell.openPage(`${settings.help_url}/help-center/`);
    addButton(game, 'settings_panel_btn_help', { x: -149, y: this.rows.first, parent, onPress: openHelp });
    if (hasWayOut) addButton(game, 'settings_panel_btn_back_to_map', { ...lowerLeft, onPress: () => this.onBackToMap() });
    // Set to undefined where there is none, so that onCancel doesn't ask an account area from an
    // earlier opening.
    this.account = hasAccount ? new AccountArea(game, lowerLeft) : undefined;
    this.addData();
    addButton(game, 'btn_cancel2', { x: 310, y: -202, parent, onPress: () => this.onCancel() });
  }

  onCancel(): void {
    // The outcome of a logout is still to be shown here. Until then the panel stays, and what it
    // paused stays paused.
    if (this.account?.isBusy) return;
    this.popup_group.destroy();
    this.pauseScene(false);
  }

  /** Only for who plays already, and not during a scene. */
  private get appleSignIn() {
    const { config, screens, shell } = this.game;
    return config.entered_map_once && screens.key !== 'chapter1_level1' ? shell.appleSignIn : undefined;
  }

  private addSwitches(): void {
    const { game, panel: parent } = this;
    const { config, saveGameManager, shell } = game;
    const { global } = config;
    const isMusicOn = () => !global.music_is_muted;
    const isSoundOn = () => !global.is_muted;
    // The flag turns first and the click is played here afterwards, which is why the switch below
    // gets null as its sound.
    const turnSounds = () => {
      global.is_muted = !global.is_muted;
      game.sounds.play('button_clicked_audio');
      saveGameManager.saveGame();
    };
    const { first, second } = this.rows;
    new Switch(game, { x: 87, y: first, width: 110, text: 'Music', isOn: isMusicOn, parent, onPress: () => this.turnMusic() });
    new Switch(game, { x: 207, y: first, width: 110, text: 'Sounds', isOn: isSoundOn, parent, sound: null, onPress: turnSounds });

    const middleLeft = { x: -148, y: second, parent };
    const { appleSignIn } = this;
    const { fullScreen } = shell;
    if (fullScreen) {
      const turn = () => {
        // Entering leaves the panel open. Leaving full screen closes it through onCancel, which
        // also resumes the scene.
        if (!fullScreen.isOn) {
          void fullScreen.enter();
          return;
        }
        void fullScreen.leave();
        this.onCancel();
      };
      const isOn = () => fullScreen.isOn;
      const button = new Switch(game, { ...middleLeft, width: 244, text: 'Fullscreen', isOn, onPress: turn });
      // Full screen can change without this button, by a key of the browser for instance, so the
      // switch follows the event as well. The listener is tied to the button and goes with it.
      fullScreen.changed.addUntilGone(() => button.update(), button);
    } else if (appleSignIn) {
      // A sign-in that is refused or broken off ends quietly here, where it would otherwise be an
      // unhandled rejection.
      const signIn = () => void appleSignIn.signIn().catch(() => undefined);
      addButton(game, 'sign_in_apple_settings', { ...middleLeft, onPress: signIn });
    }
    if (canShowMoreGames(game))
      new Switch(game, { x: 147, y: second, width: 230, text: 'More Games', parent, onPress: () => openMakersGames(shell) });
  }

  private turnMusic(): void {
    const { config, loopSoundManager, saveGameManager } = this.game;
    const { global } = config;
    global.music_is_muted = !global.music_is_muted;
    loopSoundManager.setMusicVolume(global.music_is_muted ? 'muted' : 'normal');
    // Turning music on asks for the current song again, after the volume is back to normal.
    if (!global.music_is_muted) loopSoundManager.playLoopMusic(loopSoundManager.currentSong);
    saveGameManager.saveGame();
  }

  /** What is kept about the player: how to have it deleted, what the makers do with it, and by which id they know it. */
  private addData(): void {
    const { game, panel: parent } = this;
    const { config, shell } = game;
    const y = this.rows.data;
    // Text, line and icon share one group, so that they answer a press as one button.
    const link = new Group({ x: 147, y, parent });
    const fill = '#9c1b24';
    const text = new Label('Delete Data', { size: 24, fill, anchor: 0.5, parent: link });
    // The line takes its length from the text: at a width of 120 it runs from -60 to 60, and the
    // middle of the icon stands at -78.
    link.addChild(new Graphics().rect(-text.width / 2, 13, text.width, 1.5).fill(fill));
    new Picture('settings_panel_junk_icon', { x: -text.width / 2 - 18, anchor: 0.5, parent: link });
    makeButton(game, link, { onPress: () => void new PopUpDeleteAccount(game, () => deleteAll(game)) });

    const openPolicy = () => void shell.openPage(settings.privacy_url);
    const shield = addButton(game, 'privacy-button', { x: 72, y: y + 50, scale: 0.9, parent, onPress: openPolicy });
    const words = { x: shield.x + 32, y: y + 50, size: 22, fill: Color.ORVIA_BROWN, anchor: { x: 0, y: 0.5 }, parent };
    // The words open the same page as the shield, which gives a larger place to press.
    makeButton(game, new Label('Privacy Policy', words), { onPress: openPolicy });

    // Without an id there is nothing to show or copy. Anything added below this line would be left
    // out as well.
    if (!config.salt_id) return;
    new Label(`Your id: ${config.salt_id}`, { y: 250, size: 22, fill: Color.ORVIA_CREAM, anchor: 0.5, parent });
    // Uses the button declared further down. That works because it runs on a press, when the
    // button exists.
    const copy = async () => {
      pressable(button).enabled = false;
      // A refused copy becomes false instead of an error, so the steps below run either way.
      const isCopied = await shell.copyToClipboard(config.salt_id).then(
        () => true,
        () => false,
      );
      // The panel may have been closed while the clipboard was answering.
      if (button.destroyed) return;
      // After a success the button stays off and shows its clicked look. After a failure it can be
      // pressed again.
      pressable(button).enabled = !isCopied;
      if (isCopied) button.show('settings_panel_btn_copy_clicked');
    };
    const button = addButton(game, 'settings_panel_btn_copy', { y: 287, scale: 0.9, parent, onPress: () => void copy() });
  }

  private onBackToMap(): void {
    const { game } = this;
    const question = 'Are you sure you want to leave?\nThe progress on this scene and on any active tasks will be lost.';
    ask(game, question, () => {
      // The fade is asked for while the panel still stands. There is no account area in a scene,
      // so onCancel isn't held back and closes the panel.
      game.screen?.getComponent('transition')?.fadeIn('map_build');
      this.onCancel();
    });
  }

  /** Clock, combo and dog wait with the player. Other screens have none of them. */
  private pauseScene(pause: boolean): void {
    const { game } = this;
    // The screen, the component or the dog may be missing. Then the dog's calls are skipped, while
    // the search is paused and resumed all the same.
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
