/*
 * Clips a square picture to a circle and hangs it in a given frame picture.
 */
import { Graphics } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';

/** Puts a photo into the round frame "gui_top_mapmobilna_btn_profilefb". */
export function addPhoto(photo: string, frame: Picture): Group {
  const face = new Group({ y: -11, parent: frame });
  new Picture(photo, { anchor: 0.5, width: 88, height: 88, parent: face });
  // Radius 43 stays one pixel inside the 88-pixel picture, whose half is 44.
  face.mask = face.addChild(new Graphics().circle(0, 0, 43).fill(0xffffff));
  return face;
}
