import {
  type GlobalRecord,
  type Material,
  type MaterialNeedRecord,
  type Numbered,
  type PlayerRecord,
  row,
  rows,
  type UpgradeName,
} from './types';

/** One thing that an upgrade asks for. Materials are paid, stars only have to be won. */
export interface Need {
  name: Material | 'stars';
  have: number;
  need: number;
}

export interface UpgradePlan {
  /** The building's own name: "Lake Dock". */
  name: string;
  /** Its place in the lists of a building with levels: `built`, `timeLeft`, `amount`. */
  upgrade: number;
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

type Plan = Omit<UpgradePlan, 'needs' | 'state' | 'canStart'> & {
  prices: Numbered<MaterialNeedRecord>;
  isDone: boolean;
  isRunning: boolean;
  isWaiting: boolean;
};

const levelled = { home: 'home_building', stable: 'stable', hippodrome: 'hippodrome' } as const;
const restored = { lakeDock: 1, airport: 2 } as const;

/** What the next upgrade of a special building needs and gives, and whether it can be started. */
export function upgradePlan(config: PlayerRecord, name: UpgradeName): UpgradePlan {
  const { global } = config;
  const { prices, isDone, isRunning, isWaiting, ...plan } =
    name in restored ? restoration(global, name as keyof typeof restored) : nextLevel(global, name as keyof typeof levelled);
  const needs = rows(prices).map(({ name: thing, value }): Need => {
    const need = typeof value === 'number' ? value : (value[plan.upgrade] ?? 0);
    return { name: thing, have: config[thing], need };
  });
  const isLocked = !isDone && !isNext(global, name, plan.level);
  const state = isRunning ? 'running' : isWaiting ? 'waiting' : isDone ? 'done' : isLocked ? 'locked' : 'ready';
  return { ...plan, needs, state, canStart: state === 'ready' && needs.every(({ have, need }) => have >= need) };
}

/** The materials among the needs, as a price. */
export function materialPrice(needs: readonly Need[]): Partial<Record<Material, number>> {
  return Object.fromEntries(needs.filter(({ name }) => name !== 'stars').map(({ name, need }) => [name, need]));
}

/** The special buildings grow in one fixed order: each step waits for the one before it. */
function isNext({ special_buildings_upgrades: steps }: GlobalRecord, name: UpgradeName, level: number): boolean {
  const at = steps.findIndex((step) => step.name === name && step.level === level);
  return at === 0 || Boolean(steps[at - 1]?.done);
}

function nextLevel(global: GlobalRecord, key: keyof typeof levelled): Plan {
  const building = global[levelled[key]];
  // The Home counts its upgrades, the ranch's buildings their levels.
  const upgrade = key === 'home' ? building.level + 1 : building.level;
  const isRunning = {
    home: global.home_building_id_in_construction,
    stable: global.stable_in_construction,
    hippodrome: global.hippodrome_in_construction,
  };
  return {
    name: building.name,
    upgrade,
    level: upgrade + 1,
    butterflies: building.amount[upgrade] ?? 0,
    seconds: building.buildingTime[upgrade] ?? 0,
    prices: global[`${levelled[key]}_needs`],
    isDone: building.built.every(Boolean),
    isRunning: isRunning[key] !== -1,
    isWaiting: key === 'home' ? building.giftReceive : global.butterflies_in_ranch[key],
  };
}

function restoration(global: GlobalRecord, key: keyof typeof restored): Plan {
  const number = restored[key];
  const { name, amount, buildingTime, built, giftReceive } = row(global.special_buildings, number);
  return {
    name,
    upgrade: 1,
    level: 1,
    butterflies: amount,
    seconds: buildingTime,
    prices: global[`special_building_${number}`],
    isDone: built,
    isRunning: global.special_building_id_in_construction === number,
    isWaiting: giftReceive,
  };
}
