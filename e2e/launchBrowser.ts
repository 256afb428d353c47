import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium, type LaunchOptions } from 'playwright-core';

/** Where the first of these commands lies that is on PATH. */
export function findCommand(...names: string[]): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find((file) => existsSync(file));
}

const args = [
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
  // Without a graphics card, smooth edges cost a quarter of the time.
  '--webgl-antialiasing-mode=none',
  '--webgl-msaa-sample-count=0',
  '--autoplay-policy=no-user-gesture-required',
];

/** Starts the machine's own Chromium, drawing without a graphics card. */
export function launchBrowser(): Promise<Browser> {
  const launch = (browser: LaunchOptions) => chromium.launch({ ...browser, args });
  // The shell has no windows of its own to draw, and starts in half the time.
  const executablePath = findCommand('chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome');
  if (executablePath) return launch({ executablePath });
  // Macs and Windows have no such commands, but Chrome or Edge at their usual places.
  return launch({ channel: 'chrome' }).catch(() => launch({ channel: 'msedge' }));
}
