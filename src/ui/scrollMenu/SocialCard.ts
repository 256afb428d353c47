/*
 * Shows a button that, once tapped, gives way to a note, tells the listeners of `acceptSignal` and
 * starts the card's fading, after which the menu closes the gap.
 */
import { Label } from '../../engine/Label';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { Color } from '../enums';
import { Card } from './Card';

/** Something from a friend that the player can accept; the card then goes. */
export class SocialCard extends Card {
  readonly acceptSignal = new Signal();

  constructor(game: Game) {
    super(game, 'social_record');
    const place = { x: 250, anchor: 0.5, parent: this };
    const accept = () => {
      // Goes first, so that the card can't be accepted twice.
      button.destroy();
      new Label('Accepted', { ...place, size: 28, fill: Color.ORVIA_BROWN });
      this.acceptSignal.dispatch();
      this.removeCard();
    };
    const button = addButton(game, 'btn_accept', { ...place, onTap: accept });
  }
}
