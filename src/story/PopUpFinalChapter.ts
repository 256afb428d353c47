/*
 * Lays one picture over the running screen and holds the game in popup mode until the first press
 * takes it away.
 */
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { setInPopup } from '../ui/popUps/popUpMode';
import { catchPresses } from '../ui/popUps/tapAnywhere';

/** The player has seen all of the story that there is. Used once. */
export class PopUpFinalChapter {
  readonly closePopup = new Signal();

  show(game: Game): void {
    const { hud, sounds } = game;
    setInPopup(game, true);
    sounds.play('show_popup_audio');
    const picture = new Picture('popup_to_be_continued', { ...centred(game, 512, 288), anchor: 0.5, parent: hud });
    catchPresses(game, picture, 130).onDown.addOnce(() => {
      picture.destroy();
      // Popup mode ends before the signal is sent, so a listener that opens something of its own
      // doesn't have it switched off afterwards.
      setInPopup(game, false);
      this.closePopup.dispatch();
      this.closePopup.dispose();
    });
  }
}
