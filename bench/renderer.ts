/*
 * What the game draws with. Nothing is seen.
 */
import { type Container, type Rectangle, type Renderer, Texture, TextureSource } from 'pixi.js';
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
    resolution: 1,
    resize() {},
    resetState() {},
    render: ({ container }: { container: Container }) => runOnRender(container, renderer),
    generateTexture({ target, frame = target.getLocalBounds().rectangle }: { target: Container; frame?: Rectangle }) {
      return new Texture({ source: new TextureSource({ width: Math.max(1, frame.width), height: Math.max(1, frame.height) }) });
    },
    extract: { canvas: () => new PageCanvas() },
  } as unknown as Renderer;
  return renderer;
}
