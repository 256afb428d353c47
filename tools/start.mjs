// npm start: from a fresh clone to a game that can be played. What the game begins with is made first, the rest while it is played.
import { spawn } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { installDependencies, stop } from './prepare.mjs';

const sources = ['index.html', 'package-lock.json', 'vite.config.ts', 'src', 'content'];

const newest = (path) => {
  const { mtimeMs } = statSync(path);
  if (!statSync(path).isDirectory()) return mtimeMs;
  return readdirSync(path).reduce((latest, name) => Math.max(latest, newest(`${path}/${name}`)), mtimeMs);
};

/** Whoever stops npm may stop only the shell between it and this process. */
function endWithShell() {
  const { ppid } = process;
  const look = setInterval(() => {
    if (process.ppid === ppid) return;
    clearInterval(look);
    process.kill(process.pid, 'SIGTERM');
  }, 500).unref();
}

const run = (...words) => spawn(process.execPath, words, { stdio: ['inherit', 'inherit', 'inherit', 'ipc'] });

/** It reports what it cannot make, and the game goes on without. */
const assets = () =>
  new Promise((resolve) => {
    const build = run('--import', 'tsx', 'tools/buildAssets.ts');
    build.once('message', resolve);
    build.once('exit', resolve);
  });

const page = () =>
  new Promise((resolve) => {
    if (existsSync('dist/index.html') && statSync('dist/index.html').mtimeMs >= Math.max(...sources.map(newest))) return resolve();
    console.log('Building the game ...');
    run('node_modules/vite/bin/vite.js', 'build', '--logLevel', 'warn').once('exit', (code) =>
      code === 0 ? resolve() : stop('The game could not be built'),
    );
  });

if (process.env.npm_lifecycle_event) endWithShell();
installDependencies();
await Promise.all([assets(), page()]);
// In this process, so that whoever stops it stops the server.
const { register } = await import('tsx/esm/api');
register();
await import('../server/main.ts');
