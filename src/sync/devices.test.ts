/*
 * Plays one person's game on two devices against a running game server and checks which of her
 * deeds survive. The first two tests need no such server: they open a single game and watch that
 * its save history stays untouched. The others drive an `Owner`, who switches devices and line
 * quality, and compare the numbered deeds of the game that is open at the end.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { lateRecord, openGame, startServer } from '../../bench';
import { Owner } from '../../bench/Owner';
import { olderRecord } from '../record/samples/olderRecord';
import type { RunningServer } from './samples/startServer';

// A busy machine takes its time to start the game server.
vi.setConfig({ hookTimeout: 300_000 });

/**
 * One server serves the whole file, so each test begins an `Owner` of its own.
 */
let server: RunningServer;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());

const [phone, tablet] = [0, 1];

test('to look around leaves no trace in a save, whatever time does meanwhile', async () => {
  const record = lateRecord();
  for (const building of record.global.buildings) building.wait_butterflies_to_receive = false;
  const player = await openGame({ record, screen: 'map_build' });
  const { config } = player.game;
  // A copy, since the game goes on working with the live record and the comparison needs the state
  // from before.
  const before = structuredClone(config.save_history);
  // The gardener brings something to whoever looks in.
  await player.until(() => config.global.firstGardenerPopUp);
  Object.assign(config.global.buildings[1], { status: 'in_construction', buildingTime: 9000 });
  await player.leave(10 * 3_600_000);
  for (const screen of ['ranch', 'funhouse', 'map_build'] as const) await player.visit(screen);
  // Shows that the ten hours away did their work, so an equal history doesn't come from a game
  // that stood still.
  expect(config.global.buildings[1].status).toBe('built');
  await player.restart();
  expect(player.game.config.save_history).toEqual(before);
});

test('what an update of the game brings leaves none either, nor does a scene that opens by itself', async () => {
  const { game } = await openGame({ record: olderRecord(), screen: 'map_build' });
  expect(game.config.save_history).toBeUndefined();
});

/** A player who has done one thing on her phone and another on her tablet, which share her game. */
async function ownerOfTwo(): Promise<Owner> {
  const her = await Owner.begin(server.address);
  await her.open(tablet);
  await her.play();
  return her;
}

// Deed 3 is built on the tablet while the line is broken. Looking in on the phone must not
// displace it, and afterwards both devices show 1, 2 and 3.
test('what she builds without a line stays, though she looks at another device before it is there again', async () => {
  const her = await ownerOfTwo();
  await her.setLine('broken');
  await her.build();
  await her.setLine('good');
  await her.open(phone);
  await her.putAside();
  await her.open(tablet);
  expect(her.deeds).toEqual([1, 2, 3]);
  await her.putAside();
  await her.open(phone);
  expect(her.deeds).toEqual([1, 2, 3]);
});

test('she can go on with what she has done elsewhere, however slow the server is', async () => {
  const her = await ownerOfTwo();
  await her.putAside();
  await her.setLine('answers late');
  await her.open(phone);
  await her.pass(15_000);
  await her.build();
  expect(her.deeds).toEqual([1, 2, 3]);
});

// Deed 3 happens on the phone without a line, deed 4 on the tablet with one. Back on the phone 4
// has won, so the list reads 1, 2, 4.
test('where she has played both apart, one goes on, and she hears of the other, which is in the backups', async () => {
  const her = await ownerOfTwo();
  await her.setLine('broken');
  await her.open(phone);
  await her.build();
  await her.setLine('good');
  await her.open(tablet);
  await her.play();
  await her.open(phone);
  expect(her.deeds).toEqual([1, 2, 4]);
  await her.lookThrough();
  expect(her.faults).toEqual([]);
});

/** Somebody whose tablet has a game of its own, until she signs in there. */
async function ownerOfTwoGames(): Promise<Owner> {
  const her = await Owner.begin(server.address);
  await her.setLine('broken');
  await her.play();
  await her.setLine('good');
  // Without a person the tablet can't be matched to the phone's game, so deed 3 starts a separate
  // one beside 1 and 2.
  her.person = undefined;
  await her.open(tablet);
  await her.play();
  return her;
}

test('what she does while the game looks for another save is in the one that she then keeps', async () => {
  const her = await ownerOfTwoGames();
  await her.signIn('Robin Hartwell');
  her.act();
  await her.build();
  await her.open(tablet);
  expect(her.deeds).toEqual([3, 4, 5]);
});

test('where she keeps another game elsewhere, she is asked once more about what she had done here without a line', async () => {
  const her = await ownerOfTwoGames();
  her.person = 'Robin Hartwell';
  await her.open(tablet);
  expect(her.deeds).toEqual([3]);
  await her.open(phone);
  expect(her.deeds).toEqual([1, 2]);
  await her.open(tablet);
  expect(her.deeds).toEqual([1, 2]);
  expect(her.faults).toEqual([]);
});
