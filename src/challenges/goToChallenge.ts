/*
 * Turns a challenge into a jump to the room where it can be done. The type picks the room, and the
 * properties tell it what to open there, so each type relies on the fields its offer has filled
 * in. A type without a case leads nowhere.
 */
import { goToUpgrade } from '../buildings/goToUpgrade';
import type { Game } from '../Game';
import { go } from '../loading/go';
import type { ChallengeRecord } from '../record';

/** Leads the player to where a task is done. */
export function goToChallenge(game: Game, { type, properties }: ChallengeRecord): void {
  const { method, chapter, level, building_group, building_id, name, horse_id, need_type_id, game_id } = properties;
  switch (type) {
    case 'hidden':
      go(game, 'level_select', { open: 'scene', chapter: chapter!, level: level! });
      return;
    case 'ranch':
      go(game, 'ranch', { open: 'care', horse: horse_id!, need: need_type_id! });
      return;
    case 'funHouse':
      go(game, 'funhouse', { open: 'game', id: game_id! });
      return;
    case 'dog':
      // She may have left the shop among wear that is still locked.
      game.dogShopMemory.tab = 0;
      go(game, 'map_build', { open: 'dogShop' });
      return;
    case 'socialVisit':
      go(game, 'map_build', { open: 'friends' });
      return;
    // Several methods share this type. Whatever isn't named here is a building to place: its group
    // is the tab of the shop and its id the row.
    case 'map':
      if (method === 'ClearBushland') go(game, 'map_build', { open: 'bushland' });
      else if (method === 'SurpriseBox') go(game, 'map_build', { open: 'surpriseBox' });
      else if (method !== 'UpgradeSpecialBuilding')
        go(game, 'map_build', { open: 'shop', goal: { tab: building_group as 1 | 2 | 3, row: building_id! } });
      else goToUpgrade(game, name!);
  }
}
