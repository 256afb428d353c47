/*
 * Compares the lists of installed content with the files on the phone and clears what is gone.
 * `enterGame` runs it before `queueChapters`, which counts a chapter without `z2` as missing and
 * so queues it again.
 */
import type { Game } from '../../Game';
import { assetSets } from '../../loading/sets';
import { rows } from '../../record';
import { firstDownloaded } from '../../record/archives';

type Device = Pick<Game, 'config' | 'downloadedChapters' | 'downloadedCharacters' | 'path_to_folder'> & {
  shell: { files: Pick<Game['shell']['files'], 'exists'> };
};

/** A phone may clear files away that its list of installed content still names: they are then to be fetched again. */
export function forgetLostFiles(game: Device): void {
  const { config, downloadedChapters, path_to_folder: root, shell } = game;
  if (config.device === 'desktop') return;
  const source = { root, bundle: '' };
  // Only the first file of a set is looked up and stands for the whole set.
  const isThere = ([{ path }]: readonly { path: string }[]) => shell.files.exists(path);
  for (const [at, installed] of rows(downloadedChapters).entries()) {
    const chapter = at + 1;
    if (chapter < firstDownloaded || !installed) continue;
    installed.z1 &&= isThere(assetSets.sceneBackground(source, chapter, 1));
    installed.z2 &&= isThere(assetSets.chapterTables(source, chapter));
  }
  game.downloadedCharacters = game.downloadedCharacters.filter((character) => isThere(assetSets.characterPoses(source, character, [0])));
}
