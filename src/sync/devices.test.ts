import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startServer } from '../../bench';
import { Owner } from '../../bench/Owner';
import type { RunningServer } from './samples/startServer';

// A busy machine takes its time to start the game server.
vi.setConfig({ hookTimeout: 300_000 });

let server: RunningServer;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());

const [phone, tablet] = [0, 1];

/** A player who has done one thing on her phone and another on her tablet, which share her game. */
async function ownerOfTwo(): Promise<Owner> {
  const her = await Owner.begin(server.address);
  await her.open(tablet);
  await her.play();
  return her;
}

test('what she builds without a line stays, though she looks at another device before it is there again', async () => {
  const her = await ownerOfTwo();
  await her.setLine('broken');
  await her.build();
  await her.setLine('good');
  await her.open(phone);
  await her.putAside();
  await her.open(tablet);
  expect(her['deeds']).toEqual([1, 2, 3]);
  await her.putAside();
  await her.open(phone);
  expect(her['deeds']).toEqual([1, 2, 3]);
});

test('where she has played both apart, one goes on, and she hears of the other, which is in the backups', async () => {
  const her = await ownerOfTwo();
  await her.setLine('broken');
  await her.open(phone);
  await her.build();
  await her.setLine('good');
  await her.open(tablet);
  await her.play();
  await her.open(phone);
  expect(her['deeds']).toEqual([1, 2, 4]);
  await her.lookThrough();
  expect(her.faults).toEqual([]);
  expect(her['memory'].backups).toContain(3);
});

/** Somebody whose tablet has a game of its own, until she signs in there. */
async function ownerOfTwoGames(): Promise<Owner> {
  const her = await Owner.begin(server.address);
  await her.setLine('broken');
  await her.play();
  await her.setLine('good');
  her['person'] = undefined;
  await her.open(tablet);
  await her.play();
  return her;
}

test('what she does while the game looks for another save is in the one that she then keeps', async () => {
  const her = await ownerOfTwoGames();
  await her.signIn('Robin Hartwell');
  her['act']();
  await her.build();
  await her.open(tablet);
  expect(her['deeds']).toEqual([3, 4, 5]);
});

test('where she keeps another game elsewhere, she is asked once more about what she had done here without a line', async () => {
  const her = await ownerOfTwoGames();
  her['person'] = 'Robin Hartwell';
  await her.open(tablet);
  expect(her['deeds']).toEqual([3]);
  await her.open(phone);
  expect(her['deeds']).toEqual([1, 2]);
  await her.open(tablet);
  expect(her['deeds']).toEqual([1, 2]);
  expect(her.faults).toEqual([]);
});
