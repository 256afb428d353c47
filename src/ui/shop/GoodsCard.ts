import type { Container } from 'pixi.js';
import { decimate } from '../../engine/decimate';
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { Goods, GoodsName } from '../../record/goods';
import { addButton } from '../addButton';
import { Color } from '../enums';
import { GenericButton } from '../generic/GenericButton';
import { goodsLooks } from '../goodsLooks';
import { resizePic, resizePicture } from '../resizePic';
import { type CardFrame, cardLayouts } from './cardLayouts';

interface CardButton {
  /** A picture with its word on it, or a word for a button of any other kind. */
  picture?: string;
  text?: string;
  /** Of a button with a word, and of the gleam on it. */
  color?: number;
  color2?: number;
  /** Its picture moves, to be noticed. */
  strip?: string;
  /** Without it the button is a mere mark: "Equipped". */
  onTap?: () => void;
}

/** What a card offers, and how it stands with it. */
export interface Offer {
  name: string;
  /** Before the name: what the amount is of. */
  icon?: string;
  picture: string;
  frame?: CardFrame;
  /** What the player gives, or the words of a store, which may change while she looks. */
  price?: Goods | (() => string);
  reward?: Goods;
  /** Another line, such as the time that a building takes. */
  line?: string;
  /** It is still locked: the stars that the player has and those that it takes. */
  stars?: { have: number; need: number };
  button?: CardButton;
  /** Above the button: another one, or words. */
  preview?: CardButton | string;
  /** In the button's place when there is nothing to do, "Owned!", or in the price's where it has none: "Locked". */
  note?: string;
  /** Whatever else belongs on it: stickers, banners. */
  draw?: (card: Group) => void;
}

const ink = { fill: Color.ORVIA_BROWN, anchor: 0.5 };

/** One thing in a shop. */
export class GoodsCard extends Group {
  /** The thing itself; it may fly off the card. */
  picture?: Picture;
  /** With which the player takes it. */
  button?: Container;

  /** `offer` is asked again at each `redraw`. */
  constructor(
    private readonly game: Game,
    private readonly offer: () => Offer,
  ) {
    super();
  }

  /** In a long row only what comes near is drawn. */
  draw(): void {
    if (!this.picture) this.redraw();
  }

  /** Shows how it stands now. */
  redraw(): void {
    decimate(this.children);
    this.button = undefined;
    const offer = this.offer();
    const { frame = 'mapSB_frame', stars, line, note, price, reward } = offer;
    const { name, picture, values, line: lineY, button, wrap, plate = wrap } = cardLayouts[frame];
    new Picture(frame, { anchor: 0.5, parent: this });
    this.addName(offer, name, wrap);
    this.picture = new Picture(offer.picture, { y: picture.y, anchor: 0.5, alpha: stars ? 0.6 : 1, parent: this });
    resizePic(this.picture, offer.picture, picture.width, picture.height);
    resizePicture(this.picture, picture.width, picture.height);
    const worth = new Group({ y: values, alpha: stars ? 0.5 : 1, parent: this });
    const x = reward ? -69 : 0;
    const title = { ...ink, y: -25, size: 20, parent: worth };
    if (price && frame !== 'shop_card_frame') new Label('Cost', { ...title, x });
    if (typeof price === 'function') this.addWords(price, new Label('', { ...ink, x, size: 30, parent: worth }), reward ? 120 : plate);
    else if (price) this.addValue(price, '', x, worth);
    if (reward) {
      new Label('Reward', { ...title, x: 69 });
      this.addValue(reward, '+', 69, worth);
    }
    if (stars) this.addStars(stars, lineY, wrap - 30);
    else if (line) new Label(line, { ...ink, y: lineY, size: 22, wrap, parent: this }).fitInto(wrap, 52);
    this.addActions(offer, button, wrap);
    if (note) new Label(note, { ...ink, y: price ? button : values, size: 34, parent: this }).fitInto(plate);
    offer.draw?.(this);
  }

  private addName({ name, icon }: Offer, look: { y: number; size: number; fill: string }, wrap: number): void {
    const label = new Label(name, { ...look, anchor: 0.5, parent: this }).fitInto(wrap - (icon ? 50 : 24));
    if (!icon) return;
    const picture = new Picture(icon, { y: look.y, anchor: 0.5, parent: this });
    picture.scale.set(Math.min(1, 42 / picture.height));
    label.x = picture.width / 2;
    picture.x = -label.width / 2 - 3;
  }

  private addWords(words: () => string, label: Label, width: number): void {
    const show = () => {
      label.text = words();
      label.fitInto(width);
    };
    show();
    this.game.recordClock.passed.addUntilGone(show, label);
  }

  private addValue(goods: Goods, sign: string, x: number, parent: Group): void {
    const [first] = Object.entries(goods) as [GoodsName, number][];
    if (!first) return;
    const [name, amount] = first;
    const number = new Label(`${sign}${amount}`, { ...ink, x: x + 16, size: 28, parent }).fitInto(76);
    const { picture: large, icon = large, small = icon } = goodsLooks[name];
    const picture = new Picture(small, { anchor: 0.5, parent });
    picture.scale.set(32 / picture.height);
    picture.x = number.x - number.width / 2 - 21;
  }

  private addStars({ have, need }: { have: number; need: number }, y: number, wrap: number): void {
    const line = new Group({ y, parent: this });
    const written = { fill: Color.ORVIA_BROWN, size: 22, anchor: { x: 0, y: 0.5 }, parent: line };
    const text = new Label('Stars to unlock', written);
    const star = new Picture('map_shop_star', { x: text.width + 6, y: -1, anchor: { x: 0, y: 0.5 }, parent: line });
    star.scale.set(28 / star.height);
    new Label(`${have}/${need}`, { ...written, x: star.x + star.width + 5 });
    const { width } = line;
    line.scale.set(Math.min(1, wrap / width));
    line.x = (-width * line.scale.x) / 2;
  }

  private addActions({ stars, button, preview }: Offer, y: number, wrap: number): void {
    if (typeof preview === 'string') new Label(preview, { ...ink, y: y - 64, size: 30, parent: this }).fitInto(wrap);
    else if (preview) this.addAction(preview, y - 64);
    if (stars) new Picture('petUpgrade_btn_locked', { y, anchor: 0.5, parent: this });
    else if (button) this.button = this.addAction(button, y);
  }

  private addAction({ picture, strip, text = '', onTap, ...look }: CardButton, y: number): Container {
    const place = { y, parent: this, onTap };
    if (picture) {
      const button = onTap ? addButton(this.game, picture, place) : new Picture(picture, { y, anchor: 0.5, parent: this });
      return strip ? button.play(strip, { rate: 20, loop: true }) : button;
    }
    return new GenericButton(this.game, { ...place, ...look, text, width: 288, height: 56 });
  }
}
