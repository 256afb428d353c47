import type { Game } from '../Game';
import { go } from '../loading/go';
import type { CardHint } from './hints';

/** Where the button of a hint's card leads. */
export function followHint(game: Game, { card, slot }: CardHint): void {
  const upgrades = { 1: 'home', 2: 'stable', 2.1: 'hippodrome', 3: 'lakeDock', 3.1: 'airport' } as const;
  if (card === 0.1) game.show.energyShop();
  else if (card === 0.2) game.show.coinShop();
  else if (card in upgrades) {
    const building = upgrades[card as keyof typeof upgrades];
    go(game, building === 'stable' || building === 'hippodrome' ? 'ranch' : 'map_build', { open: 'upgrade', building });
  } else go(game, 'ranch', slot ? { open: 'horse', slot } : undefined);
}
