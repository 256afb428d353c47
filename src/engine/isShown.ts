import type { Container } from 'pixi.js';

/** Whether a display object and all above it are visible and on the stage. */
export function isShown(node: Container): boolean {
  let top: Container = node;
  while (top.visible && top.parent) top = top.parent;
  return top.visible && top.label === stageLabel;
}

export const stageLabel = 'stage';
