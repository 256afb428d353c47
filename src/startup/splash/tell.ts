import type { Game } from '../../Game';
import { PopUpNotification } from '../../ui/popUps/PopUpNotification';

/** The start goes on when the player has read it. */
export function tell(game: Game, text: string): Promise<void> {
  return new Promise((resolve) => {
    const popUp = new PopUpNotification();
    popUp.closePopup.addOnce(() => resolve());
    popUp.show(text, game);
  });
}
