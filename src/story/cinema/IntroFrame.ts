import type { Container } from 'pixi.js';
import { Group, type Placement } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { Color } from '../../ui/enums';
import { introSequence } from '../introSequence';
import { playIntroClip } from '../playIntroClip';
import { FilmFrame, frameSize } from './FilmFrame';

/** Milliseconds between two taps that count. */
const gate = 1000;
/** How long each clip runs before the player is told how to go on. */
const patience = [1000, 1500, 4000, 3000, 4000];
/** With these clips the tune changes. */
const music: Readonly<Record<number, string>> = { 1: 'intro_music_1', 3: 'intro_music_2' };
const darkClip = 3;

/** How it all began, clip by clip. */
export class IntroFrame extends FilmFrame {
  /** The clip that is shown, from 1; 0 before the first and after the last. */
  private clip = 0;
  private opensAt = 0;
  /** What fills the frame: the title, a clip or the end. */
  private shown: Container;
  private readonly speech: Group;
  private readonly subtitle: Label;

  constructor(game: Game, placement: Placement) {
    super(game, placement);
    this.shown = new Group({ parent: this });
    new Picture('cutscene_intro_thumb', { ...frameSize, anchor: 0.5, parent: this.shown });
    this.write(`${this.verb === 'tap' ? 'Tap' : 'Click'} to play`, { y: 189, size: 60 }, this.shown);
    this.speech = new Group({ y: frameSize.height / 2 - 90, visible: false, parent: this });
    new Picture('cutscene_popup', { anchor: 0.5, parent: this.speech });
    this.subtitle = new Label('', { size: 34, fill: Color.ORVIA_BLACK, wrap: 860, anchor: 0.5, parent: this.speech });
  }

  tap(): void {
    const { clock } = this.game;
    if (clock.time < this.opensAt) return;
    this.opensAt = clock.time + gate;
    this.hideHint();
    if (this.clip < introSequence.length) this.play(this.clip + 1);
    else this.end();
  }

  override leave(): void {
    if (this.clip > 0) this.end();
  }

  private play(clip: number): void {
    const { game, shown: last, speech, subtitle } = this;
    const film = `intro_${introSequence[clip - 1].video}`;
    this.clip = clip;
    if (!game.cache.films.has(film)) game.logError(`Video with key: ${film} is not found in the cache.`);
    this.shown = playIntroClip(game, clip, { ...frameSize, subtitle, last, onEnd: () => this.end() });
    this.addChildAt(this.shown, this.getChildIndex(speech));
    if (music[clip]) game.loopSoundManager.playLoopMusic(music[clip]);
    if (clip === darkClip) this.addPassage();
    speech.visible = true;
    if (patience[clip - 1]) this.offerHint(patience[clip - 1]);
  }

  private addPassage(): void {
    const passage = this.cover('cutscene_transition');
    passage.play('cutscene_transition', { rate: 20, onEnd: () => passage.destroy() });
  }

  private end(): void {
    this.clip = 0;
    this.speech.visible = false;
    this.shown.destroy();
    this.shown = this.showEnd('Pull the reel to the left to watch first level frame');
    this.game.loopSoundManager.playLoopMusic('music_reel');
  }
}
