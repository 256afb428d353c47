import { Rectangle } from 'pixi.js';
import type { Film } from '../engine/Film';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { GameState } from '../GameState';
import { assetSets } from '../loading/sets';
import { waitForAssets } from '../loading/waitForAssets';
import { selectFirstScene } from '../record';
import { addButton } from '../ui/addButton';
import { Color } from '../ui/enums';
import { filmFrame } from '../ui/filmFrame';
import { introSequence } from './introSequence';
import { playIntroClip } from './playIntroClip';

/** Milliseconds for which every clip is seen. */
const nextDelay = 1000;
/** From the lower edge of the screen up to the upper one of the words. */
const wordsHeight = 170;
/** The clip that tells of the shot; the tune changes with it. */
const darkClip = 3;

/** The first thing that a new player sees: Orvia tells how it all began. */
export class CutsceneVideo extends GameState {
  /** The clip that is shown, from 1. */
  private ndx = 1;
  /** The title picture, then the running clip. */
  private shown!: Picture | Film;
  private subtitle!: Label;
  private btn_next!: Picture;

  override preload(): void {
    const { config, loopSoundManager } = this.game;
    loopSoundManager.stopLoopMusic();
    this.game.leave_game = false;
    this.ndx = 1;
    config.global.ch1_lvl1_data = {
      intro_counter: 0,
      conversation_counter: 0,
      entered: false,
      objects_found: [],
      hint_counter: 0,
      pet_upgrade_entered: false,
    };
  }

  override create(): void {
    const { game } = this;
    const { world, hud, game_width: width, game_height: height } = game;
    const title = new Picture('cutscene_intro_thumb', { x: width / 2, y: height / 2, anchor: 0.5, parent: world });
    // It fills any screen, like the picture before it.
    title.scale.set(Math.max(width / title.width, height / title.height));
    // Where it is too high, the grass gives way before the name does.
    title.y += (title.height - height) / 4;
    this.shown = title;
    const verb = game.shell.device.hasTouch ? 'Tap' : 'Click';
    const look = { size: 60, outline: { color: Color.ORVIA_BLACK, width: 8 }, anchor: 0.5 };
    const hint = new Label('', { ...look, x: width / 2, y: height / 2 + 189, parent: hud });
    this.whenClipIsHere(() => {
      // Without the button nobody could leave a clip.
      if (!this.hasFilm() || !game.cache.has('cutscene_btn_next')) {
        this.playSceneAfterIntro();
        return;
      }
      hint.text = `${verb} to play`;
      const press = pressable(title);
      press.onTap.addOnce(() => {
        press.enabled = false;
        hint.destroy();
        this.startIntro();
      });
    });
  }

  /** Goes on when the clip to show has come, or won't come. */
  private whenClipIsHere(onEnd: () => void): void {
    const clip = assetSets.intro().filter(({ key }) => key === `intro_${this.ndx}`);
    if (this.isOnItsWay(this.ndx)) this.game.clock.after(100, () => this.whenClipIsHere(onEnd));
    else waitForAssets(this.game, clip, onEnd);
  }

  /** It takes a moment, of which there is nothing to say unless the connection is lost. */
  private isOnItsWay(clip: number): boolean {
    const { load, packages } = this.game;
    return load.isComing(`intro_${clip}`) && !packages?.isCutOff;
  }

  private startIntro(): void {
    const { game } = this;
    const { hud, game_width: width, game_height: height } = game;
    const middle = { x: width / 2, anchor: 0.5, parent: hud };
    new Picture('cutscene_popup', { ...middle, y: height - 102 });
    this.subtitle = new Label('', { ...middle, y: height - 107, size: 34, fill: Color.ORVIA_BLACK, wrap: 860 });
    const corner = { x: width, y: height, anchor: 1, visible: false, parent: hud };
    this.btn_next = addButton(game, 'cutscene_btn_next', { ...corner, onTap: () => this.playNext() });
    // The words beside it go on, too.
    pressable(this.btn_next).area = new Rectangle(-width, -wordsHeight, width, wordsHeight);
    game.loopSoundManager.playLoopMusic('intro_music_1');
    this.playClip();
  }

  private playNext(): void {
    this.btn_next.visible = false;
    this.ndx += 1;
    this.whenClipIsHere(() => this.goOn());
  }

  private goOn(): void {
    if (this.ndx > introSequence.length || !this.hasFilm()) {
      this.finishCutscene();
      return;
    }
    if (this.ndx === darkClip) {
      this.game.loopSoundManager.playLoopMusic('intro_music_2');
      this.addTransition();
    }
    this.playClip();
  }

  private playClip(): void {
    const { game, shown: last, subtitle } = this;
    const onEnd = () => this.finishCutscene();
    const screen = { width: game.game_width, height: game.game_height };
    this.shown = playIntroClip(game, this.ndx, { ...filmFrame(game), screen, parent: game.world, subtitle, last, onEnd });
    this.offerNext();
  }

  /** A clip is left after a moment at the earliest, and not before the next one has come. */
  private offerNext(): void {
    this.game.clock.after(nextDelay, () => {
      if (this.isOnItsWay(this.ndx + 1)) this.offerNext();
      else this.btn_next.visible = true;
    });
  }

  private addTransition(): void {
    const { hud, game_width: width, game_height: height } = this.game;
    const place = { x: width / 2, y: height / 2, width: width + 5, height: height + 5, anchor: 0.5, parent: hud };
    const passage = new Picture('cutscene_transition', place);
    passage.play('cutscene_transition', { rate: 20, onEnd: () => passage.destroy() });
  }

  private hasFilm(): boolean {
    const key = `intro_${this.ndx}`;
    const isLoaded = this.game.cache.films.has(key);
    if (!isLoaded) this.game.logError(`Video with key: ${key} is not found in the cache.`);
    return isLoaded;
  }

  private finishCutscene(): void {
    this.shown.destroy();
    this.playSceneAfterIntro();
  }

  private playSceneAfterIntro(): void {
    const { config, loopSoundManager } = this.game;
    config.intro_played = true;
    selectFirstScene(config);
    config.global.selected_task = 'Yard';
    loopSoundManager.stopLoopMusic();
    this.getComponent('transition')?.fadeIn('chapter1_level1');
  }
}
