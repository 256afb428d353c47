import type { Container, PointData } from 'pixi.js';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';

/** Tells at the corner of a button how many new things wait behind it. */
export function addBadge(count: number, { x, y }: PointData, parent: Container): Picture {
  const badge = new Picture('gui_top_mapmobilna_counter_surprise_box', { x, y, anchor: 0.5, parent });
  new Label(Math.min(99, count), { y: 1, size: 22, fill: '#fffaf0', anchor: 0.5, parent: badge }).fitInto(26);
  return badge;
}
