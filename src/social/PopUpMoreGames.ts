/*
 * Fills the generic pop-up with a banner and a single button that leads to the other game. Panel,
 * decoration and cancel button are asked for through the options of the base class.
 */
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { openThornvale } from '../moreGames';
import { GenericButton } from '../ui/generic/GenericButton';
import { PopUpGeneric } from '../ui/generic/PopUpGeneric';

/** Shows another game of the makers, and the way to it. */
export class PopUpMoreGames extends PopUpGeneric {
  constructor(game: Game) {
    const decor = { hasCancelButton: true, hasFlowers: true, hasVines: true };
    super(game, { panel_width: 624, panel_height: 370, character_key: 'character1_2', ...decor });
    // Banner and button are placed relative to the panel, their parent.
    new Picture('thornvale_banner', { y: -30, anchor: 0.5, parent: this.panel });
    const place = { y: 137, width: 200, height: 45, parent: this.panel };
    new GenericButton(game, { ...place, text: 'Play  Now', onPress: () => void openThornvale(game) });
  }
}
