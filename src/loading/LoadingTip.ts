import { Picture } from '../engine/Picture';
import type { Game } from '../Game';

const tips = 10;

/** A hint for the play, another one each time. */
export class LoadingTip extends Picture {
  constructor({ game_width, game_height }: Game) {
    super(`tip${1 + Math.floor(Math.random() * tips)}`, { x: game_width / 2, y: game_height - 128, anchor: 0.5 });
  }
}
