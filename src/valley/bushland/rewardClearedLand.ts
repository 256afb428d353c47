import { showRewards } from '../../economy/PopUpRewards';
import type { Game } from '../../Game';

const coins = 1000;

/** Thanks the player who has cleared the whole valley. */
export function rewardClearedLand(game: Game, onEnd: () => void): void {
  const { global } = game.config;
  if (global.allBushlandsClearedPopup) {
    onEnd();
    return;
  }
  const change = () => {
    global.allBushlandsClearedPopup = true;
  };
  game.purse.earn({ coins }, { from: { x: game.game_width / 2, y: game.game_height / 2 }, change });
  showRewards(game, { goods: { coins }, look: 'bushland', text: "You've cleared all of the bushlands!" }, onEnd);
}
