import { type Container, Graphics } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';

interface PortraitPlace {
  x?: number;
  y: number;
  radius: number;
  parent: Container;
}

/** Puts a friend's face into the ring of a card; one of the game's own where the social network has sent none. */
export function addPortrait(picture = 'score_box_avatar0', { radius, ...place }: PortraitPlace): Group {
  const face = new Group(place);
  new Picture(picture, { anchor: 0.5, width: 2 * radius, height: 2 * radius, parent: face });
  face.mask = face.addChild(new Graphics().circle(0, 0, radius).fill(0xffffff));
  return face;
}
