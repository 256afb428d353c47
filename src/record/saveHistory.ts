/** One run of the game, from its start to its end, and how many saves it has made. */
interface SavedRun {
  run: string;
  saves: number;
}

/** The runs that have led to a save, the latest last. It tells which of two saves was made on top of the other. */
export type SaveHistory = SavedRun[];

/** Who was away for longer than so many runs is asked to start anew. */
const longest = 40;

/** Whether a save knows all that another one holds. */
export function includes(save: SaveHistory = [], other: SaveHistory = []): boolean {
  const latest = other.at(-1);
  return latest !== undefined && save.some(({ run, saves }) => run === latest.run && saves >= latest.saves);
}

/** The history of a run that goes on from one save and knows of the others. */
export function beginRun(...saves: (SaveHistory | null | undefined)[]): SaveHistory {
  const known = new Map<string, number>();
  for (const { run, saves: count } of saves.flatMap((save) => save ?? [])) known.set(run, Math.max(count, known.get(run) ?? 0));
  const run = Math.random().toString(36).slice(2);
  return [...Array.from(known, ([run, saves]) => ({ run, saves })), { run, saves: 0 }].slice(-longest);
}
