import type { Game } from './Game';
import type { AppShell } from './platform/AppShell';
import { settings } from './settings';

/** The makers' other games are shown only while they say so. */
export const canShowMoreGames = (game: Game): boolean => game.serverNotificationManager.getData('show_more_games') === 'true';

/** Shows all that the makers have in the device's store; then on the web, where there is no store's app or the App Store has been closed. */
export async function openMakersGames(shell: AppShell): Promise<void> {
  const { makers_pages } = settings;
  const { kind } = shell.device;
  const openWeb = () => shell.openPage(makers_pages.desktop);
  await shell.openPage(makers_pages[kind]).then(kind === 'ios' ? openWeb : undefined, openWeb);
}

/** Opens the store page of Thornvale. Leaving for it neither asks the player nor counts as closing the game. */
export async function openThornvale(game: Game): Promise<void> {
  const onClose = window.onbeforeunload;
  window.onbeforeunload = null;
  try {
    await game.shell.openPage(settings.thornvale_pages[game.shell.device.kind]);
  } finally {
    window.onbeforeunload = onClose;
  }
}
