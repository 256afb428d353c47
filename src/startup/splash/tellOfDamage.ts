import type { Game } from '../../Game';
import { tell } from '../../ui/popUps/tell';

/** Tells the player why she doesn't find her game as she left it. */
export async function tellOfDamage(game: Game, onNotice: () => void): Promise<void> {
  if (!game.game_storage.isDamaged) return;
  onNotice();
  const ownRest = game.first_hog_completed ? 'Nearly all of it could be mended.' : 'Your story begins anew.';
  const rest = game.load_from === 'server' ? 'You can go on with your last save from the server.' : ownRest;
  await new Promise<void>((resolve) => tell(game, `We are very sorry! The game saved on this device is damaged.\n${rest}`, resolve));
}
