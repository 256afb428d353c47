import { type Container, Texture } from 'pixi.js';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';

/** The colour of all veils. */
export const night = 0x291b3b;

/** Darkens the whole screen. */
export function addVeil({ game_width: width, game_height: height }: Game, parent: Container, alpha: number): Picture {
  return new Picture(Texture.WHITE, { width, height, tint: 0x000000, alpha, parent });
}
