/*
 * Renders sounds to MP3 files in the folder "out", either the ones named on the command line or
 * all tunes and effects. The script plays two roles: started by hand it hands the names out, and
 * as a helper it takes them as jobs and runs write for each.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { handOut, takeJobs } from '../tools/crew';
import { toMp3 } from './kit/encode';
import { effects, render, tunes } from './sounds';

// Sounds to listen to: "npx tsx build.ts" for all, "npx tsx build.ts loop_scene coins" for some.

const folder = new URL('./out/', import.meta.url);

async function write(name: string): Promise<void> {
  const { sound, loop } = render(name);
  writeFileSync(new URL(`${name}.mp3`, folder), await toMp3(sound, loop));
}

/**
 * Node defines process.send when a parent has opened a message channel to this process, which
 * tells a helper from the starter.
 */
const isHelper = process.send !== undefined;
if (isHelper) takeJobs(write);
else {
  const start = performance.now();
  const named = process.argv.slice(2);
  const names = named.length ? named : [...tunes.map(({ name }) => name), ...Object.keys(effects)];
  mkdirSync(folder, { recursive: true });
  await handOut<string, void>(new URL(import.meta.url), names, (name, answer) => {
    if ('error' in answer) console.error(`${name}: ${answer.error}`);
  });
  console.log(`${names.length} sounds in ${((performance.now() - start) / 1000).toFixed(1)} s`);
}
