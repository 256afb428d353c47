/*
 * Makes the work for one bitmap font: picture and XML table are drawn up at once, since the
 * fingerprint is taken from both, and only packing the picture as WebP waits for make.
 */
import { basename } from 'node:path';
import { type BitmapFontName, bitmapFont } from '../../art/bitmapFonts';
import type { BitmapFontEntry } from '../../src/engine/AssetEntry';
import { fingerprint } from './fingerprint';
import { pixelsOf, webp } from './pictures';
import type { Work } from './Task';

export function fontWork({ key, path, tablePath }: BitmapFontEntry): Work {
  const { picture, xml } = bitmapFont(key as BitmapFontName, basename(path));
  return {
    fingerprint: fingerprint(picture.body, xml),
    make: async () =>
      new Map<string, string | Uint8Array>([
        [path, await webp(pixelsOf(picture))],
        [tablePath, xml],
      ]),
  };
}
