/*
 * Takes a player through six areas three times, leaving the valley with the coin shop open, and
 * notes after each round how many listeners and which sounds remain.
 */
import { expect, test } from 'vitest';
import { lateRecord, openGame } from '../bench';
import { Signal } from './engine/Signal';
import type { Game } from './Game';

/** How many listen to the game's services. */
function countListeners(game: Game): number {
  const parts = [game, ...Object.values(game)].flatMap((service) => Object.values(service ?? {}));
  // The same signal can be reached by more than one way, so the set counts it once.
  const signals = [...new Set(parts)].filter((part) => part instanceof Signal);
  return signals.reduce((sum, signal) => sum + signal['bindings'].length, 0);
}

test('a player of many days sees all areas, again and again, and none of them leaves anything behind', async () => {
  const player = await openGame({ record: lateRecord() });
  const rounds = [];
  for (let round = 0; round < 3; round += 1) {
    for (const area of ['chapter1_level1', 'ranch', 'funhouse', 'map_build', 'memoryRoom', 'level_select'] as const) {
      await player.visit(area);
      // She leaves with a shop still open.
      if (area === 'map_build') player.game.show.coinShop();
    }
    await player.pass(3000); // what isn't to go on has sounded
    rounds.push({ listeners: countListeners(player.game), sounds: player.hears.sort() });
  }
  // The first round may still set up what lasts for the whole run, so the second is the measure
  // for the third.
  expect(rounds[2]).toEqual(rounds[1]);
});
