import type { Sharp } from 'sharp';
import { type Artwork, artworks } from '../../art/artworks';
import { drawFrames } from '../../art/kit/frames';
import type { AtlasEntry, ImageEntry, SpritesheetEntry } from '../../src/engine/AssetEntry';
import { densityNote } from '../../src/engine/files/density';
import { ofDrawing, ofFiles } from './fingerprint';
import { pixelsOf, shrunk, webp } from './pictures';
import { placeholder, placeholderSheet } from './placeholders';
import { type Pixels, plain, risen, sheetOf } from './sheets';
import type { Files, Work } from './Task';

/** What is drawn under the first of several keys that has a drawing. */
const drawingOf = (entries: readonly { key: string }[]): Artwork | undefined =>
  entries.map(({ key }) => artworks[key]?.()).find((artwork) => artwork);

/** The fingerprint of what is drawn and of how it is shown. */
const ofArtwork = ({ pictures, ...manner }: Artwork): string =>
  ofDrawing(...pictures.map(({ body }) => body), JSON.stringify([pictures.map(({ width, height }) => [width, height]), manner]));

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
    fingerprint: ofArtwork({ pictures: [pictures[0]!], density, oversampling }),
    isPlaceholder: !drawn,
    make: async () => {
      const file = await packed(pixelsOf(pictures[0]!, density, oversampling), 'drawing', density);
      return new Map([[entry!.path, Buffer.concat([file, densityNote(density)])]]);
    },
  };
}

/** The pictures of several animations. What looks the same in them is drawn once. */
async function framesOf(animations: readonly Artwork[]): Promise<Pixels[][]> {
  const { oversampling = 1, density = 1 } = animations[0]!;
  const pictures = animations.flatMap((animation) => animation.pictures);
  const large = drawFrames(pictures, density * oversampling);
  const drawn = await Promise.all(large.map((frame, at) => plain(shrunk(frame, pictures[at]!, density, oversampling))));
  return Promise.all(
    animations.map(async ({ pictures: { length }, breath }) => {
      const frames = drawn.splice(0, length);
      if (!breath) return frames;
      const { chest, heights } = breath;
      const rise = (up: number) => risen(frames[0]!, Math.round(up * density), Math.round(chest * density));
      return [...frames, ...(await Promise.all(heights.map(rise)))];
    }),
  );
}

/** An animation, or several that show one thing. */
export function animationWork(entries: readonly AtlasEntry[]): Work {
  const animations = [...new Set(entries.map(({ path }) => path))].map((path) => {
    const sharing = entries.filter((entry) => entry.path === path);
    const drawn = drawingOf(sharing);
    return { path, tablePath: sharing[0]!.tablePath, isPlaceholder: !drawn, ...(drawn ?? placeholder(sharing[0]!)) };
  });
  return {
    fingerprint: animations.map(ofArtwork).join('') + ofFiles('art/kit/frames.ts', 'art/kit/parts.ts'),
    isPlaceholder: animations.some(({ isPlaceholder }) => isPlaceholder),
    async make() {
      const frames = await framesOf(animations);
      const files: Files = new Map();
      for (const [at, { path, tablePath, order = [0], density }] of animations.entries()) {
        const { picture, table } = sheetOf(frames[at]!, order, density);
        files.set(path, await packed(picture, 'animation', density)).set(tablePath, table);
      }
      return files;
    },
  };
}
