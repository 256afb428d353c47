import type { Numbered } from './Numbered';

/** Which halves of a chapter's content the device holds. */
export interface DownloadedChapterRecord {
  z1: boolean;
  z2: boolean;
  type: '' | '_z2' | '_full';
}

export type DownloadedChapters = Numbered<DownloadedChapterRecord, ''>;
