import type { PointData } from 'pixi.js';
import type { Picture } from '../engine/Picture';
import type { Game } from '../Game';

/** Sends a picture off in a bow to another place, where it disappears. */
export function flyTo({ clock }: Game, picture: Picture, { x, y }: PointData, milliseconds = 1000, onEnd?: () => void): void {
  const from = { x: picture.x, y: picture.y };
  const bend = { x: (from.x + x) / 2 + (y - from.y) / 4, y: (from.y + y) / 2 - (x - from.x) / 4 };
  const way = { share: 0 };
  const along = (start: number, middle: number, end: number) =>
    (1 - way.share) ** 2 * start + 2 * way.share * (1 - way.share) * middle + way.share ** 2 * end;
  clock.tween(way, { share: 1 }, milliseconds, {
    ease: 'Quadratic.InOut',
    onUpdate: () => picture.position.set(along(from.x, bend.x, x), along(from.y, bend.y, y)),
    onEnd: () => {
      picture.destroy();
      onEnd?.();
    },
  });
}
