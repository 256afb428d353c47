import type { Game, ScreenKey } from '../../Game';

const downloadScreen = ({ config }: Pick<Game, 'config'>): ScreenKey =>
  config.device === 'desktop' ? 'packageLoading' : 'updateDownloader';

/** Leaves the screen for the one that fetches what is queued. */
export const startDownloads = (game: Game): void => game.screens.start(downloadScreen(game));

/** What couldn't be fetched when it was due comes on the player's way to the scenes, once there is a connection. */
export function wayToScenes(game: Game): ScreenKey {
  if (game.downloadPackage.length === 0 || !game.shell.network.online) return 'level_select';
  game.beforeDownload = 'guiTopMapMobilna';
  return downloadScreen(game);
}
