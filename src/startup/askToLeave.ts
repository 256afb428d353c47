import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import type { Game } from '../Game';
import { addSplashPictures } from '../loading/LoadingFrame';
import { Color } from '../ui/enums';
import { ask } from '../ui/popUps/ask';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { saveForGood } from './saveBeforeClose';

/** Asks whether the player wants to leave the app, and shows her out. */
export function askToLeave(game: Game): void {
  if (game.leave_game) return;
  game.leave_game = true;
  const question = ask(game, "Are you sure you want to leave Orvia's Keepsake?", () => leave(game));
  // Above whatever opens meanwhile.
  question.zIndex = 1;
  // Answered, or gone with its screen.
  question.once('destroyed', () => {
    game.leave_game = false;
  });
}

function leave(game: Game): void {
  const { clock, pageTimers, shell } = game;
  saveForGood(game);
  const layer = new PopUpLayer(game);
  const place = { ...centred(game, 512, 288), anchor: 0.5, parent: layer };
  new Picture('pop_up_confirm_bg', place);
  new Label('Leaving game...', { ...place, size: 22, fill: Color.ORVIA_BLACK });
  const farewell = new Group({ alpha: 0, parent: layer });
  addSplashPictures(game, farewell);
  const exit = () => {
    // The page need not ask once more.
    window.onbeforeunload = null;
    shell.app.exit?.();
  };
  clock.tween(farewell, { alpha: 1 }, 300, { delay: 300 });
  // On the page's time: whatever becomes of the screen, she leaves.
  pageTimers.after(600, game, exit);
}
