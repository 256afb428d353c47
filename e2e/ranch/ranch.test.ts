import type { Container, Sprite } from 'pixi.js';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { begin, visit } from '../arrival';
import { useBrowser } from '../browser';
import { Hand, players } from '../Hand';
import { hurry } from '../hurry';

const browser = useBrowser();

describe.each(players)('with $name', ({ width, hasTouch }) => {
  let page: Page;
  let hand: Hand;

  beforeAll(async () => {
    page = await browser.newPage({ viewport: { width, height: 640 }, hasTouch });
    hand = await Hand.on(page, hasTouch);
    await begin(page);
    await page.evaluate(() => {
      const game = window.game!;
      const { global } = game.config;
      // She has just found the clue that leads here.
      Object.assign(game.config, { intro_played: true, stars: 15, coins: 100 });
      Object.assign(global.horse_shop[1], { locked: false });
      global.ranch_sketch_found = true;
      game.first_hog_completed = true;
    });
    await visit(page, 'ranch');
    await hurry(page);
  }, 240_000);
  afterAll(() => page.close());

  /** Taps through what is told until something has come of it. */
  async function listenUntil(flag: 'ranch_walk' | 'open_horse_selection'): Promise<void> {
    while (!(await page.evaluate((flag) => window.game!.config.global[flag], flag))) {
      await hand.tap(width / 2, 600);
      // Quicker taps would count as one.
      await page.waitForTimeout(500);
    }
  }

  const isCaring = () =>
    page.evaluate(() => {
      const shows = (node: Container): boolean => (node as Sprite).texture?.label === 'ranch_btn_hranenje' || node.children.some(shows);
      return shows(window.game!.hud);
    });

  const player = () =>
    page.evaluate(() => {
      const { butterflies, coins, global } = window.game!.config;
      const { first_horse_gift, horses, receiveGift } = global;
      return { butterflies, coins, first_horse_gift, horse: horses[1], gifts: receiveGift.length };
    });

  test('the clue leads to a first horse, also when the player leaves in between', async () => {
    await listenUntil('ranch_walk');
    await hand.press('pop_up_confirm_btn_yes');
    // The question may still hold her hand.
    while (!(await page.evaluate(() => window.game!.popUps.isOpen))) await hand.press('btn_buy_horse');
    await hand.press('mapSB_btn_buy');
    await page.waitForFunction(() => window.game!.config.global.first_horse);
    await visit(page, 'ranch');
    await listenUntil('open_horse_selection');
    expect(await player()).toMatchObject({ coins: 0, first_horse_gift: true, horse: { horse_type: 1, progress: 0.95 } });
  });

  test('it eats three apples, and brings butterflies from its event', async () => {
    // The last words may still be on the screen.
    await page.waitForFunction(() => !window.game!.popUps.isOpen && !window.game!.input.isLocked);
    // The horse moves as it stands, and a tap beside it isn't meant for it.
    while (!(await isCaring())) {
      await hand.tap(width / 2 - 140, 422);
      await page.waitForTimeout(300);
    }
    await hand.press('ranch_btn_hranenje');
    for (let apple = 1; apple <= 3; apple += 1) {
      while ((await player()).horse.progress_2!.pr1 < Math.min(1, 0.35 * apple)) {
        await hand.stroke({ x: width / 2, y: 575 }, { x: width / 2, y: 400 }, { x: width / 2 - 212, y: 278 });
        await page.waitForTimeout(300);
      }
    }
    await hand.press('horse_care_reward_btn_claim');
    await hand.press('btn_start_event');
    await hand.press('pop_up_confirm_btn_yes');
    await page.waitForFunction(() => window.game!.config.global.receiveGift.length > 0);
    const { butterflies } = await player();
    while ((await player()).gifts > 0) await hand.tap(width / 2 - 140, 352);
    expect(await player()).toMatchObject({ butterflies: butterflies + 30, first_horse_gift: false, horse: { progress: 0 } });
  });
});
