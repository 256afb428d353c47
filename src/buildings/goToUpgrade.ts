import type { Game } from '../Game';
import { go } from '../loading/go';
import type { UpgradeName } from '../record';
import { isOnRanch } from '../record/UpgradeSite';

/** Leads the player to where a special building can grow. */
export function goToUpgrade(game: Game, building: UpgradeName): void {
  go(game, isOnRanch(building) ? 'ranch' : 'map_build', { open: 'upgrade', building });
}
