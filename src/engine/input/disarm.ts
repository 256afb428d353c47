import type { Container } from 'pixi.js';
import { isWithin } from './drawingOrder';
import { Pressable } from './Pressable';

/** For what is over but still to be seen: neither it nor anything in it can be pressed any more. */
export function disarm(holder: Container): void {
  for (const press of Pressable.all) if (isWithin(press.node, holder)) press.enabled = false;
}
