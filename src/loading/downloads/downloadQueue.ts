import type { ConfigsQueueItem, DownloadedChapterRecord, DownloadedChapters, DownloadQueueItem } from '../../record';

/** What the download screens keep on the game. */
export interface DownloadFields {
  /** The first item is the one that is worked on. */
  downloadPackage: DownloadQueueItem[];
  downloadedChapters: DownloadedChapters;
  downloadedCharacters: number[];
  configsQueue: ConfigsQueueItem[];
  lastReleasedChapter: number;
}

/** Chapters that are out must come; people and packages may stay away. */
export const isRequired = (item: DownloadQueueItem, { lastReleasedChapter }: DownloadFields): boolean =>
  item.type !== '' && item.chapter !== undefined && item.chapter <= lastReleasedChapter;

/** Downloads that failed still wait in the queue, and may be asked for again. */
export function queueDownloads({ downloadPackage }: Pick<DownloadFields, 'downloadPackage'>, items: readonly DownloadQueueItem[]): void {
  const isWaiting = (item: DownloadQueueItem) => downloadPackage.some(({ fileName }) => fileName === item.fileName);
  downloadPackage.push(...items.filter((item) => !isWaiting(item)));
}

/** What the device holds of a chapter; it can be changed. */
export function installedChapter({ downloadedChapters }: Pick<DownloadFields, 'downloadedChapters'>, chapter: number) {
  const chapters = downloadedChapters as (DownloadedChapterRecord | '')[];
  const record = chapters[chapter] || { z1: false, z2: false, type: '' };
  chapters[chapter] = record;
  return record;
}

/** The first item of the queue has arrived: notes what the device now holds, and which tables wait to be merged. */
export function finishItem(game: DownloadFields): void {
  const item = game.downloadPackage.shift();
  if (item?.type === 'character') {
    const number = Number(/\d+/.exec(item.fileName)?.[0]);
    if (!game.downloadedCharacters.includes(number)) game.downloadedCharacters.push(number);
  } else if (item?.type && isRequired(item, game)) {
    const { type, chapter = 0 } = item;
    const installed = installedChapter(game, chapter);
    if (type === 'chapter_z1') installed.z1 = true;
    else game.configsQueue.push({ chapter, type });
  }
}
