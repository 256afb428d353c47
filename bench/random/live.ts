/*
 * Plays one life deed by deed until something new goes wrong, and replays a list of steps to see
 * whether it brings the same fault again. Both ways begin a new player with a new Watch and send
 * each step through follow, which turns exceptions into findings. Uncaught errors arrive through
 * the shared errors list, which each run empties first, so two runs must not overlap in one
 * process.
 */
import type { Player } from '..';
import { perform, type Step } from './deeds';
import { errors, stuck } from './errors';
import { begin, type Life } from './lives';
import { Wanderer } from './Wanderer';
import { checkPiles, type Finding, Watch } from './Watch';
import type { Fault } from './work';

export type LifeFault = Fault<Life, Step>;

/** Plays until something is wrong that isn't known yet, or for so many deeds. */
export async function live(life: Life, count: number, isKnown: (kind: string) => boolean): Promise<LifeFault[]> {
  const steps: Step[] = [];
  const play = async (): Promise<Finding[]> => {
    const player = await begin(life);
    const wanderer = new Wanderer(life);
    const watch = new Watch(player);
    while (steps.length < count) {
      const step = wanderer.next(player);
      // Noted before it is performed, so that a step that fails is in the list, too.
      steps.push(step);
      const { findings, isEnd } = await follow(player, watch, step);
      const news = findings.filter(({ kind }) => !isKnown(kind));
      if (news.length > 0 || isEnd) return news;
    }
    return checkPiles(player, life);
  };
  errors.length = 0;
  const findings = await play().catch((error) => [stuck(error)]);
  return findings.filter(({ kind }) => !isKnown(kind)).map((finding) => ({ ...finding, life, steps }));
}

async function follow(player: Player, watch: Watch, step: Step, isLast = false): Promise<{ findings: Finding[]; isEnd: boolean }> {
  const findings: Finding[] = [];
  let isEnd = false;
  try {
    await perform(player, step);
    findings.push(...(await watch.look(step)));
    const end = await watch.checkWay(isLast);
    if (end) findings.push(end);
    isEnd = Boolean(end);
  } catch (error) {
    findings.push(stuck(error as Error));
    isEnd = true;
  }
  // Takes the errors out of the shared list, so that each is reported once, with the step after
  // which it was found.
  findings.push(...errors.splice(0));
  return { findings, isEnd };
}

/** Whether these steps alone show the fault, too. */
export async function shows({ kind, life }: LifeFault, steps: readonly Step[]): Promise<boolean> {
  errors.length = 0;
  const isIt = (finding: Finding) => finding.kind === kind;
  const isPile = kind.endsWith('pile up');
  try {
    const player = await begin(life);
    const watch = new Watch(player);
    for (const [at, step] of steps.entries()) {
      // A shortened list may be too short for the idle deeds that checkWay counts, so the last
      // step makes it try everything at once. For piles, checkPiles decides after the loop
      // instead.
      const { findings, isEnd } = await follow(player, watch, step, at === steps.length - 1 && !isPile);
      if (findings.some(isIt)) return true;
      if (isEnd) return false;
    }
    return isPile && (await checkPiles(player, life)).some(isIt);
  } catch (error) {
    return isIt(stuck(error as Error));
  }
}
