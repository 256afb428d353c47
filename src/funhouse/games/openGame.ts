import type { Game } from '../../Game';
import { PopUpNotification } from '../../ui/popUps/PopUpNotification';
import { BubbleShooter } from './bubbles/BubbleShooter';
import type { MiniGame } from './MiniGame';
import { Mahjong } from './mahjong/Mahjong';
import { FindWords } from './words/FindWords';

/** The small games, by their rows in `fun_house_games`. */
const games: Record<number, new (game: Game) => MiniGame> = { 3: Mahjong, 6: FindWords, 7: BubbleShooter };

/** Opens a small game over the hall and goes on when it is gone. One that can't be set up costs the player nothing. */
export function openGame(game: Game, id: number, onEnd: () => void): void {
  try {
    new games[id](game).onEnd.addOnce(onEnd);
  } catch (error) {
    game.logError(`Game ${id} of the fun house does not open: ${error}`);
    const notice = new PopUpNotification();
    notice.closePopup.addOnce(onEnd);
    notice.show('This game is closed today. Please try another one!', game);
  }
}
