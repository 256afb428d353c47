import { CanvasTextMetrics, type Container } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { LetterGift } from '../../record';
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
/** Before the field for the gifts, with room for the dots of a text that goes on. */
const textWidth = 455;
/** From so many letters on a text needs a page of its own. */
const long = 110;
const shownLines = 2;
const written = { fill: Color.ORVIA_BLACK, align: 'left' } as const;
/** The middle of the field for what the letter brings. */
const gifts = 664;
const giftWidth = 50;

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
    new Label(dayText(date), { ...written, x: 54, y: 128, size: 17, wrap: 80, align: 'center', anchor: 0.5, parent });
    new Label(title, { ...written, x: 108, y: 12, size: 22, fill: Color.ORVIA_PURPLE, parent });
    this.addText(text);
    if (button) {
      const place = { x: gifts.length > 0 ? 332 : 664, y: 84, width: 120, height: 45, parent };
      new GenericButton(game, { ...place, text: button.text, onTap: () => actions.follow(letter) });
    }
    if (gifts.length > 0) this.addGifts();
    if (!state.read) this.addEnvelope();
  }

  private addText(text: string): void {
    const { game, letter, sheet: parent } = this;
    const label = new Label(text, { ...written, x: 108, y: 41, size: 22, wrap: textWidth, lineHeight: 25, parent });
    if (text.length < long) {
      label.fitInto(textWidth, 110);
      return;
    }
    const { lines } = CanvasTextMetrics.measureText(text, label.style);
    label.style.wordWrap = false;
    label.text = `${lines.slice(0, shownLines).join('\n')}…`;
    addButton(game, 'message_read_more', { x: 332, y: 124, parent, onTap: () => this.actions.read(letter) });
  }

  private addGifts(): void {
    const { game, letter, sheet: parent } = this;
    const count = letter.gifts.length;
    const alpha = letter.isTaken ? 0.5 : 1;
    for (const [at, gift] of letter.gifts.entries()) {
      if (count === 1) {
        addGift(gift, giftWidth, { x: gifts, y: 42, alpha, parent });
        new Label(worth(gift), { ...written, x: gifts, y: 88, size: 30, alpha, anchor: 0.5, parent });
        continue;
      }
      const line = Math.min(36, 94 / count);
      const y = 60 + line * (at - (count - 1) / 2);
      addGift(gift, 0.9 * line, { x: gifts - 34, y, alpha, parent });
      const amount = new Label(worth(gift), { ...written, x: gifts + 14, y, size: 0.75 * line, alpha, anchor: 0.5, parent });
      // A long one makes way for its picture.
      amount.x = Math.max(amount.x, gifts - 34 + 0.45 * line + 4 + amount.width / 2);
    }
    const below = { x: gifts, y: 130, parent };
    const tick = () => new Label('Collected', { ...written, ...below, size: 26, anchor: 0.5 });
    if (letter.isTaken) {
      tick();
      return;
    }
    const collect = () => {
      button.destroy();
      tick();
      this.actions.collect(letter);
    };
    const button = addButton(game, 'btn_collect', { ...below, scale: 0.95, onTap: collect });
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

interface GiftPlace {
  x: number;
  y: number;
  alpha: number;
  parent: Container;
}

function addGift(gift: LetterGift, width: number, place: GiftPlace): void {
  const picture = new Picture(gift.type === 'collection' ? albumKey(gift) : `message_gift_${gift.type}`, { ...place, anchor: 0.5 });
  resizePicture(picture, width, width);
}

/** An album item is worth itself. */
const worth = (gift: LetterGift): string => (gift.type === 'collection' ? '' : `+${amountOf(gift)}`);
