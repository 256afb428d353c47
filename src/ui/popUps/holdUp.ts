/*
 * Opens a showcase with a single thing and a hint, then waits for one press on its veil, which
 * destroys the showcase before `onClose` runs.
 */
import { pressable } from '../../engine/input/Pressable';
import type { Game } from '../../Game';
import { Showcase, type Thing } from './Showcase';
import { addTapHint } from './tapAnywhere';

/** Holds up something that the player has found or unlocked, until she taps. */
export function holdUp(game: Game, title: string, thing: Thing, onClose: () => void): void {
  game.sounds.play('show_popup_audio');
  // The showcase calls this after 500 ms, so `catcher`, set further down, exists by then.
  const listen = () =>
    catcher.onDown.addOnce(() => {
      catcher.enabled = false;
      game.sounds.play('button_clicked_audio');
      showcase.destroy();
      onClose();
    });
  const showcase = new Showcase(game, { title, things: [thing], onShown: listen });
  const catcher = pressable(showcase.veil);
  addTapHint(game, showcase);
}
