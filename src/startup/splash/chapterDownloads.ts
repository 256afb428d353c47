import type { ConfigsQueueItem, DownloadedChapters, DownloadQueueItem } from '../../record';
import { chapterArchive, firstDownloaded } from '../../record/archives';

export interface Story {
  /** The last chapter that the player has reached. */
  newest: number;
  /** The last one in her record; the others have yet to come. */
  recorded: number;
  isNewestFinished: boolean;
  /** The last chapter that there is. */
  lastReleased: number;
  downloaded: DownloadedChapters;
}

interface ChapterDownloads {
  items: DownloadQueueItem[];
  /** These are on the device, but the record doesn't have them: their tables are to be read once more. */
  unrecorded: ConfigsQueueItem[];
  /** The game can't go on without them. */
  isRequired: boolean;
  /** Chapters before the newest are missing: the device was wiped, or their player comes from another one. */
  isRestored: boolean;
}

/** What the device lacks of the player's story, and the next chapter when she is through with the last. */
export function chapterDownloads(
  { newest, recorded, isNewestFinished, lastReleased, downloaded }: Story,
  address: string,
): ChapterDownloads {
  const item = (chapter: number, part: 'full' | 'z2') => chapterArchive(address, chapter, part);
  const isMissing = (chapter: number) => chapter >= firstDownloaded && !(downloaded[chapter] || undefined)?.z2;
  const chapters = Array.from({ length: newest }, (_, index) => index + 1);
  const older = chapters.slice(0, -1).filter(isMissing);
  const last = isNewestFinished && newest < lastReleased ? newest + 1 : newest;
  const next = last > newest && isMissing(last) ? [item(last, 'full')] : [];
  const unrecorded = Array.from({ length: last - recorded }, (_, index) => recorded + index + 1)
    .filter((chapter) => !isMissing(chapter))
    .map((chapter): ConfigsQueueItem => ({ chapter, type: (downloaded[chapter] || undefined)?.z1 ? 'chapter_full' : 'chapter_z2' }));
  if (older.length === 0) {
    const items = [...(isMissing(newest) ? [item(newest, 'full')] : []), ...next];
    return { items, unrecorded, isRequired: next.length > 0 || recorded < newest, isRestored: false };
  }
  // Old chapters are only looked at in scene selection; the one that is played comes with its scenes.
  const items = [...older.map((chapter) => item(chapter, 'z2')), item(newest, isNewestFinished ? 'z2' : 'full'), ...next];
  return { items, unrecorded, isRequired: true, isRestored: true };
}
