import type { Page } from 'playwright-core';
import { inject } from 'vitest';
import type { ScreenKey } from '../src/Game';
import type { GamePage } from './Hand';

/** Waits until one of these screens is there with all that it needs, and taps count. */
export async function arrival(page: Page, ...screens: readonly ScreenKey[]): Promise<void> {
  await page.waitForFunction((keys) => {
    const { input, load, screens } = window.game ?? {};
    if (!screens?.key || screens['next'] || load!.isLoading || input!.isLocked) return false;
    return keys.includes(screens.key);
  }, screens);
}

/** Draws once a second: without a graphics card a picture takes longer than all else that the game does. */
const drawRarely = (page: GamePage): Promise<void> =>
  page.evaluate(() => {
    const { app } = window.game!;
    const draw = app.render.bind(app);
    let last = 0;
    app.render = () => {
      if (performance.now() - last < 1000) return;
      draw();
      last = performance.now();
    };
  });

/** Opens the game as a new player who is about to see the intro. */
export async function begin(page: GamePage): Promise<void> {
  await page.goto(inject('address'));
  await page.waitForFunction(() => window.game?.app);
  await drawRarely(page);
  await page.waitForFunction(() => window.game?.screens?.key === 'cutscene_intro_video');
}

/** Leads the player to a screen. */
export async function visit(page: Page, screen: ScreenKey): Promise<void> {
  await page.evaluate((key) => window.game!.screens.start(key), screen);
  await arrival(page, screen);
}
