/*
 * Floats the negated amount beside a picture on the HUD: one tween lifts and shows the group, and
 * its end starts a second that fades it out and destroys it.
 */
import type { PointData } from 'pixi.js';
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';

/** What was paid rises from its place and fades. */
export function showPrice({ clock, hud }: Game, { x, y }: PointData, amount: number, picture: string): void {
  const price = new Group({ x, y, alpha: 0, parent: hud });
  const look = { outline: { color: '#3b1e18', width: 3 }, shadow: { color: '#000000', distance: 3, blur: 4 } };
  new Label(-amount, { x: -20, size: 56, anchor: 0.5, ...look, parent: price });
  new Picture(picture, { x: 60, anchor: 0.5, parent: price });
  const fade = () => clock.tween(price, { alpha: 0 }, 600, { ease: 'Exponential.Out', delay: 700, onEnd: () => price.destroy() });
  // At the end it stands 100 above `y`; the fade then waits 700 ms more.
  clock.tween(price, { y: y - 100, alpha: 1 }, 1000, { ease: 'Exponential.InOut', onEnd: fade });
}
