import type { Game } from '../../Game';

/** Leaves the screen for the one that fetches what is queued. */
export const startDownloads = ({ config, screens }: Game): void =>
  screens.start(config.device === 'desktop' ? 'packageLoading' : 'updateDownloader');
