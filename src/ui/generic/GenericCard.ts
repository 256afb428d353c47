/*
 * Presets a panel with a shadow, large flowers at the top and none at the bottom.
 */
import type { PictureOptions } from '../../engine/Picture';
import type { Game } from '../../Game';
import { PanelImage } from './PanelImage';

interface CardOptions extends PictureOptions {
  panel_width?: number;
  panel_height?: number;
}

/** A panel as tall as a playing card, darker below its line. */
export class GenericCard extends PanelImage {
  /**
   * `strokePosition` sets both the line and where the darker part begins; at 0 the line is left
   * out but the lower half is still darkened.
   */
  constructor(game: Game, strokePosition: number, { panel_width = 348, panel_height = 512, ...placement }: CardOptions = {}) {
    const flowers = { hasFlowers: true, topFlowersScale: 1.5, hasBottomFlowers: false };
    super(game, { panel_width, panel_height, strokePosition, hasShadow: true, hasLowerPart: true, ...flowers }, placement);
  }
}
