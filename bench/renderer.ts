/*
 * What the game draws with. Nothing is seen.
 */
import type { Container, Renderer } from 'pixi.js';
import { PageCanvas } from './elements';

/** Some things move only when they are drawn, and only then lie in their order. */
function runOnRender(node: Container, renderer: Renderer): void {
  if (node.sortableChildren) node.sortChildren();
  node.onRender?.(renderer);
  for (const child of node.children) runOnRender(child, renderer);
}

export function makeRenderer(): Renderer {
  const renderer = {
    canvas: new PageCanvas(),
    background: {},
    context: { isLost: false },
    resolution: 1,
    resize() {},
    resetState() {},
    render: ({ container }: { container: Container }) => runOnRender(container, renderer),
    extract: { canvas: () => new PageCanvas() },
  } as unknown as Renderer;
  return renderer;
}
