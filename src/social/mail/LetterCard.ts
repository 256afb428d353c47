import { CanvasTextMetrics, Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { GenericButton } from '../../ui/generic/GenericButton';
import { resizePicture } from '../../ui/resizePic';
import { albumKey, amountOf, dayText, type Letter } from './letters';

interface LetterActions {
  /** Her first look at it. */
  open(letter: Letter): void;
  /** She wants to see it whole. */
  read(letter: Letter): void;
  collect(letter: Letter): void;
  follow(letter: Letter): void;
}

const size = { width: 768, height: 168 };
/** Before the field for the gifts or, without one, on all of the sheet; with room for the dots of a text that goes on. */
const textWidth = { beside: 455, alone: 620 };
/** From so many letters on a text needs a page of its own. */
const long = 110;
const shownLines = 2;
const written = { fill: Color.ORVIA_BLACK, align: 'left' } as const;
/** The field for what the letter brings, and what leads on from there. */
const field = new Rectangle(590, 12, 164, 140);
const middle = field.x + field.width / 2;
/** The middle of the button below the gifts, and the height that is left to them. */
const below = { x: middle, y: 120 };
const giftsHeight = 76;

/** A letter in the mailbox, around its own middle. It lies in its envelope until the player opens that. */
export class LetterCard extends Group {
  private readonly sheet: Picture;

  constructor(
    private readonly game: Game,
    private readonly letter: Letter,
    private readonly actions: LetterActions,
  ) {
    super();
    this.sheet = new Picture('message', { x: -size.width / 2, y: -size.height / 2, parent: this });
    const parent = this.sheet;
    const { avatar, date, title, text, button, gifts, state } = letter;
    new Picture(avatar, { x: 54, y: 54, anchor: 0.5, scale: 0.4, parent });
    // The year below the day.
    const day = dayText(date).replace(/ (?=\d{4}$)/, '\n');
    new Label(day, { ...written, x: 54, y: 128, size: 17, align: 'center', anchor: 0.5, parent }).fitInto(96);
    new Label(title, { ...written, x: 108, y: 12, size: 22, fill: Color.ORVIA_PURPLE, parent });
    const hasField = gifts.length > 0 || button !== undefined;
    if (hasField) new Picture('message_gift_field', { x: field.x - 2, y: field.y - 2, parent });
    this.addText(text, hasField ? textWidth.beside : textWidth.alone);
    if (button) {
      const place = { x: gifts.length > 0 ? 332 : middle, y: 82, width: 150, height: 60, parent };
      new GenericButton(game, { ...place, text: button.text, onTap: () => actions.follow(letter) });
    }
    if (gifts.length > 0) this.addGifts();
    if (!state.read) this.addEnvelope();
  }

  private addText(text: string, width: number): void {
    const { game, letter, sheet: parent } = this;
    const label = new Label(text, { ...written, x: 108, y: 41, size: 22, wrap: width, lineHeight: 25, parent });
    if (text.length < long) {
      label.fitInto(width, 110);
      return;
    }
    const { lines } = CanvasTextMetrics.measureText(text, label.style);
    label.style.wordWrap = false;
    label.text = `${lines.slice(0, shownLines).join('\n')}…`;
    const more = addButton(game, 'message_read_more', { x: 332, y: 124, parent, onTap: () => this.actions.read(letter) });
    // The words themselves open it, too.
    pressable(more).area = new Rectangle(108 - more.x, 40 - more.y, width, 120);
  }

  private addGifts(): void {
    const { game, letter, sheet: parent } = this;
    const count = letter.gifts.length;
    const alpha = letter.isTaken ? 0.5 : 1;
    const line = Math.min(50, giftsHeight / count);
    for (const [at, gift] of letter.gifts.entries()) {
      const y = field.y + giftsHeight / 2 + line * (at - (count - 1) / 2);
      const isForAlbum = gift.type === 'collection';
      const x = isForAlbum ? middle : middle - 38;
      const picture = new Picture(isForAlbum ? albumKey(gift) : `message_gift_${gift.type}`, { x, y, alpha, anchor: 0.5, parent });
      resizePicture(picture, 0.9 * line, 0.9 * line);
      const beside = { x: x + 0.45 * line + 6, y, alpha, anchor: { x: 0, y: 0.5 }, parent };
      if (!isForAlbum) new Label(`+${amountOf(gift)}`, { ...written, ...beside, size: 0.7 * line });
    }
    const tick = () => new Label('Collected', { ...written, ...below, size: 26, anchor: 0.5, parent });
    if (letter.isTaken) {
      tick();
      return;
    }
    const collect = () => {
      button.destroy();
      tick();
      this.actions.collect(letter);
    };
    const button = addButton(game, 'btn_collect', { ...below, parent, onTap: collect });
    pressable(button).area = new Rectangle(field.x - below.x, field.y - below.y, field.width, field.height);
  }

  private addEnvelope(): void {
    const { game, letter, actions, sheet: parent } = this;
    const envelope = new Picture('message_envelope', { parent });
    const beside = { ...written, x: 18, anchor: { x: 0, y: 0.5 }, parent: envelope };
    new Label(letter.title, { ...beside, y: 116, size: 24 }).fitInto(310);
    new Label(dayText(letter.date), { ...beside, y: 144, size: 17 });
    const press = pressable(envelope);
    press.onTap.addOnce(() => {
      press.enabled = false;
      game.sounds.play('read_more_audio');
      game.clock.tween(envelope, { alpha: 0 }, 1500, { ease: 'Exponential.Out', onEnd: () => envelope.destroy() });
      actions.open(letter);
    });
  }
}
