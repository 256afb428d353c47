import type { Texture } from 'pixi.js';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, inject, test, vi } from 'vitest';
import { lateRecord } from '../../src/record/samples/lateRecord';
import { savedEntries } from '../../src/record/samples/savedEntries';
import type { Valley } from '../../src/valley/Valley';
import { useBrowser } from '../browser';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 300_000 });

const browser = useBrowser();
let page: Page;

/** Starts the game anew, as after its end, and comes to the valley for its shop: then nobody greets the player with news. */
async function enter(): Promise<void> {
  await page.goto(inject('address'), { waitUntil: 'commit' });
  const isThere = () => window.game?.screens?.key === 'map_build' && !window.game.load.isLoading;
  await page.waitForFunction(isThere);
  await visit();
}

async function visit(): Promise<void> {
  await page.evaluate(() => {
    const game = window.game!;
    game.wish = { open: 'shop' };
    game.screens.start('map_build');
  });
  await press('btn_cancel');
  await page.waitForFunction(() => !window.game!.popUps.isOpen);
}

/** Presses a picture that is on the screen. */
async function press(picture: string): Promise<void> {
  const place = await page.waitForFunction((key) => {
    type Node = {
      children: readonly Node[];
      visible: boolean;
      texture?: Texture;
      getGlobalPosition(): { x: number; y: number };
    };
    const { cache, game_height, game_width, hud, input, world } = window.game!;
    const frames = cache.strips.get(key)?.frames ?? [];
    const find = (node: Node): Node | undefined => {
      if (!node.visible) return undefined;
      const isIt = node.texture && (node.texture.label === key || frames.includes(node.texture));
      const { x, y } = node.getGlobalPosition();
      return isIt && x > 0 && x < game_width && y > 0 && y < game_height ? node : node.children.map(find).find(Boolean);
    };
    const found = !input.isLocked && (find(hud as unknown as Node) ?? find(world as unknown as Node));
    if (!found) return false;
    const { x, y } = found.getGlobalPosition();
    return { x, y };
  }, picture);
  const { x, y } = (await place.jsonValue()) as { x: number; y: number };
  await page.mouse.click(x, y);
}

/** What the player owns and has built, as it would be found after the end of the app. */
const saved = () =>
  page.evaluate(() => {
    const { config } = window.game!;
    const { buildings } = config.global;
    return {
      coins: config.coins,
      diamonds: config.diamonds,
      butterflies: config.butterflies,
      count: buildings.length,
      last: buildings.at(-1)!,
    };
  });

describe('a player with a full valley', () => {
  beforeAll(async () => {
    page = await browser.newPage();
    await page.goto(`${inject('address')}biome.json`);
    const { host } = new URL(inject('address'));
    await page.evaluate((entries) => Object.assign(localStorage, entries), savedEntries(lateRecord(), host));
    await enter();
  });
  afterAll(() => page.close());

  test('builds, closes the game in the middle, and finishes for rubies', async () => {
    const before = await saved();
    await page.evaluate(() => {
      const { buildings, map } = window.game!.screen as Valley;
      map.camera.show({ x: 1200, y: 800 }, 0.8);
      buildings.openShop({ tab: 1, row: 5, isTaken: true });
    });
    await press('btn_build');
    const site = await saved();
    expect(site).toMatchObject({
      coins: before.coins - 2880,
      count: before.count + 1,
      last: { status: 'in_construction', x: 1200, y: 800 },
    });

    await enter();
    expect(await saved()).toMatchObject({ coins: site.coins, last: { status: 'in_construction' } });
    await page.evaluate(() => (window.game!.screen as Valley).map.camera.show({ x: 1200, y: 800 }, 0.8));
    await press('fastBuild_button');
    await press('btn_use_rubies');
    await press('pop_up_confirm_btn_yes');
    await press('butterfly_building');
    expect(await saved()).toMatchObject({ diamonds: before.diamonds - 108, last: { status: 'built', wait_butterflies_to_receive: false } });
  });

  test('sells what she was asked about for half its price, and moves nothing onto another building', async () => {
    await visit();
    const before = await saved();
    const spot = await page.evaluate(() => {
      const { map } = window.game!.screen as Valley;
      map.camera.show({ x: 1200, y: 800 }, 0.8);
      const { x, y } = map.camera.toScreen({ x: 1200, y: 800 });
      return { x, y };
    });
    await page.mouse.click(spot.x, spot.y);
    await page.mouse.move(spot.x, spot.y);
    await page.mouse.down();
    await page.mouse.move(spot.x, spot.y + 270, { steps: 5 });
    await page.mouse.up();
    await press('btn_move');
    expect((await saved()).last).toMatchObject({ x: 1200, y: 800 });

    await page.mouse.click(spot.x, spot.y);
    await press('btn_sell');
    await press('pop_up_confirm_btn_yes');
    expect(await saved()).toMatchObject({ coins: before.coins + 1440, count: before.count - 1 });
  });
});
