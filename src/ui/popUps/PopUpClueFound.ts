/*
 * Shows one thing in a Showcase and waits for a tap on its veil, which removes it and then tells
 * the listeners of closePopup.
 */
import { pressable } from '../../engine/input/Pressable';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { Showcase } from './Showcase';
import { addTapHint } from './tapAnywhere';

/** Holds up something that the player has found or unlocked. Used once. */
export class PopUpClueFound {
  readonly closePopup = new Signal<[PopUpClueFound]>();

  show(name: string, picture: string, title: string, game: Game): void {
    game.sounds.play('show_popup_audio');
    // Runs when the showcase reports that it is shown, so earlier taps do nothing. It uses
    // catcher, which is assigned only after the Showcase has been constructed.
    const listen = () =>
      catcher.onDown.addOnce(() => {
        catcher.enabled = false;
        game.sounds.play('button_clicked_audio');
        showcase.destroy();
        this.closePopup.dispatch(this);
        this.closePopup.dispose();
      });
    const showcase = new Showcase(game, { title, things: [{ name, picture }], onShown: listen });
    const catcher = pressable(showcase.veil);
    addTapHint(game, showcase);
  }
}
