/*
 * Gives the coins once, shows them and then calls onEnd, which also runs when they were given
 * before.
 */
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
  const { game_width, game_height, purse } = game;
  // Flag and coins change together before the card opens; the bar's signal follows after it.
  purse.earn({ coins }, { isSecret: true, change });
  game.show.rewards({ goods: { coins }, look: 'bushland', text: "You've cleared all of the bushlands!" }, () => {
    purse.changed.dispatch({ coins }, { x: game_width / 2, y: game_height / 2 });
    onEnd();
  });
}
