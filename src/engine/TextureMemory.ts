import type { Texture, TextureSource, WebGLRenderer } from 'pixi.js';

/** Bytes that textures may take. */
const usualBudget = 256 * 2 ** 20;
/** Milliseconds between two looks at it. */
const rhythm = 1000;

/** Keeps the graphics card from filling up. A loaded picture that is not drawn can leave it at any time, and returns when it is drawn again. */
export class TextureMemory {
  private lastLook = 0;

  constructor(
    private readonly renderer: WebGLRenderer,
    private readonly budget = usualBudget,
  ) {}

  /** What textures take now, in bytes. */
  get held(): number {
    // A texture that was destroyed leaves an empty place in the list.
    const textures: readonly (TextureSource | null)[] = this.renderer.texture.managedTextures;
    return textures.reduce((sum, texture) => sum + (texture ? texture.pixelWidth * texture.pixelHeight * 4 : 0), 0);
  }

  /** Takes in a picture before it is drawn: a large one would hold up its first frame. */
  prepare({ source }: Texture): void {
    this.renderer.texture.initSource(source);
  }

  /** To be called after a frame. */
  tidy(now: number): void {
    if (now - this.lastLook < rhythm) return;
    this.lastLook = now;
    if (this.held <= this.budget) return;
    const { gc } = this.renderer;
    const patience = gc.maxUnusedTime;
    gc.maxUnusedTime = rhythm;
    gc.run();
    gc.maxUnusedTime = patience;
  }
}
