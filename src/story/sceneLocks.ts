import { type LevelRecord, row, rows, type StoryFields } from '../record';
import { butterflyCost } from '../record/butterflyCost';
import { scenesOf } from '../record/scenesOf';

/** Whether a scene can be played, what keeps it locked, or that its price can be paid at once. */
export type LockType = 'unlocked' | 'clues_locked' | 'butterflies_locked' | 'start_unlocking';

interface Reader {
  butterflies: number;
  global: Pick<StoryFields, 'chapters'>;
}

export function getLockType({ butterflies, global: { chapters } }: Reader, chapter: number, level: number): LockType {
  const { locked, progress } = row(row(chapters, chapter).levels, level);
  const previous = getPreviousLevel(chapters, chapter, level);
  if (!previous || !locked || progress > 0) return 'unlocked';
  if (previous.locked || !previous.clues.every(({ found }) => found)) return 'clues_locked';
  return butterflies < butterflyCost(chapter) ? 'butterflies_locked' : 'start_unlocking';
}

/** The scene that opens as soon as the player comes to the selection: one of the chapter that she looks at, else of another. */
export function findUnlocking(reader: Reader, shown: number, count: number): { chapter: number; level: number } | undefined {
  const scenes = scenesOf(reader.global).filter(
    ({ chapter, level }) => chapter <= count && getLockType(reader, chapter, level) === 'start_unlocking',
  );
  return scenes.find(({ chapter }) => chapter === shown) ?? scenes[0];
}

/** A scene that still has a star, for a player who looks at a complete chapter when no scene is left to open. */
export function findLastStars({ global }: Pick<Reader, 'global'>, shown: number): { chapter: number; level: number } | undefined {
  const scenes = scenesOf(global);
  const unfinished = scenes.filter(({ record }) => record.progress < 1);
  return unfinished.some(({ chapter, record }) => record.locked || chapter === shown) ? undefined : unfinished[0];
}

/** The story begins with the first scene of the first chapter. */
function getPreviousLevel(chapters: StoryFields['chapters'], chapter: number, level: number): LevelRecord | undefined {
  if (level > 1) return row(row(chapters, chapter).levels, level - 1);
  return chapter > 1 ? rows(row(chapters, chapter - 1).levels).at(-1) : undefined;
}
