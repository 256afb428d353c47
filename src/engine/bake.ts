import { type Container, Matrix, type Rectangle, type Renderer, RenderTexture, type Texture } from 'pixi.js';

/** Draws parts into one texture, and anew whenever the graphics card has lost what was on it. The parts go with the texture. */
export function bake(renderer: Renderer, parts: Container, { x, y, width, height }: Rectangle): Texture {
  const { canvas, resolution } = renderer;
  const texture = RenderTexture.create({ width, height, resolution, antialias: true });
  const draw = () =>
    renderer.render({ container: parts, target: texture, transform: new Matrix(1, 0, 0, 1, -x, -y), clearColor: 'transparent' });
  draw();
  canvas.addEventListener('webglcontextrestored', draw);
  texture.once('destroy', () => {
    canvas.removeEventListener('webglcontextrestored', draw);
    parts.destroy({ children: true });
  });
  return texture;
}
