import { spawnSync } from 'node:child_process';
import { type Browser, chromium } from 'playwright-core';

function findChromium(): string {
  // The shell has no windows of its own to draw, and starts in half the time.
  const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];
  const { stdout } = spawnSync('sh', ['-c', names.map((name) => `command -v ${name}`).join(' || ')]);
  if (stdout.length === 0) throw new Error('There is no Chromium on PATH: install it, or let "npm test" do it');
  return stdout.toString().trim();
}

/** Starts the machine's own Chromium, drawing without a graphics card. */
export function launchBrowser(): Promise<Browser> {
  const args = [
    '--use-angle=swiftshader',
    '--enable-unsafe-swiftshader',
    '--ignore-gpu-blocklist',
    // Without a graphics card, smooth edges cost a quarter of the time.
    '--webgl-antialiasing-mode=none',
    '--webgl-msaa-sample-count=0',
    '--autoplay-policy=no-user-gesture-required',
  ];
  return chromium.launch({ executablePath: findChromium(), args });
}
