import type { Placement } from '../../engine/Group';
import type { Game } from '../../Game';
import { FilmFrame, frameSize } from './FilmFrame';

/** Bare film with a few words on it. It leads somewhere else. */
export class WayFrame extends FilmFrame {
  constructor(
    game: Game,
    text: string,
    readonly tap: () => void,
    placement: Placement,
    arrow?: 'back' | 'on',
  ) {
    super(game, placement);
    this.cover('brown_overlay');
    this.write(text, { size: 46 });
    if (!arrow) return;
    // It points away, but stands where it is seen from the frame beside it.
    const edge = frameSize.width / 2 - 50;
    this.write(arrow === 'back' ? '<' : '>', { size: 60, x: arrow === 'back' ? edge : -edge });
  }
}
