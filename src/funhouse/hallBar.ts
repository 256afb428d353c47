import { addStars } from '../ui/topBar/addStars';
import { GoodsBar } from '../ui/topBar/GoodsBar';
import { addHelpButtons } from '../ui/topBar/helpButtons';
import { settingsButton } from '../ui/topBar/settingsButton';

class HallBar extends GoodsBar {
  override preload(): void {
    super.preload();
    const { game, group: parent } = this;
    addHelpButtons(game, 'funHouse', { parent, help: 150, feedback: 208 });
    addStars(game, { x: 56, y: 30 }, parent);
  }
}

/** What the player owns; her prizes fly into it. */
export const hallBar = (): GoodsBar => new HallBar({ buttons: (game) => [settingsButton(game)] });
