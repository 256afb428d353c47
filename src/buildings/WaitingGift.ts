import type { Container, PointData } from 'pixi.js';
import { pressable } from '../engine/input/Pressable';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { Goods } from '../record/goods';
import { playOnce } from '../ui/playOnce';

interface GiftOptions extends PointData {
  strip: 'butterfly_building' | 'animated_coin_so_senka';
  /** What it is worth when it is taken. */
  goods: () => Goods;
  /** Enters into the record that the player has it. */
  take: () => void;
  /** She has it, and all is saved. */
  onTaken?: () => void;
  parent: Container;
}

/** Butterflies or a coin over a building, until the player takes them. */
export class WaitingGift extends Picture {
  constructor(game: Game, { strip, goods, take, onTaken, ...place }: GiftOptions) {
    super(strip, { ...place, anchor: 0.5 });
    this.play(strip, { rate: 20, loop: true });
    pressable(this, { priority: 105 }).onTap.addOnce(({ x, y }) => {
      game.purse.earn(goods(), { from: { x, y }, change: take });
      if (strip === 'butterfly_building') playOnce('butterfly_explosion', place.parent, place);
      this.destroy();
      onTaken?.();
    });
  }
}
