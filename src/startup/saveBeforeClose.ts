import type { Game } from '../Game';
import { now } from '../record';

/** The page's way to say that it is about to close. */
const closing = 'savegame_before_close';

/**
 * Saves when the page closes or the app goes to the background, from where a phone may end it without a word.
 * Whoever closes or reloads the page on purpose clears `window.onbeforeunload` first.
 */
export function saveBeforeClose(game: Game): void {
  const { app } = game.shell;
  window.addEventListener(closing, () => save(game), true);
  window.onbeforeunload = () => {
    window.dispatchEvent(new CustomEvent(closing, { detail: [] }));
    return ''; // the browser then asks whether the player means it
  };
  app.paused.add(() => {
    save(game);
    game.timeAwayIsDue = true;
    game.app_paused = true;
  });
  app.resumed.add(() => {
    game.app_paused = false;
  });
}

function save(game: Game): void {
  const { saveGameManager, screens, syncApiManager } = game;
  noteTime(game);
  if (screens.key === 'packageLoading' || screens.key === 'assetsLoading') return;
  saveGameManager.saveGame();
  syncApiManager.upload({ isLast: true });
}

/** While an earlier absence is still to be credited, its beginning counts. */
function noteTime({ config: { global }, screens, timeAwayIsDue }: Game): void {
  if (timeAwayIsDue) return;
  Object.assign(global, { time_leaving_game: now(), energy_while_inactive: 999, timeGamePaused: null });
  if (screens.key === 'ranch') global.time_leaving_ranch = now();
}
