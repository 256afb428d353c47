import type { Page } from 'playwright-core';
import { beforeAll, expect, inject, test } from 'vitest';
import type { InputField } from '../../src/ui/InputField';
import { useBrowser } from '../browser';

const browser = useBrowser();
let page: Page;
const complaints: string[] = [];

beforeAll(async () => {
  page = await browser.newPage();
  page.on('pageerror', ({ message }) => complaints.push(message));
  page.on('console', (message) => message.type() === 'warning' && complaints.push(message.text()));
  await page.goto(`${inject('address')}?gallery`);
  await page.waitForFunction(() => window.kit);
  // Without a graphics card a picture takes long: each piece is drawn once.
  await page.evaluate(() => {
    window.game!.app.render = () => {};
  });
  await page.waitForFunction(() => window.game?.cache.has('rubies_buy_card_5') && !window.game.load.isLoading);
});

/** Opens a fresh screen, empty or with one of the pieces. */
const open = (name?: string) =>
  page.evaluate(async (name) => {
    const { gallery, exhibits } = window.kit!;
    const nothing = { key: '', name: '', show: () => {} };
    gallery.open(exhibits.find((exhibit) => exhibit.name === name) ?? nothing);
    const { app, screens } = window.game!;
    do await new Promise(requestAnimationFrame);
    while (screens.isChanging);
    Object.getPrototypeOf(app).render.call(app);
  }, name);

test('every piece is drawn without a complaint', async () => {
  const names = await page.evaluate(() => window.kit!.exhibits.map(({ name }) => name));
  for (const name of names) await open(name);
  expect(complaints).toEqual([]);
}, 180_000);

test('a line takes so many letters, and the keys of the game are letters in it', async () => {
  await open('line to write in');
  const line = () => page.evaluate(() => (window.game!.hud.children.find((part) => 'setText' in part) as InputField | undefined)?.value);
  await page.mouse.click(569, 320);
  await page.keyboard.type(' and Orvia with her horses');
  await page.keyboard.press('Enter');
  expect(await line()).toBe('Reraza and Orvia wit');
  await page.keyboard.type('!');
  expect(await line()).toBe('Reraza and Orvia wit');
  // Left while she writes, it goes without a trace.
  await page.mouse.click(569, 320);
  await open();
  expect(await page.evaluate(() => document.querySelectorAll('input').length)).toBe(0);
  expect(complaints).toEqual([]);
});
