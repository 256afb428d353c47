import type { Game } from '../Game';
import { untoldLoss } from '../sync/SaveTaker';
import { tell } from '../ui/popUps/tell';

const text = 'You have also played on another device, and only one of the two games goes on. If you miss the other, write to us!';

/** Tells the player that of two saves one has given way. If the game ends before she has read it, she hears of it at the next start. */
export async function tellOfOtherSave(game: Game, onNotice?: () => void): Promise<void> {
  const { game_storage } = game;
  if (!game_storage.check(untoldLoss)) return;
  onNotice?.();
  await new Promise<void>((resolve) => tell(game, text, resolve));
  game_storage.delete(untoldLoss);
}
