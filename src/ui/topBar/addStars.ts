/*
 * Draws a plate with the star count on it.
 */
import type { Container, PointData } from 'pixi.js';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { Color } from '../enums';

/** The plate with the player's stars. */
export function addStars({ config }: Game, { x, y }: PointData, parent: Container): void {
  const plate = new Picture('gui_top_stars_panel', { x, y, anchor: 0.5, parent });
  // As a child of the plate, the label counts its 16 and 1 from the plate's middle, where the
  // anchor lies.
  new Label(config.stars, { x: 16, y: 1, size: 20, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: plate }).fitInto(38);
}
