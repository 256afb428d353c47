import { Picture } from '../engine/Picture';
import type { Game } from '../Game';

const keys = Array.from({ length: 10 }, (_, at) => `tip${at + 1}`);

/** A hint for the play, another one each time. */
export class LoadingTip extends Picture {
  constructor({ cache, game_width, game_height }: Game) {
    const tips = keys.filter((key) => cache.has(key));
    super(tips[Math.floor(Math.random() * tips.length)] ?? keys[0]!, { x: game_width / 2, y: game_height - 128, anchor: 0.5 });
  }
}
