/*
 * Sends the player from a card to a shop, an upgrade or the ranch.
 */
import { goToUpgrade } from '../buildings/goToUpgrade';
import type { Game } from '../Game';
import { go } from '../loading/go';
import type { CardHint } from './hints';

/** Where the button of a hint's card leads. */
export function followHint(game: Game, { building, card, slot }: CardHint): void {
  // These two cards carry neither building nor slot, so without their own branches they would end
  // on the ranch.
  if (card === 0.1) game.show.energyShop();
  else if (card === 0.2) game.show.coinShop();
  else if (building) goToUpgrade(game, building);
  else go(game, 'ranch', slot ? { open: 'horse', slot } : undefined);
}
