// npm test: everything that must hold before a change goes in.
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { relative } from 'node:path';
import { installDependencies, run } from './prepare.mjs';

const vitest = ['node_modules/vitest/vitest.mjs', 'run', '--project'];
const report = 'node_modules/.vitest/report.json';

/** The files of tests in a folder whose text has a word. */
const testsIn = (folder, word = '') =>
  readdirSync(folder, { recursive: true })
    .filter((name) => name.endsWith('.test.ts'))
    .map((name) => `${folder}/${name.replaceAll('\\', '/')}`)
    .filter((file) => readFileSync(file, 'utf8').includes(word));

/** Tests that play the whole game. To load it takes longer than most of them, so each process does that once for all that it runs. */
const onBench = [...testsIn('src', 'openGame('), ...testsIn('bench', 'openGame(')];

/** Each needs a process of its own: the packages for phones look for one when they are loaded, and keep to it. */
const onPhone = testsIn('src/platform/phone');

const without = (files) => files.map((file) => `--exclude=${file}`);

/** Many tests in few processes: to start one for each file would take most of the time. */
const runTogether = (...files) => run(...vitest, 'unit', '--no-isolate', ...files);

/** A busy machine can miss the moment that a browser test waits for: its file may try once more, alone. */
function runBrowserTests() {
  rmSync(report, { force: true });
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile=${report}`];
  const { status } = spawnSync(process.execPath, [...vitest, 'browser', ...reporters], { stdio: 'inherit' });
  if (status === 0) return;
  const { testResults } = JSON.parse(readFileSync(report, 'utf8'));
  const failed = testResults.filter((file) => file.status === 'failed').map(({ name }) => relative('.', name));
  if (failed.length === 0 || failed.length > 2) process.exit(1);
  console.log(`\nOnce more: ${failed.join(' and ')}`);
  run(...vitest, 'browser', '--no-file-parallelism', ...failed);
}

installDependencies();
run('--import', 'tsx', 'e2e/installBrowser.ts');
const steps = [
  ['Types', () => run('node_modules/typescript/bin/tsc', '--noEmit')],
  ['Linter', () => run('node_modules/@biomejs/biome/bin/biome', 'ci', '.')],
  ['Assets', () => run('--import', 'tsx', 'tools/buildAssets.ts')],
  ['Rules and tools', () => runTogether(...without([...onBench, ...onPhone]))],
  ['Phone', () => run(...vitest, 'unit', ...onPhone)],
  ['Game', () => runTogether(...onBench)],
  ['Browser', runBrowserTests],
  ['Random players', () => run('bench/explore.mjs', '--lives', '20', '--deeds', '60')],
  ['Players with several devices', () => run('bench/explore.mjs', '--devices', '3', '--lives', '16')],
];
for (const [name, step] of steps) {
  console.log(`\n${name}`);
  step();
}
