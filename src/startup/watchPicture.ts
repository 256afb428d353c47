import type { WebGLRenderer } from 'pixi.js';
import type { Game } from '../Game';
import { tabStorage } from '../platform/browser/pageStorage';
import { restart } from '../platform/restart';
import { saveForGood } from './saveBeforeClose';

/** So many milliseconds the graphics card may take to come back. */
const patience = 4000;
/** Twice within this time no page starts again by itself: the next ones may lose their picture, too. */
const pause = 300_000;
const lastStart = 'started-for-picture';

/** When the graphics card is lost and doesn't come back, the game starts again where it was: a new page gets a new picture. */
export function watchPicture(game: Game): void {
  const { canvas, renderer } = game.app;
  const look = () => {
    const { context } = renderer as Partial<WebGLRenderer>;
    if (document.hidden || !context?.isLost) return;
    saveForGood(game);
    const isRepeated = Date.now() - Number(tabStorage.getItem(lastStart)) < pause;
    // Nothing of the game's own can be seen now.
    if (isRepeated && !window.confirm('Your browser has stopped drawing the game. Start it again?')) return;
    tabStorage.setItem(lastStart, String(Date.now()));
    restart();
  };
  const wait = () => game.pageTimers.after(patience, look, look);
  canvas.addEventListener('webglcontextlost', wait);
  document.addEventListener('visibilitychange', wait);
}
