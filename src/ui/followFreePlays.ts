import type { Picture } from '../engine/Picture';
import type { Game } from '../Game';

/** The picture of a button that starts a scene names the price of a play, which changes when free plays come in. */
export function followFreePlays({ purse }: Game, button: Picture, picture: () => string): void {
  purse.changed.addUntilGone(({ freePlays = 0 }) => {
    if (freePlays > 0) button.show(picture());
  }, button);
}
