import type { Page } from 'playwright-core';
import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { begin } from '../arrival';
import { useBrowser } from '../browser';

const browser = useBrowser();
let page: Page;

beforeAll(async () => {
  page = await browser.newPage();
  await begin(page);
});
afterAll(() => page.close());

/** The middle of the first card's button. */
const play = { x: 451, y: 565 };

/** The screen as a test looks at it. */
interface Selection {
  buttons_enabled: boolean;
  cards: { slider: { x: number; last?: number } };
}

const state = () =>
  page.evaluate(() => {
    const { config, input, screens } = window.game!;
    return { energy: config.energy, freePlays: config.global.freePlays.counter, screen: screens.key, begins: input.isLocked };
  });

describe('the choice of scenes', () => {
  beforeEach(async () => {
    await page.evaluate(() => {
      const game = window.game!;
      Object.assign(game.config.global, {
        selected_chapter: 1,
        selected_level: 1,
        freePlays: { buyed: false, counter: 0, rewarded: false },
      });
      game.config.butterflies = 0;
      // The last visit is over.
      (game.screen as unknown as Selection).buttons_enabled = false;
      game.screens.start('level_select');
    });
    await page.waitForFunction(() => {
      const { input, load, screen, screens } = window.game!;
      const isThere = screens.key === 'level_select' && !load.isLoading && !input.isLocked;
      return isThere && (screen as unknown as Selection).buttons_enabled;
    });
    await page.evaluate(() => void (window.game!.config.energy = 100));
  });

  test('takes the price of a play once, however often the button is tapped', async () => {
    await page.mouse.click(play.x, play.y);
    await page.mouse.click(play.x, play.y);
    expect(await state()).toMatchObject({ energy: 70, begins: true });
  });

  test('takes a free play before energy', async () => {
    await page.evaluate(() => Object.assign(window.game!.config.global.freePlays, { buyed: true, counter: 1 }));
    await page.mouse.click(play.x, play.y);
    expect(await state()).toMatchObject({ energy: 100, freePlays: 0, begins: true });
  });

  test('takes nothing from a player who cannot pay', async () => {
    await page.evaluate(() => Object.assign(window.game!.config, { energy: 29 }));
    await page.mouse.click(play.x, play.y);
    expect(await state()).toMatchObject({ energy: 29, screen: 'level_select', begins: false });
  });

  test('scrolls on after a finger, and comes back from beyond its end', async () => {
    const place = () => page.evaluate(() => (window.game!.screen as unknown as Selection).cards.slider.x);
    const start = await place();
    await page.evaluate(() => {
      const { canvas } = window.game!.app;
      // At once, for a finger that is slowed down by a busy machine does not swipe.
      const touch = (type: string, clientX: number) =>
        canvas.dispatchEvent(new PointerEvent(type, { clientX, clientY: 300, pointerId: 7, bubbles: true }));
      touch('pointerdown', 1000);
      for (let x = 950; x >= 300; x -= 50) touch('pointermove', x);
      touch('pointerup', 300);
    });
    expect(await place()).toBeLessThan(start - 500);
    const rest = await page.waitForFunction(
      () => {
        const { slider } = (window.game!.screen as unknown as Selection).cards;
        const isStill = slider.last === slider.x;
        slider.last = slider.x;
        return isStill && slider.x;
      },
      null,
      { polling: 500 },
    );
    // The last card stands 40 pixels before the edge.
    expect(await rest.jsonValue()).toBeCloseTo(1138 - 40 - 7 * 337, 0);
  });
});
