import type { Game } from '../../Game';
import type { BarButtonOptions } from './BarButton';

/** The way to the settings has the same place in every area. */
export const settingsButton = (game: Game): BarButtonOptions => ({
  picture: 'gui_top_mapmobilna_btn_settings',
  x: 990 * game.resolution_coef_x,
  y: 95,
  onPress: () => game.screen?.getComponent('settings_panel')?.startComponent(),
});
