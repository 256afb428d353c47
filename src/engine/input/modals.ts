import type { Container } from 'pixi.js';
import { isShown } from '../isShown';
import { isAbove } from './drawingOrder';

const modals = new Set<Container>();

/** A modal object keeps all presses from what is drawn below it, until it is gone or no longer modal. */
export function makeModal(node: Container, isModal: boolean): void {
  if (!isModal) modals.delete(node);
  else if (!modals.has(node)) {
    modals.add(node);
    node.once('destroyed', () => modals.delete(node));
  }
}

/** The topmost of those that are on the screen. */
export function topModal(): Container | undefined {
  let top: Container | undefined;
  for (const modal of modals) if (isShown(modal) && !(top && isAbove(top, modal))) top = modal;
  return top;
}
