/*
 * Leads one player through six areas three times on a single page, which all rounds share, and
 * counts after each round the listeners and looping sounds that remain. Errors thrown in the page
 * are gathered from before the game opens and must be none at the end.
 */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Signal as SignalOfGame } from '../src/engine/Signal';
import { lateRecord } from '../src/record/samples/lateRecord';
import { begin, visit } from './arrival';
import { useBrowser } from './browser';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 300_000 });

const browser = useBrowser();
let page: Page;
const errors: string[] = [];

beforeAll(async () => {
  page = await browser.newPage();
  page.on('pageerror', ({ message }) => errors.push(message));
  await begin(page);
  await page.evaluate((record) => {
    Object.assign(window.game!, { config: record, first_hog_completed: true });
  }, lateRecord());
});
afterAll(() => page.close());

/** How many listen to the game's services, and which sounds go on: screens could leave both behind. */
const leftovers = () =>
  page.evaluate(() => {
    const game = window.game!;
    // The class is taken from a living signal, because the import above is just a type and
    // `instanceof` needs the page's own class.
    const Signal = game.purse.changed.constructor as typeof SignalOfGame;
    const parts = [game, ...Object.values(game)].flatMap((service) => Object.values(service ?? {}));
    // The set counts a signal once, even if several services hold it.
    const signals = [...new Set(parts)].filter((part) => part instanceof Signal);
    return { listeners: signals.reduce((sum, signal) => sum + signal['bindings'].length, 0), sounds: game.sounds['loops'].size };
  });

test('a player of many days sees all areas, again and again, and none of them leaves anything behind', async () => {
  const rounds = [];
  for (let round = 0; round < 3; round += 1) {
    for (const area of ['chapter1_level1', 'ranch', 'funhouse', 'map_build', 'memoryRoom', 'level_select'] as const) {
      await visit(page, area);
      // She leaves with a shop still open.
      if (area === 'map_build') await page.evaluate(() => window.game!.show.coinShop());
    }
    rounds.push(await leftovers());
  }
  expect(errors).toEqual([]);
  // The first round is left out, so what is set up once and then kept does not count as left
  // behind.
  expect(rounds[2]).toEqual(rounds[1]);
});
