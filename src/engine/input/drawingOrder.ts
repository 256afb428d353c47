import type { Container } from 'pixi.js';

/** Whether a display object is another one or belongs to it. */
export function isWithin(node: Container, holder: Container): boolean {
  for (let step: Container | null = node; step; step = step.parent) if (step === holder) return true;
  return false;
}

/** Whether one display object is drawn after another, or belongs to it. */
export function isAbove(node: Container, other: Container): boolean {
  const path = pathTo(node);
  const otherPath = pathTo(other);
  const fork = path.findIndex((step, depth) => step !== otherPath[depth]);
  if (fork === -1) return false;
  const holder = path[fork - 1];
  const rival = otherPath[fork];
  if (!holder || !rival) return true;
  return holder.getChildIndex(path[fork]) > holder.getChildIndex(rival);
}

function pathTo(node: Container): Container[] {
  const path = [];
  for (let step: Container | null = node; step; step = step.parent) path.unshift(step);
  return path;
}
