import type { Game } from '../Game';
import { addStars } from '../ui/topBar/addStars';
import type { BarButtonOptions } from '../ui/topBar/BarButton';
import { GoodsBar } from '../ui/topBar/GoodsBar';
import { addHelpButtons } from '../ui/topBar/helpButtons';

const buttons = (game: Game): BarButtonOptions[] => [
  {
    ...{ picture: 'gui_top_mapmobilna_btn_settings', x: 990 * game.resolution_coef_x, y: 95 },
    onPress: () => game.screen?.getComponent('settings_panel')?.startComponent(),
  },
];

class HallBar extends GoodsBar {
  override preload(): void {
    super.preload();
    const { game, group: parent } = this;
    addHelpButtons(game, 'funHouse', { parent, help: 150, feedback: 208 });
    addStars(game, { x: 56, y: 30 }, parent);
  }
}

/** What the player owns; her prizes fly into it. */
export const hallBar = (): GoodsBar => new HallBar({ buttons });
