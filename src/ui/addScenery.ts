import type { Container } from 'pixi.js';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';

/** A picture behind everything, stretched where the screen is wider. */
export function addScenery({ game_width, game_height }: Game, picture: string, parent: Container): Picture {
  const scenery = new Picture(picture, { x: game_width / 2, y: game_height / 2, anchor: 0.5, parent });
  scenery.width = Math.max(scenery.width, game_width);
  return scenery;
}
