import type { Home } from '../../buildings/home/Home';
import { pressable } from '../../engine/input/Pressable';
import type { Game } from '../../Game';
import { offerStep } from '../../ui/walkthrough/steps';

const overVeil = 141;

/** Shows a player that she can improve her Home now. A tap on it goes on from there. */
export function walkToHome(game: Game, home: Home): void {
  const { config, screen } = game;
  const { house } = home.picture;
  const press = pressable(house);
  const { priority } = press;
  for (const step of ['first_home_upgrade', 'first_home_start_construction'] as const) config.global[`walkthrough_${step}`].pass = false;
  press.priority = overVeil;
  house.play('home_building_animation', { rate: 20, loop: true });
  screen?.getComponent('walkthrough')?.onHide.addOnce(() => {
    if (house.destroyed) return;
    press.priority = priority;
    home.picture.refresh();
  });
  const look = { darkLayer: 'walkthrough_upgrade_home', cancelButton: true, hideAll: false, hideIt: false, bubbleNextToArrow: false };
  offerStep(game, 'first_home_upgrade', house, { angle: 'up', ...look });
}
