/*
 * Sends presents between test devices through a started server and checks what `accept` answers
 * and what it leaves in the receiver's record. Each test gets its present from `receiver`, which
 * makes a new pair of players. The last test needs no server: it checks how stored visits become
 * goods and how their time is written.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { Purse } from '../../economy/Purse';
import type { SocialGiftAction } from '../../record';
import { type RunningServer, startServer } from '../../sync/samples/startServer';
import { TestDevice } from '../../sync/samples/TestDevice';
import { accept, goodsOf, isUnderWay, presentsOf, sentText } from './presents';

let server: RunningServer;
let friends = 0;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());

/**
 * Without an id each call makes a new player, the first being 9001. With the id of an existing
 * player it gives her a second device.
 */
async function friend(socialId = String(9000 + ++friends)): Promise<TestDevice> {
  const device = new TestDevice({ address: server.address, socialId });
  await device.start();
  await device.game.signIn.updateUser(socialId);
  return device;
}

const coins: SocialGiftAction = { name: 'Ada', gift_title: '30 Coins', gift_name: 'coins', gift_value: 30 };

describe('a present', () => {
  /** Somebody who has got one, and what she owns after each try to accept it. */
  async function receiver() {
    const [ada, bo] = [await friend(), await friend()];
    await ada.game.socialTools.socialCreateVisit(bo.game.config.facebook_user_id, coins);
    // Fetches the visit into the receiver's record, where `presentsOf` looks for it.
    await bo.game.socialTools.socialCheckVisits();
    const { config, saveGameManager } = bo.game;
    // From zero, the coins counted later are just those of the present.
    config.coins = 0;
    // The purse works on the same record that the tests look at.
    const game = { config, saveGameManager, purse: new Purse({ config, saveGameManager }), socialTools: bo.game.socialTools };
    const [present] = presentsOf(config);
    return { game, present, bo };
  }

  it("is the player's once, with the server's answer", async () => {
    const { game, present } = await receiver();
    const answer = accept(game, present);
    // Another mailbox, opened meanwhile, does not ask for it again.
    expect(isUnderWay(present)).toBe(true);
    expect(await answer).toBe('received');
    expect(isUnderWay(present)).toBe(false);
    expect(game.config).toMatchObject({ coins: 30, socialVisits: [] });
  });

  it('waits while there is no connection, and comes although an answer got lost', async () => {
    const { game, present, bo } = await receiver();
    const { visit } = present;
    // This answer never reaches the server, so the visit must stay in the record and can be tried
    // again.
    const offline = { ...game, socialTools: { socialAcceptVisit: async () => 'No connection' as const } };
    expect(await accept(offline, present)).toBe('No connection');
    expect(game.config).toMatchObject({ coins: 0, socialVisits: [visit] });
    // Asks the server directly, past `accept`, so the server has given the present but the record
    // knows nothing of it. The next try from the same device must still pay the 30 coins.
    await bo.game.socialTools.socialAcceptVisit(visit.id, visit.facebook_id);
    expect(await accept(game, present)).toBe('received');
    expect(game.config.coins).toBe(30);
  });

  it('that was accepted on another device is gone', async () => {
    const { game, present } = await receiver();
    const tablet = await friend(game.config.facebook_user_id);
    await tablet.game.socialTools.socialAcceptVisit(present.visit.id, present.visit.facebook_id);
    // The tablet was faster, so the visit is forgotten here without paying.
    expect(await accept(game, present)).toBe('received before');
    expect(game.config).toMatchObject({ coins: 0, socialVisits: [] });
  });
});

it("is worth what the game's own table says, whatever the sender's game claims", () => {
  const visit = { id: 1, facebook_id: '5', visited_id: '9', accept: 0, visited_at: '2019-03-05 09:05:07' };
  const actions = [
    { ...coins, gift_value: 9999 },
    { ...coins, gift_name: 'speedUp' },
    { ...coins, gift_name: 'diamonds' },
  ];
  // Of four visits two are left: the claimed 9999 still gives 30 coins, while the unknown gift
  // 'diamonds' and the broken text are dropped.
  const socialVisits = [...actions.map((action) => JSON.stringify(action)), '{"name'].map((action) => ({ ...visit, action }));
  expect(presentsOf({ socialVisits }).map(({ gift }) => goodsOf(gift))).toEqual([{ coins: 30 }, { speedups: 1 }]);
  expect(sentText(visit.visited_at)).toBe('March 5, 2019\u20029:05');
});
