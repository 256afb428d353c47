import type { Game } from '../Game';
import { now } from '../record';

/** The page's way to say that it is about to close. */
const closing = 'savegame_before_close';

/** Saves when the page closes, for the whole run. Whoever closes or reloads it on purpose clears `window.onbeforeunload` first. */
export function saveBeforeClose(game: Game): void {
  window.addEventListener(closing, () => save(game), true);
  window.onbeforeunload = () => {
    window.dispatchEvent(new CustomEvent(closing, { detail: [] }));
    return ''; // the browser then asks whether the player means it
  };
}

function save({ config, allow_time_leaving_game, saveGameManager, screens, syncApiManager }: Game): void {
  if (screens.key === 'packageLoading' || screens.key === 'assetsLoading') return;
  if (allow_time_leaving_game) Object.assign(config.global, { time_leaving_game: now(), energy_while_inactive: 999 });
  saveGameManager.saveGame();
  syncApiManager.upload();
}
