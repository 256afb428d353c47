import { type Artwork, artworks } from '../../art/artworks';
import type { AtlasEntry, ImageEntry, SpritesheetEntry } from '../../src/engine/AssetEntry';
import { borrowedFrom } from './eveningScenes';
import { ofDrawing } from './fingerprint';
import { pixelsOf, webp } from './pictures';
import { placeholder, placeholderSheet } from './placeholders';
import { sheetOf } from './sheets';
import type { Files, Work } from './Task';

/** What is drawn under the first of several keys that has a drawing. */
const drawingOf = (entries: readonly { key: string }[]): Artwork | undefined =>
  entries.map(({ key }) => (artworks[key] ?? artworks[borrowedFrom(key)])?.()).find((artwork) => artwork);

/** A picture; several keys may show the same one. */
export function pictureWork(entries: readonly (ImageEntry | SpritesheetEntry)[]): Work {
  const [entry] = entries;
  const drawn = drawingOf(entries);
  const { pictures, oversampling } = drawn ?? (entry!.kind === 'image' ? placeholder(entry!) : placeholderSheet(entry!));
  const density = entry!.kind === 'image' ? entry!.density : 1;
  return {
    fingerprint: ofDrawing(JSON.stringify([pictures[0], density, oversampling])),
    isPlaceholder: !drawn,
    make: async () => new Map([[entry!.path, await webp(pixelsOf(pictures[0]!, density, oversampling))]]),
  };
}

/** An animation. Several may share one sheet, each with a table of its own. */
export function animationWork(entries: readonly AtlasEntry[]): Work {
  const tables = [...new Set(entries.map(({ tablePath }) => tablePath))].map((tablePath) => {
    const sharing = entries.filter((entry) => entry.tablePath === tablePath);
    const drawn = drawingOf(sharing);
    return { tablePath, isPlaceholder: !drawn, ...(drawn ?? placeholder(sharing[0]!)) };
  });
  return {
    fingerprint: ofDrawing(JSON.stringify(tables)),
    isPlaceholder: tables.some(({ isPlaceholder }) => isPlaceholder),
    async make() {
      const pictures = tables.flatMap(({ pictures, oversampling }) => pictures.map((picture) => pixelsOf(picture, 1, oversampling)));
      let before = 0;
      const orders = tables.map(({ pictures, order = [0] }) => {
        const placed = order.map((at) => at + before);
        before += pictures.length;
        return placed;
      });
      const sheet = await sheetOf(await Promise.all(pictures.map((pixels) => pixels.png().toBuffer())), orders);
      const files: Files = new Map([[entries[0]!.path, await webp(sheet.picture, 'animation')]]);
      for (const [at, { tablePath }] of tables.entries()) files.set(tablePath, sheet.tables[at]!);
      return files;
    },
  };
}
