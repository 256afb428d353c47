import type { Container } from 'pixi.js';

/** Destroys display objects and all below them, the last one first. A list given is left empty. */
export function decimate(target: Container | Container[] | null | undefined): void {
  if (Array.isArray(target)) for (let node = target.pop(); node; node = target.pop()) decimate(node);
  else if (target && !target.destroyed) target.destroy({ children: true });
}
