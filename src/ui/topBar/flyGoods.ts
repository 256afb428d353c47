import type { PointData } from 'pixi.js';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { GoodsName } from '../../record/goods';
import { Color } from '../enums';
import { flyTo } from '../flyTo';
import { goodsLooks } from '../goodsLooks';
import { playOnce } from '../playOnce';
import { riseAway } from '../riseAway';

/** How many pictures stand for what was earned, and how long each is on its way. */
export interface Flight {
  /** One picture for so many. */
  per: number;
  most: number;
  milliseconds: number;
}

const usual: Flight = { per: 5, most: 8, milliseconds: 1000 };

/** The first of them lands at about this time, and what counts them begins to roll. */
export const landing = 1600;

/** Lets goods fly from where they were earned to where they are counted. Nothing new comes before her until they are there. */
export function flyGoods(game: Game, name: GoodsName, amount: number, from: PointData, to: PointData, flight = usual): void {
  const { attention, cache, clock, hud: parent, sounds } = game;
  const { flight: look, icon = '' } = goodsLooks[name];
  if (!look) return;
  const { picture = icon, scale, isSingle, burst = 'particles_goods' } = look;
  if (!cache.has(picture)) return;
  const count = isSingle ? 1 : Math.max(1, Math.min(flight.most, Math.floor(amount / flight.per)));
  for (let at = 0; at < count; at += 1) {
    clock.after(100 * at, () => {
      const icon = new Picture(picture, { x: from.x, y: from.y, anchor: 0.5, scale, parent });
      if (cache.strips.has(picture)) icon.play(picture, { rate: 15, loop: true });
      attention.hold(icon);
      flyTo(game, icon, to, isSingle ? landing : flight.milliseconds);
    });
  }
  sounds.play(look.sound);
  clock.after(landing, () => {
    playOnce(burst, parent, to, 15);
    sounds.play('particles_goods_audio');
  });
}

/** "+5" rises from where it was earned. */
export function floatText(game: Game, { x, y }: PointData, amount: number): void {
  const shadow = { color: '#000000', distance: 4, blur: 6 };
  riseAway(game, new Label(`+${amount}`, { x, y, size: 34, fill: Color.ORVIA_CREAM, shadow, anchor: 0.5, parent: game.hud }));
}
