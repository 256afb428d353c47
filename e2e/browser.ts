import { execFileSync } from 'node:child_process';
import { type Browser, type BrowserContext, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';

const findChromium = () =>
  execFileSync('sh', ['-c', 'command -v chromium || command -v chromium-browser || command -v google-chrome']).toString().trim();

/** Starts a browser for the tests of one file. */
export function useBrowser(): {
  newPage(options?: BrowserContextOptions): Promise<Page>;
  /** For several pages of one player, who keeps her storage from one to the next. */
  newContext(options?: BrowserContextOptions): Promise<BrowserContext>;
} {
  let browser: Browser;
  beforeAll(async () => {
    const args = [
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--ignore-gpu-blocklist',
      '--autoplay-policy=no-user-gesture-required',
    ];
    browser = await chromium.launch({ executablePath: findChromium(), args });
  });
  afterAll(() => browser.close());
  const viewport = { width: 1138, height: 640 };
  return {
    newPage: (options) => browser.newPage({ viewport, ...options }),
    newContext: (options) => browser.newContext({ viewport, ...options }),
  };
}
