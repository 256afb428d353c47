import { type Container, Texture } from 'pixi.js';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';

/** Black velvet, of which only the folds catch some light. */
const velvet = 0x585a90;

/**
 * The two halves of a closed curtain, left and right. It hangs between all screens and beside the films of clues;
 * the memory room has it in its own red. Before its picture has come, two black sheets stand for it.
 */
export function addCurtain({ cache, game_width }: Game, parent: Container, isRed = false): readonly [left: Picture, right: Picture] {
  const [cloth, tint] = cache.has('left_curtain') ? ['left_curtain', isRed ? 0xffffff : velvet] : [Texture.WHITE, 0x000000];
  const half = () => new Picture(cloth, { x: game_width / 2, anchor: { x: 1, y: 0 }, width: 700, height: 640, tint, parent });
  const [left, right] = [half(), half()];
  right.scale.x *= -1;
  return [left, right];
}
