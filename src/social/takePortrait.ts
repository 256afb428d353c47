import type { Game } from '../Game';
import { portrait, portraitFile, portraitKey } from '../loading/portrait';

const patience = 3000;

/** Fetches the player's picture for her profile. Who would wait too long for it goes without. */
export async function takePortrait(game: Game, url: string): Promise<void> {
  const { cache, config, load, pageTimers, path_to_folder, shell } = game;
  const download = shell.files.save(url, portraitFile(path_to_folder)).finished.then(
    () => true,
    (error) => {
      game.logError(`FaceBook connect Download:  ${error}`);
      return false;
    },
  );
  const limit = new Promise<boolean>((resolve) => pageTimers.after(patience, download, () => resolve(false)));
  const isThere = await Promise.race([download, limit]);
  pageTimers.cancel(download);
  if (!isThere) return;
  // Somebody else may have played here before.
  cache.pictures.delete(portraitKey);
  await load.bring(portrait(game));
  config.global.usingFacebookPicture = true;
  game.screen?.getComponent('gui_top')?.updateAvatar?.(portraitKey);
}
