import type { ArchiveItem } from '../../record';
import { chapterArchive, characterArchive, firstDownloaded } from '../../record/archives';
import type { Surroundings } from '../areaAssets';
import { shippedCharacters } from '../shippedCharacters';
import { posesIn } from '../speakers';
import type { DownloadFields } from './downloadQueue';

/** Comes with the app, though in no archive of his own. */
const dog = 10;

type Device = Surroundings & Pick<DownloadFields, 'downloadedChapters' | 'downloadedCharacters'>;

/**
 * What a phone has to fetch before it can show scenes of a chapter: their people, and the chapter's scenes.
 * Desktops read everything when they need it.
 */
export function missingArchives(
  { config, global, ...installed }: Device,
  chapter: number,
  levels: number[],
  address: string,
): ArchiveItem[] {
  if (config.device === 'desktop' || chapter < firstDownloaded) return [];
  const atHand = new Set([dog, ...shippedCharacters(config.device, global), ...installed.downloadedCharacters]);
  const speakers = new Set(levels.flatMap((level) => [...posesIn(global, chapter, level).keys()]));
  const people = [...speakers].filter((character) => !atHand.has(character));
  const hasScenes = (installed.downloadedChapters[chapter] || undefined)?.z1;
  return [
    ...people.map((character) => characterArchive(address, character)),
    ...(hasScenes ? [] : [chapterArchive(address, chapter, 'z1')]),
  ];
}
