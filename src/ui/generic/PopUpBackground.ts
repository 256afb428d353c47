/*
 * Bakes a dark veil, and with `hasGlow` three layers of rays over it, into one picture the size of
 * the screen. Being one picture, it can be faded as a whole.
 */
import { Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addVeil } from '../addVeil';
import { BakedPicture } from './BakedPicture';

interface BackgroundOptions {
  color?: number;
  secondary_color?: number;
  /** Rays from the middle of a darker screen. */
  hasGlow?: boolean;
}

/** What a generic pop-up lays over the screen. */
export class PopUpBackground extends BakedPicture {
  constructor(game: Game, { color, secondary_color = color, hasGlow }: BackgroundOptions) {
    const { game_width, game_height } = game;
    const parts = new Group();
    addVeil(game, parts, hasGlow ? 0.85 : 0.35);
    if (hasGlow) {
      const middle = { x: game_width / 2, y: game_height / 2, anchor: 0.5, parent: parts };
      new Picture('generic_rays_inner_oreo', { ...middle, scale: 1.3, alpha: 0.7, tint: secondary_color });
      new Picture('generic_rays_outer_oreo', { ...middle, scale: 1.75, alpha: 0.8, tint: color });
      new Picture('generic_rays', { ...middle, scale: 1.3 });
    }
    // The fixed frame cuts off rays that reach past the screen. Starting at 0, 0, it also keeps
    // the picture's origin in the upper left corner.
    super(game, parts, {}, new Rectangle(0, 0, game_width, game_height));
  }
}
