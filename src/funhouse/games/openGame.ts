import type { Game } from '../../Game';
import type { Goods } from '../../record/goods';
import { tell } from '../../ui/popUps/tell';
import type { Attraction } from './Attraction';
import { BubbleShooter } from './bubbles/BubbleShooter';
import { Dungeon } from './dungeon/Dungeon';
import { Mahjong } from './mahjong/Mahjong';
import { Match3 } from './match3/Match3';
import { Memory } from './memory/Memory';
import { SpinTheWheel } from './wheel/SpinTheWheel';
import { FindWords } from './words/FindWords';

/** What each game of `record/funHousePlans` is played with. */
export const games: Record<number, new (game: Game, id: number) => Attraction> = {
  1: SpinTheWheel,
  2: Match3,
  3: Mahjong,
  4: Dungeon,
  5: Memory,
  6: FindWords,
  7: BubbleShooter,
};

/** Opens a game over the hall and goes on when it is gone. One that can't be set up costs the player nothing. */
export function openGame(game: Game, id: number, onEnd: (won?: Goods) => void): void {
  try {
    new games[id](game, id).onEnd.addOnce(onEnd);
  } catch (error) {
    game.logError(`Game ${id} of the fun house does not open: ${error}`);
    tell(game, 'This game is closed today. Please try another one!', () => onEnd());
  }
}
