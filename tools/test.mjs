// npm test: everything that must hold before a change goes in.
import { installBrowser, installDependencies, run } from './prepare.mjs';

installDependencies();
installBrowser();
const steps = [
  ['Types', 'npx', 'tsc', '--noEmit'],
  ['Linter', 'npx', 'biome', 'ci', '.'],
  ['Assets', 'npx', 'tsx', 'tools/buildAssets.ts'],
  ['Tests', 'npx', 'vitest', 'run'],
];
for (const [name, ...command] of steps) {
  console.log(`\n${name}`);
  run(...command);
}
