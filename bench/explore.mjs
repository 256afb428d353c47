// Random players look for faults, on all cores. See README.md.
import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { tsImport } from 'tsx/esm/api';
import { build } from 'vite';

const text = (preset) => ({ type: 'string', default: preset });
const { values } = parseArgs({
  options: {
    lives: text('200'),
    seed: text('1'),
    deeds: { type: 'string' },
    devices: text('1'),
    workers: text(String(availableParallelism())),
    room: { type: 'string' },
  },
});
const [lives, first, devices, workers] = [values.lives, values.seed, values.devices, values.workers].map(Number);
const onSeveral = devices > 1;
const count = Number(values.deeds ?? (onSeveral ? 20 : 120));

const kind = onSeveral ? 'devices' : 'rooms';
const outDir = 'node_modules/.explore';
await build({
  configFile: false,
  logLevel: 'error',
  publicDir: false,
  build: { ssr: `bench/random/${kind}.ts`, outDir, emptyOutDir: true, target: 'node20', sourcemap: 'inline', minify: false },
  ssr: { noExternal: true },
});

const { startServer } = await tsImport('../src/sync/samples/startServer.ts', import.meta.url);
const server = onSeveral ? await startServer() : undefined;

/** By kind, the first of each. */
const faults = new Map();
const waiting = [];
let next = first;
let done = 0;
/** A life takes some seconds, and a list some minutes to be shortened. */
const patience = 10 * 60_000;

function report({ kind, isRepeated, story }) {
  console.log(`\n${kind}\n${faults.get(kind).details.replace(/^/gm, '  ')}\n`);
  if (!isRepeated) console.log('// The same steps did not show it again. These are all:');
  console.log(story.join('\n'));
}

/** Settles when there is nothing left to do. */
async function employ() {
  const worker = fork(`${outDir}/${kind}.js`, server ? [server.address] : [], { execArgv: ['--enable-source-maps'] });
  const answer = (order) =>
    new Promise((resolve) => {
      const giveUp = setTimeout(() => resolve(undefined), patience);
      worker.once('message', (answer) => {
        clearTimeout(giveUp);
        resolve(answer);
      });
      if (order) worker.send(order);
    });
  await answer();
  for (;;) {
    const fault = waiting.shift();
    if (!fault && next >= first + lives) break;
    const order = fault ? { fault } : { seed: next++, room: values.room, devices, count, known: [...faults.keys()] };
    const result = await answer(order);
    if (!result) {
      console.log(`\nThe game hangs: ${JSON.stringify(order)}`);
      worker.kill('SIGKILL');
      return employ();
    }
    if (result.story) report(result);
    else if (++done % 100 === 0) console.log(`${done} lives`);
    for (const found of result.faults ?? []) {
      if (faults.has(found.kind)) continue;
      faults.set(found.kind, found);
      waiting.push(found);
    }
  }
  worker.kill();
}

await Promise.all(Array.from({ length: workers }, employ));
await server?.stop();
console.log(`\n${done} lives of up to ${count} deeds: ${faults.size} faults`);
process.exit(faults.size > 0 ? 1 : 0);
