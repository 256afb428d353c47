/*
 * Shows a notice with a button that opens the store page for the kind of device, and tells
 * listeners of each press. A cancel button is optional.
 */
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { settings } from '../settings';
import { addButton } from '../ui/addButton';
import { Color } from '../ui/enums';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';

/** Sends the player of an outdated app to the store. */
export class PopUpUpdateGame {
  readonly downloadIsPressedSignal = new Signal<[PopUpUpdateGame]>();

  show(game: Game, cancelButtonIsVisible = true): void {
    const parent = new PopUpLayer(game);
    const text = 'You are currently running an outdated version. Please download an update for the latest version.';
    new Picture('pop_up_confirm_bg', { ...centred(game, 512, 288), anchor: 0.5, parent });
    new Label(text, { ...centred(game, 512, 272), size: 26, fill: Color.ORVIA_BLACK, wrap: 390, anchor: 0.5, parent });
    // Listeners hear of the press before the page is opened. The notice stays up afterwards, so
    // the button can be pressed again.
    const download = () => {
      this.downloadIsPressedSignal.dispatch(this);
      void game.shell.openPage(settings.store_pages[game.shell.device.kind]);
    };
    addButton(game, 'btn_update_purple', { ...centred(game, 512, 355), parent, onPress: download });
    // Without this button nothing here closes the notice.
    if (!cancelButtonIsVisible) return;
    const cancel = () => {
      parent.destroy();
      // Cancelling also ends the signal, so listeners must be added anew if the object is shown
      // again.
      this.downloadIsPressedSignal.dispose();
    };
    addButton(game, 'btn_cancel2', { ...centred(game, 728, 188), parent, onPress: cancel });
  }
}
