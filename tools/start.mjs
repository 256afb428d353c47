// npm start: from a fresh clone to a game that can be played.
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { installDependencies, run } from './prepare.mjs';

const sources = ['index.html', 'package-lock.json', 'vite.config.ts', 'src', 'content'];

const newest = (path) => {
  const { mtimeMs } = statSync(path);
  if (!statSync(path).isDirectory()) return mtimeMs;
  return readdirSync(path).reduce((latest, name) => Math.max(latest, newest(`${path}/${name}`)), mtimeMs);
};

installDependencies();
spawnSync('npx', ['tsx', 'tools/buildAssets.ts'], { stdio: 'inherit' }); // it reports what it cannot make, and the game goes on without
if (!existsSync('dist/index.html') || statSync('dist/index.html').mtimeMs < Math.max(...sources.map(newest))) {
  console.log('Building the game ...');
  run('npx', 'vite', 'build', '--logLevel', 'warn');
}
// In this process, so that whoever stops it stops the server.
const { register } = await import('tsx/esm/api');
register();
await import('../server/main.ts');
