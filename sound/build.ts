import { fork } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { toMp3, toOgg } from './kit/encode';
import { effects, render, tunes } from './sounds';

// Makes the files: "npx tsx build.ts" for all sounds, "npx tsx build.ts loop_map coins" for some.

const folder = new URL('./out/', import.meta.url);

async function write(name: string): Promise<void> {
  const { sound, loop, music } = render(name);
  writeFileSync(new URL(`${name}.mp3`, folder), await toMp3(sound, loop, music ? 80 : 128));
  writeFileSync(new URL(`${name}.ogg`, folder), await toOgg(sound, music ? 1 : 3));
}

/** Hands the sounds out to all processors. The long ones come first in the list, so each gets its share of them. */
async function writeAll(names: string[]): Promise<void> {
  const count = Math.min(availableParallelism(), names.length);
  const shares = Array.from({ length: count }, (_, helper) => names.filter((_, n) => n % count === helper));
  const run = (share: string[]): Promise<void> =>
    new Promise((resolve, reject) => {
      fork(fileURLToPath(import.meta.url), share).on('exit', (code) =>
        code ? reject(new Error(`Failed: ${share.join(' ')}`)) : resolve(),
      );
    });
  await Promise.all(shares.map(run));
}

const named = process.argv.slice(2);
const isHelper = process.send !== undefined;
if (isHelper) {
  for (const name of named) await write(name);
  process.disconnect();
} else {
  const start = performance.now();
  const names = named.length ? named : [...tunes.map(({ name }) => name), ...Object.keys(effects)];
  mkdirSync(folder, { recursive: true });
  await writeAll(names);
  console.log(`${names.length} sounds in ${((performance.now() - start) / 1000).toFixed(1)} s`);
}
