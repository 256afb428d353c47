// What every command needs on a fresh machine. Plain JavaScript, since nothing is installed yet.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

const oldestNode = '20.19';

/** Ends with one sentence that tells the player or developer what to do. */
export function stop(reason) {
  console.error(reason);
  process.exit(1);
}

export function run(command, ...words) {
  const { status } = spawnSync(command, words, { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}

const changed = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

const has = (command) => spawnSync('sh', ['-c', `command -v ${command}`]).status === 0;

/** Installs the dependencies when they are missing or older than their list. */
export function installDependencies() {
  if (process.versions.node.localeCompare(oldestNode, 'en', { numeric: true }) < 0) {
    stop(`This game needs Node.js ${oldestNode} or later; this is ${process.versions.node}.`);
  }
  if (existsSync('node_modules/vite') && changed('node_modules/.package-lock.json') >= changed('package-lock.json')) return;
  console.log('Installing the dependencies ...');
  // The game is built here, also with NODE_ENV=production.
  run('npm', 'ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel', 'error');
}

/** The browser tests need Chromium; where there is none, Debian's package is installed if this machine allows it. */
export function installBrowser() {
  if (['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'].some(has)) return;
  const advice =
    'The browser tests need Chromium: install it ("sudo apt-get install chromium-headless-shell") so that it is found on PATH.';
  if (!has('apt-get') || process.getuid?.() !== 0) stop(advice);
  console.log('Installing Chromium ...');
  try {
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    execFileSync('apt-get', ['install', '-y', '-qq', 'chromium-headless-shell'], {
      stdio: 'inherit',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  } catch {
    stop(advice);
  }
}
