/*
 * Tries out what the app's shell gives the game: files, device id, network and app events. The
 * tests open a bare page that puts the shell on `window`, with the query choosing the kind of
 * phone; one starts the whole game instead. Downloads are answered by an archive zipped in the
 * test, or cut off by taking the connection away.
 */
import { readFileSync } from 'node:fs';
import { strToU8, zipSync } from 'fflate';
import type { Page } from 'playwright-core';
import { beforeEach, expect, inject, test } from 'vitest';
import { useBrowser } from '../browser';
import { serveAppFiles } from './serveAppFiles';

const browser = useBrowser();
const table = 'orviaskeepsake/chapter3/config.json';
let page: Page;

const open = async (query = '') => {
  await page.goto(`${inject('address')}e2e/platform/bench.html${query}`);
  // The page sets `window.shell` only after `openShell` is done, so its presence means that the
  // shell can be used.
  await page.waitForFunction(() => window.shell);
};

beforeEach(async () => {
  page = await browser.newPage();
  // Vitest runs the returned function after the test, so the page closes also when a test fails.
  return () => page.close();
});

/** The stand-in, and the app's own code with what its plugins can do in a browser. */
const phones = ['?device=android', '?app=android'];

test('the phone app starts the game with its own code', async () => {
  await page.goto(`${inject('address')}?app=android`);
  await page.waitForFunction(() => window.game?.screens?.key === 'cutscene_intro_video');
});

test.each(phones)('%s: a downloaded archive is there again after a reload, as is the device id', async (phone) => {
  await serveAppFiles(page.context());
  const files = {
    'chapter3/config.json': strToU8('{"chapter":3}'),
    'chapter3/button.png': readFileSync('built/assets/chapter1/btn_chapter1.png'),
  };
  const archive = Buffer.from(zipSync(files));
  await page.route('**/content/chapter3_full.zip', (route) => route.fulfill({ body: archive, contentType: 'application/zip' }));
  await open(phone);
  const id = await page.evaluate(async () => {
    // Waits for the whole installation; the reload below would otherwise cut it short.
    await window.shell.files.install('/content/chapter3_full.zip', 'orviaskeepsake').finished;
    return window.shell.device.id;
  });
  await page.reload();
  await page.waitForFunction(() => window.shell);
  expect(await page.evaluate(() => window.shell.device.id)).toBe(id);
  expect(await page.evaluate(async (path) => (await fetch(window.shell.files.fileUrl(path))).json(), table)).toEqual({ chapter: 3 });
  const width = await page.evaluate(async (path) => {
    const picture = await fetch(window.shell.files.fileUrl(path));
    return (await createImageBitmap(await picture.blob())).width;
  }, 'orviaskeepsake/chapter3/button.png');
  // A file that was damaged on its way through the archive and the storage would not decode to a
  // picture of this width.
  expect(width).toBeGreaterThan(100);
});

test.each(phones)('%s: notices when the connection is back, and goes on with a download', async (phone) => {
  const archive = Buffer.from(zipSync({ 'chapter3/config.json': strToU8('{}') }));
  await page.route('**/content/chapter3_full.zip', (route) => route.fulfill({ body: archive, contentType: 'application/zip' }));
  await open(phone);
  // Not awaited yet: the page has to be listening before the connection goes and comes back below.
  // The promise is collected at the end.
  const failure = page.evaluate(async () => {
    const { files, network } = window.shell;
    // Listens for the return before waiting for the loss, as the two follow each other so closely
    // that a later listener could miss it.
    const isBack = new Promise<void>((resolve) => void network.cameOnline.addOnce(resolve));
    await new Promise((resolve) => window.addEventListener('offline', resolve, { once: true }));
    // Read between the two changes, hence the false that is expected first.
    const wasOnline = network.online;
    await isBack;
    await files.install('/content/chapter3_full.zip', 'orviaskeepsake').finished;
    return [wasOnline, network.online, files.exists('orviaskeepsake/chapter3/config.json')];
  });
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  expect(await failure).toEqual([false, true, true]);
});

test('the phone panel cuts the connection, fires the buttons and puts the game into the background', async () => {
  await open('?device=android');
  await page.evaluate(() => {
    const { app, network } = window.shell;
    const heard: string[] = [];
    app.paused.add(() => heard.push('paused'));
    app.resumed.add(() => heard.push('resumed'));
    app.backPressed.add(() => heard.push('back'));
    network.cameOnline.add(() => heard.push('online'));
    // Kept on `window`, so that the last step can read what was heard during the clicks.
    Object.assign(window, { heard });
  });
  await page.getByRole('button', { name: 'Android phone' }).click();
  await page.getByLabel('Online').uncheck();
  // The installation fails while the phone is offline; the catch turns the failure into its
  // reason, which can then be compared.
  const failure = await page.evaluate(() =>
    window.shell.files.install('/content/chapter3_full.zip', 'orviaskeepsake').finished.catch(({ reason }) => reason),
  );
  expect(failure).toBe('connection');
  await page.getByLabel('Online').check();
  await page.getByRole('button', { name: 'Back button' }).click();
  await page.getByRole('button', { name: 'Home button' }).click();
  await page.getByRole('button', { name: 'Back to the game' }).click();
  // Going offline leaves no entry, since only the return is listened for. The Home button pauses
  // the game, and coming back resumes it.
  expect(await page.evaluate('heard')).toEqual(['online', 'back', 'paused', 'resumed']);
});
