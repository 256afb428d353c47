/*
 * Runs sendGift on a sample player with a real Purse, while saving and the server are faked. The
 * tests look at the answer, the coins, the gifts that are left and how often the server was asked.
 */
import { expect, it, vi } from 'vitest';
import { Purse } from '../../economy/Purse';
import { canBeSent } from '../../record/friendGifts';
import { lateRecord } from '../../record/samples/lateRecord';
import { friendsGifts } from '../../record/tables/gameFields';
import { sendGift } from './sendGift';

it.each([
  { to: 'one of the game’s own people', bot: true, arrives: false, isSent: true, asks: 0 },
  { to: 'a friend', bot: false, arrives: true, isSent: true, asks: 1 },
  { to: 'a friend who can’t be reached', bot: false, arrives: false, isSent: false, asks: 1 },
])('pays for a gift to $to only when it is sent, in the save that uses it up', async ({ bot, arrives, isSent, asks }) => {
  const config = lateRecord();
  const before = config.coins;
  // Notes the state at the moment of saving: [100, false] means that the coins and the used-up
  // gift went into the same save.
  const saveGame = vi.fn(() => [config.coins - before, canBeSent(config.friendsGifts[1])]);
  const socialCreateVisit = vi.fn(async () => arrives);
  const game = { config, purse: new Purse({ config, saveGameManager: { saveGame } }), socialTools: { socialCreateVisit } };
  expect(await sendGift(game, { bot, facebook_id: '7' }, friendsGifts()[1])).toBe(isSent);
  expect(saveGame.mock.results.map(({ value }) => value)).toEqual(isSent ? [[100, false]] : []);
  expect(config.friendsGifts.map(canBeSent)).toEqual([true, !isSent, true]);
  // The game's own people are never looked up on the server.
  expect(socialCreateVisit).toHaveBeenCalledTimes(asks);
});

it('pays once for a gift that was sent again while the server was slow', async () => {
  const config = lateRecord();
  const before = config.coins;
  const game = {
    config,
    purse: new Purse({ config, saveGameManager: { saveGame: () => {} } }),
    socialTools: { socialCreateVisit: async () => true },
  };
  const send = () => sendGift(game, { bot: false, facebook_id: '7' }, friendsGifts()[1]);
  // Both calls are waiting for the server before either has paid. The first to go on dates the
  // gift; the second finds today's date and returns true without earning.
  expect(await Promise.all([send(), send()])).toEqual([true, true]);
  expect(config.coins - before).toBe(100);
});
