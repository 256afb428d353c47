import { design } from '../engine/positions';
import type { Game } from '../Game';

/** Films are not drawn wider than this: on longer screens they glow at their sides. */
const widest = 1160;

/** Where a film stands that fills the screen. */
export function filmFrame({ game_width, game_height }: Game): { x: number; y: number; width: number; height: number } {
  const width = Math.min(game_width, widest);
  return { x: game_width / 2, y: game_height / 2, width, height: (width * design.height) / design.width };
}
