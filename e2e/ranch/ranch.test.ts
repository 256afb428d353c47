import type { Container, Sprite } from 'pixi.js';
import type { CDPSession, Page } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, inject, test } from 'vitest';
import { useBrowser } from '../browser';
import { hurry } from '../hurry';

const browser = useBrowser();

describe.each([
  { name: 'a mouse on the narrowest screen', width: 1024, hasTouch: false },
  { name: 'a finger on the widest screen', width: 1400, hasTouch: true },
])('with $name', ({ width, hasTouch }) => {
  let page: Page;
  let glass: CDPSession;

  beforeAll(async () => {
    page = await browser.newPage({ viewport: { width, height: 640 }, hasTouch });
    glass = await page.context().newCDPSession(page);
    await page.goto(inject('address'));
    await page.waitForFunction(() => window.game?.screens?.key === 'cutscene_intro_video');
    await page.evaluate(() => {
      const game = window.game!;
      const { global } = game.config;
      // She has just found the clue that leads here.
      Object.assign(game.config, { intro_played: true, stars: 15, coins: 100 });
      Object.assign(global.horse_shop[1], { locked: false });
      global.ranch_sketch_found = true;
      game.first_hog_completed = true;
    });
    await enter();
    await hurry(page);
  }, 240_000);
  afterAll(() => page.close());

  async function enter(): Promise<void> {
    await page.evaluate(() => window.game!.screens.start('ranch'));
    await page.waitForFunction(() => window.game!.screens.key === 'ranch' && !window.game!.load.isLoading && !window.game!.input.isLocked);
  }

  /** Puts a finger down, draws it over the places and lifts it. */
  async function stroke(...[start, ...way]: [x: number, y: number][]): Promise<void> {
    if (hasTouch) {
      const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: [x: number, y: number][]) =>
        glass.send('Input.dispatchTouchEvent', { type, touchPoints: places.map(([x, y]) => ({ x, y })) });
      await touch('touchStart', start);
      for (const place of way) await touch('touchMove', place);
      await touch('touchEnd');
      return;
    }
    await page.mouse.move(...start);
    await page.mouse.down();
    for (const place of way) await page.mouse.move(...place);
    await page.mouse.up();
  }

  /** Waits until a picture is there and stands still, and taps it. */
  async function press(picture: string): Promise<void> {
    const place = await page.waitForFunction(
      (picture) => {
        const find = (node: Container): Container | undefined => {
          if (!node.visible || (node as Sprite).texture?.label === picture) return node.visible ? node : undefined;
          return node.children.map(find).find(Boolean);
        };
        const { x, y, width, height } = find(window.game!.app.stage)?.getBounds() ?? { x: 0, y: 0, width: 0, height: 0 };
        const seen = window as { lastPlace?: string };
        const before = seen.lastPlace;
        seen.lastPlace = `${picture} ${x} ${y}`;
        return width > 0 && seen.lastPlace === before ? ([x + width / 2, y + height / 2] as [number, number]) : undefined;
      },
      picture,
      { polling: 200 },
    );
    await stroke((await place.jsonValue())!);
  }

  /** Taps through what is told until something has come of it. */
  async function listenUntil(flag: 'ranch_walk' | 'open_horse_selection'): Promise<void> {
    while (!(await page.evaluate((flag) => window.game!.config.global[flag], flag))) {
      await stroke([width / 2, 600]);
      await page.waitForTimeout(200);
    }
  }

  const player = () =>
    page.evaluate(() => {
      const { butterflies, coins, global } = window.game!.config;
      const { first_horse_gift, horses, receiveGift } = global;
      return { butterflies, coins, first_horse_gift, horse: horses[1], gifts: receiveGift.length };
    });

  test('the clue leads to a first horse, also when the player leaves in between', async () => {
    await listenUntil('ranch_walk');
    await press('pop_up_confirm_btn_yes');
    await press('btn_buy_horse');
    await press('mapSB_btn_buy');
    await page.waitForFunction(() => window.game!.config.global.first_horse);
    await enter();
    await listenUntil('open_horse_selection');
    expect(await player()).toMatchObject({ coins: 0, first_horse_gift: true, horse: { horse_type: 1, progress: 0.95 } });
  });

  test('it eats three apples, and brings butterflies from its event', async () => {
    await stroke([width / 2 - 140, 422]);
    await press('ranch_btn_hranenje');
    for (let apple = 1; apple <= 3; apple += 1) {
      while ((await player()).horse.progress_2!.pr1 < Math.min(1, 0.35 * apple)) {
        await stroke([width / 2, 575], [width / 2, 400], [width / 2 - 139, 196]);
        await page.waitForTimeout(300);
      }
    }
    await press('horse_care_reward_btn_claim');
    await press('btn_start_event');
    await press('pop_up_confirm_btn_yes');
    await page.waitForFunction(() => window.game!.config.global.receiveGift.length > 0);
    const { butterflies } = await player();
    while ((await player()).gifts > 0) await stroke([width / 2 - 140, 352]);
    expect(await player()).toMatchObject({ butterflies: butterflies + 30, first_horse_gift: false, horse: { progress: 0 } });
  });
});
