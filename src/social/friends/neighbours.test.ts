/*
 * Checks the order of the list against a game reduced to the four fields that `neighbours` reads.
 */
import { expect, it } from 'vitest';
import { neighbours } from './neighbours';

it('puts who can be visited before the friends who have no valley yet', async () => {
  const players = ['Ada', 'Bo', 'Celia'].map((name) => ({ id: name, name, firstName: name }));
  const game = {
    config: { facebook_user_id: '1' },
    shell: { device: { kind: 'android' } },
    friends: { players: async () => players },
    socialTools: { hasValley: async (id: string) => id === 'Bo' },
  } as unknown as Parameters<typeof neighbours>[0];
  const names = (await neighbours(game)).map(({ name }) => name);
  // The game's own people stand in between; Celia precedes Ada because the players are taken in
  // reverse.
  expect([names[0], ...names.slice(-2)]).toEqual(['Bo', 'Celia', 'Ada']);
});
