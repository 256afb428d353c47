import { type Material, type PlayerRecord, rows, type UpgradeName } from './types';
import { siteOf } from './UpgradeSite';

/** One thing that an upgrade asks for. Materials are paid, stars only have to be won. */
export interface Need {
  name: Material | 'stars';
  have: number;
  need: number;
}

export interface UpgradePlan {
  /** The building's own name: "Lake Dock". */
  name: string;
  /** The level that it reaches, as players count; a restoration reaches 1. */
  level: number;
  needs: Need[];
  /** What the finished upgrade gives. */
  butterflies: number;
  seconds: number;
  /** Locked: another building comes first (`findSpecialBuildingDone`). Waiting: the last upgrade's gift is not collected yet. */
  state: 'locked' | 'running' | 'done' | 'waiting' | 'ready';
  /** Ready, and everything that it needs is there. */
  canStart: boolean;
}

/** What the next upgrade of a special building needs and gives, and whether it can be started. */
export function upgradePlan(config: PlayerRecord, name: UpgradeName): UpgradePlan {
  const site = siteOf(config.global, name);
  const needs = rows(site.needs).map(({ name: thing, value }): Need => {
    const need = typeof value === 'number' ? value : (value[site.level] ?? 0);
    return { name: thing, have: config[thing], need };
  });
  const state = stateOf(config, name);
  const canStart = state === 'ready' && needs.every(({ have, need }) => have >= need);
  return { name: site.name, level: site.level + 1, needs, ...site.next, state, canStart };
}

/** The special buildings grow in one fixed order: each step waits for the one before it. */
function stateOf({ global }: PlayerRecord, name: UpgradeName): UpgradePlan['state'] {
  const { isDone, isRunning, isWaiting, level } = siteOf(global, name);
  if (isRunning) return 'running';
  if (isWaiting) return 'waiting';
  if (isDone) return 'done';
  const steps = global.special_buildings_upgrades;
  const at = steps.findIndex((step) => step.name === name && step.level === level + 1);
  return at === 0 || steps[at - 1]?.done ? 'ready' : 'locked';
}

/** The materials among the needs, as a price. */
export function materialPrice(needs: readonly Need[]): Partial<Record<Material, number>> {
  return Object.fromEntries(needs.filter(({ name }) => name !== 'stars').map(({ name, need }) => [name, need]));
}
