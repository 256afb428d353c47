import type { Container, PointData } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';

interface Example {
  picture: string;
  from: Container;
  to: PointData;
  parent: Group;
  /** The player has understood. */
  isOver: () => boolean;
}

/** A hand brings something from the shelf to the horse, again and again, until the player does it herself. */
export function showHow({ clock }: Game, { from, isOver, parent, picture, to }: Example): Group {
  const hand = new Group({ alpha: 0, parent });
  new Picture(picture, { anchor: 0.5, parent: hand });
  new Picture('walkthrough_hand', { x: 12, y: 12, scale: 1.2, parent: hand });
  const move = () => {
    if (isOver()) {
      hand.destroy();
      return;
    }
    hand.position.set(from.x, parent.toLocal({ x: 0, y: from.y }).y - 69);
    clock.tween<Group>(hand, { alpha: 1 }, 300);
    clock.tween<Group>(hand, { x: to.x, y: to.y }, 900, { delay: 600, ease: 'Sinusoidal.Out' });
    clock.tween<Group>(hand, { alpha: 0 }, 300, { delay: 1600, onEnd: move });
  };
  clock.after(1200, () => !hand.destroyed && move());
  return hand;
}
