import type { Home } from '../../buildings/home/Home';
import { pressable } from '../../engine/input/Pressable';
import type { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { GoodsBar } from '../../ui/topBar/GoodsBar';
import type { StepOptions } from '../../ui/walkthrough/StepOptions';
import { stepDone, teach } from '../../ui/walkthrough/steps';
import type { StepName } from '../../ui/walkthrough/WalkthroughStep';

const door = 'gui_top_mapmobilna_btn_buildings_shop';

/** Leads a new player to the building shop: at first before a dark map, later by the way. */
export function walkToShop(game: Game, bar: GoodsBar, isFirst: boolean): void {
  const button = bar.button(door);
  if (!button) return;
  const press = pressable(button);
  press.onDown.addOnce(() => stepDone(game, 'map_shop_icon'), walkToShop);
  const putOut = () => {
    press.onDown.removeAll(walkToShop);
    button.show(door);
  };
  const dark = isFirst ? { only: button, cancelButton: true, lasts: true } : {};
  lightUp(game, 'map_shop_icon', button, { strip: 'btn_map_shop_animation', bubbleNextToArrow: false, ...dark }, putOut);
}

/** Shows a player that she can improve her Home now. A tap on it goes on from there. */
export function walkToHome(game: Game, { picture }: Home): void {
  game.config.global.walkthrough_first_home_start_construction.pass = false;
  const dark = { only: picture.house, cancelButton: true, lasts: true, bubbleNextToArrow: false };
  lightUp(game, 'first_home_upgrade', picture.house, { strip: 'home_building_animation', ...dark }, () => picture.refresh());
}

/** Teaches a step whose target shines until the step is over. */
function lightUp(
  game: Game,
  step: StepName,
  target: Picture,
  { strip, ...look }: StepOptions & { strip: string },
  putOut: () => void,
): void {
  target.play(strip, { rate: 20, loop: true });
  teach(game, step, target, { angle: 'up', ...look, onEnd: putOut });
}
