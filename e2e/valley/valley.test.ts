import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Valley } from '../../src/valley/Valley';
import { arrival, begin, visit } from '../arrival';
import { useBrowser } from '../browser';
import { Hand } from '../Hand';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 300_000 });

const browser = useBrowser();
let page: Page;

beforeAll(async () => {
  page = await browser.newPage({ hasTouch: true });
  await begin(page);
  await page.evaluate(() => {
    const game = window.game!;
    const [, chapter] = game.config.global.chapters;
    const [, scene] = chapter.levels;
    Object.assign(scene, { progress: 0.4, completed: true });
    Object.assign(game.config, { intro_played: true, maps: 5, coins: 100 });
    game.first_hog_completed = true;
    // She needs nobody any more who leads her to her first building.
    const place = { x: 3300, y: 1250, index: 99, id: 1, item: 'map_build_item1', special: '', paymentMethod: 'coins' } as const;
    game.config.global.buildings.push({ ...place, status: 'built', buildingTime: 0, wait_butterflies_to_receive: false });
  });
  await visit(page, 'map_build');
});
afterAll(() => page.close());

/** What the player sees of the map, and what she owns. */
const state = () =>
  page.evaluate(() => {
    const { config, screen } = window.game!;
    const { camera } = (screen as Valley).map;
    const { coins, diamonds, maps, global } = config;
    return {
      x: camera.centre.x,
      y: camera.centre.y,
      scale: camera.scale,
      coins,
      diamonds,
      maps,
      tiles: global.tiles.length,
      cell: global.map_locks[5][9],
    };
  });

/** Taps a place of the map that is on the screen. */
async function press(x: number, y: number): Promise<void> {
  const place = await page.evaluate(
    ([x, y]) => {
      const { x: left, y: top } = (window.game!.screen as Valley).map.camera.toScreen({ x, y });
      return { left, top };
    },
    [x, y] as const,
  );
  await page.mouse.click(place.left, place.top);
}

/** Brings a place of the map into the middle of the screen and taps it. */
async function tap(x: number, y: number): Promise<void> {
  await page.evaluate(([x, y]) => (window.game!.screen as Valley).map.camera.show({ x, y }, 0.8), [x, y] as const);
  await press(x, y);
}

test('follows the finger to its edges and no further, and zooms in steps', async () => {
  const before = await state();
  expect(before.scale).toBe(0.8);
  await page.mouse.move(600, 400);
  await page.mouse.down();
  await page.mouse.move(520, 360);
  const after = await state();
  expect(after.x - before.x).toBeCloseTo(100);
  expect(after.y - before.y).toBeCloseTo(50);
  for (const way of [1, 2, 3, 4, 5, 6, 7, 8]) await page.mouse.move(way % 2 ? 1100 : 100, way % 2 ? 600 : 100);
  await page.mouse.up();
  await page.mouse.wheel(0, 100);
  await page.waitForFunction(() => (window.game!.screen as Valley).map.camera.scale === 0.7);
});

test('lays a path and clears bushland, and finds both again after the page is loaded anew', async () => {
  const before = await state();
  await tap(2394, 897);
  await tap(2356, 920);
  // The new tile can be tapped at once, however hasty that is.
  await press(2356, 920);
  await tap(2318, 943);
  await page.waitForFunction((tiles) => window.game!.config.global.tiles.length === tiles + 2, before.tiles);

  await tap(2000, 1200);
  await page.waitForFunction(() => (window.game!.screen as Valley).map.layers.marks.getChildByLabel('unlock', true));
  await press(1927, 1175);
  await new Hand(page).press('pop_up_confirm_btn_yes');
  await page.waitForFunction(() => window.game!.config.maps === 0);
  const after = await state();
  expect(after).toMatchObject({ cell: '-', diamonds: before.diamonds + 3, coins: before.coins - 10 });

  await page.reload();
  await arrival(page, 'map_build');
  expect(await state()).toMatchObject({ tiles: before.tiles + 2, cell: '-', maps: 0 });
});
