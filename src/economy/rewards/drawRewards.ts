import type { DrawnReward } from '../../record/drawnReward';
import type { Random } from '../../record/random';
import type { Share } from './shares';

type RewardName = DrawnReward['name'];

/** What a draw is for: it decides on how many rewards of which kind. */
export type RewardOccasion =
  /** The end of a scene: two or three of all kinds. */
  | 'scene'
  /** A surprise box: three of all kinds. */
  | 'box'
  /** A notice in the valley: two building materials. */
  | 'materials'
  /** A horse that was looked after: two of coins, rubies and energy. */
  | 'care';

interface RewardTables {
  valuables: readonly Share[];
  materials: readonly Share[];
  /** How often a pick goes to the valuables, in percent. */
  valuableShare: number;
  /** The least and the most of a material that come at once. */
  materialAmount: readonly [number, number];
  hasMaps: boolean;
  /** Energy would be wasted on this player now: a material takes its place. */
  replacesEnergy: boolean;
}

const between = (random: Random, from: number, to: number): number => from + Math.floor(random() * (to - from + 1));

function amounts(random: Random, [least, most]: readonly [number, number]): Record<RewardName, number> {
  return {
    map: 1,
    diamonds: 1,
    coins: between(random, 3, 9),
    energy: between(random, 2, 6),
    bricks: between(random, least, most),
    wood: between(random, least, most),
    tiles: between(random, least, most),
    cement: between(random, least, most),
  };
}

/** Draws the rewards of one occasion. */
export function drawRewards(occasion: RewardOccasion, tables: RewardTables, random: Random): DrawnReward[] {
  const value = amounts(random, tables.materialAmount);
  const valuables = tables.replacesEnergy && occasion !== 'care' ? withoutEnergy(tables.valuables, random) : tables.valuables;
  const isShort = occasion === 'scene' ? between(random, 1, 3) < 3 : occasion !== 'box';
  const sides = {
    valuables: occasion === 'materials' ? tables.materials : valuables,
    materials: occasion === 'care' ? tables.valuables : tables.materials,
    valuableShare: tables.valuableShare,
    hasMaps: tables.hasMaps && occasion !== 'care',
  };
  const drawn = drawNames(sides, random).map((name) => ({ name, value: value[name] }));
  if (!isShort) return drawn;
  // The end of a scene gives rubies only in a draw of three.
  return occasion === 'scene' ? drawn.filter(({ name }) => name !== 'diamonds') : drawn.slice(0, 2);
}

function withoutEnergy(table: readonly Share[], random: Random): Share[] {
  const name = (['bricks', 'tiles', 'wood', 'cement'] as const)[Math.round(random() * 3)];
  return table.map((share) => (share.name === 'energy' ? { ...share, name } : share));
}

/** Three different names. */
function drawNames(
  { valuables, materials, valuableShare, hasMaps }: Omit<RewardTables, 'replacesEnergy' | 'materialAmount'>,
  random: Random,
): RewardName[] {
  const names = new Set<RewardName>();
  /** Tells whether the pick was there already. */
  const isRepeated = (side: readonly Share[]): boolean => {
    const name = pick(side, random);
    if (name === 'map' && !hasMaps) return false;
    if (names.has(name)) return true;
    names.add(name);
    return false;
  };
  while (names.size < 3) {
    if (random() * 100 < 100 - valuableShare) {
      isRepeated(materials);
      continue;
    }
    const before = names.size;
    // A repeated valuable is made good by another one.
    if (isRepeated(valuables)) while (names.size === before) isRepeated(valuables);
  }
  return [...names];
}

/** Picks from the rarest to the most frequent: each takes the part of the range between its neighbour's share and its own. */
function pick(side: readonly Share[], random: Random): RewardName {
  const sorted = [...side].sort((a, b) => a.percent - b.percent);
  const areEqual = sorted[0]!.percent === sorted.at(-1)!.percent;
  const weights = sorted.map(({ percent }, at) => (areEqual ? at + 1 : percent));
  const mark = random() * weights.at(-1)!;
  return sorted[weights.findIndex((weight) => weight >= mark)].name;
}
