import type { Game } from '../../Game';
import { makeButton } from '../addButton';
import { PanelImage } from '../generic/PanelImage';

export interface ShowMoreLook {
  text: string;
  width: number;
  height: number;
}

/** Stands at the end of a long list for all that comes when it is tapped. */
export class ShowMoreCard extends PanelImage {
  constructor(game: Game, { text, width, height }: ShowMoreLook, onTap: () => void) {
    super(game, { panel_width: width, panel_height: height, message_text: text, hasFlowers: height > width, hasBottomFlowers: false });
    makeButton(game, this, { onTap });
  }
}
