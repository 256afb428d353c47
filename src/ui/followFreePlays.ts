import type { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { Goods } from '../record/goods';

/** The picture of a button that starts a scene names the price of a play, which changes when free plays come in. */
export function followFreePlays({ purse }: Game, button: Picture, picture: () => string): void {
  const follow = ({ freePlays = 0 }: Goods) => {
    if (freePlays > 0) button.show(picture());
  };
  purse.changed.add(follow);
  button.once('destroyed', () => purse.changed.remove(follow));
}
