/*
 * Plays gifts, visits to a friend's valley and mail through `socialTools`, and looks at the
 * config, the signals and the answers that come of them. Most tests share one running server,
 * started once, on which each player made by `friend` has a social id of her own, so that no test
 * finds the gifts of another. Lost answers are made by wrapping the real `fetch`, and the mail
 * tests replace it altogether with a list that they can change between two looks.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import type { SocialVisitRecord } from '../record';
import type { Fetch } from './GameServer';
import { failAfter, faults } from './samples/faults';
import { type RunningServer, startServer } from './samples/startServer';
import { TestDevice } from './samples/TestDevice';

let server: RunningServer;
let friends = 0;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());

/** A player who is signed in to the social network. */
async function friend(fetch?: Fetch): Promise<TestDevice> {
  // The counter is never set back, because the server keeps its accounts from test to test: the
  // first player is '8001', the next '8002'.
  const socialId = String(8000 + ++friends);
  const device = new TestDevice({ address: server.address, socialId, fetch });
  await device.start();
  await device.game.signIn.updateUser(socialId);
  device.game.first_hog_completed = true;
  // Signals from the start and the sign-in are dropped, so that a test can compare the whole list
  // with what its own calls caused.
  device.heard.length = 0;
  return device;
}

const gift = { name: 'Ada', gift_title: '30 Coins', gift_name: 'coins', gift_value: 30 } as const;

describe('a gift', () => {
  it('reaches the friend once and can be accepted', async () => {
    const [ada, bo] = [await friend(), await friend()];
    const hasCome = vi.fn();
    bo.game.refreshSocialVisits.add(hasCome);
    expect(await ada.game.socialTools.socialCreateVisit(bo.game.config.facebook_user_id, gift)).toBe(true);
    await bo.game.socialTools.socialCheckVisits();
    // The second look finds the same gift on the server and must not announce it again.
    await bo.game.socialTools.socialCheckVisits();
    expect(hasCome).toHaveBeenCalledOnce();
    const [visit] = bo.game.config.socialVisits;
    expect(JSON.parse(visit.action)).toEqual(gift);

    expect(await bo.game.socialTools.socialAcceptVisit(visit.id, visit.facebook_id)).toBe('Accepted');
  });

  // The last column has one result for each call of `socialCreateVisit`. A call gets over one lost
  // answer by itself; with two lost, the first call gives false and the next one true.
  it.each([
    ['one answer got lost counts as sent', 1, [true]],
    ['two answers got lost counts as sent at the next attempt', 2, [false, true]],
  ])('of which %s, and comes once', async (_, losses, results) => {
    const bo = await friend();
    let toLose = 0;
    const ada = await friend(async (address, request) => {
      // The request reaches the server before its answer is thrown away, so the gift is already
      // there when it is sent again. That is how a duplicate could arise.
      const answer = await fetch(address, request);
      if (toLose-- > 0) throw new TypeError('fetch failed');
      return answer;
    });
    // Set only now, or the requests of the sign-in would use up the losses. Until then the counter
    // just runs below 0, where nothing is lost.
    toLose = losses;
    for (const result of results) expect(await ada.game.socialTools.socialCreateVisit(bo.game.config.facebook_user_id, gift)).toBe(result);
    await bo.game.socialTools.socialCheckVisits();
    expect(bo.game.config.socialVisits).toHaveLength(1);
  });

  it('waits for a player who signs out and in again, or whose game ends before she hears that it is hers', async () => {
    const [ada, bo] = [await friend(), await friend()];
    const { facebook_user_id } = bo.game.config;
    await ada.game.socialTools.socialCreateVisit(facebook_user_id, gift);
    await bo.game.socialTools.socialCheckVisits();
    bo.game.config.lastVisitDate = '2999-01-01 00:00:00'; // a later one has come, and was accepted
    // Signing out empties `socialVisits` and sets `lastVisitDate` back to '', so the late date
    // from above can't hide the gift after the next sign-in.
    await bo.game.signIn.facebookLogout();
    expect(bo.game.config.socialVisits).toEqual([]);
    // Signing out has blanked the id, and `updateUser` sends it to the server without setting it
    // in the config itself.
    bo.game.config.facebook_user_id = facebook_user_id;
    await bo.game.signIn.updateUser(facebook_user_id);
    await bo.game.socialTools.socialCheckVisits();
    const [visit] = bo.game.config.socialVisits;
    // The result is left unused, as if the game had ended before it came. After the restart the
    // visit is still in the config, and accepting it a second time must give 'Accepted' again.
    await bo.game.socialTools.socialAcceptVisit(visit.id, visit.facebook_id);
    const { game } = await bo.restart();
    expect(game.config.socialVisits).toEqual([visit]);
    expect(await game.socialTools.socialAcceptVisit(visit.id, visit.facebook_id)).toBe('Accepted');
  });
});

describe('the valley of a friend', () => {
  it('comes by the social id or by the user, and is refused when it is of a newer game', async () => {
    const [ada, bo] = [await friend(), await friend()];
    Object.assign(bo.game.config, { stars: 44 });
    // Friends see the valley as the server has it, so the 44 stars must be uploaded before Ada
    // looks.
    await bo.game.syncApiManager.updateDevice();
    const { facebook_user_id, user_id } = bo.game.config;
    await ada.game.socialTools.getMapbyFacebookUser(facebook_user_id, 'Bo', 'avatar_8002');
    expect(ada.game.friendMap).toMatchObject({ name: 'Bo', stars: 44, avatar: 'avatar_8002', facebook_id: facebook_user_id, bot: false });
    await ada.game.socialTools.getMapbyUserId(user_id, 'Bo');
    // By user id there is no social id to show: `facebook_id` is '', `bot` is true, and the avatar
    // comes from Bo's save instead of from the caller.
    expect(ada.game.friendMap).toMatchObject({ avatar: bo.game.config.global.your_avatar, facebook_id: '', bot: true, versionCode: 15000 });
    // Ada's game is now older than the valley, 14500 against 15000, so the third visit ends in a
    // reason and not in a map.
    Object.assign(ada.game.shell.device, { appVersion: { name: '0.9', code: 14500 } });
    await ada.game.socialTools.getMapbyUserId(user_id, 'Bo');
    const valley = expect.objectContaining({ stars: 44 });
    expect(ada.heard.map(([, result]) => result)).toEqual([valley, valley, 'Version difference']);
  });
});

it.each([
  ['no connection', 'No connection'],
  ['an error of the server', 'Error'],
  ['an error without words', 'Error'],
  ['half an answer', 'Error'],
  ['an expired token for ever', 'Error'],
])('ends every call in one signal with %s', async (name, reason) => {
  const { settings } = await friend();
  const device = new TestDevice({ ...settings, fetch: failAfter(0, faults[name]) });
  const { game, heard } = device;
  await game.socialTools.getMapbyFacebookUser('1', 'Bo', 'avatar');
  await game.socialTools.getMapbyUserId(1, 'Bo');
  await game.socialTools.socialCreateVisit('1', gift);
  const answer = await game.socialTools.socialAcceptVisit(1, '2');
  // For the other faults the wording is left open; `expect.anything()` rules out just null and
  // undefined.
  expect(answer).toEqual(reason === 'No connection' ? reason : expect.anything());
  await game.socialTools.socialCheckVisits();
  // Two signals for five calls: the gift calls and the look at the mail report nothing here, even
  // when they fail.
  expect(heard.map(([signal]) => signal)).toEqual(['showFriendMap', 'showFriendMap']);
  expect(heard.map(([, result]) => result)).toEqual([reason, reason]);
});

describe('the mail of the server', () => {
  let answer: SocialVisitRecord[];
  // The seconds come from the id modulo 60, so 200 gives 00:00:20 and 4 gives 00:00:04. Dates
  // therefore don't always rise with the ids.
  const visit = (id: number, sender = '5'): SocialVisitRecord => ({
    ...{ id, facebook_id: sender, visited_id: '9', accept: 0, visited_at: `2026-01-01 00:00:${String(id % 60).padStart(2, '0')}` },
    action: JSON.stringify({ title: 'News', message: 'From us' }),
  });
  const look = async () => {
    // `answer` is read at each request, so a test can change it between two looks.
    const device = new TestDevice({ address: '', socialId: '9', fetch: async () => new Response(JSON.stringify({ data: answer })) });
    Object.assign(device.game.config, { socialVisits: [], customMessages: [] });
    await device.game.socialTools.socialCheckVisits();
    return device;
  };
  beforeEach(() => {
    answer = [];
  });

  it('is read from the beginning again after a full answer', async () => {
    answer = Array.from({ length: 99 }, (_, index) => visit(200 - index));
    // The date is that of the first entry, not the latest: id 179 has second 59, but id 200 with
    // second 20 leads the list.
    expect((await look()).game.config.lastVisitDate).toBe(answer[0].visited_at);
    // This is the hundredth entry, which makes the answer a full one; with 99 the date was kept.
    answer.push(visit(1));
    expect((await look()).game.config.lastVisitDate).toBe('');
  });

  it('puts a letter of the operators into the mailbox once, and leaves out a damaged one', async () => {
    answer = [visit(4, '11111111'), { ...visit(5, '11111111'), action: '{"title' }];
    const { game } = await look();
    const gifts = vi.fn();
    const unread = vi.fn();
    game.refreshSocialVisits.add(gifts);
    game.updateNotification.add(unread);
    // The listeners were added after the first look, so the counts below, 0 and 1, belong to this
    // one alone. The same letter comes again and must not be put in twice.
    await game.socialTools.socialCheckVisits();
    expect(game.config.customMessages).toEqual([expect.objectContaining({ title: 'News', rewards: null, social_index: 4, read: false })]);
    expect([gifts.mock.calls.length, unread.mock.calls.length]).toEqual([0, 1]);
  });
});
