import type { ClueRecord, LevelRecord } from '../../record';

/** What there is to find in one play of a scene. */
export interface Play {
  /** 0 to 4: the fifth of the scene's progress in which the play begins. */
  band: number;
  /** The numbers of the objects to find, in the order of their names; a clue comes first. */
  list: number[];
  clue?: ClueRecord;
  /** Every object that lies in the picture, also those that nobody asks for. */
  pictures: number[];
}

/** Two of a scene's fifty objects are its clues. */
const clueItems = [0, 14];

/** The others, in the order in which players get to know them. */
const objects = Array.from({ length: 50 }, (_, item) => item).filter((item) => !clueItems.includes(item));

/** What each band starts at, how many objects its plays ask for, and how many of these are new. */
const bands = [
  { from: 0, listed: [6, 7, 8, 8, 8], fresh: [6, 3, 2, 0, 1] },
  { from: 0.2, listed: [10, 10, 10, 10, 10, 10, 10], fresh: [4, 3, 1, 0, 1, 0, 0] },
  { from: 0.4, listed: [12, 12, 12, 12, 12, 12, 12, 12], fresh: [5, 4, 2, 0, 0, 2, 1, 0] },
  { from: 0.6, listed: [12, 12, 12, 12, 12, 12], fresh: [3, 2, 0, 2, 0, 0] },
  { from: 0.8, listed: [12, 12, 12, 12], fresh: [3, 2, 1, 0] },
];

export function drawPlay({ progress, number_of_playing, clues }: LevelRecord, random: () => number): Play {
  const band = bands.findLastIndex(({ from }) => progress >= from);
  const list = drawList(band, number_of_playing, random);
  const clue = clues.find(({ found, appears_in }) => !found && appears_in <= band + 1);
  if (clue) {
    list.pop();
    list.unshift(clue.item_index);
  }
  const count = knownAfter(band) + clueItems.length;
  const isGone = (item: number) => clues.some(({ found, item_index }) => found && item_index === item);
  const pictures = Array.from({ length: count }, (_, item) => item).filter((item) => !isGone(item));
  return { band, list, clue, pictures };
}

/** The new objects of this play with some of those known before; when nothing new is left, any of them. */
function drawList(band: number, plays: number, random: () => number): number[] {
  const { listed, fresh } = bands[band];
  if (plays >= listed.length) return keep(objects.slice(0, knownAfter(band)), listed.at(-1)!, random);
  const known = knownAfter(band - 1) + sum(fresh.slice(0, plays));
  const news = objects.slice(known, known + fresh[plays]);
  return [...keep(objects.slice(0, known), listed[plays] - news.length, random), ...news];
}

/** How many objects a player knows who has been through a band. */
const knownAfter = (band: number): number => sum(bands.slice(0, band + 1).flatMap(({ fresh }) => fresh));

const sum = (numbers: number[]): number => numbers.reduce((total, number) => total + number, 0);

/** Takes out items at random until so many are left, in their order. */
function keep(items: number[], count: number, random: () => number): number[] {
  const left = [...items];
  while (left.length > count) left.splice(Math.floor(random() * left.length), 1);
  return left;
}
