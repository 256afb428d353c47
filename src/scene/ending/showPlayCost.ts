/*
 * Plays the animation of paying for a play: energy pictures fly from the bar to the button, then
 * the price rises from the button and fades. It only shows the price and leaves the player's
 * energy as it is.
 */
import type { PointData } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { flyTo } from '../../ui/flyTo';

/** Shows how the price of a play leaves the energy bar for the button that starts it. Nothing can be pressed meanwhile. */
export function showPlayCost(game: Game, energyBar: PointData, button: PointData, isFreePlay: boolean): void {
  const { clock, hud, input, sounds, soundVolume } = game;
  const [picture, amount, pictures] = isFreePlay ? ['popup_buy_energy_energized', 1, 2] : ['popup_buy_energy_bigger', 30, 7];
  input.lock('play cost');
  for (let at = 0; at < pictures; at += 1) {
    // The first two pictures leave at once and the others 30 apart, so the seventh starts at 150.
    clock.after(30 * Math.max(0, at - 1), () => {
      const energy = new Picture(picture, { x: energyBar.x - 127, y: energyBar.y, anchor: 0.5, parent: hud });
      // Spreads the landing points: seven pictures end from 35 left of the button to 25 right of
      // it.
      flyTo(game, energy, { x: button.x + 10 * (at - pictures / 2), y: button.y }, 1500);
    });
  }
  sounds.play('energy_taken', { volume: soundVolume });

  clock.after(1350, () => {
    const price = new Group({ x: button.x, y: button.y, alpha: 0, parent: hud });
    const look = { outline: { color: '#3b1e18', width: 3 }, shadow: { color: '#000000', distance: 3, blur: 4 } };
    new Label(-amount, { x: -20, size: 56, anchor: 0.5, ...look, parent: price });
    new Picture(picture, { x: 60, anchor: 0.5, parent: price });
    // Begun from the end of the rise, so the two tweens never pull at the alpha together; the
    // delay keeps the price readable.
    const fade = () => clock.tween(price, { alpha: 0 }, 600, { ease: 'Exponential.Out', delay: 700 });
    clock.tween(price, { y: button.y - 140, alpha: 1 }, 1000, { ease: 'Exponential.InOut', onEnd: fade });
  });
}
