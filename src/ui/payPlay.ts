import type { PointData } from 'pixi.js';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { hasFreePlays } from '../record/hasFreePlays';
import { flyTo } from './flyTo';
import { showPrice } from './showPrice';

/**
 * Takes a free play or, without any, energy, and shows how it goes from the energy bar to the button that starts the scene.
 * Nothing can be pressed from now on until the screen ends.
 */
export function payPlay(game: Game, energyBar: PointData, button: PointData): void {
  const { global } = game.config;
  const { play_scene_cost_energy } = global;
  const isFree = hasFreePlays(global);
  game.purse.pay(isFree ? { freePlays: 1 } : { energy: play_scene_cost_energy }, () => {
    global.paidPlay = isFree ? 'free play' : 'energy';
  });
  game.input.lock('paid play');
  if (isFree) showPayment(game, energyBar, button, { picture: 'popup_buy_energy_energized', amount: 1, pictures: 2 });
  else showPayment(game, energyBar, button, { picture: 'popup_buy_energy_bigger', amount: play_scene_cost_energy, pictures: 7 });
}

/** The player can't pay for a play. The makers want to know how often that happens. */
export function sellEnergy({ config, shell, show }: Game): void {
  shell.analytics?.log('NotEnoughEnergy', { progress_stars: config.stars });
  show.energyShop();
}

function showPayment(
  game: Game,
  { x, y }: PointData,
  button: PointData,
  { picture, amount, pictures }: { picture: string; amount: number; pictures: number },
): void {
  const { clock, hud, sounds, soundVolume } = game;
  for (let at = 0; at < pictures; at += 1) {
    clock.after(30 * Math.max(0, at - 1), () => {
      const goods = new Picture(picture, { x: x - 127, y, anchor: 0.5, parent: hud });
      flyTo(game, goods, { x: button.x + 10 * (at - pictures / 2), y: button.y }, 1500);
    });
  }
  sounds.play('energy_taken', { volume: soundVolume });
  clock.after(1350, () => showPrice(game, { x: button.x, y: button.y - 40 }, amount, picture));
}
