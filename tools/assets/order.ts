import type { AssetEntry } from '../../src/engine/AssetEntry';
import { assetSets } from '../../src/loading/sets';
import type { MakingJob } from './helper';
import type { Task } from './Task';

const mother = { root: 'assets', bundle: 'character2' };
const firstChapter = { root: 'assets', bundle: 'chapter1_full' };

/** What a new player needs one after the other: the start with the beginning of the intro, the first scene, and what follows on it. */
const newPlayersWay: readonly (readonly AssetEntry[])[] = [
  [...assetSets.splash, ...assetSets.boot, ...assetSets.introTitle(), ...assetSets.introClips()[0]!],
  [
    ...assetSets.intro(),
    ...assetSets.scene(firstChapter, 1, 1),
    ...assetSets.sceneAnimation(firstChapter, 1, 1),
    ...assetSets.commonAtFirst,
    ...assetSets.sceneInterface,
    ...assetSets.dog,
    ...assetSets.characterPoses(mother, 2, [1]),
  ],
  [...assetSets.sceneTune, ...assetSets.commonSoon, ...assetSets.sceneEnd, ...assetSets.theme],
];

/** What takes long comes first, so that all processors are done at the same time. */
function slowness({ name, entries }: Task): number {
  if (name === 'ground') return 0;
  if (entries.length > 50) return 1; // a scene
  return ['video', 'audio', 'atlas'].includes(entries[0]!.kind) ? 2 : 3;
}

/** The tasks in the order in which a new player needs them; "start" counts those that must be done before there is anything to see. */
export function inOrder(tasks: Task[]): { tasks: Task[]; start: Set<string> } {
  const stages = newPlayersWay.map((entries) => new Set(entries.map(({ path }) => path)));
  const stageOf = ({ entries }: Task) => {
    const stage = stages.findIndex((paths) => entries.some(({ path }) => paths.has(path)));
    return stage < 0 ? stages.length : stage;
  };
  const staged = tasks.map((task) => ({ task, stage: stageOf(task) }));
  staged.sort((one, other) => one.stage - other.stage || slowness(one.task) - slowness(other.task));
  const start = staged.filter(({ stage }) => stage === 0).map(({ task }) => task.name);
  return { tasks: staged.map(({ task }) => task), start: new Set(start) };
}

/** Takes first what somebody waits for; `news` tells the paths that were asked for meanwhile. */
export function wishedFirst(news: () => string[]): (waiting: MakingJob[]) => MakingJob | undefined {
  const wishes: string[] = [];
  return (waiting) => {
    wishes.push(...news());
    while (wishes.length > 0) {
      const path = wishes.shift()!;
      const at = waiting.findIndex(({ task }) =>
        task.entries.some((entry) => entry.path === path || ('tablePath' in entry && entry.tablePath === path)),
      );
      if (at >= 0) return waiting.splice(at, 1)[0];
    }
    return waiting.shift();
  };
}
