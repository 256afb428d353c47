/*
 * Shows a conversation line by line: a bubble with the words, a portrait on either side and the
 * name of whoever talks. The owner calls next() until it returns false, and `step` keeps the
 * place. What a line leaves out stays from the lines before it, so the lines have to be shown in
 * order.
 */
import { Texture } from 'pixi.js';
import type { Running } from '../engine/Clock';
import { Group, type Placement } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { type ConversationLine, type Conversations, rows } from '../record';
import { Color } from '../ui/enums';
import { prepareLine, stripOf } from './prepareLine';

type Side = ConversationLine['talk'];

/** How far from the middle somebody stands. */
const aside: Record<Side, number> = { left: -309, right: 309 };

/** Two people and what they say to each other, line by line. It stands on its point, with half of it on either side. */
export class Dialogue extends Group {
  /** The line that is shown, from 1; 0 before the first. */
  step = 0;
  private readonly lines: readonly ConversationLine[];
  private readonly people: Record<Side, Picture>;
  private readonly names: Record<Side, Label>;
  private readonly bubble: Picture;
  private readonly text: Label;
  /**
   * The running fade of the words, kept so that the next line can stop it.
   */
  private textFade?: Running;

  constructor(
    private readonly game: Game,
    conversation: keyof Conversations,
    placement: Placement,
  ) {
    super(placement);
    this.lines = rows(game.global[conversation] ?? ['']);
    const foot = { anchor: { x: 0.5, y: 1 }, scale: 1.1, parent: this };
    const write = (x: number, y: number, size: number, wrap: number, fill: string) =>
      new Label('', { x, y, size, wrap, fill, anchor: 0.5, parent: this });
    // Both sides begin without a picture and get one when a line first names somebody there.
    this.people = {
      left: new Picture(Texture.EMPTY, { ...foot, x: aside.left }),
      right: new Picture(Texture.EMPTY, { ...foot, x: aside.right }),
    };
    this.bubble = new Picture('conversation_message_left', { y: -102, anchor: 0.5, parent: this });
    this.names = { left: write(aside.left, -30, 28, 350, Color.ORVIA_CREAM), right: write(aside.right, -30, 28, 350, Color.ORVIA_CREAM) };
    this.text = write(0, -107, 34, 860, Color.ORVIA_BLACK);
  }

  /** Shows the next line; false when there is none. */
  next(): boolean {
    // `step` counts from 1 and the list from 0, so `step` is also the index of the line to come:
    // at 0 this is the first line, and after the increase lines[1] is the one that follows.
    const line = this.lines[this.step];
    if (!line) return false;
    this.step += 1;
    this.bubble.show(`conversation_message_${line.talk}`);
    this.text.text = line.message;
    // The first line is there at once; later ones fade in. A quick tap may come within the 300
    // milliseconds, and two fades would then pull at the same alpha.
    if (this.step > 1) {
      this.textFade?.stop();
      this.textFade = this.fadeIn(this.text);
    }
    this.showCharacter('left', line.character_left, line.character_left_animations);
    this.showCharacter('right', line.character_right, line.character_right_animations);
    this.showName(line);
    const following = this.lines[this.step];
    // Readies the following line while the player still reads this one.
    if (following) prepareLine(this.game, following);
    return true;
  }

  /** Who isn't named in a line stays as before. */
  private showCharacter(side: Side, character: number, pose: number): void {
    if (!character) return;
    const portrait = this.people[side];
    const strip = stripOf(character, pose);
    // Without its strip in the cache the portrait is hidden, so nobody is seen in the pose or
    // shape of an earlier line.
    portrait.visible = this.game.cache.has(strip);
    // Two who blink together look like dolls.
    const from = side === 'right' ? 20 : 0;
    if (portrait.visible) portrait.play(strip, { rate: 12, loop: true, from });
  }

  private showName({ talk, character_left, character_right }: ConversationLine): void {
    const character = talk === 'left' ? character_left : character_right;
    if (!character) return;
    // One name is seen at a time: when the left one talks, the right name is emptied. If the line
    // names no character for the talker, both names stay as they were.
    this.names[talk === 'left' ? 'right' : 'left'].text = '';
    this.names[talk].text = this.game.config[`character${character}`]?.name ?? '';
    this.fadeIn(this.names[talk]);
  }

  private fadeIn(text: Label): Running {
    // Starts from nothing even if the same person talks on, so the name fades in anew with such a
    // line, too.
    text.alpha = 0;
    return this.game.clock.tween(text, { alpha: 1 }, 300);
  }
}
