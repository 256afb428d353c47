import type { PointData } from 'pixi.js';
import { Group } from '../engine/Group';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';

interface Way {
  from: PointData;
  to: PointData;
  parent: Group;
  /** The player has understood; else whoever shows the hand destroys it. */
  isOver?: () => boolean;
}

/** A hand carries a picture to its place, again and again, until the player does it herself. */
export function showHand({ clock }: Game, picture: string, { from, to, parent, isOver }: Way): Group {
  const demo = new Group({ alpha: 0, parent });
  new Picture(picture, { anchor: 0.5, parent: demo });
  const hand = new Picture('walkthrough_hand', { parent: demo });
  const carry = () => {
    if (isOver?.()) {
      demo.destroy();
      return;
    }
    demo.position.copyFrom(from);
    demo.alpha = 1;
    hand.scale.set(1.2);
    clock.tween(hand, { scale: { x: 1, y: 1 } }, 300);
    clock.tween<Group>(demo, { x: to.x, y: to.y }, 800, { delay: 700, ease: 'Sinusoidal.Out' });
    clock.tween<Group>(demo, { alpha: 0 }, 300, { delay: 1500, onEnd: carry });
  };
  clock.after(400, () => !demo.destroyed && carry());
  return demo;
}
