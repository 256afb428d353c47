import type { Sharp } from 'sharp';
import { type Artwork, artworks } from '../../art/artworks';
import { drawFrames } from '../../art/kit/frames';
import type { AtlasEntry, ImageEntry, SpritesheetEntry } from '../../src/engine/AssetEntry';
import { densityNote } from '../../src/engine/files/density';
import { borrowedFrom } from './eveningScenes';
import { ofDrawing, ofFiles } from './fingerprint';
import { pixelsOf, shrunk, webp } from './pictures';
import { placeholder, placeholderSheet } from './placeholders';
import { type Pixels, plain, risen, sheetOf } from './sheets';
import type { Files, Work } from './Task';

/** What is drawn under the first of several keys that has a drawing. */
const drawingOf = (entries: readonly { key: string }[]): Artwork | undefined =>
  entries.map(({ key }) => (artworks[key] ?? artworks[borrowedFrom(key)])?.()).find((artwork) => artwork);

/** Phones show nearly two pixels for each unit of the screen. A painting that fills it (.jpg) may be softer than what is read and pressed. */
const usualDensity = (path: string) => (path.endsWith('.png') ? 1.5 : 1);

const fine = { drawing: { quality: 72, alphaQuality: 80 }, animation: { quality: 62, alphaQuality: 66 } };

/** Where pixels are smaller than those of the screen, nobody sees that they are packed closer. AVIF only saves bytes where it blurs the opacity, too, which leaves a haze around what is cut out. */
const packed = (pixels: Sharp, kind: keyof typeof fine, density = 1): Promise<Buffer> =>
  density > 1 ? pixels.webp(fine[kind]).toBuffer() : webp(pixels, kind);

/** A picture; several keys may show the same one. */
export function pictureWork(entries: readonly (ImageEntry | SpritesheetEntry)[]): Work {
  const [entry] = entries;
  const drawn = drawingOf(entries);
  const { pictures, oversampling } = drawn ?? (entry!.kind === 'image' ? placeholder(entry!) : placeholderSheet(entry!));
  const density = entry!.density ?? (entry!.kind === 'image' ? usualDensity(entry!.path) : 1);
  return {
    fingerprint: ofDrawing(JSON.stringify([pictures[0], density, oversampling])),
    isPlaceholder: !drawn,
    make: async () => {
      const file = await packed(pixelsOf(pictures[0]!, density, oversampling), 'drawing', density);
      return new Map([[entry!.path, Buffer.concat([file, densityNote(density)])]]);
    },
  };
}

async function framesOf({ pictures, oversampling = 1, density = 1, breath }: Artwork): Promise<Pixels[]> {
  const large = drawFrames(pictures, density * oversampling);
  const drawn = await Promise.all(large.map((frame, at) => plain(shrunk(frame, pictures[at]!, density, oversampling))));
  if (!breath) return drawn;
  const { chest, heights } = breath;
  return [...drawn, ...(await Promise.all(heights.map((up) => risen(drawn[0]!, Math.round(up * density), Math.round(chest * density)))))];
}

/** An animation. Several may share one sheet, each with a table of its own. */
export function animationWork(entries: readonly AtlasEntry[]): Work {
  const tables = [...new Set(entries.map(({ tablePath }) => tablePath))].map((tablePath) => {
    const sharing = entries.filter((entry) => entry.tablePath === tablePath);
    const drawn = drawingOf(sharing);
    return { tablePath, isPlaceholder: !drawn, ...(drawn ?? placeholder(sharing[0]!)) };
  });
  return {
    fingerprint: ofDrawing(JSON.stringify(tables)) + ofFiles('art/kit/frames.ts', 'art/kit/parts.ts'),
    isPlaceholder: tables.some(({ isPlaceholder }) => isPlaceholder),
    async make() {
      const frames = await Promise.all(tables.map(framesOf));
      let before = 0;
      const orders = tables.map(({ order = [0] }, at) => {
        const placed = order.map((step) => step + before);
        before += frames[at]!.length;
        return placed;
      });
      const sheet = sheetOf(frames.flat(), orders, tables[0]!.density);
      const files: Files = new Map([[entries[0]!.path, await packed(sheet.picture, 'animation', tables[0]!.density)]]);
      for (const [at, { tablePath }] of tables.entries()) files.set(tablePath, sheet.tables[at]!);
      return files;
    },
  };
}
