import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { scaled } from '../engine/positions';
import type { Game } from '../Game';
import { go } from '../loading/go';
import { Color } from '../ui/enums';
import type { BarButtonOptions } from '../ui/topBar/BarButton';
import { GoodsBar } from '../ui/topBar/GoodsBar';
import { addHelpButtons } from '../ui/topBar/helpButtons';
import { stepDone } from '../ui/walkthrough/steps';

export const doors = { valley: 'btn_back_to_valley', shop: 'btn_buy_horse' } as const;

const buttons = (game: Game): BarButtonOptions[] => [
  {
    ...{ picture: 'gui_top_mapmobilna_btn_settings', x: 990 * game.resolution_coef_x, y: 95 },
    onPress: () => game.screen?.getComponent('settings_panel')?.startComponent(),
  },
  { ...{ picture: doors.valley, ...scaled(game, 61, 519) }, onPress: () => leaveRanch(game) },
  { ...{ picture: doors.shop, ...scaled(game, 963, 519) }, onPress: () => go(game, 'ranch', { open: 'horseShop' }) },
];

export function leaveRanch(game: Game): void {
  stepDone(game, 'ranch_back_to_map');
  go(game, 'map_build');
}

/** What the player owns, the horse shop and the way back to the valley. */
class RanchBar extends GoodsBar {
  override preload(): void {
    super.preload();
    const { game, group: parent } = this;
    addHelpButtons(game, 'ranch', { parent });
    const stars = new Picture('gui_top_stars_panel', { x: 56, y: 30, anchor: 0.5, parent });
    new Label(game.config.stars, { x: 14, y: 1, size: 20, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: stars }).fitInto(44);
  }
}

export const ranchBar = (): GoodsBar => new RanchBar({ buttons });
