import { execFileSync } from 'node:child_process';
import { findCommand, launchBrowser } from './launchBrowser';

// The browser tests need a Chromium. Where there is none, Debian's package is installed if this machine allows it.

function install(): void {
  console.log('Installing Chromium ...');
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  for (const words of [['update'], ['install', '-y', 'chromium-headless-shell']]) {
    execFileSync('apt-get', ['-qq', ...words], { stdio: 'inherit', env });
  }
}

const start = async () => (await launchBrowser()).close();

try {
  await start().catch((reason) => {
    if (!findCommand('apt-get') || process.getuid?.() !== 0) throw reason;
    install();
    return start();
  });
} catch (error) {
  console.error(`The browser tests need Chrome, Edge or Chromium: install one of them. ${(error as Error).message}`);
  process.exitCode = 1;
}
