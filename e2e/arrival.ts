import type { Page } from 'playwright-core';
import type { ScreenKey } from '../src/Game';

/** Waits until one of these screens is there with all that it needs, and taps count. */
export async function arrival(page: Page, ...screens: readonly ScreenKey[]): Promise<void> {
  await page.waitForFunction((keys) => {
    const { input, load, screens } = window.game ?? {};
    if (!screens?.key || screens['next'] || load!.isLoading || input!.isLocked) return false;
    return keys.includes(screens.key);
  }, screens);
}

/** Leads the player to a screen. */
export async function visit(page: Page, screen: ScreenKey): Promise<void> {
  await page.evaluate((key) => window.game!.screens.start(key), screen);
  await arrival(page, screen);
}
