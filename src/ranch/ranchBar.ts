/*
 * Builds the ranch's top bar and its two ways out of the current view: back to the valley map, and
 * to the ranch again with the wish to open the horse shop.
 */
import { scaled } from '../engine/positions';
import type { Game } from '../Game';
import { go } from '../loading/go';
import type { BarButtonOptions } from '../ui/topBar/BarButton';
import { GoodsBar } from '../ui/topBar/GoodsBar';
import { settingsButton } from '../ui/topBar/settingsButton';
import { stepDone } from '../ui/walkthrough/steps';

/**
 * The pictures also serve as keys: the story looks up the shop button on the bar by `doors.shop`
 * to point at it.
 */
export const doors = { valley: 'btn_back_to_valley', shop: 'btn_buy_horse' } as const;

const buttons = (game: Game): BarButtonOptions[] => [
  settingsButton(game),
  { picture: doors.valley, ...scaled(game, 61, 519), onPress: () => leaveRanch(game) },
  { picture: doors.shop, ...scaled(game, 963, 519), onPress: () => go(game, 'ranch', { open: 'horseShop' }) },
];

export function leaveRanch(game: Game): void {
  stepDone(game, 'ranch_back_to_map');
  go(game, 'map_build');
}

/** What the player owns, the horse shop and the way back to the valley. */
export const ranchBar = (): GoodsBar => new GoodsBar({ buttons, help: { page: 'ranch' }, stars: { x: 56, y: 30 } });
