/*
 * Keeps at most one arrow on the HUD: pointing anew destroys the previous one first, and hiding
 * also clears the field, so hiding twice does no harm.
 */
import type { PointData } from 'pixi.js';
import type { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { type ArrowSide, addArrow } from '../../ui/addArrow';

/** Points at something until the player does anything at all. */
export class HintArrow {
  private arrow?: Picture;

  constructor(private readonly game: Game) {}

  pointAt(place: PointData, side: ArrowSide): void {
    this.hide();
    this.arrow = addArrow(place, side, this.game.hud);
  }

  hide(): void {
    this.arrow?.destroy();
    this.arrow = undefined;
  }
}
