import { expect, test, vi } from 'vitest';
import { lateRecord } from '../../src/record/samples/lateRecord';
import { arrival, begin } from '../arrival';
import { useBrowser } from '../browser';
import { hurry } from '../hurry';

vi.setConfig({ testTimeout: 300_000 });

const browser = useBrowser();

/** The reel as a test looks at it. */
interface Reel {
  holder: { x: number };
  frames: unknown[];
  step: number;
}

test('a player watches the film of chapter 1 to its last frame, and her own chapter stays chosen', async () => {
  const page = await browser.newPage();
  await begin(page);
  await page.evaluate((record) => {
    const game = window.game!;
    game.config = record;
    game.cinema.chapter = 1;
    game.first_hog_completed = true;
    game.screens.start('memoryRoom');
  }, lateRecord());
  await arrival(page, 'memoryRoom');
  await hurry(page);
  await page.mouse.click(615, 590);
  await arrival(page, 'movieReel');

  const reel = () =>
    page.evaluate(() => {
      const { holder, frames, step } = window.game!.screen as unknown as Reel;
      return { frame: -holder.x / step, last: frames.length - 1 };
    });
  const { last } = await reel();
  for (let pull = 0; pull < 30 && Math.abs((await reel()).frame - last) > 0.01; pull += 1) {
    await page.mouse.move(1000, 300);
    await page.mouse.down();
    await page.mouse.move(200, 300, { steps: 4 });
    await page.mouse.up();
    await page.waitForTimeout(500);
  }
  expect(await reel()).toEqual({ frame: last, last });

  await page.mouse.click(1082, 46);
  await arrival(page, 'memoryRoom');
  await page.mouse.click(1082, 46);
  await arrival(page, 'level_select');
  const left = await page.evaluate(() => {
    const { app, config } = window.game!;
    return { light: app.canvas.style.filter, chapter: config.global.selected_chapter };
  });
  expect(left).toEqual({ light: '', chapter: 2 });
  await page.close();
});
