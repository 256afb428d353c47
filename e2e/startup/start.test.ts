/*
 * Checks what a player keeps when the game is started again: on a second device, after a kill
 * during the start, with a damaged save, without servers, and when she leaves by the back button.
 * Each device is a browser context with its own storage, which outlives its pages, and all share
 * one server. Progress is made with play, which saves and uploads, and is compared after a restart
 * as a list of scenes.
 */
import { afterAll, beforeAll, expect, inject, test, vi } from 'vitest';
import { type RunningServer, startServer } from '../../src/sync/samples/startServer';
import { useBrowser } from '../browser';
import { PlayedDevice } from './PlayedDevice';

// Each test starts the whole game several times.
vi.setConfig({ testTimeout: 300_000 });

const browser = useBrowser();
let server: RunningServer;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());

async function newDevice(): Promise<PlayedDevice> {
  const context = await browser.newContext();
  // Applies to each wait of the device's pages, since a whole start of the game can lie within one
  // of them.
  context.setDefaultTimeout(90_000);
  return new PlayedDevice(context, inject('address'), server.address);
}

/** Starts the game and signs in to the social network. */
async function signIn(device: PlayedDevice): Promise<void> {
  // Not begin(), which would dismiss the very pop-up that offers to sign in.
  await device.restart();
  await device.press('popup_facebook_btn_connect');
  await device.page.getByRole('button', { name: 'Robin Hartwell' }).click();
}

/** Starts the game and goes on without signing in. */
async function begin(device: PlayedDevice): Promise<void> {
  await device.begin();
  await device.reach('assetsLoading');
}

test('a player who signs in on another device finds her progress there, and goes on on either', async () => {
  const [phone, tablet] = [await newDevice(), await newDevice()];
  await signIn(phone);
  await phone.reach('assetsLoading');
  await phone.play(1, 1);
  await phone.play(1, 2);
  // play has waited for its upload, so the server holds both scenes when the page closes.
  await phone.page.close();

  await signIn(tablet);
  await tablet.press('popup_gamesync_btn_server');
  await tablet.press('pop_up_confirm_btn_yes');
  await tablet.reach('assetsLoading');
  expect(await tablet.progress()).toBe('1.1 1.2');

  // Grows with each turn, so a device must first show what the other has played: after the
  // tablet's 1.3 the phone has to start with "1.1 1.2 1.3".
  let played = '1.1 1.2';
  for (const [device, scene] of [
    [tablet, 3],
    [phone, 4],
    [tablet, 5],
  ] as const) {
    await device.restart();
    await device.reach('assetsLoading');
    expect(await device.progress()).toBe(played);
    await device.play(1, scene);
    await device.page.close();
    played += ` 1.${scene}`;
  }
});

test('a page that is killed during the start costs nothing', async () => {
  const phone = await newDevice();
  await begin(phone);
  await phone.play(1, 1);
  await phone.play(1, 2);
  // The next restart closes the page on the screen reached here: first on loading, then, by the
  // begin below, on splash.
  for (const screen of ['loading', 'splash'] as const) {
    await phone.restart();
    await phone.reach(screen);
  }
  await begin(phone);
  // The second start reads what the first has left behind, so a loss that was saved on the way
  // would show.
  await begin(phone);
  expect(await phone.progress()).toBe('1.1 1.2');
});

test('a damaged save of the device gives way to that of the server, and the player hears of it', async () => {
  const phone = await newDevice();
  await begin(phone);
  await phone.play(1, 1);
  await phone.page.evaluate(() => {
    const game = window.game!;
    // The page would mend it with its next save.
    game.saveGameManager.setGameConfig = () => 'skipped';
    // Readable JSON whose config lacks nearly everything, so parsing alone does not reveal the
    // damage.
    localStorage.setItem(game.game_storage.STORAGE_NAME, '{"game_config":{"global":{}}}');
  });
  // The device's own begin is used because the notification has to be pressed before assetsLoading
  // is awaited.
  await phone.begin();
  await phone.press('pop_up_notification_popup');
  await phone.reach('assetsLoading');
  expect(await phone.progress()).toBe('1.1');
});

test('without an answer of any server the game starts with the save of the device', async () => {
  const phone = await newDevice();
  await begin(phone);
  await phone.play(1, 1);
  // Takes effect only with the next restart. From then on requests stay pending for good instead
  // of failing, so the game must stop waiting by itself.
  phone.areServersThere = false;
  await phone.restart();
  await phone.reach('splash');
  const asked = Date.now();
  await phone.reach('assetsLoading');
  expect(Date.now() - asked).toBeLessThan(15_000);
  expect(await phone.progress()).toBe('1.1');
});

test('the back button of a phone asks whether to leave, whatever else opens, and ends the game', async () => {
  const phone = await newDevice();
  await phone.restart();
  await phone.reach('splash');
  const { page } = phone;
  await page.getByRole('button', { name: 'Android phone' }).click();
  const back = page.getByRole('button', { name: 'Back button' });
  await page.waitForFunction(() => window.game!.popUps.isOpen);
  await back.click();
  // Opens another pop-up while the question is showing; its "no" button must still be there to
  // press.
  await page.evaluate(() => window.game!.show.feedback());
  await phone.press('pop_up_confirm_btn_no');
  await back.click();
  await phone.press('pop_up_confirm_btn_yes');
  await page.getByText('The game has ended.').waitFor();
});
