import type { Browser, BrowserContext, BrowserContextOptions, Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { launchBrowser } from './launchBrowser';

/** A busy machine takes its time to bring up a page; the tests' own limits end what hangs. */
const patience = 120_000;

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
  const newContext = async (options?: BrowserContextOptions) => {
    const context = await browser.newContext({ viewport: { width: 1138, height: 640 }, ...options });
    context.setDefaultTimeout(patience);
    return context;
  };
  return { newContext, newPage: async (options) => (await newContext(options)).newPage() };
}
