/*
 * On Halloween, about every second tick of the clock puts a ghost somewhere in the view, which two
 * tweens in turn show and remove.
 */
import type { Group } from '../../engine/Group';
import type { View } from '../../engine/input/PanZoom';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';

/** On Halloween ghosts rise from the ground and fade away. */
export function addGhosts({ clock, holidaySufix }: Game, parent: Group, { width, height }: View): void {
  if (holidaySufix !== '_halloween') return;
  clock.every(480, () => {
    if (Math.random() < 0.5) return;
    const ghost = new Picture('ghost_green', { x: Math.random() * width, y: Math.random() * height, alpha: 0, parent });
    // Here ghost.y is read when the first tween has ended, so these 30 pixels add to the 30
    // already climbed.
    const vanish = () => clock.tween(ghost, { alpha: 0, y: ghost.y - 30 }, 2000, { onEnd: () => ghost.destroy() });
    clock.tween(ghost, { alpha: 1, y: ghost.y - 30 }, 2000, { onEnd: vanish });
  });
}
