import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { GoodsCard } from '../../ui/shop/GoodsCard';
import type { ShopPanel } from '../../ui/shop/ShopPanel';
import { stepDone, teach } from '../../ui/walkthrough/steps';

/** The cards have slid in. */
const shown = 800;
const priority = 130;

/** In a new player's first shop only the fountain can be taken. */
export function guideToFountain(game: Game, panel: ShopPanel, fountain: GoodsCard): void {
  const { clock, game_width, game_height } = game;
  const veil = new Picture('map_shop_first_walk_bg', { width: game_width, height: game_height, alpha: 0, parent: panel });
  pressable(veil, { priority });
  clock.tween(veil, { alpha: 1 }, 450, { delay: shown, ease: 'Back.Out' });
  clock.after(shown + 450, () => {
    fountain.draw(); // on a slow device it may not have come near yet
    const { button } = fountain;
    if (!button) return;
    if (button instanceof Picture) button.play('btn_buy_animation', { rate: 20, loop: true });
    pressable(button, { priority: priority + 1 }).onTap.addOnce(() => stepDone(game, 'map_shop_bridge'));
    teach(game, 'map_shop_bridge', button, { angle: 'right', lasts: true });
  });
}
