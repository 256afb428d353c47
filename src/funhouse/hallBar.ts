import { GoodsBar } from '../ui/topBar/GoodsBar';
import { settingsButton } from '../ui/topBar/settingsButton';

/** What the player owns; her prizes fly into it. */
export const hallBar = (): GoodsBar =>
  new GoodsBar({
    buttons: (game) => [settingsButton(game)],
    help: { page: 'funHouse', help: 150, feedback: 208 },
    stars: { x: 56, y: 30 },
  });
