import sharp, { type Sharp, type WebpOptions } from 'sharp';
import { raster } from '../../art/kit/render';
import type { Picture } from '../../art/kit/svg';

/** For drawings with letters and clear edges. */
const clear: WebpOptions = { quality: 88, alphaQuality: 95, smartSubsample: true };
/** For paintings that fill the screen. */
const soft: WebpOptions = { quality: 78, smartSubsample: true };

/** Every picture is WebP, whatever its name ends in: browsers go by the content. */
export const webp = (pixels: Sharp, kind: 'clear' | 'soft' = 'clear'): Promise<Buffer> =>
  pixels.webp(kind === 'clear' ? clear : soft).toBuffer();

/** The pixels of a drawing. Drawn larger and shrunk, wavering edges come out smooth. */
export function pixelsOf(picture: Picture, density = 1, oversampling = 1): Sharp {
  const drawn = sharp(raster(picture, density * oversampling).asPng());
  if (oversampling === 1) return drawn;
  return drawn.resize(Math.round(picture.width * density), Math.round(picture.height * density), { kernel: 'lanczos3' });
}
