/*
 * Makes the Home's picture play its animation and starts the upgrade step on it. The house's press
 * priority is raised for the time of the walkthrough; when that hides, the old priority returns
 * and the picture is refreshed.
 */
import type { Home } from '../../buildings/home/Home';
import { pressable } from '../../engine/input/Pressable';
import type { Game } from '../../Game';
import { teach } from '../../ui/walkthrough/steps';

const overVeil = 141;

/** Shows a player that she can improve her Home now. A tap on it goes on from there. */
export function walkToHome(game: Game, home: Home): void {
  const { config, screen } = game;
  const { house } = home.picture;
  const press = pressable(house);
  const { priority } = press;
  config.global.walkthrough_first_home_start_construction.pass = false;
  press.priority = overVeil;
  house.play('home_building_animation', { rate: 20, loop: true });
  screen?.getComponent('walkthrough')?.onHide.addOnce(() => {
    // The house may be gone by the time the walkthrough hides.
    if (house.destroyed) return;
    press.priority = priority;
    home.picture.refresh();
  });
  const look = { darkLayer: 'walkthrough_upgrade_home', cancelButton: true, hideAll: false, hideIt: false, bubbleNextToArrow: false };
  teach(game, 'first_home_upgrade', house, { angle: 'up', ...look });
}
