// What every command needs on a fresh machine. Plain JavaScript, since nothing is installed yet.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

const oldestNode = '20.19';

/** Ends with one sentence that tells the player or developer what to do. */
export function stop(reason) {
  console.error(reason);
  process.exit(1);
}

/** Runs a script of ours or of a package. Commands such as npx can't be started on every system. */
export function run(...words) {
  const { status } = spawnSync(process.execPath, words, { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}

const changed = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

/** Installs the dependencies when they are missing or older than their list. */
export function installDependencies() {
  if (process.versions.node.localeCompare(oldestNode, 'en', { numeric: true }) < 0) {
    stop(`This game needs Node.js ${oldestNode} or later; this is ${process.versions.node}.`);
  }
  if (existsSync('node_modules/vite') && changed('node_modules/.package-lock.json') >= changed('package-lock.json')) return;
  const { npm_execpath: npm } = process.env;
  if (!npm) stop('The dependencies are missing or out of date: "npm ci" installs them.');
  console.log('Installing the dependencies ...');
  // The game is built here, also with NODE_ENV=production.
  run(npm, 'ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel', 'error');
}
