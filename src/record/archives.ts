import type { ArchiveItem } from './types';

/** The chapters before it ship with the game. */
export const firstDownloaded = 3;

const folder = 'orviaskeepsake';

/** A chapter as a whole, or one half of it: "z1" its scenes, "z2" its tables and its pictures for the scene selection. */
export function chapterArchive(address: string, chapter: number, part: 'full' | 'z1' | 'z2'): ArchiveItem {
  const fileName = `chapter${chapter}_${part}.zip`;
  return { type: `chapter_${part}`, url: `${address}/${fileName}`, file: folder, fileName, fileExtension: 'zip', chapter };
}

/** The pictures of one person of the story. */
export function characterArchive(address: string, character: number): ArchiveItem {
  const fileName = `character${character}.zip`;
  return { type: 'character', url: `${address}/${fileName}`, file: `${folder}/character`, fileName, fileExtension: 'zip' };
}
