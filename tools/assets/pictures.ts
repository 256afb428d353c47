import sharp, { type Sharp, type WebpOptions } from 'sharp';
import type { Drawn } from '../../art/kit/frames';
import { raster } from '../../art/kit/render';
import type { Picture } from '../../art/kit/svg';

const qualities = {
  /** Letters and clear edges. */
  drawing: { quality: 84, alphaQuality: 92 },
  /** Many pictures of one thing that moves. */
  animation: { quality: 75, alphaQuality: 80 },
  /** Fills the screen. */
  painting: { quality: 78 },
} satisfies Record<string, WebpOptions>;

/** Every picture is WebP, whatever its name ends in: browsers go by the content. */
export const webp = (pixels: Sharp, kind: keyof typeof qualities = 'drawing'): Promise<Buffer> => pixels.webp(qualities[kind]).toBuffer();

/** Drawn larger and shrunk, wavering edges come out smooth. */
export function shrunk({ width, height, pixels }: Drawn, picture: Picture, density: number, oversampling = 1): Sharp {
  const drawn = sharp(pixels, { raw: { width, height, channels: 4, premultiplied: true } });
  if (oversampling === 1) return drawn;
  return drawn.resize(Math.round(picture.width * density), Math.round(picture.height * density), { kernel: 'lanczos3' });
}

/** The pixels of a drawing. */
export const pixelsOf = (picture: Picture, density = 1, oversampling = 1): Sharp =>
  shrunk(raster(picture, density * oversampling), picture, density, oversampling);
