import type { Browser, BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { launchBrowser } from './launchBrowser';

/** Starts a browser for the tests of one file. */
export function useBrowser(): {
  newPage(options?: BrowserContextOptions): Promise<Page>;
  /** For several pages of one player, who keeps her storage from one to the next. */
  newContext(options?: BrowserContextOptions): Promise<BrowserContext>;
} {
  let browser: Browser;
  beforeAll(async () => {
    browser = await launchBrowser();
  });
  afterAll(() => browser.close());
  const viewport = { width: 1138, height: 640 };
  return {
    newPage: (options) => browser.newPage({ viewport, ...options }),
    newContext: (options) => browser.newContext({ viewport, ...options }),
  };
}
