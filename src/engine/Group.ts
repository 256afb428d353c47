import { Container, type ContainerChild } from 'pixi.js';

export interface Placement {
  x?: number;
  y?: number;
  scale?: number | { x: number; y: number };
  rotation?: number;
  alpha?: number;
  visible?: boolean;
  label?: string;
  parent?: Container;
}

/** Puts a display object where its maker wants it, and into its parent. */
export function place(node: Container, { parent, scale = 1, ...values }: Placement): void {
  Object.assign(node, values);
  if (typeof scale === 'number') node.scale.set(scale);
  else node.scale.copyFrom(scale);
  parent?.addChild(node);
}

/** A display object without a picture of its own. It takes its children with it when it goes. */
export class Group extends Container<ContainerChild> {
  constructor(placement: Placement = {}) {
    super();
    place(this, placement);
  }

  override destroy(): void {
    if (!this.destroyed) super.destroy({ children: true });
  }
}
