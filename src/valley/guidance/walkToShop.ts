/*
 * Animates the shop button and starts the step that points at it, ending the step on the first
 * press. Once the walkthrough hides, the button gets back its priority and its still picture.
 */
import { pressable } from '../../engine/input/Pressable';
import type { Game } from '../../Game';
import type { GoodsBar } from '../../ui/topBar/GoodsBar';
import { stepDone, teach } from '../../ui/walkthrough/steps';

const door = 'gui_top_mapmobilna_btn_buildings_shop';
const overVeil = 131;

/** Leads a new player to the building shop: at first before a dark map, later by the way. */
export function walkToShop(game: Game, bar: GoodsBar, isFirst: boolean): void {
  const button = bar.button(door);
  // Without the button nothing has been changed yet, so there is nothing to restore.
  if (!button) return;
  const press = pressable(button);
  const { priority } = press;
  press.priority = overVeil;
  button.play('btn_map_shop_animation', { rate: 20, loop: true });
  // The function itself serves as the listener's key, by which removeAll finds it when the
  // walkthrough hides unpressed.
  press.onDown.addOnce(() => stepDone(game, 'map_shop_icon'), walkToShop);
  game.screen?.getComponent('walkthrough')?.onHide.addOnce(() => {
    if (button.destroyed) return;
    press.priority = priority;
    press.onDown.removeAll(walkToShop);
    button.show(door);
  });
  const dark = isFirst ? { darkLayer: 'map_shop_icon_walk_bg', cancelButton: true, hideIt: false } : {};
  teach(game, 'map_shop_icon', button, { angle: 'up', bubbleNextToArrow: false, ...dark });
}
