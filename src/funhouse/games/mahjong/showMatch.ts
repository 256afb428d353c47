/*
 * Both pictures are made anew from the lit faces, and the steps go on the game's clock at once, so
 * the caller doesn't wait for the scene. Each picture is destroyed when its flight ends.
 */
import type { Container } from 'pixi.js';
import { Picture } from '../../../engine/Picture';
import type { Game } from '../../../Game';
import { playOnce } from '../../../ui/playOnce';
import type { Pair } from './MahjongTable';
import { tilePicture } from './TileBoard';

const y = 347;
const tilt = Math.PI / 9;

/** The two tiles come together in the middle of the screen, burst into light and fly off to both sides. */
export function showMatch(game: Game, parent: Container, pair: Pair): void {
  const { clock, sounds, game_width, game_height } = game;
  const middle = game_width / 2;
  sounds.play('match_sound');
  for (const [at, tile] of pair.entries()) {
    const side = at === 0 ? 1 : -1;
    const start = { x: middle + 168 * side, y, rotation: tilt * side, alpha: 0, anchor: 0.5, parent };
    const picture = new Picture(tilePicture(game, tile, true), start);
    // The first tile crosses from the right to the upper left, by way of middle + 168, + 32 and -
    // 132; the second mirrors it downwards.
    const goal = { x: middle - 132 * side, y: side === 1 ? -100 : game_height + 100, rotation: tilt, alpha: 0 };
    const leave = () => clock.tween<Picture>(picture, goal, 300, { onEnd: () => picture.destroy() });
    clock.tween<Picture>(picture, { x: middle + 32 * side, rotation: 0, alpha: 1 }, 600, { ease: 'Bounce.Out', onEnd: leave });
  }
  clock.after(600, () => {
    // The parent may be gone before the tiles have met.
    if (!parent.destroyed) playOnce('matching_animation', parent, { x: middle, y }, 20);
  });
  clock.after(700, () => sounds.play('match_getaway_sound'));
}
