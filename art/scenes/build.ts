import { join } from 'node:path';
import { easeOfFinding, problems } from './lib/check';
import { savePreviews } from './lib/preview';
import { finishScene, type Scene, saveScene } from './lib/scene';

/** npx tsx build.ts NAME [DENSITY]: makes the scene of NAME.ts in out/NAME and says what is wrong with it. */
const [name = 'yard', density = '1'] = process.argv.slice(2);
const { scene } = (await import(`./${name}.ts`)) as { scene: Scene };
const folder = join('out', name);
const finished = finishScene(scene, Number(density));
await saveScene(finished, folder);
await savePreviews(finished, folder);
console.log(problems(finished).join('\n') || 'No problems');
console.log(
  `From easy to hard: ${easeOfFinding(finished)
    .map(({ index, label, ease }) => `${index} ${label} (${ease})`)
    .join(', ')}`,
);
