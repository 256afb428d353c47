import type { PointData } from 'pixi.js';
import type { Picture } from '../engine/Picture';
import { scaled } from '../engine/positions';
import type { Game } from '../Game';

/** Sends a picture off in a bow, by the upper left and the right of the screen, to another place, where it disappears. */
export function flyTo(game: Game, picture: Picture, { x, y }: PointData, milliseconds = 1000, onEnd?: () => void): void {
  const corners = [{ x: picture.x, y: picture.y }, { x: 0, y: 0 }, scaled(game, 800, 288), { x, y }];
  const way = { share: 0 };
  game.clock.tween(way, { share: 1 }, milliseconds, {
    ease: 'Exponential.InOut',
    onUpdate: () => {
      const [there, left] = [way.share, 1 - way.share];
      const weights = [left ** 3, 3 * left ** 2 * there, 3 * left * there ** 2, there ** 3];
      const along = (axis: 'x' | 'y') => corners.reduce((sum, corner, at) => sum + weights[at]! * corner[axis], 0);
      picture.position.set(along('x'), along('y'));
    },
    onEnd: () => {
      picture.destroy();
      onEnd?.();
    },
  });
}
