import type { Game } from './Game';
import { settings } from './settings';

/** The makers' other games are shown only while they say so. */
export const canShowMoreGames = (game: Game): boolean => game.serverNotificationManager.getData('show_more_games') === 'true';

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
