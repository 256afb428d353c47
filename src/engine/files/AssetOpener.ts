/*
 * Opens one asset at a time according to its kind: it reads the files through the source, decodes
 * them and stores the result in the cache under the asset's key. Pictures, atlases, spritesheets
 * and bitmap fonts share one path, which loads an image element and wraps it with its file in a
 * FileImage. An entry reaches the cache only after its files are read and decoded, so a failure
 * rejects open and leaves nothing half made there.
 */
import { BitmapFont, bitmapFontXMLStringParser, Cache, Rectangle, Spritesheet, type SpritesheetData, Texture } from 'pixi.js';
import type { AssetEntry, AtlasEntry, BitmapFontEntry, SpritesheetEntry } from '../AssetEntry';
import type { AssetCache, Strip } from './AssetCache';
import { notedDensity } from './density';
import { FileImage } from './FileImage';
import type { FileSource } from './FileSource';
import { mediaType } from './mediaType';

/** Turns files into textures, strips, tables and the like, and puts them into the cache. */
export class AssetOpener {
  constructor(
    private readonly source: FileSource,
    private readonly cache: AssetCache,
  ) {}

  async open(entry: AssetEntry): Promise<void> {
    const { cache, source } = this;
    const { key, kind, path } = entry;
    if (kind === 'image') cache.pictures.set(key, await this.texture(entry, entry.density));
    else if (kind === 'atlas') cache.strips.set(key, await this.atlas(entry));
    else if (kind === 'spritesheet') cache.strips.set(key, await this.spritesheet(entry));
    else if (kind === 'json') cache.tables.set(key, JSON.parse(await source.readText(entry, path)));
    else if (kind === 'bitmapFont') await this.bitmapFont(entry);
    else {
      // Sounds and films are kept as object addresses, which work only as long as nobody revokes
      // them. Any kind not named above lands here too, and counts as a film unless it is audio.
      const file = new Blob([await source.read(entry, path)], { type: mediaType(path) });
      (kind === 'audio' ? cache.sounds : cache.films).set(key, URL.createObjectURL(file));
    }
  }

  private async texture(entry: AssetEntry, density?: number): Promise<Texture> {
    const bytes = await this.source.read(entry, entry.path);
    // A density from the entry wins over one noted in the file; without either, one pixel is one
    // unit.
    const resolution = density ?? notedDensity(bytes) ?? 1;
    const file = new Blob([bytes]);
    return new Texture({ source: new FileImage(await picture(file), resolution, file), label: entry.key });
  }

  private async atlas(entry: AtlasEntry): Promise<Strip> {
    const [texture, table] = await Promise.all([this.texture(entry), this.source.readText(entry, entry.tablePath)]);
    const data = JSON.parse(table) as SpritesheetData;
    const byName = new Spritesheet({ texture, data }).parseSync();
    // The order follows the table's keys, but JavaScript puts keys that are plain whole numbers
    // first, in ascending order.
    return { byName, frames: Object.keys(data.frames).map((name) => byName[name]) };
  }

  private async spritesheet(entry: SpritesheetEntry): Promise<Strip> {
    const { frameWidth, frameHeight, density } = entry;
    const { source } = await this.texture(entry, density);
    // The source's width is in units, not pixels: a sheet of 400 pixels at density 2 is 200 wide
    // and holds 4 columns of 50. Rounding down leaves out a cut-off column or row.
    const columns = Math.floor(source.width / frameWidth);
    const count = columns * Math.floor(source.height / frameHeight);
    const frames = Array.from({ length: count }, (_, n) => {
      // Frames count row by row: with 4 columns, n = 5 is the second frame of the second row.
      const frame = new Rectangle((n % columns) * frameWidth, Math.floor(n / columns) * frameHeight, frameWidth, frameHeight);
      return new Texture({ source, frame });
    });
    return { frames, byName: Object.fromEntries(frames.entries()) };
  }

  private async bitmapFont(entry: BitmapFontEntry): Promise<void> {
    const [texture, xml] = await Promise.all([this.texture(entry), this.source.readText(entry, entry.tablePath)]);
    const data = bitmapFontXMLStringParser.parse(xml);
    // PixiJS looks up a bitmap font under its family name with "-bitmap" added. The set of fonts
    // only records that the key is loaded.
    Cache.set(`${entry.key}-bitmap`, new BitmapFont({ data, textures: [texture] }, entry.path));
    this.cache.fonts.add(entry.key);
  }
}

/** An image element stays packed until it is drawn, which takes a fifth of the memory of pixels that wait for their turn. */
async function picture(file: Blob): Promise<HTMLImageElement> {
  const image = new Image();
  const address = URL.createObjectURL(file);
  try {
    // The element has no size before it has loaded, and the texture source needs one, so this has
    // to be awaited.
    await new Promise((resolve, reject) => {
      image.onload = resolve;
      image.onerror = () => reject(new Error('This is no picture'));
      image.src = address;
    });
    return image;
  } finally {
    // Once the image has loaded or failed, the address is no longer needed; the texture source
    // keeps the file itself.
    URL.revokeObjectURL(address);
  }
}
