/*
 * Plays a written dialogue between a left and a right portrait on a layer over the running screen.
 * `show` reads the lines from the global record, makes the bars of the screen step aside and
 * builds the pictures and labels once. After that a press goes through `onContinue`, which moves
 * `conversation_step` on and lets `showLine` fill the same objects anew. `end` brings the bars
 * back, tells the listeners and drops them, so an instance serves for one conversation.
 */
import { Rectangle, Texture } from 'pixi.js';
import type { Running } from '../engine/Clock';
import { Group } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import type { ConversationLine, Conversations } from '../record';
import { Color } from '../ui/enums';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { prepareLine, stripOf } from './prepareLine';

type Side = ConversationLine['talk'];

const priority = 125;
/** How far from the middle of the screen somebody stands. */
const aside: Record<Side, number> = { left: -309, right: 309 };
const fadeIn = 300;

/** Two people talk over whatever screen runs; each tap brings the next line. Used once. */
export class PopUpConversationShow {
  /** Told once, when all is gone again. Listen before `show`. */
  readonly endConversation = new Signal<[PopUpConversationShow]>();
  conversation!: keyof Conversations;
  /** The line that is shown, from 1. */
  conversation_step = 1;

  /**
   * These stay undefined until `show` has run, so `onContinue` can't be called before it.
   */
  popup_group!: PopUpLayer;
  left_character_eyes!: Picture;
  right_character_eyes!: Picture;
  popup!: Picture;
  popup_text!: Label;
  character_left_name!: Label;
  character_right_name!: Label;
  btn_continue!: Group;

  private game!: Game;
  private lines: readonly ConversationLine[] = [];
  /**
   * The fade of the text that was started last, kept so that a quick tap can stop it.
   */
  private textFade?: Running;

  constructor(public shouldPlaySounds = true) {}

  show(conversation: keyof Conversations, game: Game): void {
    this.game = game;
    this.conversation = conversation;
    // The first entry of the record is left out, for lines count from 1: of [x, a, b] remain [a,
    // b], and step 1 shows a. A conversation that isn't in the record gives an empty list.
    this.lines = (game.global[conversation] ?? []).slice(1) as ConversationLine[];
    this.play('show_popup_audio');
    this.popup_group = new PopUpLayer(game);
    this.visibleGroups(true);
    this.build();
    // Without lines the end is told before `show` returns, and the signal is disposed by then;
    // whoever listens later hears nothing.
    if (this.lines.length) this.showLine();
    else this.end();
  }

  /** Brings the next line, or ends the conversation after the last. The box stays where its owner put it when asked to. */
  onContinue(keepBoxPosition: boolean): void {
    this.play('button_clicked_audio');
    if (this.conversation_step >= this.lines.length) {
      this.end();
      return;
    }
    this.conversation_step += 1;
    this.noteProgress();
    if (!keepBoxPosition) this.popup.x = this.game.game_width / 2;
    this.showLine();
    // Without the stop, two fades would work on the same alpha when the player taps faster than a
    // line appears.
    this.textFade?.stop();
    this.textFade = this.fade(this.popup_text);
  }

  private build(): void {
    const { game, popup_group: parent } = this;
    const { game_width: width, game_height: bottom } = game;
    const middle = width / 2;
    // Anchored at the middle of the lower edge, so a portrait stands on the bottom of the screen
    // whatever its height. It is empty until `showCharacter` gives it a strip.
    const stand = (side: Side) =>
      new Picture(Texture.EMPTY, { x: middle + aside[side], y: bottom, anchor: { x: 0.5, y: 1 }, scale: 1.1, parent });
    const write = (x: number, y: number, size: number, wrap: number, fill: string) =>
      new Label('', { x: middle + x, y: bottom + y, size, wrap, fill, anchor: 0.5, parent });

    new Picture('transp', { width, height: bottom, alpha: 0.8, parent }); // half of the room shines through
    new Picture('transp_bottom', { x: middle, y: bottom, anchor: { x: 0.5, y: 1 }, parent });
    this.left_character_eyes = stand('left');
    this.right_character_eyes = stand('right');
    this.popup = new Picture('conversation_message_left', { x: middle, y: bottom - 102, anchor: 0.5, parent });
    this.character_left_name = write(aside.left, -30, 28, 350, Color.ORVIA_CREAM);
    this.character_right_name = write(aside.right, -30, 28, 350, Color.ORVIA_CREAM);
    this.popup_text = write(0, -107, 34, 860, Color.ORVIA_BLACK);
    write(0, -13, 20, 330, Color.ORVIA_CREAM).text = 'Tap anywhere to continue';
    this.btn_continue = new Group({ parent });
    // The group draws nothing and so has no size of its own; the rectangle makes the whole screen
    // its press area. Taps from here leave the box where it is.
    pressable(this.btn_continue, { priority, area: new Rectangle(0, 0, width, bottom) }).onDown.add(() => this.onContinue(true));
  }

  private showLine(): void {
    const line = this.lines[this.conversation_step - 1];
    this.popup.show(`conversation_message_${line.talk}`);
    this.popup_text.text = line.message;
    this.showCharacter(this.left_character_eyes, line.character_left, line.character_left_animations);
    this.showCharacter(this.right_character_eyes, line.character_right, line.character_right_animations);
    this.showName(line);
    // As the step counts from 1, it is also the index of the following line: at step 1 this is
    // `lines[1]`, the second. It is prepared while the player still reads, and after the last line
    // there is none.
    const next = this.lines[this.conversation_step];
    if (next) prepareLine(this.game, next);
  }

  /** Who isn't named in a line stays as before. */
  private showCharacter(portrait: Picture, character: number, pose: number): void {
    if (!character) return;
    const strip = stripOf(character, pose);
    // A strip that isn't in the cache hides the portrait, so the pose of an earlier line doesn't
    // stay behind.
    portrait.visible = this.game.cache.has(strip);
    // Two who blink together look like dolls.
    const from = portrait === this.right_character_eyes ? 20 : 0;
    if (portrait.visible) portrait.play(strip, { rate: 12, loop: true, from });
  }

  private showName(line: ConversationLine): void {
    const { character_left_name: left, character_right_name: right } = this;
    const [speaker, listener] = line.talk === 'left' ? [left, right] : [right, left];
    const character = line.talk === 'left' ? line.character_left : line.character_right;
    // A speaker with number 0 leaves both names as they were, like the portraits.
    if (!character) return;
    listener.text = '';
    speaker.text = this.game.config[`character${character}`]?.name ?? '';
    this.fade(speaker);
  }

  private fade(text: Label): Running {
    text.alpha = 0;
    return this.game.clock.tween(text, { alpha: 1 }, fadeIn);
  }

  /** How far a new player has listened to the very first conversation. */
  private noteProgress(): void {
    // Runs on taps only, so the first value it writes is 2, for the second line.
    const { config, first_hog_completed } = this.game;
    const counters = config.global.ch1_lvl1_data;
    if (this.conversation === 'conversation_chapter1_level1' && !first_hog_completed && counters)
      counters.conversation_counter = this.conversation_step;
  }

  /**
   * The layer lives on for the length of its fade, while the bars return and the listeners are
   * told at once. The press area has to be off during that time, or another tap would get here
   * again and dispatch a second time.
   */
  private end(): void {
    this.popup_group.close();
    pressable(this.btn_continue).enabled = false;
    this.game.clock.tween(this.popup_group, { alpha: 0 }, 200, { onEnd: () => this.popup_group.destroy() });
    this.visibleGroups(false);
    this.endConversation.dispatch(this);
    this.endConversation.dispose();
  }

  /** The bars of the screen make room for the conversation. */
  private visibleGroups(hide: boolean): void {
    // A screen may lack some of these parts or all of them; what isn't there is passed over.
    const { screen } = this.game;
    const scene = screen?.getComponent('hog_sets');
    const bars = [scene?.bottomGui, screen?.getComponent('gui_top'), scene?.dogHint];
    for (const bar of [...bars, screen?.getComponent('timer_display'), screen?.getComponent('combo_bar')]) bar?.hideGroup(hide);
  }

  private play(sound: string): void {
    if (this.shouldPlaySounds) this.game.sounds.play(sound);
  }
}
