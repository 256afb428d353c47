import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { GoodsCard } from '../../ui/shop/GoodsCard';
import { stepDone, teach } from '../../ui/walkthrough/steps';

/** The cards have slid in. */
const shown = 1000;
const lock = 'the first look at the building shop';

/** In a new player's first shop only the fountain can be taken. */
export function guideToFountain(game: Game, fountain: GoodsCard): void {
  const { clock, input } = game;
  input.lock(lock);
  clock.after(shown, () => {
    input.unlock(lock);
    fountain.draw(); // on a slow device it may not have come near yet
    const { button } = fountain;
    if (!button) return;
    if (button instanceof Picture) button.play('btn_buy_animation', { rate: 20, loop: true });
    pressable(button).onTap.addOnce(() => stepDone(game, 'map_shop_bridge'));
    teach(game, 'map_shop_bridge', button, { angle: 'right', lasts: true, only: button, lit: fountain });
  });
}
