import type { Container, PointData } from 'pixi.js';
import type { Pointer } from '../../engine/input/Pointer';
import type { Game } from '../../Game';

interface Carried {
  /** Keeps it where it may be. */
  within?: (place: PointData) => PointData;
  onMove?: () => void;
  onDrop: () => void;
}

/** Puts something into the player's hand: it stays above her finger until she lets go. */
export function carry({ input }: Game, thing: Container, pointer: Pointer, { within = (place) => place, onMove, onDrop }: Carried): void {
  const follow = (finger: Pointer) => {
    if (thing.destroyed || !thing.parent) return;
    const { x, y } = finger.in(thing.parent);
    thing.position.copyFrom(within({ x, y: y - finger.breadth / 2 }));
    onMove?.();
  };
  input.onMove.add(follow);
  input.onUp.addOnce(() => {
    input.onMove.remove(follow);
    if (!thing.destroyed) onDrop();
  });
  follow(pointer);
}
