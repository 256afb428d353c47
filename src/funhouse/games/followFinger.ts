import type { Container, PointData, Rectangle } from 'pixi.js';
import type { Pointer } from '../../engine/input/Pointer';
import { pressable } from '../../engine/input/Pressable';
import type { Game } from '../../Game';

interface Stroke {
  /** Every point on the finger's way, in the board's coordinates; the first is where it was put down. */
  onTouch: (at: PointData, isFirst: boolean) => void;
  onEnd: () => void;
}

/** How far a finger may jump between two points that a board hears of. */
const step = 10;

/** Lets the player draw on a board with one finger. A quick one jumps from one report to the next: what lies between counts, too. */
export function followFinger(game: Game, board: Container, area: Rectangle, { onTouch, onEnd }: Stroke): void {
  let finger: { pointer: Pointer; at: PointData } | undefined;
  const press = pressable(board, { area });
  press.onDown.add((pointer) => {
    if (finger) return;
    finger = { pointer, at: pointer.in(board) };
    onTouch(finger.at, true);
  });
  const move = (pointer: Pointer) => {
    if (finger?.pointer !== pointer) return;
    const from = finger.at;
    const to = pointer.in(board);
    const steps = Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / step);
    for (let at = 1; at <= steps; at += 1) {
      onTouch({ x: from.x + ((to.x - from.x) * at) / steps, y: from.y + ((to.y - from.y) * at) / steps }, false);
    }
    finger.at = to;
  };
  press.onUp.add((pointer) => {
    if (finger?.pointer !== pointer) return;
    move(pointer); // it may be lifted further on than it was last heard of
    finger = undefined;
    onEnd();
  });
  game.input.onMove.addUntilGone(move, board);
}
