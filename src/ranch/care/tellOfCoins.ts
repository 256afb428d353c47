import type { Game } from '../../Game';
import { showCard } from '../../ui/popUps/showCard';

/** Who speaks to the player beside a horse. */
export const keeper = { picture: 'character16_2', x: 900 } as const;

/** The player can't pay what she would give the horse: it doesn't get it. */
export function tellOfCoins(game: Game, deed: 'feed' | 'heal'): false {
  const text = `You don't have enough coins to ${deed} your horse`;
  showCard(game, { title: 'No Coins', text, picture: 'hookPopUp_low_coins', speaker: keeper });
  return false;
}
