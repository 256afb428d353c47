import { type GlobalRecord, type PlayerRecord, row, rows } from '../../record';

type Story = Pick<GlobalRecord, 'chapters'>;

/** One frame of a chapter's film. */
export type FrameKind =
  | { shows: 'intro' }
  | { shows: 'scene'; level: number }
  /** Leads to the film of another chapter. */
  | { shows: 'chapter'; chapter: number }
  /** There is nothing to see yet. */
  | { shows: 'nothing' };

/** Whether the player has come so far that the memory room is open to her. */
export const hasMemories = ({ stars }: Pick<PlayerRecord, 'stars'>): boolean => stars >= 45;

/** The latest chapter that the player has opened; later ones would tell her too much. */
export const latestChapter = ({ chapters }: Story): number =>
  Math.max(1, rows(chapters).findLastIndex(({ levels }) => !row(levels, 1).locked) + 1);

/** How many scenes of a chapter the player has played to their end. */
function scenesTold(story: Story, chapter: number): number {
  const levels = rows(row(story.chapters, chapter).levels);
  if (chapter < latestChapter(story)) return levels.length;
  const open = levels.filter(({ locked }) => !locked).length;
  return open > 0 && levels[open - 1].progress >= 1 ? open : Math.max(0, open - 1);
}

/** A chapter's film from its first to its last frame. */
export function framesOf(story: Story, chapter: number): FrameKind[] {
  const told = scenesTold(story, chapter);
  const scenes = Array.from({ length: told }, (_, at): FrameKind => ({ shows: 'scene', level: at + 1 }));
  return [
    chapter > 1 ? { shows: 'chapter', chapter: chapter - 1 } : { shows: 'intro' },
    ...(told > 0 ? scenes : [{ shows: 'nothing' } as const]),
    ...(chapter < latestChapter(story) ? [{ shows: 'chapter', chapter: chapter + 1 } as const] : []),
  ];
}

/** What stands on a scene's frame. Scenes at one location share the title of the first. */
export function filmTitle(story: Story, chapter: number, level: number): string {
  const levels = rows(row(story.chapters, chapter).levels);
  const first = levels.findLastIndex(({ merge = 1 }, at) => merge > 1 && at < level && level <= at + merge);
  const title = `"${levels[first === -1 ? level - 1 : first].title.toUpperCase()}"`;
  return first === -1 ? title : `${title}\npart ${level - first}`;
}
