import { Group } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { settings } from '../settings';
import { addButton } from '../ui/addButton';
import { Color } from '../ui/enums';
import { setInPopup, setMapDraggable } from '../ui/popUps/popUpMode';

const priority = 123;

/** Sends the player of an outdated app to the store. */
export class PopUpUpdateGame {
  readonly downloadIsPressedSignal = new Signal<[PopUpUpdateGame]>();

  show(game: Game, draggable = 1, cancelButtonIsVisible = true): void {
    const entersPopUpMode = !game.config.global.inPopUp;
    if (entersPopUpMode) setInPopup(game, true);
    if (draggable === 1) setMapDraggable(game, false);
    const leavePopUpMode = () => entersPopUpMode && setInPopup(game, false);

    const parent = new Group({ parent: game.hud });
    const text = 'You are currently running an outdated version. Please download an update for the latest version.';
    pressable(new Picture('pop_up_confirm_bg', { ...centred(game, 512, 288), anchor: 0.5, parent }), { priority });
    new Label(text, { ...centred(game, 512, 276), size: 22, fill: Color.ORVIA_BLACK, wrap: 380, anchor: 0.5, parent });
    const download = () => {
      leavePopUpMode();
      this.downloadIsPressedSignal.dispatch(this);
      void game.shell.openPage(settings.store_pages[game.shell.device.kind]);
    };
    addButton(game, 'btn_update_purple', { ...centred(game, 512, 355), priority, parent, onPress: download });
    if (!cancelButtonIsVisible) return;
    const cancel = () => {
      leavePopUpMode();
      if (draggable === 1) setMapDraggable(game, true);
      parent.destroy();
      this.downloadIsPressedSignal.dispose();
    };
    addButton(game, 'btn_cancel2', { ...centred(game, 728, 188), priority, parent, onPress: cancel });
  }
}
