import type { Numbered } from './Numbered';

/** Which halves of a chapter's content the device holds. */
export interface DownloadedChapterRecord {
  z1: boolean;
  z2: boolean;
  type: '' | '_z2' | '_full';
}

export type DownloadedChapters = Numbered<DownloadedChapterRecord, ''>;

/** Content that waits for its download: an archive for phones, which desktops get as the package of the same name. */
export interface ArchiveItem {
  type: 'chapter_full' | 'chapter_z1' | 'chapter_z2' | 'character';
  /** The archive's address. */
  url: string;
  /** The folder of the device into which it unpacks. */
  file: string;
  fileName: string;
  fileExtension: 'zip';
  /** Characters belong to none. */
  chapter?: number;
}

/** A package of the desktop build, by its name. */
export interface PackageItem {
  type: '';
  file: string;
  fileName: string;
}

export type DownloadQueueItem = ArchiveItem | PackageItem;

/** A chapter that has arrived, and whose tables are not yet part of the record. */
export interface ConfigsQueueItem {
  chapter: number;
  type: 'chapter_full' | 'chapter_z2';
}

/** Where a chain of downloads was started, and so where the game goes on after it. */
export type BeforeDownload =
  '' | 'splash' | 'playScene' | 'chapterCompleted' | 'chapterUnlocked' | 'firstTimeMap' | 'guiTopMapMobilna' | 'memoryRoom' | 'movieReel';
