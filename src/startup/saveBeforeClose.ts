import type { Game } from '../Game';

/** The page's way to say that it is about to close. */
const closing = 'savegame_before_close';

/**
 * Saves when the page closes or the app goes to the background, from where a phone may end it without a word.
 * Whoever closes or reloads the page on purpose clears `window.onbeforeunload` first.
 */
export function saveBeforeClose(game: Game): void {
  const { app } = game.shell;
  window.addEventListener(closing, () => saveForGood(game), true);
  window.onbeforeunload = () => {
    window.dispatchEvent(new CustomEvent(closing, { detail: [] }));
    return ''; // the browser then asks whether the player means it
  };
  app.paused.add(() => {
    saveForGood(game);
    game.app_paused = true;
  });
  app.resumed.add(() => {
    game.app_paused = false;
    game.recordClock.comeBack();
  });
}

/** Saves on the device and on the server, for the last time before the app may end. */
export function saveForGood({ recordClock, saveGameManager, syncApiManager }: Game): void {
  if (!recordClock.isRunning) return;
  recordClock.settle();
  saveGameManager.saveGame();
  syncApiManager.upload({ isLast: true });
}
