import { type Renderer, type TextureSource, WebGLRenderer } from 'pixi.js';
import { cache } from './files/AssetCache';
import { FileImage } from './files/FileImage';

/** Bytes that textures may take. */
const usualBudget = 256 * 2 ** 20;
/** Milliseconds between two looks at it. */
const rhythm = 1000;
/** Browsers take strips of about so many bytes in passing; for a large picture in one piece they hold the game up. */
const stripSize = 2 ** 19;

/** Keeps the graphics card from filling up. A loaded picture that is not drawn can leave it at any time, and returns when it is drawn again. */
export class TextureMemory {
  private lastLook = 0;
  /** Absent where the browser has no WebGL: it then draws from its own memory. */
  private readonly renderer?: WebGLRenderer;

  constructor(
    renderer: Renderer,
    private readonly budget = usualBudget,
  ) {
    if (renderer instanceof WebGLRenderer) this.renderer = renderer;
  }

  /** What textures take now, in bytes. */
  get held(): number {
    return this.taken.reduce((sum, texture) => sum + (texture ? texture.pixelWidth * texture.pixelHeight * 4 : 0), 0);
  }

  /** Takes in pictures before they are drawn. Their first frame would have to wait until they are unpacked; here that is done beside the game. */
  async prepare(keys: readonly string[]): Promise<void> {
    for (const key of keys.filter((key) => cache.has(key))) {
      const { source } = cache.picture(key);
      if (this.renderer && source instanceof FileImage && !this.holds(source)) await this.takeIn(source, this.renderer);
    }
  }

  /** Makes room at once of pictures that nothing draws now; they return when they are drawn again. */
  release(keys: readonly string[]): void {
    for (const key of keys) if (cache.has(key)) cache.picture(key).source.unload();
  }

  /** To be called after a frame. */
  tidy(now: number): void {
    if (!this.renderer || now - this.lastLook < rhythm) return;
    this.lastLook = now;
    forgetTexts(this.renderer);
    if (this.held <= this.budget) return;
    const { gc } = this.renderer;
    const patience = gc.maxUnusedTime;
    gc.maxUnusedTime = rhythm;
    gc.run();
    gc.maxUnusedTime = patience;
  }

  private async takeIn(source: FileImage, renderer: WebGLRenderer): Promise<void> {
    const pixels = await createImageBitmap(source.file, { premultiplyAlpha: 'premultiply' }).catch(() => undefined);
    if (!pixels) return; // it is unpacked when it is drawn
    if (!source.destroyed && !this.holds(source)) upload(source, pixels, renderer);
    pixels.close();
  }

  private holds(source: TextureSource): boolean {
    return this.taken.includes(source);
  }

  /** A texture that was destroyed leaves an empty place in the list. */
  private get taken(): readonly (TextureSource | null)[] {
    return this.renderer?.texture.managedTextures ?? [];
  }
}

function upload(source: FileImage, pixels: ImageBitmap, { context, gl, texture }: WebGLRenderer): void {
  const { resource, uploadMethodId } = source;
  if (context.webGLVersion === 1) {
    // It takes no strips.
    source.resource = pixels;
    texture.initSource(source);
    source.resource = resource;
    return;
  }
  source.uploadMethodId = 'none'; // it only gets its room
  texture.initSource(source);
  source.uploadMethodId = uploadMethodId;
  const { width, height } = pixels;
  // Firefox copies all of it for each strip.
  const rows = navigator.userAgent.includes('Firefox') ? height : Math.ceil(stripSize / (4 * width));
  for (let y = 0; y < height; y += rows) {
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, y);
    gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, y, width, Math.min(rows, height - y), gl.RGBA, gl.UNSIGNED_BYTE, pixels);
  }
  gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
}

/** PixiJS lets go of the picture of a text that has changed or gone, but keeps a note of it for ever. */
function forgetTexts({ canvasText }: WebGLRenderer): void {
  const notes = canvasText['_activeTextures'];
  for (const text of Object.keys(notes)) if (!notes[text]) delete notes[text];
}
