/*
 * Draws the cards for the goods and the building in an offer. Both kinds divide their panel's size
 * by the factors of `CardRoom`, hand the rest of the placement to `GenericCard`, and then fit
 * pictures and words to the panel that results. Everything is placed from the middle of the card.
 */
import { Graphics } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture, type PictureOptions } from '../../engine/Picture';
import type { Game } from '../../Game';
import { type PackRewardRecord, row } from '../../record';
import { Color } from '../../ui/enums';
import { GenericCard } from '../../ui/generic/GenericCard';
import { playForever } from '../../ui/playForever';
import type { OfferStyleRecord } from '../specialPack';
import { Sticker } from './Sticker';

/** The line between picture and amount, below the middle. */
const stroke = 155;
/**
 * The record's name for free plays isn't one that players know; other types are shown as they are.
 */
const word = ({ type }: PackRewardRecord): string => (type === 'energized' ? 'free plays' : type);

/**
 * The placement of a card together with two divisors. A smaller divisor gives a larger card: at
 * `wide` 0.8 a panel of 308 becomes 385.
 */
export interface CardRoom extends PictureOptions {
  /** Wide screens make the offer larger. */
  wide: number;
  high: number;
}

const purple = { fill: Color.ORVIA_PURPLE, anchor: 0.5 };

/** One kind of goods in an offer, with how much of it there is. */
export class AmountCard extends GenericCard {
  constructor(game: Game, reward: PackRewardRecord, { wide, high, ...placement }: CardRoom) {
    super(game, stroke, { panel_width: 308 / wide, panel_height: 432 / high, scale: 0.65, ...placement });
    const { type, value, sticker } = reward;
    const picture = new Picture(`specialOffer_big_${type}`, { y: -32, anchor: 0.5, parent: this });
    // Measured while the picture still has its own size. A picture 328 wide on a panel of 308 gets
    // 172.48 / 308 = 0.56.
    picture.scale.set((0.56 * this.panel_width) / (picture.width - 20));
    new Label(value, { y: 112, size: 80 / high, fill: '#c6008a', anchor: 0.5, parent: this });
    // Half way between the line and the lower edge. For a height of 432 that is 155 + (216 - 155)
    // / 2 = 185.5.
    const low = stroke + (this.panel_height / 2 - stroke) / 2;
    new Label(word(reward).toUpperCase(), { ...purple, y: low, size: 50 / high, parent: this }).fitInto(0.9 * this.panel_width);
    if (sticker) new Sticker(sticker, { x: 30 - this.panel_width / 2, y: 50 - this.panel_height / 2, parent: this });
  }
}

/** A building that only offers bring, with the butterflies that it gives. */
export class BuildingCard extends GenericCard {
  constructor(game: Game, reward: PackRewardRecord, style: OfferStyleRecord, { wide, high, ...placement }: CardRoom) {
    super(game, stroke, { panel_width: 358 / wide, panel_height: 415 / high, scale: 0.65, ...placement });
    const { value, animated, sticker, responsive_icon_coefficient = 0 } = reward;
    const { panel_width: width, panel_height: height } = this;
    // For a building `value` is not an amount but its key in the shop's group, and it is part of
    // the names of its pictures too.
    const { name, butterflies } = row(game.config.global.map_shop_group4, value);
    const key = `map_shop_group4_item${value}`;
    const middle = { y: -40, anchor: 0.5, parent: this };
    const light = new Picture('generic_rays', { ...middle, alpha: 0.5, scale: 0.75, tint: Number(style.secondary_color) });
    // Cuts the rays off at the rounded panel. As a child of the card the mask moves and scales
    // with it.
    light.mask = this.addChild(new Graphics().roundRect(-width / 2, 5 - height / 2, width, height, 20).fill(0xffffff));
    const wanted = 0.65 * width + responsive_icon_coefficient;
    // The smaller scale wins, so the picture keeps within both width and height. On a panel of 358
    // by 415 a picture of 300 by 300 gets min(232.7 / 300, 267.5 / 300), about 0.78.
    const fit = (picture: Picture) => picture.scale.set(Math.min(wanted / picture.width, (height / 2 + 60) / picture.height));
    fit(new Picture(game.cache.has(`${key}_thumbnail`) ? `${key}_thumbnail` : key, middle));
    // The animation is added after the still picture and so plays above it.
    if (animated && game.cache.strips.has(`${key}_animation`)) fit(playForever(`${key}_animation`, 10, middle));

    const worth = new Group({ y: 122, parent: this });
    const butterfly = new Picture('map_shop_butterfly', { anchor: { x: 1, y: 0.5 }, scale: 1.5, parent: worth });
    const written = { fill: Color.ORVIA_PURPLE, anchor: { x: 1, y: 0.5 }, parent: worth };
    // The row is built from right to left: the butterfly ends at 0, and the amount and the word
    // are set by the widths of what stands to their right.
    const amount = new Label(`+${butterflies}`, { ...written, x: -butterfly.width - 6, size: 36 });
    new Label('Reward', { ...written, x: amount.x - amount.width - 12, size: 30 });
    // The row reaches from minus its width to 0. At the left its width must therefore be added,
    // while at the right its end is simply 10 from the edge.
    worth.x = style.reward_alignment === 'left' ? 10 - width / 2 + worth.width : width / 2 - 10;
    new Label(name.toUpperCase(), { ...purple, y: (stroke + height / 2) / 2 - 5, size: 44 / high, parent: this }).fitInto(0.9 * width);
    if (sticker) new Sticker(sticker, { x: 30 - width / 2, y: 50 - height / 2, parent: this });
  }
}
