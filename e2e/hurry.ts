import type { Page } from 'playwright-core';

/** Lets the game's time run four times as fast. */
export const hurry = (page: Page): Promise<void> => page.evaluate(() => void setInterval(() => window.game!['step'](50), 16));
